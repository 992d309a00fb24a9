/*
 * Builds a two-by-two-cell tile, 80 wide and 90 high, whose darker middle stripe is exactly half
 * the width, so that plain and dark stripes come out equal.
 */
import { dark, light, mix } from '../../base/colours.ts';
import { at, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { stroke } from '../joinery/felt.ts';
import { dot, HEART, rectangle, times } from '../joinery/flat.ts';
import { calm } from '../joinery/tiles.ts';

/** Stripes with a row of hearts, stitched along the edge. */
export const heartStripe: Furnishing = {
  cells: [2, 2],
  // The ten stitches step by 9, which adds up to the 90 of the tile: the last ends at 87 and the
  // next tile starts again at 2. That keeps the gap of 5 across the join.
  draw: ({ main, second, thread }) => {
    const ground = calm(main);
    const stitches = light(thread, 0.5);
    return (
      rectangle(0, 0, 80, 90, ground) +
      rectangle(30, 0, 40, 90, dark(ground, 0.08)) +
      stroke(
        times(10, (i) => `M30 ${i * 9 + 2}v4M70 ${i * 9 + 2}v4`),
        stitches,
        1.5,
      ) +
      at(50, 24, 0.62, fill(HEART, mix(ground, second, 0.5))) +
      at(50, 69, 0.62, fill(HEART, dark(ground, 0.16))) +
      dot(10, 46, 2, dark(ground, 0.12))
    );
  },
};
