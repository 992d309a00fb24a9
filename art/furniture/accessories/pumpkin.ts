/*
 * Layers a stalk, a ribbed body, a carved face and a leafy collar into one string. The stalk comes
 * before the body and the collar after it, so the body hides the stalk's foot and the collar hides
 * the join.
 */
import { dark } from '../../base/colours.ts';
import type { Furnishing } from '../furnishing.ts';
import { GREEN, piece, seam, stroke } from '../joinery/felt.ts';
import { middle } from './parts.ts';

/** For the autumn; it laughs at ghosts. */
export const pumpkin: Furnishing = {
  cells: [1, 1],
  suits: [0, 1, 4, 7, 10, 12],
  // The ribs are mirrored pairs, the inner pair darker. Both eyes and the mouth share one path, so
  // a single fill and outline colour serves all three.
  draw: ({ main, thread }) =>
    middle(
      piece('M-8 -66C-14 -80 -4 -90 8 -88L10 -80C2 -80 4 -72 8 -64Z', GREEN, { shade: 3 }) +
        piece('M0 -64C-14 -74 -40 -66 -40 -34C-40 -8 -22 4 0 5C22 4 40 -8 40 -34C40 -66 14 -74 0 -64Z', main, {
          shade: 7,
          inside:
            stroke('M-10 -66C-28 -50 -28 -12 -12 6M10 -66C28 -50 28 -12 12 6', dark(main, 0.28), 2) +
            stroke('M-22 -60C-38 -44 -36 -16 -24 0M22 -60C38 -44 36 -16 24 0', dark(main, 0.2), 1.6),
        }) +
        piece(
          'M-22 -40Q-16 -52 -9 -40ZM9 -40Q16 -52 22 -40ZM-20 -24Q-8 -20 -6 -24L0 -19L6 -24Q8 -20 20 -24Q14 -4 0 -4Q-14 -4 -20 -24Z',
          '#FFE08A',
          { shade: 0, rim: 0, outlineColour: dark(main, 0.5) },
        ) +
        piece(
          'M-18 -66C-10 -74 12 -76 20 -64C14 -66 12 -58 6 -62C2 -56 -4 -56 -6 -62C-10 -58 -16 -60 -18 -66Z',
          GREEN,
          { shade: 2 },
        ) +
        seam('M-33 -42Q-34 -20 -24 -8', thread),
    ),
};
