/*
 * Runs the ribbon over lid and box alike, from y 18 to 59, and ties the bow last, with its knot at
 * 32, 18, where the ribbon begins.
 */
import { GOLD, TEAL, light } from '../base/colours.ts';
import { RED, piece } from './felts.ts';

export const gift =
  piece('M9 28H55V54C55 58 53 59 50 59H14C11 59 9 58 9 54Z', TEAL) +
  piece('M5 18H59V30H5Z', light(TEAL, 0.14)) +
  piece('M26 18H38V59H26Z', GOLD, { outline: 2.4, shade: 2 }) +
  piece('M32 18C22 18 12 14 16 7C21 1 30 10 32 18C34 10 43 1 48 7C52 14 42 18 32 18Z', RED, { shade: 3 });
