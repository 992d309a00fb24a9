/*
 * Draws two arrows one above the other, teal to the right and gold to the left.
 */
import { GOLD, TEAL } from '../base/colours.ts';
import { piece } from './felts.ts';

export const trade =
  piece('M6 20H38V10L58 26L38 42V32H6Z', TEAL, { shade: 3 }) +
  piece('M58 44H30V36L10 50L30 62V54H58Z', GOLD, { shade: 3 });
