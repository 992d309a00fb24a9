/*
 * Draws a clothes hanger, its hook beneath the wooden shoulders, then hangs a teal garment with a
 * seam over the lower bar.
 */
import { INK, TEAL } from '../base/colours.ts';
import { rule } from '../base/svg.ts';
import { WOOD, piece, seam } from './felts.ts';

export const wardrobe =
  rule('M32 22V17C40 15 38 5 31 6C27 7 26 10 27 12', INK, 4.4) +
  piece('M32 20C40 24 56 32 60 38C62 43 58 45 54 45H10C6 45 2 43 4 38C8 32 24 24 32 20Z', WOOD) +
  piece('M18 38H46L50 60H14Z', TEAL) +
  seam('M17 54H47');
