/*
 * Draws a green jacket whose front line is passed as its inside, with three gold buttons just to
 * the right of that line.
 */
import { GOLD, line } from '../base/colours.ts';
import { ellipse, fill, rule } from '../base/svg.ts';
import { GREEN, piece } from './felts.ts';

export const jackets =
  piece('M22 6L8 12L3 40H14L15 58H49L50 40H61L56 12L42 6Q32 12 22 6Z', GREEN, {
    inside: rule('M32 8V60', line(GREEN), 3),
  }) + fill(ellipse(37, 26, 2.8) + ellipse(37, 37, 2.8) + ellipse(37, 48, 2.8), GOLD);
