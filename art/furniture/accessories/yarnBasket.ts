/*
 * Heaps four balls of wool and paints a basket over their lower parts, then lets one strand hang
 * over the rim.
 */
import { dark, light, line } from '../../base/colours.ts';
import type { Furnishing } from '../furnishing.ts';
import { piece, seam, stroke, WOOD } from '../joinery/felt.ts';
import { middle, woolBall } from './parts.ts';

/** One thread always gets away. */
export const yarnBasket: Furnishing = {
  cells: [1, 1],
  // The loose strand is the same path drawn twice, 4 wide in the line colour and then 2 wide in
  // the main one, which leaves an edge of 1 on both sides. Change both paths together.
  draw: ({ main, second, thread }) =>
    middle(
      woolBall(-14, -44, 17, second) +
        woolBall(15, -46, 18, main) +
        woolBall(0, -60, 15, thread) +
        woolBall(2, -38, 16, light(second, 0.3)) +
        piece('M-34 -36Q0 -20 34 -36L26 -5Q0 10 -26 -5Z', WOOD, {
          inside: stroke(
            'M-34 -24Q0 -8 34 -24M-32 -14Q0 2 32 -14M-22 -32L-17 4M-8 -28L-6 6M8 -28L6 6M22 -32L17 4',
            dark(WOOD, 0.28),
            1.6,
          ),
        }) +
        piece('M-36 -41Q0 -25 36 -41V-33Q0 -16 -36 -33Z', light(WOOD, 0.2), { shade: 2 }) +
        seam('M-32 -35Q0 -20 32 -35', thread) +
        stroke('M30 -46C44 -34 30 -14 34 -6C36 2 22 6 20 1', line(main), 4) +
        stroke('M30 -46C44 -34 30 -14 34 -6C36 2 22 6 20 1', main, 2),
    ),
};
