/*
 * Draws a small mat in the outline of a hedgehog, with spines and face patch as art within it and
 * eye, nose, mouth and seam on top.
 */
import { INK, light } from '../../base/colours.ts';
import { ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { seam, stroke } from '../joinery/felt.ts';
import { lay } from './parts.ts';

/** Wipe your feet on it, it likes that. */
export const hedgehogMat: Furnishing = {
  cells: [2, 1],
  suits: [0, 1, 4, 7, 11],
  // The face patch runs on to x 80, beyond the outline, so it belongs in the art and not in
  // `over`. The nose is the opposite case: it reaches a little past the edge and has to be in
  // `over`.
  draw: ({ main, second, thread }) =>
    lay(
      'M6 30L10 26L5 21L12 20L8 13L16 14L15 6L23 10L26 3L32 8L38 3L42 9L49 5L51 12L58 11Q68 18 74 28Q75 33 68 34H12Q6 34 6 30Z',
      main,
      stroke(
        'M18 28l-4 -5M24 20l-4 -5M28 30l-4 -5M34 22l-3 -6M38 31l-4 -5M44 23l-2 -6M20 12l-1 -1M42 14l-1 -3',
        light(main, 0.4),
        2,
      ) + fill('M52 36C46 26 52 16 60 12L80 26V36Z', second),
      {
        over:
          fill(ellipse(73, 28, 2.6) + ellipse(61, 23, 2, 2.4), INK) +
          stroke('M62 30q4 2 6 0', INK, 1.4) +
          seam('M14 32H48', thread),
      },
    ),
};
