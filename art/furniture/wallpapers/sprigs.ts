/*
 * Builds one sprig from a stem, two pairs of leaves and a dot, and sets it twice on the ground.
 * The two places are 40 across and 45 down from each other, half the tile each way, which keeps
 * the staggered rows even when the tile repeats.
 */
import { type Colour, dark, mix } from '../../base/colours.ts';
import { at, fill, type Svg } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { stroke } from '../joinery/felt.ts';
import { dot, LEAF, rectangle } from '../joinery/flat.ts';
import { calm } from '../joinery/tiles.ts';

/** Two motifs a tile, set like bricks. */
const scattered = (ground: Colour, motif: Svg) =>
  rectangle(0, 0, 80, 90, ground) + at(20, 26, 1, motif) + at(60, 71, 1, motif);

/** Small sprigs in two rows. */
export const sprigs: Furnishing = {
  cells: [2, 2],
  draw: ({ main, second }) => {
    const ground = calm(main);
    const leaf = dark(ground, 0.13);
    // Both leaves grow from the same point on the stem, turned 48 to either side.
    const pair = (y: number, size: number) =>
      at(0, y, size, fill(LEAF, leaf), 48) + at(0, y, size, fill(LEAF, leaf), -48);
    return scattered(
      ground,
      stroke('M0 15V-6', leaf, 1.6) + pair(12, 0.62) + pair(3, 0.5) + dot(0, -9, 3.4, mix(ground, second, 0.55)),
    );
  },
};
