/*
 * Draws a painted chair with a heart on its back and a checked cushion on its seat.
 */
import { dark, light } from '../../base/colours.ts';
import { at, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { cut } from '../joinery/boards.ts';
import { block, leg, plank, shadow } from '../joinery/boxes.ts';
import { seam } from '../joinery/felt.ts';
import { PLUMP_HEART } from '../joinery/flat.ts';

/** The kitchen chair of every kitchen. */
export const heartChair: Furnishing = {
  cells: [1, 1],
  // The parts sink into each other so that no gaps show: the legs end at 1 inside the seat board,
  // which spans 0.96 to 1.08, the back starts at 1.05 behind it, and the cushion starts at 1.06.
  draw: ({ main, second, thread }) =>
    shadow(0.02, 0.02, 0.96, 0.96) +
    leg(0.88, 0.14, 1, main, 7) +
    leg(0.12, 0.88, 1, main, 7) +
    leg(0.88, 0.88, 1, main, 7) +
    cut(0.05, 0.17, 1.05, 'M0 0V-56Q0 -70 9 -68Q18 -76 27 -68Q36 -70 36 -56V0Z', 0.1, main, {
      art:
        at(18, -42, 1, fill(PLUMP_HEART, dark(main, 0.5))) +
        seam('M4 -8V-56Q5 -64 10 -63Q18 -70 26 -63Q31 -64 32 -56V-8', light(main, 0.6)),
    }) +
    plank(0.03, 0.1, 0.94, 0.88, 0.96, 1.08, main, { radius: 4 }) +
    block(
      0.1,
      0.2,
      0.8,
      0.72,
      1.06,
      1.2,
      { main: second, weave: 'gingham', second: thread },
      { radius: 6, thread: main },
    ),
};
