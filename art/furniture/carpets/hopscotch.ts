/*
 * Draws a long carpet with seven numbered-game squares, a sign on each, and a rounded end with a
 * face. The ground has no art of its own; squares, signs and face go into `over` and are painted
 * in that order.
 */
import { at, ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { mark, piece, seam } from '../joinery/felt.ts';
import { each, STAR } from '../joinery/flat.ts';
import { rounded } from '../joinery/fronts.ts';
import { toyFace } from '../joinery/toys.ts';
import { cloth, lay, towardsUs } from './parts.ts';

/** For rainy days. */
export const hopscotch: Furnishing = {
  cells: [6, 2],
  draw: ({ main, second, thread }) => {
    // The signs are drawn around the origin, so that `field` can put them in the middle of a
    // square of 32 by adding 16.
    const signs = [
      STAR,
      'M0 11C-20 -2 -11 -14 0 -6C11 -14 20 -2 0 11Z',
      'M4 -12A12 12 0 1 0 12 4A10 10 0 0 1 4 -12Z',
      'M0 -12L10 0L0 12L-10 0Z',
      ellipse(0, 0, 10),
      'M-12 6Q-14 -3 -5 -3Q-2 -11 5 -6Q14 -6 12 3Q12 7 8 7H-10Z',
    ];
    // Colours alternate with the index, and signs repeat after six: the seventh square has the
    // star again.
    const field = ([x, y]: readonly [x: number, y: number], i: number) =>
      cloth(rounded(x, y, 32, 32, 5), i % 2 ? second : thread, { outline: 1.4 }) +
      at(x + 16, y + 16, 0.85, piece(signs[i % signs.length]!, main, { shade: 2, outline: 1.4 }), towardsUs);
    // Columns are 34 apart, which leaves 2 between squares. Single squares at y 24 and pairs at 7
    // and 41 share the middle line y 40, as does the rounded end.
    return lay(rounded(4, 4, 231, 71, 16), main, '', {
      over:
        seam(rounded(8, 8, 223, 63, 13), thread) +
        each(
          [
            [14, 24],
            [48, 24],
            [82, 7],
            [82, 41],
            [116, 24],
            [150, 7],
            [150, 41],
          ],
          field,
        ) +
        cloth('M186 12H198A28 28 0 0 1 198 68H186Z', second, { outline: 1.4 }) +
        at(204, 40, 1, toyFace(0, -3, 8, { colour: mark(second) }), towardsUs),
    });
  },
};
