/*
 * Draws a hanging egg with a hollow, a seat cushion and a pillow, layered from the branch behind
 * it to the seam on its rim.
 */
import { dark, light } from '../../base/colours.ts';
import { at } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { piece, rod, seam, stroke, WOOD } from '../joinery/felt.ts';
import { spot } from '../joinery/space.ts';
import { disc, roundShadow } from '../joinery/turnery.ts';

/** Hangs from its own branch. */
export const eggChair: Furnishing = {
  cells: [2, 2],
  draw: ({ main, second, thread }) => {
    // The paths below are written around 0, 0, which is moved to the middle of the footprint.
    const [x, y] = spot(1, 1);
    // The branch must come before the shell, which covers its end: the rod stops at y -178, just
    // below the shell's top at -180. The wicker lines are passed as the shell's inside, since they
    // run out to x 60 while the shell ends at 54. The dark hollow then covers their middle, and
    // the cushion lies over it.
    return (
      roundShadow(1, 1, 0.94) +
      piece(disc(1, 1, 0.8, 0.06), WOOD, { shade: 3 }) +
      at(
        x,
        y,
        1,
        rod('M40 -6C72 -60 66 -214 16 -214Q0 -214 0 -196V-178', WOOD, 6) +
          piece('M0 -180C34 -180 54 -128 54 -90C54 -52 32 -26 0 -26S-54 -52 -54 -90C-54 -128 -34 -180 0 -180Z', main, {
            shade: 10,
            inside: stroke(
              'M54 -150C20 -160 60 -60 20 -20M38 -170C70 -120 60 -60 40 -30M-60 -50Q0 -20 60 -60M-60 -34Q0 -4 60 -44M-60 -130Q0 -150 60 -120M-50 -156Q0 -172 60 -144M20 -90H60',
              light(main, 0.4),
              1.8,
            ),
          }) +
          piece(
            'M-10 -160C18 -160 32 -126 32 -92C32 -62 14 -44 -10 -44S-48 -62 -48 -92C-48 -126 -34 -160 -10 -160Z',
            dark(main, 0.42),
            { shade: 0, rim: 0 },
          ) +
          piece(
            'M-46 -78Q-10 -92 31 -80C30 -58 14 -45 -10 -45S-42 -56 -46 -78Z',
            { main: second, weave: 'cross', second: thread },
            { shade: 5 },
          ) +
          at(
            -6,
            -98,
            1,
            piece('M-18 -15Q0 -11 18 -15Q14 0 18 15Q0 11 -18 15Q-14 0 -18 -15Z', thread, { shade: 4, outline: 1.6 }),
            -8,
          ) +
          seam('M-10 -165C21 -165 37 -126 37 -92C37 -58 17 -39 -10 -39S-53 -58 -53 -92', light(main, 0.7)),
      )
    );
  },
};
