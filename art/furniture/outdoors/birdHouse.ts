/*
 * Draws a bird house on a post with a plant at its foot and a bird on the roof. The parts are
 * joined from the ground up and from back to front, so the roof covers the top of the wall and the
 * bird comes last.
 */
import { dark } from '../../base/colours.ts';
import { at, ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { cut } from '../joinery/boards.ts';
import { piece, rod, seam, WOOD } from '../joinery/felt.ts';
import { stand } from '../joinery/space.ts';
import { drum, roundShadow } from '../joinery/turnery.ts';
import { bird, flower, leaf } from './parts.ts';

/** The tenant is at home. */
export const birdHouse: Furnishing = {
  cells: [1, 1],
  // The post rises to 2.9 while the house starts at 2.7, so its end is hidden inside. The roof
  // lies 0.08 further forward and is 0.16 deeper than the wall, which lets it jut out equally at
  // front and back.
  draw: ({ main, second, thread }) =>
    roundShadow(0.5, 0.5, 0.36) +
    drum(0.5, 0.5, 0.08, 0, 2.9, WOOD, { thread: false }) +
    stand(
      0.5,
      0.5,
      0,
      leaf('M-18 4C-26 -12 -14 -16 -9 -4C-10 -24 4 -26 4 -4C8 -18 20 -14 14 4Q0 9 -18 4Z') +
        at(7, -17, 0.6, flower(second, thread)),
    ) +
    cut(0, 0.84, 2.7, 'M5 0V-38L20 -58L35 -38V0Z', 0.68, second, {
      art: piece(ellipse(20, -28, 7.5), dark(second, 0.7), { shade: 0, rim: 0 }) + rod('M20 -11v2', WOOD, 3),
    }) +
    cut(0, 0.92, 2.7, 'M-2 -32L20 -64L42 -32L36 -27L20 -51L4 -27Z', 0.84, main, {
      edge: dark(main, 0.16),
      art: seam('M3 -32L20 -57L37 -32', thread),
    }) +
    stand(0.5, 0.5, 4.1, bird(thread)),
};
