/*
 * Draws a long table from back to front and from the floor up, as one sum of SVG strings.
 * Positions are in cells and heights, while shapes laid on a face are in pixels of that face, 40
 * to a cell.
 */
import { light } from '../../base/colours.ts';
import { ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, leg, plank, shadow } from '../joinery/boxes.ts';
import { CREAM, GREEN, piece, seam, stroke } from '../joinery/felt.ts';
import { knob } from '../joinery/fronts.ts';
import { side, stand, top } from '../joinery/space.ts';
import { turned } from '../joinery/turnery.ts';

/** With a drawer, a runner and two flowers. */
export const kitchenTable: Furnishing = {
  cells: [3, 2],
  // Several numbers depend on each other. The apron's front is at y 0.16 + 1.68 = 1.84, where the
  // knob sits. The runner starts at y 0.62 and is 30 px wide, so it ends at 0.62 + 30 / 40 = 1.37,
  // which is where its hanging end is placed. The vase is a list of radius and height pairs ending
  // at 1.84, the height at which the flowers stand. The plank starts at 1.13, just below the
  // apron's 1.15, so no gap shows between them.
  draw: ({ main, second, thread }) =>
    shadow(0.1, 0.1, 2.8, 1.8) +
    leg(2.72, 0.28, 1, main, 10) +
    leg(0.28, 1.72, 1, main, 10) +
    leg(2.72, 1.72, 1, main, 10) +
    block(0.16, 0.16, 2.68, 1.68, 0.78, 1.15, main, {
      radius: 4,
      thread: false,
      front: piece('M30 4H77V15H30Z', light(main, 0.25), { shade: 2, outline: 1.4 }),
    }) +
    knob(1.5, 1.84, 0.93, thread, 3.5) +
    plank(0.03, 0.03, 2.94, 1.94, 1.13, 1.3) +
    top(
      0.04,
      0.62,
      1.3,
      piece('M0 0H117V30H0Z', second, { outline: 1.4, shade: 0 }) + seam('M0 4H117M0 26H117', thread),
    ) +
    side(2.97, 1.37, 1.3, piece('M0 0H30V16L22.5 24L15 16L7.5 24L0 16Z', second, { outline: 1.4, shade: 2, rim: 0 })) +
    turned(
      1.4,
      1,
      [
        [0.1, 1.3],
        [0.2, 1.5],
        [0.08, 1.75],
        [0.12, 1.84],
      ],
      thread,
    ) +
    stand(
      1.4,
      1,
      1.84,
      stroke('M0 2Q0 -12 -8 -18M0 2Q2 -14 8 -22', GREEN, 2) +
        piece(ellipse(-9, -21, 6), main, { shade: 2, outline: 1.4 }) +
        piece(ellipse(9, -26, 7), main, { shade: 2, outline: 1.4 }) +
        fill(`${ellipse(-9, -21, 2)}${ellipse(9, -26, 2.4)}`, CREAM),
    ),
};
