/*
 * Draws a paw's pad and four toes of equal size; each centre listed in TOES gives one toe.
 */
import { ellipse } from '../base/svg.ts';
import { WOOD, piece } from './felts.ts';

const TOES = [
  [12, 28],
  [24, 16],
  [40, 16],
  [52, 28],
] as const;

export const paw =
  piece('M32 30C44 30 52 42 50 50C48 58 38 54 32 54C26 54 16 58 14 50C12 42 20 30 32 30Z', WOOD) +
  TOES.map(([x, y]) => piece(ellipse(x, y, 6.5, 8), WOOD, { shade: 2 })).join('');
