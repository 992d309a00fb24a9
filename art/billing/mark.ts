import { dark, GOLD, line, LINEN, POPPY } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { ellipse, fill, rule, type Svg } from '../base/svg.ts';

/** Drawn around 13, 13. A film that was watched sews a button on the place that waits for it. */
export const MARK = { width: 26, height: 28 };

export const sewnOn: Svg =
  felt(ellipse(13, 13, 11.5), GOLD, { shade: 3, outline: 2.2 }) +
  rule(ellipse(13, 13, 7.8), dark(GOLD, 0.2), 1.6) +
  rule('M10.2 10.2L15.8 15.8M15.8 10.2L10.2 15.8', POPPY, 2.4);

export const openPlace: Svg =
  fill(ellipse(13, 13, 10.9), LINEN) + stitch(ellipse(13, 13, 10.9), line(LINEN), 1.8, '4 3.2');
