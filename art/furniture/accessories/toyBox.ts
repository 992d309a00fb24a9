/*
 * Draws an open box with toys sticking out of it. The box is painted in two goes, with the toys
 * between them, so that they seem to stand inside.
 */
import { dark } from '../../base/colours.ts';
import { at, ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, shadow } from '../joinery/boxes.ts';
import { CREAM, piece, rod, seam, WOOD } from '../joinery/felt.ts';
import { STAR } from '../joinery/flat.ts';
import { stand } from '../joinery/space.ts';
import { toyFace } from '../joinery/toys.ts';

/** The lid has not been shut for years. */
export const toyBox: Furnishing = {
  cells: [2, 1],
  // The raised lid is furthest back, then comes the body, whose dark top passes for the opening.
  // The toys stand at height 1, level with that top, and their art dips below its own zero, the
  // ball as far as 9. The front board must stay last, so that it wins wherever it overlaps them.
  draw: ({ main, second, thread }) =>
    shadow(0.02, 0.05, 1.96, 0.93) +
    block(0.05, 0.04, 1.9, 0.14, 0.95, 1.85, second, { radius: 9, front: seam('M6 34V6H70V34', thread) }) +
    block(0.05, 0.1, 1.9, 0.82, 0, 1, main, {
      radius: 6,
      thread: false,
      top: fill('M4 3H72V30H4Z', dark(main, 0.55)),
    }) +
    stand(
      0.5,
      0.5,
      1,
      piece(
        'M-10 -24C-20 -50 -12 -58 -7 -56C0 -50 -2 -34 -2 -26ZM6 -26C8 -48 20 -58 24 -50C24 -40 18 -30 12 -24Z',
        CREAM,
        { shade: 3 },
      ) +
        piece(ellipse(1, -12, 18, 17), CREAM) +
        toyFace(0, -13, 7),
    ) +
    stand(
      0.98,
      0.5,
      1,
      piece(ellipse(0, -8, 17), thread, { inside: fill('M-20 -14Q0 -4 20 -14V-4Q0 6 -20 -4Z', second) }),
    ) +
    stand(1.5, 0.45, 1, rod('M0 6L6 -34', WOOD, 3) + at(7, -38, 1.3, piece(STAR, second, { shade: 2 }))) +
    block(0.05, 0.82, 1.9, 0.13, 0, 1, main, {
      radius: 6,
      thread,
      front:
        at(38, 22, 1, piece('M0 12C-20 -2 -12 -14 0 -6C12 -14 20 -2 0 12Z', second, { shade: 2, outline: 1.5 })) +
        seam('M7 38V10M69 10V38', thread),
    }),
};
