/*
 * Draws a low table with a quilt spreading to the floor, a bowl of fruit and a cup. The quilt is
 * one soft-cornered outline, shaded on its right side by a second outline through some of the same
 * corners. The table top is painted over the quilt's upper edge.
 */
import { dark } from '../../base/colours.ts';
import { ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { plank, shadow } from '../joinery/boxes.ts';
import { piece, seam, stroke } from '../joinery/felt.ts';
import { each } from '../joinery/flat.ts';
import { pin, soft, spot } from '../joinery/space.ts';
import { disc, turned } from '../joinery/turnery.ts';
import { cup } from './parts.ts';

/** Warm feet below the quilt, oranges above. */
export const kotatsu: Furnishing = {
  cells: [3, 3],
  draw: ({ main, second, thread }) => {
    // Projects corners given as x, y and height, and rounds the outline through them. They must be
    // listed in order round the shape, or it crosses itself.
    const fold = (...corners: Parameters<typeof spot>[]) =>
      soft(
        corners.map((corner) => spot(...corner)),
        12,
      );
    // The quilt runs along the table's near edges at 0.85 and comes back along the hem at 0.04.
    // The shading reuses four of those corners, so move both together. The plank reaches 0.4 + 2.2
    // = 2.6, past the quilt's 2.55, and hides the join. A dark disc with the bowl's upper radius
    // and height makes its hollow, and the fourth orange comes last because it lies on the others,
    // at 1.5 instead of 1.32.
    return (
      shadow(0, 0, 3, 3) +
      piece(
        fold(
          [0.45, 2.5, 0.85],
          [2.55, 2.5, 0.85],
          [2.55, 0.45, 0.85],
          [2.97, 0.1, 0.04],
          [2.94, 2.94, 0.04],
          [0.1, 2.97, 0.04],
        ),
        { main, weave: 'posy', second, thread },
        { shade: 8 },
      ) +
      fill(fold([2.55, 2.5, 0.85], [2.55, 0.45, 0.85], [2.97, 0.1, 0.04], [2.94, 2.94, 0.04]), dark(main, 0.6), 0.3) +
      stroke(`M${pin(2.55, 2.5, 0.8)}Q${pin(2.62, 2.62, 0.3)} ${pin(2.9, 2.9, 0.08)}`, dark(main, 0.35)) +
      seam(`M${pin(0.3, 2.86, 0.14)}L${pin(2.74, 2.82, 0.14)}L${pin(2.84, 0.4, 0.14)}`) +
      plank(0.4, 0.4, 2.2, 2.2, 0.82, 0.98) +
      turned(
        1.35,
        1.2,
        [
          [0.16, 0.98],
          [0.4, 1.22],
        ],
        second,
      ) +
      piece(disc(1.35, 1.2, 0.4, 1.22), dark(second, 0.25), { shade: 0 }) +
      each(
        [
          [1.2, 1.15],
          [1.5, 1.1],
          [1.38, 1.38],
          [1.32, 1.2],
        ],
        ([x, y], i) =>
          piece(ellipse(...spot(x, y, i === 3 ? 1.5 : 1.32), 7.5, 7), '#F0943A', { shade: 3, outline: 1.4 }),
      ) +
      cup(2.05, 1.9, 0.98, second)
    );
  },
};
