/*
 * Draws the shackle before the gold body, which hides its lower ends; the ink keyhole goes on
 * last.
 */
import { GOLD, INK, line } from '../base/colours.ts';
import { ellipse, fill, rule } from '../base/svg.ts';
import { METAL, piece, strap } from './felts.ts';

export const lock =
  strap('M20 30V20C20 6 44 6 44 20V30', METAL, line(GOLD), 5, 3) +
  piece('M11 28H53V54C53 58 51 60 47 60H17C13 60 11 58 11 54Z', GOLD) +
  fill(ellipse(32, 41, 5), INK) +
  rule('M32 42V51', INK, 5);
