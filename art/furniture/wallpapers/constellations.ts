/*
 * Draws a night sky tile with three constellations, a moon and scattered dots. Each picture is a
 * list of star positions plus lines that name stars by index, so stars and seams come from the
 * same points and cannot drift apart.
 */
import { light, mix } from '../../base/colours.ts';
import { at, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { seam } from '../joinery/felt.ts';
import { dot, each, rectangle, SMALL_STAR } from '../joinery/flat.ts';
import { type Point, track } from '../joinery/space.ts';

/** Pictures in the night sky, sewn from star to star. */
export const constellations: Furnishing = {
  cells: [6, 4],
  suits: [2, 3, 4, 6, 9, 13],
  draw: ({ main, thread }) => {
    // Main is blended with a fixed night blue, so the paper stays a night sky while keeping a hint
    // of the palette.
    const ground = mix(main, '#2F2B5E', 0.66);
    const star = (x: number, y: number, size: number) => at(x, y, size, fill(SMALL_STAR, light(thread, 0.45)));
    // Every number in lines must be an index of points; the ! keeps the compiler from checking
    // that. Seams are painted first and the stars cover their ends. Stars 0, 3, 6 and so on are
    // larger, so reordering points changes sizes as well as lines.
    const picture = (points: readonly Point[], lines: readonly number[][]) =>
      seam(
        each(lines, (along) => track(along.map((i) => points[i]!))),
        light(ground, 0.32),
      ) + each(points, ([x, y], i) => star(x, y, i % 3 ? 0.34 : 0.52));
    const fish = picture(
      [
        [24, 52],
        [52, 32],
        [84, 40],
        [104, 22],
        [108, 62],
        [82, 58],
        [52, 68],
      ],
      [[0, 1, 2, 3, 4, 5, 6, 0]],
    );
    // The first line goes round the kite, then from 0 down the middle to 2 and on into the tail,
    // in one stroke. The crossbar needs a line of its own.
    const kite = picture(
      [
        [178, 84],
        [204, 110],
        [180, 146],
        [156, 112],
        [170, 164],
        [184, 174],
      ],
      [
        [0, 1, 2, 3, 0, 2, 4, 5],
        [3, 1],
      ],
    );
    const bear = picture(
      [
        [44, 122],
        [60, 112],
        [88, 116],
        [104, 102],
        [118, 114],
        [104, 128],
        [100, 152],
        [84, 136],
        [58, 138],
        [50, 156],
      ],
      [[0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 0]],
    );
    // The tile is 6 × 40 by 4 × 45 px, so this rectangle must change along with cells. The loose
    // dots keep clear of the edges, where they would be cut off when the tile repeats.
    return (
      rectangle(0, 0, 240, 180, ground) +
      fish +
      kite +
      bear +
      at(196, 34, 1, fill('M4 -15C-12 -13 -16 8 -3 15C5 18 12 13 14 9C0 10 -6 -6 4 -15Z', light(thread, 0.35))) +
      each(
        [
          [140, 60],
          [150, 18],
          [226, 66],
          [14, 96],
          [128, 170],
          [18, 170],
          [222, 150],
          [130, 88],
          [70, 10],
          [234, 12],
        ],
        ([x, y], i) => dot(x, y, i % 2 ? 1.3 : 2, light(ground, 0.45)),
      )
    );
  },
};
