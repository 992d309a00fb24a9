/*
 * Draws a table under a checked cloth, laid with two cups and a jug.
 */
import type { Furnishing } from '../furnishing.ts';
import { leg, shadow } from '../joinery/boxes.ts';
import { drape } from '../joinery/cushions.ts';
import { CREAM, seam } from '../joinery/felt.ts';
import { hoop, turned } from '../joinery/turnery.ts';
import { cup } from './parts.ts';

/** A cloth to the knees, and nobody minds crumbs. */
export const picnicTable: Furnishing = {
  cells: [3, 2],
  // The legs precede the cloth, which covers their tops. A cream main colour would vanish in the
  // cream cloth, so the check then takes second instead. The tableware rests at 1.3, the cloth's
  // height, and is painted from back to front; the seam circles the jug where it is widest, at
  // 1.5.
  draw: ({ main, second, thread }) =>
    shadow(0.1, 0.1, 2.8, 1.8) +
    leg(0.3, 1.7, 1) +
    leg(2.7, 1.7, 1) +
    leg(2.7, 0.3, 1) +
    drape(
      0.05,
      0.05,
      2.9,
      1.9,
      1.3,
      0.62,
      { main: CREAM, weave: 'gingham', second: main === CREAM ? second : main },
      thread,
    ) +
    cup(0.8, 0.9, 1.3, main) +
    turned(
      1.9,
      0.8,
      [
        [0.16, 1.3],
        [0.26, 1.5],
        [0.1, 1.78],
        [0.14, 1.86],
      ],
      second,
    ) +
    seam(hoop(1.9, 0.8, 0.23, 1.5), main) +
    cup(2.1, 1.4, 1.3, main),
};
