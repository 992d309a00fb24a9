/*
 * Two rings of twelve rays go down first, then a raised disc in the main colour, a stitched seam
 * and the glass, each smaller and on top of the last.
 */
import { light } from '../../base/colours.ts';
import { at, ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, GOLD, piece, seam } from '../joinery/felt.ts';
import { around } from '../joinery/flat.ts';
import { glass, hang, raised } from '../joinery/wall.ts';

/** The sun lends its face; you bring yours. */
export const sunMirror: Furnishing = {
  cells: [3, 3],
  // A cream thread is swapped for GOLD in the long rays. The second ring is turned by 15, half of
  // the 30 degrees between rays, so its points show in the gaps. The rays begin 34 to 36 px out,
  // and the disc of radius 38 hides their blunt ends.
  draw: ({ main, second, thread }) =>
    hang(
      at(
        61,
        65,
        1,
        around(
          12,
          piece('M-8 -36Q-3 -46 0 -57Q3 -46 8 -36Z', thread === CREAM ? GOLD : thread, { shade: 2, outline: 1.6 }),
        ) + at(0, 0, 1, around(12, piece('M-5 -34L0 -48L5 -34Z', second, { shade: 1, outline: 1.5 })), 15),
      ) +
        raised(ellipse(63, 63, 38), 3, main, { shade: 4 }) +
        seam(ellipse(60, 66, 34), light(main, 0.75)) +
        glass(ellipse(60, 66, 29), '#CFE6EA', fill('M30 80L64 30H78L36 92ZM48 96L88 42H94L56 98Z', '#F4FBFB', 0.8)),
    ),
};
