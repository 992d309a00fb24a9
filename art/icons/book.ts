/*
 * Lays a spine strip as tall as the cover, y 6 to 56, and then a star centred on x 40, to the
 * right of the strip.
 */
import { GOLD, PLUM } from '../base/colours.ts';
import { CREAM, piece } from './felts.ts';

export const book =
  piece('M10 6H50C54 6 56 8 56 12V56H14C10 56 8 54 8 50V10C8 8 8 6 10 6Z', PLUM) +
  piece('M18 6H24V56H18Z', GOLD, { outline: 2, shade: 0 }) +
  piece('M40 20L43 27L51 28L45 33L47 41L40 37L33 41L35 33L29 28L37 27Z', CREAM, { outline: 2, shade: 2 });
