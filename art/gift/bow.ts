/*
 * Joins shapes drawn for the right side with their mirror images. Ends come first, then loops, and
 * the knot last, to cover the point where the loops meet.
 */
import { dark, POPPY } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { ellipse, mirrored, type Svg } from '../base/svg.ts';

const end = felt('M6 6C16 24 24 34 38 44L22 46L18 58C6 44 -2 26 -6 8Z', POPPY, { shade: 5 });
const loop = felt('M0 0C16 -26 54 -34 58 -10C60 18 22 20 0 0Z', POPPY, { shade: 7 });

/** The bow on a parcel, around its knot at 0, 0. */
export const bow: Svg =
  mirrored(end) +
  end +
  mirrored(loop) +
  loop +
  stitch('M-12 -6C-28 -20 -46 -18 -46 -6M12 -6C28 -20 46 -18 46 -6', '#F6B7A0', 2.4) +
  felt(ellipse(0, 0, 12), dark(POPPY, 0.12), { shade: 4 });
