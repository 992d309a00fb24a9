/*
 * Draws a paw whose pad comes last and covers the lower edges of the toes.
 */
import { GOLD, PLUM } from '../base/colours.ts';
import { ellipse } from '../base/svg.ts';
import { piece, RED } from '../icons/felts.ts';

/**
 * Mirrored around x 32.5: 11 pairs with 54, and 24 with 41.
 */
const TOES: [colour: string, x: number, y: number][] = [
  [RED, 11, 28],
  [GOLD, 24, 15],
  ['#3F9BA6', 41, 15],
  [PLUM, 54, 28],
];

/** A paw with toes of every kind. */
export const toes =
  TOES.map(([colour, x, y]) => piece(ellipse(x, y, 8, 9.5), colour, { shade: 3 })).join('') +
  piece('M32 30C45 30 54 42 52 51C50 60 38 55 32 55C26 55 14 60 12 51C10 42 19 30 32 30Z', '#D9A15E');
