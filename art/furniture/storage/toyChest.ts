/*
 * Draws an open toy chest, with the toys held between two layers: the raised lid and the body
 * behind them, and a separate front board before them.
 */
import { dark, light } from '../../base/colours.ts';
import { at, ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, shadow } from '../joinery/boxes.ts';
import { CREAM, piece, WOOD } from '../joinery/felt.ts';
import { SMALL_STAR } from '../joinery/flat.ts';
import { panel, rounded } from '../joinery/fronts.ts';
import { spot } from '../joinery/space.ts';
import { plush } from '../joinery/toys.ts';

/** Low enough to climb in. */
export const toyChest: Furnishing = {
  cells: [3, 1],
  draw: ({ main, second, thread }) => {
    const [x, y] = spot(0, 0.5, 1.25);
    const toys =
      plush(34, -2, 0.95, WOOD) +
      plush(66, 8, 0.85, CREAM, 'hare') +
      piece(ellipse(94, 30, 15), thread, { shade: 3, inside: fill('M78 30Q94 18 112 30V38Q94 28 78 40Z', second) });
    // The front board has the same heights as the body, 0.05 to 1.45, and has to come after the
    // toys. They are placed from height 1.25, below the rim, and without the board over them they
    // would seem to float before the chest.
    return (
      shadow(0, 0, 3, 1) +
      block(0.04, 0, 2.92, 0.16, 1.3, 2.5, main, {
        radius: 10,
        front: fill(rounded(8, 8, 100, 40, 6), dark(main, 0.22)),
      }) +
      block(0.04, 0.08, 2.92, 0.86, 0.05, 1.45, main, {
        radius: 6,
        thread: false,
        top: fill(rounded(5, 5, 107, 25, 2), dark(main, 0.55)),
      }) +
      at(x, y, 1, toys) +
      block(0.04, 0.8, 2.92, 0.16, 0.05, 1.45, main, {
        radius: 6,
        thread: false,
        front:
          panel(8, 10, 101, 44, light(main, 0.16), { thread, radius: 8 }) +
          at(58, 32, 1.5, piece(SMALL_STAR, thread, { shade: 2, outline: 1.5 })),
      })
    );
  },
};
