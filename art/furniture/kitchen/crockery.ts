/*
 * Draws a dresser: shelves with plates and cups above, two doors below, and a pot on the worktop
 * between them. The faces are composed first as flat art, `up` and `down`, in px of 40 a cell
 * across and 45 in height, and then handed to the blocks as their fronts. Parts are joined from
 * back to front, since later SVG covers earlier.
 */
import { type Colour, dark, INK, light, line } from '../../base/colours.ts';
import { ellipse, type Svg } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, plank, shadow } from '../joinery/boxes.ts';
import { CREAM, piece, stroke, WOOD } from '../joinery/felt.ts';
import { each } from '../joinery/flat.ts';
import { button, niche, panel } from '../joinery/fronts.ts';
import { stand } from '../joinery/space.ts';
import { plush } from '../joinery/toys.ts';
import { cup } from './parts.ts';

const plate = (x: number, y: number, radius: number, colour: Colour, rim: Colour) =>
  piece(ellipse(x, y, radius), colour, { shade: 2, outline: 1.5 }) + stroke(ellipse(x, y, radius * 0.62), rim, 1.6);

/** Cups on hooks, Sunday plates, lace on every board. */
export const crockery: Furnishing = {
  cells: [3, 1],
  draw: ({ main, second, thread }) => {
    // Ten scallops of 10 px lead back from 106 to 6; another width needs another count, or the hem
    // misses its start.
    const lace = (y: number) =>
      piece(`M6 ${y}H106V${y + 5}${'q-5 7 -10 0'.repeat(10)}Z`, CREAM, { shade: 0, outline: 1.2 });
    const row = (y: number, art: Svg) => niche(6, y, 100, 45, main, art, 9);
    // Each lace follows its row, to lie over the niche's edge and hide the tops of the hooks,
    // which start at 60. The last plate would reach 97 + 13 = 110, but the niche clips it at 106.
    const up =
      row(
        7,
        each([24, 49, 74, 97], (x, i) => plate(x, 33, 13, i % 2 ? second : CREAM, i % 2 ? CREAM : thread)),
      ) +
      lace(7) +
      row(
        57,
        each(
          [
            [22, second],
            [42, thread],
            [62, CREAM],
          ],
          ([x, colour]) => stroke(`M${x} 60v16`, INK, 1.4) + cup(x, 86, colour),
        ) + plush(88, 78, 0.5, '#E98A5B', 'cat', true),
      ) +
      lace(57);
    // The front is 2.9 * 40 = 116 px wide, so doors and buttons mirror each other around 58.
    const down =
      panel(6, 8, 50, 68, light(main, 0.18), { thread, radius: 8 }) +
      panel(60, 8, 50, 68, light(main, 0.18), { thread, radius: 8 }) +
      button(49, 42, second) +
      button(67, 42, second);
    return (
      shadow(0, 0, 3, 1) +
      block(0.1, 0.02, 2.8, 0.5, 2, 4.6, main, { radius: 8, thread: false, front: up }) +
      plank(0.04, 0, 2.92, 0.62, 4.55, 4.75, dark(main, 0.12), { top: '' }) +
      block(0.05, 0.03, 2.9, 0.9, 0.03, 2, main, { radius: 6, thread: false, front: down }) +
      plank(0, 0.45, 3, 0.53, 1.95, 2.12, WOOD, { top: '' }) +
      stand(
        0.55,
        0.72,
        2.14,
        piece('M-14 0C-22 -8 -18 -24 0 -24C18 -24 22 -8 14 0Q0 5 -14 0Z', second, { shade: 4 }) +
          stroke('M16 -14q12 -2 9 6q-3 6 -10 5', line(second), 3) +
          piece('M-17 -11L-28 -20L-24 -6L-15 -4Z', second, { shade: 1 }) +
          piece(ellipse(0, -26, 4), thread, { shade: 1 }),
      )
    );
  },
};
