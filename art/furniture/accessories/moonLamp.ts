/*
 * Draws a sleeping moon that hangs from a crook on a round foot, with a star in its hollow.
 */
import { INK } from '../../base/colours.ts';
import { at } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { mark, piece, rod, seam, stroke, WOOD } from '../joinery/felt.ts';
import { STAR } from '../joinery/flat.ts';
import { stand } from '../joinery/space.ts';
import { toyFace } from '../joinery/toys.ts';
import { drum, glow } from '../joinery/turnery.ts';

/** The moon on a crook, fast asleep. */
export const moonLamp: Furnishing = {
  cells: [1, 1],
  // Crook and moon both stand at 0.18, the top of the foot, so their coordinates match: the string
  // ends at -140, behind the moon's upper edge. The glow is painted between them, to light the
  // crook but not veil the moon.
  draw: ({ main, second, thread }) =>
    drum(0.5, 0.5, 0.4, 0, 0.18, second, { thread }) +
    stand(0.5, 0.5, 0.18, rod('M4 0C44 -50 50 -172 -8 -174', WOOD, 5) + stroke('M-8 -172V-140', INK, 1.4)) +
    glow(0.45, 0.5, 2.6, 66) +
    stand(
      0.5,
      0.5,
      0.18,
      piece('M10 -146A42 42 0 1 0 33 -86A37 37 0 0 1 10 -146Z', main) +
        seam('M-2 -140A35 35 0 0 0 20 -78', thread) +
        toyFace(-20, -106, 7, { isAsleep: true, colour: mark(main) }) +
        at(20, -112, 1, piece(STAR, thread, { shade: 2 })),
    ),
};
