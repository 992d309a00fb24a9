/*
 * Draws a chair with an upright mitten for its back, standing behind a corduroy base and a knitted
 * seat.
 */
import { dark, light } from '../../base/colours.ts';
import { at } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { cut } from '../joinery/boards.ts';
import { block, shadow } from '../joinery/boxes.ts';
import { seam, stroke } from '../joinery/felt.ts';
import { each } from '../joinery/flat.ts';

/** The other one is still being looked for. */
export const mittenChair: Furnishing = {
  cells: [2, 2],
  // The seat comes after the mitten and hides its cuff, which starts at 0.9, below the seat's top
  // at 1.12. The snowflake needs just three strokes, because each runs through the middle: turned
  // by 0, 60 and 120, they make six arms.
  draw: ({ main, second, thread }) =>
    shadow(0.05, 0.05, 1.9, 1.9) +
    cut(
      0.3,
      0.62,
      0.9,
      'M2 0C-6 -40 -6 -112 24 -114C48 -114 52 -84 50 -58C56 -72 68 -80 74 -70C80 -58 66 -30 52 0Z',
      0.42,
      main,
      {
        shade: 7,
        art:
          seam('M8 -6C2 -40 2 -105 24 -106C42 -106 45 -84 43 -50', light(main, 0.7)) +
          each([0, 60, 120], (t) => at(24, -74, 1, stroke('M0 -15V15M-4 -13l4 4l4 -4M-4 13l4 -4l4 4', thread, 2), t)),
      },
    ) +
    block(
      0.1,
      0.5,
      1.8,
      1.42,
      0.08,
      0.74,
      { main: second, weave: 'cord', second: dark(second, 0.4) },
      { radius: 12, thread: false },
    ) +
    block(0.08, 0.5, 1.84, 1.44, 0.66, 1.12, { main, weave: 'knit', second: light(main, 0.5) }, { radius: 14, thread }),
};
