/*
 * Draws one length of picket fence with a plant in front and a bird on top. Shadow and rails go in
 * first, so that the slats cover them.
 */
import { dark, light, line } from '../../base/colours.ts';
import { at, ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { cut } from '../joinery/boards.ts';
import { plank, shadow } from '../joinery/boxes.ts';
import { each } from '../joinery/flat.ts';
import { stand } from '../joinery/space.ts';
import { bird, flower, leaf } from './parts.ts';

/** Joins its neighbours end to end. */
export const fence: Furnishing = {
  cells: [2, 1],
  draw: ({ main, second, thread }) => {
    // Runs the full width of two cells, from edge to edge, so the rails of neighbouring fences
    // meet without a gap.
    const rail = (z: number) => plank(0, 0.44, 2, 0.08, z, z + 0.2, dark(main, 0.12), { radius: 2, top: '' });
    // Slats are 14 wide and 20 apart, which leaves gaps of 6. The first starts at 3 and the last
    // ends at 77 of 80, so the two margins of 3 add up to the same gap where fences join.
    return (
      shadow(0, 0.36, 2, 0.34) +
      rail(0.45) +
      rail(1.2) +
      each([3, 23, 43, 63], (x, i) =>
        cut(0, 0.6, 0, `M${x} 0V-70Q${x + 7} -90 ${x + 14} -70V0Z`, 0.08, i % 2 ? light(main, 0.12) : main, {
          art: fill(ellipse(x + 7, -62, 2) + ellipse(x + 7, -29, 2), line(main)),
        }),
      ) +
      stand(
        0.78,
        0.62,
        0,
        leaf('M-20 2C-26 -14 -14 -16 -10 -2C-12 -24 2 -26 2 -2C6 -18 18 -14 12 2Z') +
          at(-4, -26, 0.7, flower(second, thread)) +
          at(-17, -15, 0.55, flower(thread, second)),
      ) +
      stand(1.75, 0.56, 1.88, bird(second))
    );
  },
};
