/*
 * Puts two eyes and a smile on the finished heart, so it follows any change to that icon.
 */
import { INK } from '../base/colours.ts';
import { ellipse, fill, rule } from '../base/svg.ts';
import { heart } from './heart.ts';

export const kind = heart + fill(ellipse(23, 28, 3) + ellipse(41, 28, 3), INK) + rule('M24 36Q32 44 40 36', INK, 3);
