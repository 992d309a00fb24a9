/*
 * Draws an apple tree that stands in the middle of a two by two plot, with a bird on a side
 * branch. The shadow is laid first, and everything else is a single upright drawing with its foot
 * at y 0 and negative y going up. Within it the trunk comes before the crown, which hides its top,
 * and apples, branch and bird follow.
 */
import { dark, light } from '../../base/colours.ts';
import { at, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, GREEN, piece, rod, seam, stroke } from '../joinery/felt.ts';
import { each } from '../joinery/flat.ts';
import { stand } from '../joinery/space.ts';
import { roundShadow } from '../joinery/turnery.ts';
import { bird } from './parts.ts';

/** Mended with two patches after the storm. */
export const appleTree: Furnishing = {
  cells: [2, 2],
  suits: [0, 1, 6, 7, 12],
  // The crown has coordinates of its own and is lifted by 44 as a whole, so an apple at y -150
  // ends up at -194. Both patches are outlined twice, once as a fill inside the crown and once as
  // the seam over it, and the two sets of numbers must change together. Branch and bird are
  // outside that group and use the trunk's coordinates: the branch ends at (-42, -86) and the bird
  // sits at (-36, -86), so moving the crown leaves them behind.
  draw: ({ main, second }) =>
    roundShadow(1, 1, 0.9) +
    stand(
      1,
      1,
      0,
      piece('M-13 -150C-10 -60 -12 -20 -26 0Q-12 4 -8 8Q0 2 8 9Q14 2 28 0C14 -20 10 -60 14 -150Z', '#8A5535', {
        inside: stroke('M-4 -90V-30M4 -60V-10', dark('#8A5535', 0.3), 1.8),
      }) +
        at(
          0,
          -44,
          1,
          piece(
            'M-44 -88C-76 -84 -86 -118 -66 -134C-86 -158 -66 -190 -42 -186C-38 -216 0 -226 16 -206C42 -220 70 -196 60 -172C86 -160 84 -122 62 -116C58 -90 26 -80 10 -92C-4 -76 -34 -74 -44 -88Z',
            GREEN,
            {
              shade: 11,
              inside:
                fill('M-30 -184L8 -190L12 -154L-26 -148Z', light(GREEN, 0.22)) +
                fill('M22 -146L56 -140L50 -106L18 -112Z', dark(GREEN, 0.14)),
            },
          ) +
            seam('M-30 -184L8 -190L12 -154L-26 -148ZM22 -146L56 -140L50 -106L18 -112Z', CREAM) +
            each(
              [
                [-50, -150],
                [-34, -108],
                [34, -180],
                [4, -124],
                [58, -148],
                [-12, -200],
              ],
              ([x, y]) =>
                at(
                  x,
                  y,
                  1,
                  piece('M0 -6C-6 -11 -13 -6 -11 2C-10 10 -4 12 0 9C4 12 10 10 11 2C13 -6 6 -11 0 -6Z', main, {
                    shade: 3,
                    outline: 1.7,
                  }) + stroke('M0 -7q0 -5 3 -7', '#6B4A3A', 2),
                ),
            ),
        ) +
        rod('M-9 -72Q-26 -74 -42 -86', '#8A5535', 3) +
        at(-36, -86, 1, bird(second)),
      1.08,
    ),
};
