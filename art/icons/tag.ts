/*
 * Draws a gold tag with an oat hole, whose outline takes the gold's line colour, and a seam along
 * its left side.
 */
import { GOLD, line, OAT } from '../base/colours.ts';
import { ellipse } from '../base/svg.ts';
import { piece, seam } from './felts.ts';

export const tag =
  piece('M24 8H54Q58 8 58 12V40L38 58Q34 60 31 57L7 33Q4 30 7 26Z', GOLD) +
  piece(ellipse(46, 20, 5), OAT, { shade: 0, outlineColour: line(GOLD) }) +
  seam('M27 15L14 29L34 49', 2.4);
