/*
 * Draws a slumped bag in three colours on a round shadow, with its paths written around 0, 0 and
 * moved into place together.
 */
import { light, line } from '../../base/colours.ts';
import { at, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { piece, seam, stroke } from '../joinery/felt.ts';
import { spot } from '../joinery/space.ts';
import { roundShadow } from '../joinery/turnery.ts';

/** Takes the shape of whoever sits in it. */
export const beanbag: Furnishing = {
  cells: [2, 2],
  draw: ({ main, second, thread }) => {
    // The middle of the two by two cells, as a point in the picture.
    const [x, y] = spot(1, 1);
    // The two patches go in as the bag's inside because they reach past its outline: to x 70 and
    // -70, where the outline's own points stop at 66 and -64.
    return (
      roundShadow(1.05, 1.05, 0.98) +
      at(
        x,
        y,
        1,
        piece(
          'M-58 -6C-64 -30 -44 -44 -26 -50C-16 -80 2 -104 16 -106C22 -112 30 -108 28 -101C52 -84 66 -40 60 -8C56 18 20 26 -4 26C-34 26 -54 16 -58 -6Z',
          main,
          {
            shade: 9,
            inside:
              piece('M16 -106C2 -80 -2 -60 6 -44C22 -30 34 -4 26 30H70V-110Z', second, { shade: 0, rim: 0 }) +
              piece('M-64 -20Q-30 -12 -22 30H-70Z', thread, { shade: 0, rim: 0 }),
          },
        ) +
          fill('M-57 -22C-50 -48 -10 -54 6 -44C18 -30 4 -16 -16 -14C-38 -12 -52 -14 -57 -22Z', light(main, 0.2)) +
          stroke('M-26 -50C-14 -54 0 -52 7 -43C15 -32 8 -24 2 -20M-38 -10q10 3 20 0', line(main), 1.8) +
          seam('M20 -94C10 -76 6 -60 14 -46C28 -32 38 -8 32 18', light(second, 0.7)),
      )
    );
  },
};
