/*
 * Draws a sleeping mushroom in front of its own glow. The stem is cream in every choice of
 * colours; cap, spots and seam take the chosen ones.
 */
import { ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, piece, seam } from '../joinery/felt.ts';
import { toyFace } from '../joinery/toys.ts';
import { glow } from '../joinery/turnery.ts';
import { middle } from './parts.ts';

/** Glows for those who are afraid of the dark. */
export const mushroomLamp: Furnishing = {
  cells: [1, 1],
  // The glow must come first or it would lie over the face. The cap follows the stem, whose flat
  // top at -60 it hides, and its edge stays above the face at -26.
  draw: ({ main, second, thread }) =>
    glow(0.5, 0.5, 1.9, 74) +
    middle(
      piece('M-14 -60C-12 -34 -23 -18 -21 -4Q0 9 21 -4C23 -18 12 -34 14 -60Z', CREAM) +
        toyFace(0, -26, 8, { isAsleep: true }) +
        piece('M-43 -60C-46 -100 -24 -120 0 -120C24 -120 46 -100 43 -60Q0 -38 -43 -60Z', main, {
          inside: fill(
            ellipse(-20, -84, 9, 11) +
              ellipse(12, -98, 10, 8) +
              ellipse(24, -68, 8, 7) +
              ellipse(-4, -62, 6, 5) +
              ellipse(-42, -66, 7, 9),
            second,
          ),
        }) +
        seam('M-37 -60Q0 -42 37 -60', thread),
    ),
};
