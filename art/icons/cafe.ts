/*
 * Draws a steaming cup; the handle starts at x 46 and ends at 45, on the cup's right wall, so that
 * the loop looks attached.
 */
import { TEAL, line } from '../base/colours.ts';
import { rule } from '../base/svg.ts';
import { PEACH, piece, seam, strap } from './felts.ts';

export const cafe =
  piece('M10 24H46V42C46 52 38 56 28 56C18 56 10 52 10 42Z', PEACH) +
  strap('M46 29C58 27 58 44 45 44', PEACH, line(PEACH), 3.4, 2.3) +
  rule('M20 16C16 11 24 9 20 4M33 16C29 11 37 9 33 4', TEAL, 4) +
  seam('M14 33H42');
