/*
 * Draws a low seat as stacked layers of SVG markup: back cushions, mat, seat, two rolls, then
 * tassels and a loose cushion. Every layer starts slightly below the top of the one it rests on,
 * and later pieces paint over earlier ones.
 */
import { dark } from '../../base/colours.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, shadow } from '../joinery/boxes.ts';
import { cushion } from '../joinery/cushions.ts';
import { CREAM, piece, stroke } from '../joinery/felt.ts';
import { each } from '../joinery/flat.ts';
import { stand } from '../joinery/space.ts';

/** Cushions and rolls right above the floor. */
export const floorSeats: Furnishing = {
  cells: [4, 2],
  draw: ({ main, second, thread }) => {
    // The origin is the point where the cord is fixed; the cord runs 6 units down and its top is
    // covered by nothing, while the tuft starts at 5 to hide the cord's end.
    const tassel = (x: number, y: number, z: number) =>
      stand(x, y, z, stroke('M0 0V6', thread, 2) + piece('M-4 5H4L5 15H-5Z', thread, { shade: 0, outline: 1.2 }));
    // Back cushions start at 0.08, 1.37 and 2.66, each 1.26 wide, which leaves gaps of 0.03; the
    // middle one swaps main and second. The mat ends at 0.34 and the seat starts at 0.3, then the
    // rolls at 0.62 under the seat's top of 0.64. The front zigzag runs from 8 to 8 + 12 * 12 =
    // 152 units, inside the 156.8 of the seat.
    return (
      shadow(0.02, 0.02, 3.96, 1.96) +
      each([0, 1, 2], (i) =>
        block(
          0.08 + i * 1.29,
          0.05,
          1.26,
          0.46,
          0.5,
          1.72,
          { main: i % 2 ? second : main, weave: 'zigzag', second: i % 2 ? main : second },
          { radius: 11, thread },
        ),
      ) +
      block(
        0.04,
        0.1,
        3.92,
        1.85,
        0.03,
        0.34,
        { main: second, weave: 'cord', second: dark(second, 0.3) },
        { radius: 8, thread: false },
      ) +
      block(0.04, 0.45, 3.92, 1.5, 0.3, 0.64, main, {
        radius: 10,
        thread,
        front: stroke('M8 10' + 'l6 -5l6 5'.repeat(12), second, 2),
      }) +
      block(0.1, 0.55, 0.42, 1.3, 0.62, 1.06, second, { radius: 12, thread: main }) +
      block(3.46, 0.55, 0.42, 1.3, 0.62, 1.06, second, { radius: 12, thread: main }) +
      tassel(0.3, 1.86, 0.86) +
      tassel(3.67, 1.86, 0.86) +
      cushion(2, 0.75, 1.12, { main: thread, weave: 'cross', second: CREAM }, { size: 1.1 })
    );
  },
};
