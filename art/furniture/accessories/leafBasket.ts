/*
 * Draws a basket with five leaves that fan out from one point inside it. The leaves are green
 * whatever is chosen; the colours go to the basket, its rim and its seam.
 */
import { type Colour, dark, light } from '../../base/colours.ts';
import { at } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { GREEN, piece, rod, seam } from '../joinery/felt.ts';
import { middle } from './parts.ts';

/** Large leaves in a gingham basket. */
export const leafBasket: Furnishing = {
  cells: [1, 1],
  draw: ({ main, second, thread }) => {
    // The blade is set on the end of the stem first, then both are scaled and turned about (0,
    // -34). With stem 72 and size 0.8 the blade begins 57.6 from that point.
    const leaf = (turn: number, stem: number, size: number, green: Colour) =>
      at(
        0,
        -34,
        size,
        rod(`M0 0V${-stem}`, dark(green, 0.1), 2.5) +
          at(
            0,
            -stem,
            1,
            piece(
              'M0 4C-10 12 -32 4 -32 -16L-18 -18L-33 -26C-32 -36 -28 -44 -24 -48L-12 -38L-19 -54C-12 -62 -6 -66 0 -72C6 -66 12 -62 19 -54L12 -38L24 -48C28 -44 32 -36 33 -26L18 -18L32 -16C32 4 10 12 0 4Z',
              green,
            ) + seam('M0 0V-60', light(green, 0.5)),
          ),
        turn,
      );
    // The darkest leaves come first and the lightest last, which gives depth. Basket and rim
    // follow, to hide the point where the stems meet.
    return middle(
      leaf(-46, 42, 0.72, dark(GREEN, 0.18)) +
        leaf(48, 40, 0.76, dark(GREEN, 0.18)) +
        leaf(-20, 66, 0.86, GREEN) +
        leaf(24, 72, 0.8, GREEN) +
        leaf(2, 40, 0.85, light(GREEN, 0.14)) +
        piece('M-29 -40Q0 -28 29 -40C31 -26 26 -10 21 -3Q0 9 -21 -3C-26 -10 -31 -26 -29 -40Z', {
          main,
          weave: 'gingham',
          second,
        }) +
        piece('M-31 -46Q0 -34 31 -46V-36Q0 -24 -31 -36Z', second, { shade: 2 }) +
        seam('M-27 -39Q0 -28 27 -39', thread),
    );
  },
};
