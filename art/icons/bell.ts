/*
 * Hangs a clapper under the bell; it spans y 47 to 59 and so just overlaps the rim at 48, leaving
 * no gap.
 */
import { GOLD } from '../base/colours.ts';
import { ellipse } from '../base/svg.ts';
import { RED, piece, seam } from './felts.ts';

export const bell =
  piece('M32 6C46 6 49 18 49 30C49 38 54 42 56 48H8C10 42 15 38 15 30C15 18 18 6 32 6Z', GOLD) +
  piece(ellipse(32, 53, 8, 6), RED, { shade: 2 }) +
  seam('M15 42H49');
