/*
 * Hangs a fir ring from a ribbon and a nail, then lays needles, berries and two stars on it and a
 * bow over its lower edge. Everything on the ring is drawn around 0, 0 and moved to 40, 58 as a
 * whole, so the wreath can be shifted by one pair of numbers. The bow uses the coordinates of the
 * whole piece and has to be moved separately.
 */
import { dark, light, line } from '../../base/colours.ts';
import { at, ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, piece, seam, stroke } from '../joinery/felt.ts';
import { each, SMALL_STAR, times } from '../joinery/flat.ts';
import { rounded } from '../joinery/fronts.ts';
import { hang } from '../joinery/wall.ts';
import { nail, small } from './parts.ts';

/** Fir, berries and a bow, for the dark months. */
export const winterWreath: Furnishing = {
  cells: [2, 3],
  // The ribbon and bow are in main, while the berries alternate between thread and main.
  draw: ({ main, thread }) => {
    // The outline of the ring and both tones of its needles are derived from this one green.
    const fir = '#3F7F6A';
    // The ring is a circle of radius 24 stroked 18 wide and then 13, so 2.5 px of outline remain
    // inside and out. Eighteen tufts at steps of 20 degrees close the circle, and as 18 is even,
    // light and dark still alternate where the last meets the first. The bow goes tails, loops,
    // knot, each covering the joins of the one before.
    return hang(
      stroke('M40 6V28', line(main), 5) +
        stroke('M40 6V28', main, 2.6) +
        nail(40, 6) +
        at(
          40,
          58,
          1,
          stroke(ellipse(0, 0, 24), line(fir), 18) +
            stroke(ellipse(0, 0, 24), fir, 13) +
            times(18, (i) =>
              at(
                0,
                0,
                1,
                stroke(
                  'M-4 -20Q2 -22 4 -30M-2 -26Q4 -28 7 -34M-4 -17Q2 -17 6 -22',
                  i % 2 ? light(fir, 0.26) : dark(fir, 0.2),
                  1.8,
                ),
                i * 20,
              ),
            ) +
            each([20, 75, 110, 200, 250, 305], (r, i) =>
              at(0, 0, 1, piece(ellipse(0, -24, 4.2), i % 2 ? main : thread, { shade: 1, outline: 1.2 }), r),
            ) +
            at(-18, -17, 0.7, piece(SMALL_STAR, CREAM, { shade: 1, outline: 1.2 })) +
            at(22, 12, 0.6, piece(SMALL_STAR, CREAM, { shade: 1, outline: 1.2 })),
        ) +
        piece('M38 84L26 118L33 114L38 120L42 88ZM42 84L54 116L47 113L43 120L39 88Z', main, small) +
        piece('M40 84C26 70 14 74 14 84C14 94 26 96 40 84C54 96 66 94 66 84C66 74 54 70 40 84Z', main, {
          shade: 3,
          outline: 1.7,
        }) +
        piece(rounded(35, 78, 10, 12, 4), light(main, 0.2), { shade: 1, outline: 1.5 }) +
        seam('M19 84H31M49 84H61', light(main, 0.75)),
    );
  },
};
