/*
 * Draws a pile of three cushions with a sleeping cat on top. The three chosen colours change
 * places from cushion to cushion, while the cat keeps its own grey.
 */
import { light } from '../../base/colours.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, shadow } from '../joinery/boxes.ts';
import { piece, stroke } from '../joinery/felt.ts';
import { each } from '../joinery/flat.ts';
import { stand } from '../joinery/space.ts';
import { toyFace } from '../joinery/toys.ts';

/** The cat has found the best place. */
export const cushionPile: Furnishing = {
  cells: [1, 1],
  // The cushions are painted from the ground up, each 0.42 high, so the third ends at 1.26, where
  // the cat is put; another cushion would mean raising the cat too. The last number of a row is
  // the inset on every side: 0.08 leaves a cushion 0.84 wide.
  draw: ({ main, second, thread }) =>
    shadow(0.02, 0.02, 0.96, 0.96) +
    each(
      [
        [main, 'stripe', second, 0.04],
        [second, undefined, main, 0.08],
        [thread, 'dots', light(thread, 0.5), 0.06],
      ],
      ([cloth, weave, pattern, i], n) =>
        block(
          i,
          i,
          1 - i * 2,
          1 - i * 2,
          n * 0.42,
          n * 0.42 + 0.42,
          { main: cloth, weave, second: pattern },
          { radius: 15 },
        ),
    ) +
    stand(
      0.5,
      0.5,
      1.26,
      piece('M14 2C34 6 38 -6 28 -10C22 -10 26 -2 14 -4Z', '#7C8AA8', { shade: 2 }) +
        piece('M-24 -2C-24 -22 22 -26 26 -4C24 8 -22 10 -24 -2Z', '#7C8AA8', {
          inside: stroke('M2 -20v7M9 -19v7M16 -17v6', '#4D5878', 2.5),
        }) +
        piece('M-30 -4C-32 -12 -31 -20 -28 -22L-21 -16H-12L-5 -21C-3 -16 -3 -10 -4 -4C-8 6 -26 6 -30 -4Z', '#7C8AA8', {
          shade: 3,
        }) +
        toyFace(-17, -7, 6, { isAsleep: true }),
    ),
};
