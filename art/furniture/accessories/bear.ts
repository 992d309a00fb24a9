/*
 * Draws a toy bear for a single cell by laying felt pieces over one another. The fur and its
 * lighter tints come from the main colour, ears, soles and patch from the second, and the stitches
 * from the thread.
 */
import { INK, light } from '../../base/colours.ts';
import { ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { piece, seam, stroke } from '../joinery/felt.ts';
import { each } from '../joinery/flat.ts';
import { toyFace } from '../joinery/toys.ts';
import { middle } from './parts.ts';

/** Sits wherever it is put, and has a patch for a navel. */
export const bear: Furnishing = {
  cells: [1, 1],
  suits: [1, 5, 7, 8, 10, 11, 12],
  // Later pieces cover earlier ones, so the order is from back to front: ears, body, patch, arms,
  // feet, head, face. The ears must precede the head, which hides their lower parts, and the patch
  // must follow the body. Heights are negative, as y grows downwards.
  draw: ({ main, second, thread }) =>
    middle(
      piece(ellipse(-23, -100, 11), main, { inside: fill(ellipse(-22, -98, 6), second) }) +
        piece(ellipse(23, -100, 11), main, { inside: fill(ellipse(24, -98, 6), second) }) +
        piece('M-25 -4C-36 -30 -26 -58 0 -58C26 -58 36 -30 25 -4Q0 8 -25 -4Z', main, {
          inside: fill(ellipse(0, -22, 16, 20), light(main, 0.3)),
        }) +
        piece('M-9 -32L8 -34L10 -18L-7 -16Z', second, { shade: 2, outline: 1.5 }) +
        seam('M-6 -29L5 -31L7 -20L-4 -19Z', thread) +
        piece('M-24 -48C-40 -44 -42 -24 -34 -20C-26 -20 -22 -34 -18 -42Z', main) +
        piece('M24 -48C40 -44 42 -24 34 -20C26 -20 22 -34 18 -42Z', main) +
        each([-19, 19], (x) => piece(ellipse(x, -3, 12, 11), main) + fill(ellipse(x, -2, 6.5, 6), second)) +
        piece(
          'M-33 -78C-33 -100 -16 -106 0 -106C16 -106 33 -100 33 -78C33 -60 16 -54 0 -54C-16 -54 -33 -60 -33 -78Z',
          main,
          { inside: fill(ellipse(0, -68, 14, 12), light(main, 0.55)) },
        ) +
        fill(ellipse(0, -74, 5, 3.6), INK) +
        toyFace(0, -80, 14) +
        stroke('M0 -74V-70', INK, 1.6) +
        seam('M-16 -97Q0 -102 16 -97', thread),
    ),
};
