/*
 * Draws a nest with two patterned eggs and a chick in its broken shell. The eggs share one shape
 * and differ in place, lean, colour and pattern; chick, shell and straw keep fixed colours.
 */
import { type Colour, INK, line } from '../../base/colours.ts';
import { at, ellipse, fill, type Svg } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, piece, stroke } from '../joinery/felt.ts';
import { middle } from './parts.ts';

/** For the spring; one egg has hatched. */
export const eggNest: Furnishing = {
  cells: [1, 1],
  // The pattern is drawn in the egg's own coordinates, with 0 near its lower end, and so moves and
  // turns along with it.
  draw: ({ main, second, thread }) => {
    const egg = (x: number, y: number, turn: number, colour: Colour, art: Svg) =>
      at(
        x,
        y,
        1,
        piece('M-13 0C-13 -18 -6 -26 0 -26C6 -26 13 -18 13 0C13 10 -13 10 -13 0Z', colour, { inside: art }),
        turn,
      );
    // The shell is painted after the chick. Even the notches between its teeth reach up to -29,
    // which hides the straight lower edge of the body at -28. The nest comes last, in front of the
    // eggs.
    return middle(
      egg(-20, -26, -14, main, stroke('M-16 -8L-10 -14L-4 -8L2 -14L8 -8L14 -14', second, 2.5)) +
        egg(
          21,
          -26,
          14,
          second,
          fill(ellipse(-6, -4, 3) + ellipse(5, -12, 3) + ellipse(4, 0, 3) + ellipse(-4, -15, 2.6), thread),
        ) +
        piece('M-15 -28C-17 -48 -8 -56 0 -56C8 -56 17 -48 15 -28Z', '#F7C84B') +
        stroke('M-2 -56q-3 -6 -6 -5M1 -56q1 -7 4 -7', line('#F7C84B'), 2) +
        piece('M-4 -41H5L0 -35Z', '#E4713A', { shade: 0, outline: 1.4 }) +
        fill(ellipse(-7, -44, 2.2, 2.7) + ellipse(8, -44, 2.2, 2.7), INK) +
        piece('M-16 -28L-10 -34L-5 -29L0 -35L5 -29L10 -34L16 -28C16 -12 -16 -12 -16 -28Z', CREAM, { shade: 3 }) +
        piece('M-37 -22Q0 -4 37 -22C38 -8 24 6 0 7C-24 6 -38 -8 -37 -22Z', '#D9A871', {
          inside: stroke(
            'M-34 -14Q-10 4 20 -4M-28 -6Q0 10 34 -12M-36 -20Q-6 2 30 -8M-10 -8L18 6M10 -10L-20 4M28 -18L8 2',
            '#9A6B3E',
            1.6,
          ),
        }) +
        stroke('M-36 -22l-4 -6M-30 -18l-7 -1M36 -22l4 -5M30 -17l8 0', '#9A6B3E', 2),
    );
  },
};
