/*
 * Draws a flower-shaped mirror above a shelf with brushes and a duck, all in one flat front-facing
 * plane.
 */
import { at, ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { piece, stroke, WOOD } from '../joinery/felt.ts';
import { times } from '../joinery/flat.ts';
import { front } from '../joinery/space.ts';
import { ledge } from '../joinery/wall.ts';
import { brushes, duck, WATER } from './parts.ts';

/** On the wall: a mirror with petals and a small shelf. */
export const mirror: Furnishing = {
  cells: [2, 3],
  isOnWall: true,
  draw: ({ main, second, thread }) => {
    // Twelve turns of 30 degrees close the circle. The even count keeps the two colours
    // alternating where the last petal meets the first.
    const petals = times(12, (i) =>
      at(
        40,
        50,
        1,
        piece('M-10 -24C-12 -40 12 -40 10 -24Z', i % 2 ? second : main, { shade: 2, outline: 1.7 }),
        i * 30,
      ),
    );
    // The petals' root corners lie 26 from the centre, exactly the radius of the ring painted over
    // them.
    return front(
      0,
      0,
      0,
      petals +
        piece(ellipse(40, 50, 26), thread, { shade: 2, outline: 1.7 }) +
        piece(ellipse(40, 50, 21), WATER, { shade: 0, outline: 1.6 }) +
        stroke('M29 56L45 35M36 63L52 43', '#FFFFFF', 4) +
        ledge(10, 122, 64, 6, 8, WOOD) +
        brushes(18, 123, main, second, 0.8) +
        duck(47, 124, 0.95),
    );
  },
};
