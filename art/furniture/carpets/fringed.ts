/*
 * Draws a carpet with nested borders, three diamonds and fringes at both short ends, handing the
 * ground pattern to `lay` as art and the fringes as what lies under it.
 */
import { dark } from '../../base/colours.ts';
import type { Furnishing } from '../furnishing.ts';
import { seam, stroke } from '../joinery/felt.ts';
import { each, times } from '../joinery/flat.ts';
import { rounded } from '../joinery/fronts.ts';
import { cloth, fringe, lay } from './parts.ts';

/**
 * Steps are relative and go up first, so an even `n` ends at the height where it began. With 18
 * steps of 5 the line runs from x 35 to 125, which leaves 5 units free on either side of the inner
 * field.
 */
const zigzag = (x: number, y: number, n: number, width: number, height: number) =>
  `M${x} ${y}` + times(n, (i) => `l${width} ${i % 2 ? height : -height}`);

/** The good carpet. */
export const fringed: Furnishing = {
  cells: [4, 3],
  // The fringe threads are 6 long and end or begin at the carpet's sides, x 9 and 151. From 8 to
  // 110 there are 18 of them.
  draw: ({ main, second, thread }) =>
    lay(
      rounded(9, 4, 142, 110, 4),
      main,
      cloth(rounded(20, 15, 120, 88, 4), second, { outline: 1.4 }) +
        cloth(rounded(30, 25, 100, 68, 4), main, { outline: 1.4 }) +
        each(
          [55, 80, 105],
          (x) =>
            cloth(`M${x - 15} 59L${x} 36L${x + 15} 59L${x} 82Z`, thread, { outline: 1.4 }) +
            cloth(`M${x - 7} 59L${x} 48L${x + 7} 59L${x} 70Z`, second, { outline: 1.2 }),
        ) +
        stroke(zigzag(35, 35, 18, 5, 5) + zigzag(35, 88, 18, 5, 5), second, 2),
      {
        under: fringe(3, 8, 110, dark(second, 0.15)) + fringe(151, 8, 110, dark(second, 0.15)),
        over: seam(rounded(14, 9, 132, 100, 4), thread),
      },
    ),
};
