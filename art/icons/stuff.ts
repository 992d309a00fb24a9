import { INK, POPPY } from '../base/colours.ts';
import { rule } from '../base/svg.ts';
import { piece, seam } from './felts.ts';

/** A balloon stands for all that is held in the hand. */
export const stuff =
  rule('M32 44C26 50 38 54 32 62', INK, 3) +
  piece('M32 4C48 4 54 16 52 26C50 36 40 42 32 43C24 42 14 36 12 26C10 16 16 4 32 4Z', POPPY, { shade: 6 }) +
  piece('M27 49L32 42L37 49Z', POPPY, { shade: 1 }) +
  seam('M20 22C21 15 25 12 30 11', 2.6);
