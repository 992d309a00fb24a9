/*
 * Builds a wardrobe from one body; the line at x 32, with stitched frames and knobs mirrored
 * around it, makes it look like two doors.
 */
import { INK, line } from '../../base/colours.ts';
import { ellipse, fill, rule } from '../../base/svg.ts';
import { PEACH, piece, seam, strap, WOOD } from '../felts.ts';

export const storage =
  strap('M16 56v3M48 56v3', WOOD, line(WOOD), 3) +
  piece('M13 4H51Q56 4 56 9V56H8V9Q8 4 13 4Z', PEACH, { shade: 6 }) +
  rule('M32 6V55', line(PEACH), 2.8) +
  seam('M14 11H26V49H14ZM38 11H50V49H38Z', 1.9) +
  fill(ellipse(28, 32, 2.6) + ellipse(36, 32, 2.6), INK);
