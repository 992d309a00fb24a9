/*
 * Draws a potted cactus from back to front: plant, stitches, flower, then pot and face. The plant
 * stays green whatever colours are chosen; these go to the pot, the petals and the flower's
 * centre.
 */
import { light } from '../../base/colours.ts';
import { at, ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, GREEN, mark, piece, stroke } from '../joinery/felt.ts';
import { each } from '../joinery/flat.ts';
import { toyFace } from '../joinery/toys.ts';
import { middle } from './parts.ts';

/** A knitted cactus, safe to touch. */
export const cactus: Furnishing = {
  cells: [1, 1],
  // One petal is turned about (1, -130) in steps of 72 degrees, and the centre is painted
  // afterwards to hide where the five tips meet. The pot's rim likewise covers the flat end of the
  // plant at -36. The face takes its colour from the pot it lies on.
  draw: ({ main, second, thread }) =>
    middle(
      piece(
        'M-12 -36V-66C-34 -60 -40 -74 -38 -92C-36 -102 -24 -102 -24 -92C-24 -82 -20 -80 -14 -82V-112C-14 -134 16 -134 16 -112V-66C24 -64 26 -70 26 -78C26 -88 40 -88 40 -78C40 -58 30 -48 14 -50V-36Z',
        { main: GREEN, weave: 'knit', second: light(GREEN, 0.4) },
      ) +
        stroke(
          'M-4 -104l4 4M0 -104l-4 4M4 -78l4 4M8 -78l-4 4M-6 -58l4 4M-2 -58l-4 4M-33 -88l4 4M-29 -88l-4 4M31 -72l4 4M35 -72l-4 4',
          CREAM,
          1.5,
        ) +
        each([0, 72, 144, 216, 288], (t) =>
          at(1, -130, 1, piece('M0 0C-9 -6 -7 -15 0 -15C7 -15 9 -6 0 0Z', second, { shade: 2, outline: 1.5 }), t),
        ) +
        piece(ellipse(1, -130, 4), thread, { shade: 0, outline: 1.5 }) +
        piece('M-25 -36H25L19 -3Q0 9 -19 -3Z', main) +
        piece('M-29 -42Q0 -32 29 -42V-32Q0 -21 -29 -32Z', light(main, 0.15), { shade: 2 }) +
        toyFace(0, -16, 8, { colour: mark(main) }),
    ),
};
