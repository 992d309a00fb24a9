/*
 * Draws a wooden rocking chair with a shawl, working from the runners and the back to the seat and
 * armrests.
 */
import type { Furnishing } from '../furnishing.ts';
import { cut } from '../joinery/boards.ts';
import { block, plank, shadow } from '../joinery/boxes.ts';
import { piece, rod, stroke, WOOD } from '../joinery/felt.ts';
import { each } from '../joinery/flat.ts';
import { front, pin, side, spot } from '../joinery/space.ts';

/** With a shawl over its back. */
export const rockingChair: Furnishing = {
  cells: [1, 2],
  draw: ({ main, second, thread }) => {
    // One curved runner with its two uprights. A bare V suffices for these, since height moves a
    // point only along the picture's y.
    const runner = (x: number) =>
      side(x, 1.95, 0, rod('M0 -10Q36 4 74 -12', WOOD, 5)) +
      rod(`M${pin(x, 1.45, 0.1)}V${spot(x, 1.45, 1)[1]}M${pin(x, 0.6, 0.1)}V${spot(x, 0.6, 1)[1]}`, WOOD, 4);
    // Five spindles in a single path; they lean back, from y 0.6 at the seat to 0.28 at the top.
    const spindles = each([0.12, 0.31, 0.5, 0.69, 0.88], (x) => `M${pin(x, 0.6, 1.1)}L${pin(x, 0.28, 2.7)}`);
    // The shawl follows the spindles and top rail to hang over them, and its fringe starts at 46,
    // just below the hem at 44.
    return (
      shadow(0.05, 0.25, 0.9, 1.5) +
      runner(0.9) +
      runner(0.1) +
      rod(spindles, WOOD, 3) +
      cut(0, 0.36, 2.6, 'M0 6V-12Q20 -24 40 -12V6Q20 -2 0 6Z', 0.1, WOOD) +
      front(
        0.14,
        0.5,
        2.95,
        piece('M0 0Q12 -5 25 0V44H0Z', { main, weave: 'argyle', second, thread }, { outline: 1.6 }) +
          stroke('M2 46v5M7 46v5M12 46v5M17 46v5M22 46v5', main, 2),
      ) +
      plank(0.02, 0.52, 0.96, 0.98, 0.98, 1.1) +
      block(0.08, 0.62, 0.84, 0.84, 1.08, 1.24, main, { thread }) +
      each(
        [0.05, 0.95],
        (x) =>
          rod(`M${pin(x, 1.4, 1.1)}L${pin(x, 1.4, 1.66)}`, WOOD, 3) +
          plank(x - 0.07, 0.5, 0.14, 1.04, 1.66, 1.76, WOOD, { radius: 3 }),
      )
    );
  },
};
