/*
 * Draws a wooden handle as a strap, then a red brush head over its upper end.
 */
import { line } from '../base/colours.ts';
import { RED, WOOD, piece, strap } from './felts.ts';

export const makeup =
  strap('M14 52L40 26', WOOD, line(WOOD), 6.5, 2.75) + piece('M34 24L42 32C54 30 60 18 58 6C46 6 34 12 34 24Z', RED);
