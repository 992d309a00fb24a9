/*
 * Fans five copies of one leaf outline behind a pot. The strings are joined from back to front,
 * because SVG paints later shapes over earlier ones.
 */
import { dark, light } from '../../base/colours.ts';
import { at } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { GREEN, piece, seam } from '../joinery/felt.ts';
import { middle } from './parts.ts';

/** Needs nothing but a good word now and then. */
export const pottedPlant: Furnishing = {
  cells: [1, 1],
  draw: ({ main, thread }) => {
    // The leaf grows up from its own origin, so turning it swings the tip while the root stays at
    // 0, -42.
    const leaf = (turn: number, size: number, colour = GREEN) =>
      at(
        0,
        -42,
        size,
        piece('M0 0C-21 -21 -20 -59 0 -85C20 -59 21 -21 0 0Z', colour, { rim: 0 }) +
          seam('M0 -5V-66', light(colour, 0.5)),
        turn,
      );
    // Dark outer leaves come first and the light upright one last. The pot, whose top is at -46,
    // must follow them to cover the roots.
    return middle(
      leaf(-56, 0.72, dark(GREEN, 0.15)) +
        leaf(58, 0.72, dark(GREEN, 0.15)) +
        leaf(-30, 0.98) +
        leaf(33, 0.94) +
        leaf(2, 1.14, light(GREEN, 0.12)) +
        piece('M-26 -46H26L20 -1Q0 9 -20 -1Z', main, { shade: 6 }) +
        piece('M-31 -51Q0 -41 31 -51V-39Q0 -29 -31 -39Z', light(main, 0.15), { shade: 3 }) +
        seam('M-22 -19Q0 -12 22 -19', thread),
    );
  },
};
