/*
 * Draws a narrow carpet with a chain of eight diamonds in alternating colours, with fringes below
 * both ends and two seams on top.
 */
import { dark } from '../../base/colours.ts';
import { ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { seam } from '../joinery/felt.ts';
import { each } from '../joinery/flat.ts';
import { rounded } from '../joinery/fronts.ts';
import { cloth, fringe, lay } from './parts.ts';

/** For corridors, and for running. */
export const runner: Furnishing = {
  cells: [6, 1],
  // Diamonds are 28 wide but 27.5 apart, so their points overlap by half a unit. Their dots take
  // `second`, the colour of the ground. The fringe from 7 to 33 has 5 threads, the last at 31.
  draw: ({ main, second, thread }) =>
    lay(
      rounded(9, 4, 222, 31, 3),
      second,
      each(
        [0, 1, 2, 3, 4, 5, 6, 7],
        (i) =>
          cloth(
            `M${12 + i * 27.5} 20L${26 + i * 27.5} 6L${40 + i * 27.5} 20L${26 + i * 27.5} 34Z`,
            i % 2 ? thread : main,
            { outline: 1.3, shade: 2 },
          ) + fill(ellipse(26 + i * 27.5, 20, 4), second),
      ),
      {
        under: fringe(3, 7, 33, dark(main, 0.1)) + fringe(231, 7, 33, dark(main, 0.1)),
        over: seam('M13 8H227M13 31H227', main),
      },
    ),
};
