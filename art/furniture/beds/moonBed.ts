/*
 * Draws a bed between two clouds, with a sleeping crescent moon behind the head and a star hanging
 * from it. The moon comes before the head cloud, and the foot cloud after the bedding, so each
 * lies at its proper depth in the painted string. Scattered stars reach the quilt through the last
 * argument of `bedding`, as art for its top and its front.
 */
import { type Colour, dark, light, line } from '../../base/colours.ts';
import { at, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { gable } from '../joinery/boards.ts';
import { block, shadow } from '../joinery/boxes.ts';
import { piece, seam, stroke } from '../joinery/felt.ts';
import { each, STAR } from '../joinery/flat.ts';
import { bedding } from './parts.ts';

/**
 * Each place is a position and a scale for one STAR, in the units of the surface it lies on. The
 * result is a single string, ready to be used as `top` or `front`.
 */
const stars = (colour: Colour, places: readonly (readonly [x: number, y: number, size: number])[]) =>
  each(places, ([x, y, size]) => at(x, y, size, fill(STAR, colour)));

/** Between clouds, below a star on a string. */
export const moonBed: Furnishing = {
  cells: [5, 3],
  // The empty object for the quilt leaves it plain in `main` and is needed only to reach the
  // `look` after it. `bedding` spreads that look over its own radius and thread, so `top` and
  // `front` are added and the seam in `thread` stays.
  draw: ({ main, second, thread }) =>
    shadow(0.02, 0.02, 4.96, 2.96) +
    gable(0.24, 2.8, 0.9, 'M76 -118A56 56 0 1 0 106 -30A48 48 0 0 1 76 -118Z', 0.16, thread, {
      art:
        stroke('M18 -66q7 7 14 0M36 -42q-4 7 -12 4', line(thread), 2.2) +
        seam('M58 -114A50 50 0 0 0 30 -30', light(thread, 0.65)) +
        stroke('M78 -117V-88', line(thread), 1.6) +
        at(78, -78, 1, piece(STAR, second, { shade: 2, outline: 1.6 })),
    }) +
    gable(
      0.3,
      2.94,
      0.04,
      'M4 0C-8 -24 2 -52 18 -46C24 -68 50 -66 56 -52C66 -68 92 -64 94 -46C114 -50 122 -20 111 0Z',
      0.2,
      second,
      { art: seam('M8 -28Q8 -42 19 -39M26 -50Q38 -62 50 -46M66 -52Q82 -60 88 -42', main) },
    ) +
    block(0.3, 0.1, 4.5, 2.8, 0.12, 0.74, dark(main, 0.2), { radius: 10, thread: false }) +
    bedding(
      0.34,
      0.16,
      4.3,
      2.68,
      0.72,
      { main, second, thread },
      {},
      {
        top: stars(thread, [
          [22, 24, 0.7],
          [58, 52, 1],
          [94, 22, 0.8],
          [30, 84, 0.9],
          [88, 88, 0.7],
          [60, 14, 0.4],
          [10, 56, 0.4],
          [100, 58, 0.45],
        ]),
        front: stars(thread, [
          [20, 12, 0.45],
          [52, 13, 0.55],
          [88, 12, 0.45],
        ]),
      },
    ) +
    gable(
      4.95,
      2.94,
      0.04,
      'M4 0C-6 -18 0 -42 18 -38C26 -56 50 -54 56 -42C66 -56 90 -52 94 -38C114 -40 120 -16 111 0Z',
      0.2,
      second,
      { art: seam('M8 -22Q8 -34 19 -31M26 -41Q38 -50 50 -36M66 -42Q82 -48 88 -33', main) },
    ),
};
