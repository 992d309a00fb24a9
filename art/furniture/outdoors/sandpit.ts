/*
 * Draws a sandpit of three by three cells as one SVG string. The parts are joined with plus signs,
 * and SVG paints in document order, so whatever comes later in the sum covers what came before it.
 * The box and its sand therefore come first, then the castle from left to right, then flag, bucket
 * and star.
 */
import { dark, line } from '../../base/colours.ts';
import { ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, shadow } from '../joinery/boxes.ts';
import { piece, rod, stroke, WOOD } from '../joinery/felt.ts';
import { each, STAR } from '../joinery/flat.ts';
import { stand } from '../joinery/space.ts';
import { drum } from '../joinery/turnery.ts';

/** The castle is done, the tide far away. */
export const sandpit: Furnishing = {
  cells: [3, 3],
  draw: ({ main, second, thread }) => {
    const SAND = '#F3D9A0';
    // The cone stands at 0.3 + height, exactly where the drum ends, so both move together when the
    // height changes. A radius of 0.24 gives the cone a half width of 0.24 * 56 = 13.44. The flag
    // does not follow: its height of 1.78 is written out below and must be changed by hand.
    const tower = (x: number, y: number, radius: number, height: number) =>
      drum(x, y, radius, 0.3, 0.3 + height, SAND, { thread: false }) +
      stand(
        x,
        y,
        0.3 + height,
        piece(`M${-radius * 56} -1L0 -26L${radius * 56} -1Q0 ${radius * 50} ${-radius * 56} -1Z`, SAND, { shade: 4 }),
      );
    return (
      shadow(0.02, 0.02, 2.96, 2.96) +
      block(0.05, 0.05, 2.9, 2.9, 0, 0.42, main, {
        radius: 6,
        thread,
        top: piece('M11 11H105V105H11Z', SAND, {
          shade: 5,
          inside: fill(
            each(
              [
                [20, 60],
                [34, 88],
                [60, 94],
                [88, 76],
                [92, 40],
                [70, 20],
                [26, 30],
              ],
              ([x, y]) => ellipse(x, y, 1.8),
            ),
            dark(SAND, 0.22),
          ),
        }),
      }) +
      tower(0.95, 0.95, 0.24, 0.9) +
      block(0.95, 0.85, 0.9, 0.32, 0.3, 0.85, SAND, { radius: 4, thread: false }) +
      tower(1.9, 1, 0.24, 0.7) +
      stand(
        0.95,
        0.95,
        1.78,
        rod('M0 4V-22', WOOD, 2) + piece('M1 -22L20 -15L1 -8Z', second, { shade: 2, outline: 1.6 }),
      ) +
      stand(
        1.15,
        2.1,
        0.36,
        piece('M-17 -28L-13 0Q0 6 13 0L17 -28Z', second) +
          piece(ellipse(0, -28, 17, 7), SAND, { shade: 2 }) +
          stroke('M-17 -28C-16 -50 16 -50 17 -28', line(second), 5) +
          stroke('M-17 -28C-16 -50 16 -50 17 -28', thread, 2.2),
      ) +
      stand(2.25, 2, 0.36, piece(STAR, thread, { shade: 2 }), 1.1)
    );
  },
};
