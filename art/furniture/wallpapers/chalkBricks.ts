/*
 * Draws a wallpaper tile 320 px wide: a plain ground, some bricks in a darker tone, the joints
 * between them, five chalk drawings and a skirting along the foot. The joints are painted over the
 * bricks and the chalk over both.
 */
import { dark } from '../../base/colours.ts';
import { dice } from '../../base/dice.ts';
import { at } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { stroke } from '../joinery/felt.ts';
import { rectangle, times } from '../joinery/flat.ts';
import { calm, FOOT, loop, WALL_HEIGHT } from '../joinery/tiles.ts';
import { skirting } from './parts.ts';

/** Painted bricks; somebody has been here with a piece of chalk. */
export const chalkBricks: Furnishing = {
  cells: [8, WALL_HEIGHT],
  draw: ({ main, second }) => {
    const ground = calm(main, 0.56);
    const random = dice(7);
    // y counts upwards from the foot of the wall. The line width is divided by size because at
    // scales the whole drawing, so the chalk stays 2.6 px thick.
    const chalk = (x: number, y: number, path: string, size = 1) =>
      at(x, FOOT - y, size, stroke(path, '#FFFDF6', 2.6 / size));
    // Bricks lie on a 40 by 15 grid, so FOOT has to be a multiple of 15 for whole rows. Even rows
    // shift by 20: their last brick starts at 301 and ends at 339, past the tile's 320, which is
    // why rows go through loop. About three bricks in ten are toned, and only those take a second
    // random number for their shade.
    return (
      rectangle(0, 0, 320, FOOT, ground) +
      times(FOOT / 15, (r) =>
        loop(
          320,
          0,
          times(8, (i) =>
            random() < 0.3
              ? rectangle(i * 40 + (1 - (r % 2)) * 20 + 1, r * 15 + 1, 38, 13, dark(ground, 0.03 + random() * 0.05), 2)
              : '',
          ),
        ),
      ) +
      stroke(
        times(
          FOOT / 15,
          (r) => `M0 ${r * 15 + 14.5}H320` + times(8, (i) => `M${i * 40 + (1 - (r % 2)) * 20 + 0.5} ${r * 15}v14`),
        ),
        dark(ground, 0.13),
        1.4,
      ) +
      chalk(48, 118, 'M-22 26V-2L0 -20L22 -2V26ZM-6 26V8H6V26M10 2h6v6h-6zM12 -12v-10h6v14') +
      chalk(
        104,
        138,
        'M-9 0a9 9 0 1 0 18 0a9 9 0 1 0 -18 0M0 -14v-7M0 14v7M-14 0h-7M14 0h7M-10 -10l-5 -5M10 -10l5 -5M-10 10l-5 5M10 10l5 5',
      ) +
      chalk(
        176,
        108,
        'M-14 -4L-15 -20L-6 -13H6L15 -20L14 -4C14 8 6 12 0 12C-6 12 -14 8 -14 -4ZM-5 -3v1M5 -3v1M-3 4Q0 7 3 4M-10 4h-12M10 4h12',
      ) +
      chalk(
        236,
        96,
        'M0 28V4M0 20Q-10 18 -12 8M0 24Q10 22 12 12M0 4C-12 6 -14 -8 -5 -8C-6 -18 6 -18 5 -8C14 -8 12 6 0 4Z',
      ) +
      chalk(288, 150, 'M0 -18L14 -2L0 20L-14 -2ZM0 -18V20M-14 -2H14M0 20Q-8 28 0 34T-2 48') +
      skirting(320, FOOT, calm(second, 0.3))
    );
  },
};
