/*
 * One quarter of a motif is drawn in the upper left of an 80 px tile and turned four times about
 * its centre, then joints and a middle dot go over it.
 */
import { dark, mix } from '../../base/colours.ts';
import { fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, stroke } from '../joinery/felt.ts';
import { dot, each, rectangle } from '../joinery/flat.ts';
import { calm, loop } from '../joinery/tiles.ts';

/** Painted cement tiles: four make a flower. */
export const flowerTiles: Furnishing = {
  cells: [2, 2],
  suits: [0, 2, 3, 4, 5, 8],
  draw: ({ main, second, thread }) => {
    const ground = mix(CREAM, calm(main), 0.3);
    const petal = calm(main, 0.25);
    // The petal's tip at 40, 40 is the point of rotation, so all four meet there. The sector of
    // radius 12 sits in the corner and becomes a full disc where four tiles touch.
    const quarter =
      fill('M40 40C24 38 14 28 12 12C28 14 38 24 40 40Z', petal) +
      fill('M40 18A22 22 0 0 0 18 40H26A14 14 0 0 1 40 26Z', calm(second, 0.4), 0.8) +
      fill('M0 0H12A12 12 0 0 1 0 12Z', calm(thread, 0.25));
    return loop(
      80,
      80,
      rectangle(0, 0, 80, 80, ground) +
        each([0, 90, 180, 270], (r) => `<g transform="rotate(${r} 40 40)">${quarter}</g>`) +
        dot(40, 40, 5, calm(thread, 0.3)) +
        stroke('M40 0V80M0 40H80M0 79.5H80M79.5 0V80', dark(ground, 0.14), 1.2),
      -24,
      -5,
    );
  },
};
