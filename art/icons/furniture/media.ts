/*
 * Draws a television; the aerials start at y 16, so that the set, whose top is at 15, hides their
 * foot. The play sign is outlined in the line colour of SKY, the screen behind it.
 */
import { GOLD, line, OAT, PLUM, SKY } from '../../base/colours.ts';
import { ellipse, fill } from '../../base/svg.ts';
import { METAL, piece, strap } from '../felts.ts';

export const media =
  strap('M32 16L22 4M32 16L44 5', METAL, line(METAL), 2.6) +
  piece('M8 15H56Q60 15 60 20V52Q60 57 56 57H8Q4 57 4 52V20Q4 15 8 15Z', PLUM) +
  piece('M10 21Q26 19 43 21Q45 36 43 51Q26 53 10 51Q8 36 10 21Z', SKY, { shade: 4, outline: 2.6 }) +
  piece('M21 29L34 36L21 43Z', OAT, { shade: 0, outline: 2.4, outlineColour: line(SKY) }) +
  fill(ellipse(52, 28, 3.4) + ellipse(52, 39, 3.4), GOLD);
