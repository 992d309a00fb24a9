/*
 * Draws a pond ringed with stones, with lily pads, a flower and a duck. The water is laid flat
 * first, then the stones are stood along its edge, and pads, flower and duck are added over both.
 * Only the stones are sorted by depth; the rest relies on the order in the string.
 */
import { INK, light } from '../../base/colours.ts';
import { at, ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { GREEN, piece, seam, stroke } from '../joinery/felt.ts';
import { each } from '../joinery/flat.ts';
import { type Point, stand, top } from '../joinery/space.ts';
import { flower } from './parts.ts';

const STONE = '#B9B4BE';

/** One duck, two lily pads, no depth. */
export const pond: Furnishing = {
  cells: [3, 2],
  suits: [1, 7, 8, 10, 11, 12],
  draw: ({ main, second, thread }) => {
    // The path runs from the centre to the rim, takes the long way round and closes back to the
    // centre, which leaves the notch. With radius 10 the arc goes from (10, -3) to (5, -9).
    const pad = (x: number, y: number, radius: number) =>
      top(
        x,
        y,
        0,
        piece(`M0 0L${radius} ${-radius * 0.3}A${radius} ${radius} 0 1 1 ${radius * 0.5} ${-radius * 0.9}Z`, GREEN, {
          shade: 2,
          outline: 1.6,
        }),
      );
    const edge = Array.from({ length: 30 }, (_, i): Point => {
      // Divided by 30, not 29, so the last stone stops at 348 degrees and does not land on the
      // first.
      const t = (i / 30) * 2 * Math.PI;
      // The same ellipse as the water, in cells: at 40 units to a cell, 1.36 and 0.86 give 54.4
      // and 34.4 against the water's 54 and 34. Resizing the pond means changing both.
      return [1.5 + Math.cos(t) * 1.36, 1 + Math.sin(t) * 0.86];
    }).toSorted((a, b) => a[0] + a[1] - b[0] - b[1]); // what is nearer lies in front
    // i counts the stones after sorting, so the lighter ones are every third by depth, not every
    // third around the rim.
    const stones = each(edge, ([x, y], i) =>
      stand(
        x,
        y,
        0,
        piece('M-13 0C-14 -12 -4 -14 2 -13C12 -12 15 -4 12 1Q0 7 -13 0Z', i % 3 ? STONE : light(STONE, 0.3), {
          shade: 3,
        }),
        0.72,
      ),
    );
    // The flower shares its place (0.9, 1.25) with the first pad and is raised by 0.05 to rest on
    // it, so the two have to move together.
    return (
      top(
        0,
        0,
        0,
        piece(ellipse(60, 40, 54, 34), '#6FBFC4', {
          shade: 5,
          inside: stroke('M30 30q8 -5 16 0t16 0M60 56q7 -5 14 0t14 0M78 26q6 -4 12 0', '#D6F0EC', 2),
        }),
      ) +
      stones +
      pad(0.9, 1.25, 11) +
      pad(1.25, 0.75, 8) +
      pad(2.2, 1.2, 9) +
      stand(0.9, 1.25, 0.05, at(-2, -7, 0.75, flower(second, thread))) +
      stand(
        1.7,
        0.95,
        0,
        piece(
          'M-34 -22C-26 -22 -20 -16 -8 -17C-14 -32 -6 -46 8 -46C22 -46 28 -32 20 -21C28 -10 18 4 -6 4C-26 4 -34 -8 -34 -22Z',
          main,
          { shade: 5 },
        ) +
          piece('M21 -36Q32 -34 33 -30Q28 -26 21 -28Z', '#E4713A', { shade: 1, outline: 1.6 }) +
          fill(ellipse(12, -35, 2.4, 3), INK) +
          piece('M-22 -12C-14 -14 0 -16 6 -10C4 0 -16 2 -22 -12Z', light(main, 0.2), { shade: 2, outline: 1.6 }) +
          seam('M-15 -10Q-6 -4 1 -9', thread) +
          stroke('M-34 2q8 6 18 4M8 6q10 0 16 -5', '#D6F0EC', 2),
      )
    );
  },
};
