/*
 * Draws a wide armchair as a string of SVG parts, joined from back to front.
 */
import { dark, light } from '../../base/colours.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, leg, shadow } from '../joinery/boxes.ts';
import { cushion } from '../joinery/cushions.ts';

/** Deep enough for two, or for one with a book. */
export const armchair: Furnishing = {
  cells: [2, 2],
  // Later parts cover earlier ones, so the near arm comes after seat and cushion. The seat spans x
  // 0.5 to 1.52 and slips 0.02 under that arm, which starts at 1.48.
  draw: ({ main, second, thread }) =>
    shadow(0.02, 0.02, 1.96, 1.96) +
    leg(1.82, 0.2, 0.3) +
    leg(0.2, 1.82, 0.3) +
    leg(1.82, 1.82, 0.3) +
    block(0.06, 0.06, 1.88, 0.58, 0.26, 2.6, main, { radius: 22 }) +
    block(0.06, 0.4, 0.46, 1.52, 0.26, 1.54, dark(main, 0.06), { radius: 15 }) +
    block(0.5, 0.56, 1.02, 1.34, 0.26, 1.1, light(main, 0.12), { radius: 11 }) +
    cushion(1.1, 0.76, 1.72, { main: thread, weave: 'stripe', second }, { turn: -6 }) +
    block(1.48, 0.4, 0.46, 1.52, 0.26, 1.54, dark(main, 0.06), { radius: 15 }),
};
