/*
 * Lays sixteen patches of 40 by 45 in a four-by-four tile, choosing cloth and picture by counting
 * through two lists. Stitches go on last, over the joins.
 */
import { type Colour, dark, light } from '../../base/colours.ts';
import { at, ellipse, fill, type Svg } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, stroke } from '../joinery/felt.ts';
import { around, dot, HEART, inTurn, rectangle, SMALL_STAR, times } from '../joinery/flat.ts';
import { calm } from '../joinery/tiles.ts';

/** A patch a cell, sewn together; four cloths and four pictures. */
export const quilt: Furnishing = {
  cells: [4, 4],
  draw: ({ main, second, thread }) => {
    // The first and last cloth are the same colour at two strengths.
    const cloths = [calm(main, 0.66), calm(second, 0.66), calm(thread, 0.72), calm(main, 0.5)];
    const pictures: ((tint: Colour, ground: Colour) => Svg)[] = [
      (tint) => at(20, 23, 0.95, fill(HEART, tint)),
      (tint) => times(6, (i) => dot(8 + (i % 3) * 12, 13 + Math.floor(i / 3) * 20, 3, tint)),
      () => '',
      (tint, ground) => at(20, 23, 1, around(5, fill(ellipse(0, -7, 4, 6), tint)) + dot(0, 0, 3.4, light(ground, 0.5))),
      (tint) => stroke('M0 12H40M0 33H40M10 0V45M30 0V45', tint, 2.4),
      (tint) => at(20, 23, 1.05, fill(SMALL_STAR, tint)),
      () => '',
      (tint) => fill('M0 0H40L0 45Z', tint, 0.55),
    ];
    return (
      times(16, (i) => {
        const [x, y] = [i % 4, Math.floor(i / 4)];
        // One step right moves on by 1 and one step down by 3, so patches that share a side differ
        // in cloth. Column 1, row 2 gives 7, the fourth of the four.
        const cloth = inTurn(cloths, x + y * 3);
        // Empty pictures leave four of the sixteen patches plain.
        const picture = inTurn(pictures, x * 3 + y * 5)(dark(cloth, 0.1), cloth);
        // The extra half unit makes neighbours overlap, so no hairline shows between them.
        return at(x * 40, y * 45, 1, rectangle(0, 0, 40.5, 45.5, cloth) + picture);
      }) +
      stroke(
        times(4, (i) =>
          times(4, (k) => `M${i * 40 + 0.5} ${k * 45 + 7}v7m0 8v7m0 8v5M${k * 40 + 6} ${i * 45 + 0.5}h7m7 0h7m7 0h4`),
        ),
        CREAM,
        1.3,
      )
    );
  },
};
