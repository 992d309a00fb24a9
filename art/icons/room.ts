/*
 * Draws an armchair: the plum back first, lighter arms and seat over it, then feet, a seam and a
 * gold button. Other icons shrink it for their own use.
 */
import { GOLD, PLUM, light, line } from '../base/colours.ts';
import { ellipse, fill, rule } from '../base/svg.ts';
import { WOOD, piece, seam } from './felts.ts';

export const room =
  piece('M14 30C14 14 18 8 32 8C46 8 50 14 50 30V40H14Z', PLUM) +
  piece('M4 30C4 22 16 22 16 30V38H48V30C48 22 60 22 60 30V48C60 52 58 53 55 53H9C6 53 4 52 4 48Z', light(PLUM, 0.15)) +
  rule('M13 54v6M51 54v6', line(WOOD), 6) +
  seam('M20 32H44') +
  fill(ellipse(32, 21, 3.6), GOLD);
