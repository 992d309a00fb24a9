/*
 * Draws a giant spool as a table: a lower disc, a wound core, a wide top and one loose end of
 * thread, stacked by height and painted upwards.
 */
import { dark } from '../../base/colours.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, piece, stroke, WOOD } from '../joinery/felt.ts';
import { each } from '../joinery/flat.ts';
import { spot } from '../joinery/space.ts';
import { disc, drum, hoop, roundShadow } from '../joinery/turnery.ts';

/** A thread hangs out: don't pull. */
export const spoolTable: Furnishing = {
  cells: [2, 2],
  draw: ({ main }) => {
    // Seven rings at the core's own radius of 0.5, within its heights of 0.16 to 1.1. Joined, they
    // are one path.
    const thread = each([0.28, 0.4, 0.52, 0.64, 0.76, 0.88, 1], (z) => hoop(1, 1, 0.5, z));
    const [x, y] = spot(1, 1, 1.3);
    // The loose end is placed from the centre of the top, not of the floor, and painted last so
    // that it hangs in front of the spool.
    return (
      roundShadow(1.08, 1.02, 0.86) +
      drum(1, 1, 0.74, 0.02, 0.16, WOOD, { thread: false }) +
      drum(1, 1, 0.5, 0.16, 1.1, main, { thread: false }) +
      stroke(thread, dark(main, 0.25), 1.5) +
      drum(1, 1, 0.92, 1.12, 1.3, WOOD, { thread: CREAM }) +
      piece(disc(1, 1, 0.13, 1.3), dark(WOOD, 0.5), { shade: 0, rim: 0 }) +
      stroke(`M${x + 27} ${y + 36}q8 14 -2 22t6 14`, main, 2.2)
    );
  },
};
