/*
 * Draws a suitcase from back to front; the case begins at y 16 and covers the handle's ends at 18.
 * The heart fits between the straps.
 */
import { line } from '../base/colours.ts';
import { at, rule } from '../base/svg.ts';
import { piece, WOOD } from '../icons/felts.ts';
import { heart } from '../icons/heart.ts';

export const suitcase =
  rule('M23 18V10Q23 6 27 6H37Q41 6 41 10V18', line(WOOD), 6) +
  piece('M9 16H55Q60 16 60 21V52Q60 57 55 57H9Q4 57 4 52V21Q4 16 9 16Z', '#D99A4E', { shade: 6 }) +
  piece('M14 16H21V57H14ZM43 16H50V57H43Z', '#8A5535', { shade: 0, outline: 2.4 }) +
  at(21, 25, 0.36, heart);
