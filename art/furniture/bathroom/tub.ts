/*
 * Builds a bath from rounded rings that widen upwards, closes it with a white rim and fills it
 * with water, foam and a duck. Feet go in before the body so that it covers their tops, and the
 * towel comes last because it hangs over the near edge.
 */
import { dark } from '../../base/colours.ts';
import { ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { shadow } from '../joinery/boxes.ts';
import { GOLD, piece, rod, seam, STEEL, stroke } from '../joinery/felt.ts';
import { front, spot, stand } from '../joinery/space.ts';
import { vessel } from '../joinery/turnery.ts';
import { duck, foam, WATER, WHITE } from './parts.ts';

/** Claw feet, a mountain of foam and a duck on watch. */
export const tub: Furnishing = {
  cells: [4, 2],
  draw: ({ main, second, thread }) => {
    const foot = (x: number, y: number) =>
      stand(x, y, 0, piece('M-6 -20H7C9 -10 4 -8 7 -1Q0 4 -8 -1C-4 -8 -8 -12 -6 -20Z', GOLD, { shade: 2 }));
    // Offsets from the point where the foam is stood on the water, not floor positions. Reordering
    // them changes which bubble overlaps which.
    const heap = foam([
      [-58, -30, 11],
      [-42, -32, 14],
      [-24, -26, 13],
      [-6, -20, 15],
      [12, -8, 12],
      [28, 2, 13],
      [-50, -16, 11],
      [-32, -12, 14],
      [-12, -5, 13],
      [6, 4, 13],
      [40, 13, 9],
      [22, 13, 9],
    ]);
    // Foot of the tap in drawing coordinates, at height 1.75, just above the rim's 1.74. The pipe
    // and the knob both hang on it.
    const [x, y] = spot(3.72, 0.7, 1.75);
    // The rim covers the upper edge of the body, and the water lies level with it at 1.74, inset
    // by 0.2 on all sides.
    return (
      shadow(0.1, 0.1, 3.8, 1.8) +
      foot(3.35, 0.45) +
      foot(0.5, 1.45) +
      foot(3.35, 1.55) +
      vessel(
        [
          [0.45, 0.42, 3.1, 1.16, 0.35, 30],
          [0.28, 0.26, 3.44, 1.48, 0.8, 36],
          [0.14, 0.14, 3.72, 1.72, 1.6, 40],
        ],
        main,
        { shade: 9 },
      ) +
      front(0.7, 1.72, 1.5, seam('M0 6Q54 10 104 6', thread)) +
      vessel(
        [
          [0.06, 0.06, 3.88, 1.88, 1.6, 42],
          [0.06, 0.06, 3.88, 1.88, 1.74, 42],
        ],
        WHITE,
        { shade: 2 },
      ) +
      vessel([[0.26, 0.26, 3.48, 1.48, 1.74, 34]], WATER, { shade: 5, outline: 1.7 }) +
      stand(1.85, 1, 1.74, heap) +
      stand(2.75, 1.1, 1.78, duck(8, -2, 1.25)) +
      rod(`M${x} ${y}V${y - 26}q0 -12 -13 -10q-8 2 -8 9`, STEEL, 5) +
      piece(ellipse(x + 1, y - 36, 5), thread, { shade: 1, outline: 1.6 }) +
      front(
        0.55,
        1.96,
        1.8,
        piece('M0 0H32V52Q16 58 0 52Z', { main: second, weave: 'breton', second: thread }, { shade: 3 }) +
          stroke('M2 55v5M9 57v5M16 57v5M23 57v5M30 55v5', dark(second, 0.2), 1.8),
      )
    );
  },
};
