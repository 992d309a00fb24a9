/*
 * Draws a round table on a single turned foot.
 */
import { dark } from '../../base/colours.ts';
import type { Furnishing } from '../furnishing.ts';
import { drum, roundShadow, turned } from '../joinery/turnery.ts';

/** Round, so that nobody sits at the end. */
export const teaTable: Furnishing = {
  cells: [2, 2],
  // The foot is given as radius and height pairs: wide at the floor, narrow from 0.22, and ending
  // at 1.12, where the top begins.
  draw: ({ main, thread }) =>
    roundShadow(1.05, 1.02, 0.84) +
    turned(
      1,
      1,
      [
        [0.34, 0.02],
        [0.14, 0.22],
        [0.16, 1.12],
      ],
      dark(main, 0.22),
    ) +
    drum(1, 1, 0.97, 1.12, 1.3, dark(main, 0.12), { lid: main, thread }),
};
