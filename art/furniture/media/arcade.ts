/*
 * Draws an arcade cabinet whose screen shows a tiny game made of square stitches. The screen and
 * the control panel are prepared first as flat art, one for an upright face and one for a level
 * surface. The cabinet is then stacked from blocks: lower body, upper body with the screen, sign,
 * and a jutting shelf that carries the controls. The joystick comes last because it rises in front
 * of all of them.
 */
import { type Colour, INK, light } from '../../base/colours.ts';
import { at, ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, shadow } from '../joinery/boxes.ts';
import { piece, rod, STEEL } from '../joinery/felt.ts';
import { each, rectangle, SMALL_STAR, times } from '../joinery/flat.ts';
import { panel, rounded } from '../joinery/fronts.ts';
import { stand, top } from '../joinery/space.ts';

/** The game is cross-stitched. */
export const arcade: Furnishing = {
  cells: [2, 2],
  draw: ({ main, second, thread }) => {
    // Each run is a column, a row and a length that defaults to 1. Squares of 4.4 sit on a pitch
    // of 5, leaving thin gaps: [6, 8, 5] fills columns 6 to 10 of row 8, at x 42 to 62 and y 86.
    // The picture uses columns 0 to 10 and rows 0 to 8, which just fit the screen.
    const cell = (runs: readonly (readonly [x: number, y: number, count?: number])[], colour: Colour) =>
      each(runs, ([x, y, count = 1]) =>
        times(count, (i) => rectangle(12 + (x + i) * 5, 46 + y * 5, 4.4, 4.4, colour, 1)),
      );
    const game = piece(rounded(8, 42, 60, 52, 6), '#3A3358', {
      shade: 3,
      outline: 1.8,
      inside:
        cell(
          [
            [0, 8, 4],
            [6, 8, 5],
            [3, 4, 3],
            [8, 5, 3],
          ],
          '#7FD6C8',
        ) +
        cell(
          [
            [1, 5, 2],
            [0, 6, 4],
            [0, 7],
            [3, 7],
          ],
          '#E98A5B',
        ) +
        cell(
          [
            [4, 2],
            [9, 3],
            [6, 6],
          ],
          '#F2B138',
        ) +
        cell(
          [
            [8, 0, 2],
            [0, 1, 2],
          ],
          '#8A80B0',
        ),
    });
    // Lies at height 2.2, the top of the shelf block, so both numbers must move together. The dark
    // spot at 20, 22 is the joystick's socket: at 40 units to a cell it falls at 0.6, 1.45, right
    // under the stick at 0.62, 1.45.
    const deck = top(
      0.1,
      0.9,
      2.2,
      at(20, 22, 1, piece(ellipse(0, 0, 7), INK, { shade: 0, outline: 0 })) +
        each(
          [
            [40, 14],
            [52, 14],
            [46, 27],
            [58, 27],
          ],
          ([x, y], i) => piece(ellipse(x, y, 5), i % 2 ? thread : main, { shade: 1, outline: 1.6 }),
        ),
    );
    return (
      shadow(0, 0, 2, 2) +
      block(0.1, 0.1, 1.8, 1.4, 0.03, 2, main, {
        radius: 8,
        thread: false,
        front:
          panel(8, 20, 56, 56, light(main, 0.18), { thread, radius: 8 }) +
          at(36, 48, 2, piece(SMALL_STAR, thread, { shade: 2, outline: 1.5 })),
      }) +
      block(0.1, 0.1, 1.8, 0.85, 1.9, 4.7, main, { radius: 8, thread: false, front: game }) +
      block(0.04, 0.06, 1.92, 1.15, 4.15, 4.95, second, {
        radius: 9,
        thread,
        front: each([18, 38, 58], (x, i) =>
          at(x, 20, 0.9, piece(SMALL_STAR, i % 2 ? main : thread, { shade: 1, outline: 1.5 })),
        ),
      }) +
      block(0.04, 0.9, 1.92, 0.95, 1.8, 2.2, second, { radius: 8, thread }) +
      deck +
      stand(0.62, 1.45, 2.2, rod('M0 -1V-17', STEEL, 3) + piece(ellipse(0, -21, 7), '#E4573D', { shade: 2 }))
    );
  },
};
