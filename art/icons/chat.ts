/*
 * Lays two dashed lines of writing over a speech bubble, the second one shorter, as a last line
 * is.
 */
import { TEAL } from '../base/colours.ts';
import { piece, writing } from './felts.ts';

export const chat =
  piece('M10 8H54C59 8 60 12 60 16V38C60 44 57 46 53 46H30L16 58L18 46H10C5 46 4 42 4 38V16C4 10 6 8 10 8Z', TEAL) +
  writing('M15 21H49M15 32H38');
