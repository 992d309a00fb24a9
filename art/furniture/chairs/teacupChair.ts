/*
 * Draws a cup on a saucer with a cushion inside, by painting the cup in two halves around the
 * cushion.
 */
import { dark, light } from '../../base/colours.ts';
import { at } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { piece, rod, seam } from '../joinery/felt.ts';
import { PLUMP_HEART } from '../joinery/flat.ts';
import { spot } from '../joinery/space.ts';
import { disc, roundShadow, turned } from '../joinery/turnery.ts';

/** Big enough to be the sugar. */
export const teacupChair: Furnishing = {
  cells: [2, 2],
  draw: ({ main, second, thread }) => {
    const [x, y] = spot(1, 1);
    // The saucer's disc repeats the last radius and height of the turned profile, 0.94 and 0.2, so
    // it closes the rim exactly. The dark inside of the cup comes first, then the cushion, then
    // the front, whose dip leaves the cushion in view. Both halves meet at -50, -94 and 50, -94,
    // so these corners must change together.
    return (
      roundShadow(1.05, 1.03, 0.98) +
      turned(
        1,
        1,
        [
          [0.5, 0.02],
          [0.94, 0.2],
        ],
        light(main, 0.5),
      ) +
      piece(disc(1, 1, 0.94, 0.2), light(main, 0.6), { shade: 3 }) +
      seam(disc(1, 1, 0.82, 0.2), main) +
      at(
        x,
        y,
        1,
        rod('M44 -84C76 -92 74 -44 38 -42', main, 7) +
          piece('M-50 -94A50 25 0 0 1 50 -94C50 -64 34 -40 0 -40S-50 -64 -50 -94Z', dark(main, 0.28), { rim: 0 }) +
          piece(
            'M-46 -60C-40 -84 40 -84 46 -60L40 -34H-40Z',
            { main: second, weave: 'dots', second: thread },
            { shade: 4 },
          ) +
          piece(
            'M50 -94C50 -82 38 -74 22 -71C14 -70 12 -48 -2 -45Q-18 -42 -32 -50C-46 -58 -48 -76 -50 -94C-50 -44 -40 -16 -25 -10Q0 2 25 -10C40 -16 50 -44 50 -94Z',
            main,
            { shade: 8 },
          ) +
          seam('M44 -80C38 -72 30 -68 25 -66C18 -64 14 -43 0 -39Q-18 -36 -34 -45', light(main, 0.7)) +
          at(20, -34, 1, piece(PLUMP_HEART, thread, { shade: 2, outline: 1.4 }), -12),
      )
    );
  },
};
