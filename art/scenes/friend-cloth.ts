import { type Colour, light, line } from '../base/colours.ts';
import { stitch } from '../base/felt.ts';
import { fill, rule, type Svg } from '../base/svg.ts';

/** Wider than any friend bar, so that the edge shows once when the cloth is laid against the right side. */
export const FRIEND_CLOTH = { width: 208, height: 26 };

/** The cloth of the friend bar, repeated downwards; its right edge is hemmed. */
export function friendCloth(colour: Colour): Svg {
  const { width, height } = FRIEND_CLOTH;
  const crosses = Array.from({ length: width / 26 }, (_, i) => i * 26)
    .map((x) => `M${x + 4} 4l6 6M${x + 10} 4l-6 6M${x + 17} 17l6 6M${x + 23} 17l-6 6`)
    .join('');
  return (
    fill(`M0 0H${width}V${height}H0Z`, colour) +
    rule(crosses, light(colour, 0.12), 2.6) +
    fill(`M${width - 14} 0H${width}V${height}H${width - 14}Z`, colour) +
    fill(`M${width - 2} 0H${width}V${height}H${width - 2}Z`, line(colour)) +
    // One stitch and its gap are half a tile long, so that the seam runs on.
    stitch(`M${width - 7} 3V${height}`, light(colour, 0.7), 1.8, '7 6')
  );
}
