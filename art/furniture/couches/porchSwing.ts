/*
 * Draws a swing seat hung in a wooden frame under an awning, as SVG markup layered from left to
 * right. The left frame and rope come before the seat, the right ones after it, so the seat and
 * cushions pass between them. The awning is last and covers the tops of both frames.
 */
import { dark } from '../../base/colours.ts';
import type { Furnishing } from '../furnishing.ts';
import { cut } from '../joinery/boards.ts';
import { block, plank, shadow } from '../joinery/boxes.ts';
import { cushion, drape } from '../joinery/cushions.ts';
import { rod, stroke, WOOD } from '../joinery/felt.ts';
import { pin } from '../joinery/space.ts';

/** Summer under an awning. */
export const porchSwing: Furnishing = {
  cells: [4, 2],
  draw: ({ main, second, thread }) => {
    // Two legs meet at height 4.1, with a crossbar at height 1. Its ends at 0.37 and 1.63 follow
    // the slope of the legs, so moving a foot or the peak means working them out again.
    const frame = (x: number) =>
      rod(`M${pin(x, 0.15)}L${pin(x, 1, 4.1)}L${pin(x, 1.85)}M${pin(x, 0.37, 1)}L${pin(x, 1.63, 1)}`, WOOD, 5);
    // The rear strand ends higher, at 1.9 by the backrest, and the front one at 1.2, just above
    // the seat's 1.14.
    const rope = (x: number) =>
      stroke(`M${pin(x, 0.75, 4)}L${pin(x, 0.55, 1.9)}M${pin(x, 1.2, 4)}L${pin(x, 1.7, 1.2)}`, '#B98F66', 2.4);
    return (
      shadow(0.1, 0.1, 3.8, 1.8) +
      frame(0.12) +
      rope(0.5) +
      cut(0.42, 0.6, 1, 'M0 0V-50Q63 -66 126 -50V0Z', 0.14, WOOD, {
        art: stroke('M18 0V-52M36 0V-55M54 0V-57M72 0V-57M90 0V-55M108 0V-52', dark(WOOD, 0.3), 1.6),
      }) +
      plank(0.4, 0.5, 3.2, 1.3, 0.72, 0.88) +
      block(0.45, 0.55, 3.1, 1.2, 0.86, 1.14, { main, weave: 'upright', second }, { thread }) +
      cushion(0.95, 0.85, 1.62, { main: second, weave: 'dots', second: main }, { turn: -6 }) +
      cushion(3, 0.85, 1.62, thread, { turn: 8 }) +
      rope(3.5) +
      frame(3.88) +
      drape(0.02, 0.2, 3.96, 1.6, 4.35, 0.46, { main, weave: 'upright', second }, thread)
    );
  },
};
