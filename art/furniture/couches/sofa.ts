/*
 * Draws a plain sofa on three legs as SVG markup, from shadow to near arm. Later pieces cover
 * earlier ones, so the right arm follows the cushions and can overlap them.
 */
import { dark } from '../../base/colours.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, shadow } from '../joinery/boxes.ts';
import { cushion } from '../joinery/cushions.ts';
import { CREAM } from '../joinery/felt.ts';
import { feet } from './parts.ts';

/** The sofa that everybody begins with. */
export const sofa: Furnishing = {
  cells: [4, 2],
  // The arms are a slightly darker main, which sets them off from the seats. The seats overlap by
  // 0.04 (0.6 + 1.44 = 2.04 against 2), and the right one runs to 3.42, under the arm at 3.37.
  draw: ({ main, second, thread }) =>
    shadow(0.02, 0.02, 3.96, 1.96) +
    feet(4, 2) +
    block(0.07, 0.06, 3.86, 0.6, 0.26, 2.5, main, { radius: 20 }) +
    block(0.07, 0.4, 0.56, 1.53, 0.26, 1.62, dark(main, 0.06), { radius: 15 }) +
    block(0.6, 0.56, 1.44, 1.33, 0.26, 1.12, main, { radius: 12 }) +
    block(2, 0.56, 1.42, 1.33, 0.26, 1.12, main, { radius: 12 }) +
    cushion(1.2, 0.8, 1.72, { main: thread, weave: 'cross', second: CREAM }, { turn: -10 }) +
    cushion(2.75, 0.84, 1.7, { main: second, weave: 'dots', second: thread }, { turn: 12 }) +
    block(3.37, 0.4, 0.56, 1.53, 0.26, 1.62, dark(main, 0.06), { radius: 15 }),
};
