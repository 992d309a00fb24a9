/*
 * Draws a folding chair of wooden rods and woven canvas, from the back posts to the armrests.
 */
import type { Furnishing } from '../furnishing.ts';
import { block, plank, shadow } from '../joinery/boxes.ts';
import { piece, rod, seam, WOOD } from '../joinery/felt.ts';
import { each } from '../joinery/flat.ts';
import { front, pin } from '../joinery/space.ts';

/** For directors and fishermen. */
export const canvasChair: Furnishing = {
  cells: [1, 1],
  // The order is the depth: the canvas back hides its posts, and the crossed legs lie over the
  // seat's front. Each armrest is centred on its post, so the one at x 0.06 runs from -0.01 to
  // 0.13, slightly past the cell.
  draw: ({ main, second, thread }) =>
    shadow(0.02, 0.02, 0.96, 0.96) +
    rod(`M${pin(0.92, 0.1)}L${pin(0.92, 0.1, 2.75)}M${pin(0.08, 0.1, 1)}L${pin(0.08, 0.1, 2.75)}`, WOOD, 4) +
    front(
      0.03,
      0.12,
      2.72,
      piece('M0 0H38V30H0Z', { main, weave: 'upright', second }, { outline: 1.6 }) + seam('M3 26H35', thread),
    ) +
    block(0.08, 0.12, 0.84, 0.8, 0.98, 1.1, { main, weave: 'upright', second }, { radius: 5, thread }) +
    rod(`M${pin(0.08, 0.92, 0.05)}L${pin(0.92, 0.92, 1)}M${pin(0.92, 0.92, 0.05)}L${pin(0.08, 0.92, 1)}`, WOOD, 4) +
    each(
      [0.06, 0.94],
      (x) =>
        rod(`M${pin(x, 0.9, 1)}L${pin(x, 0.9, 1.6)}`, WOOD, 4) +
        plank(x - 0.07, 0.06, 0.14, 0.92, 1.6, 1.7, WOOD, { radius: 3 }),
    ),
};
