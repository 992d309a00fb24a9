import { GOLD, INK, TEAL } from '../../base/colours.ts';
import { ellipse, fill, rule } from '../../base/svg.ts';
import { piece, RED, WOOD } from '../felts.ts';

/** A picture on its nail. */
export const decorations =
  rule('M14 20L32 6L50 20', INK, 3) +
  piece(ellipse(32, 6, 3.6), GOLD, { shade: 0, outline: 2, outlineColour: INK }) +
  piece('M5 19H59V59H5Z', WOOD, { shade: 4 }) +
  piece('M12 26H52V52H12Z', '#F8D9A8', {
    shade: 2,
    outline: 2.4,
    inside: fill(ellipse(40, 35, 5), RED) + fill('M8 54L24 34L36 48L43 41L56 54Z', TEAL),
  });
