/*
 * Draws a rainbow as half discs on one base line, largest first, with a cloud over the feet at
 * each end.
 */
import { dark, light } from '../../base/colours.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, seam } from '../joinery/felt.ts';
import { each } from '../joinery/flat.ts';
import { cloth, lay } from './parts.ts';

/** Ends in clouds, not in gold. */
export const rainbowRug: Furnishing = {
  cells: [4, 2],
  draw: ({ main, second, thread }) => {
    // The height is 0.93 of the radius: the outer arch of 75 then peaks at y 4.25, where a true
    // half circle would reach -1.
    const arch = (radius: number) => `M${80 - radius} 74A${radius} ${radius * 0.93} 0 0 1 ${80 + radius} 74Z`;
    const cloud = (x: number) =>
      cloth(
        `M${x - 17} 74C${x - 24} 64 ${x - 14} 56 ${x - 9} 60C${x - 6} 48 ${x + 9} 50 ${x + 9} 59C${x + 18} 56 ${x + 23} 66 ${x + 16} 74Z`,
        CREAM,
      );
    // Radii fall by 13 from 75 to 23, which makes bands of equal width at the base. The clouds
    // stand 53 to either side of the middle at 80.
    return lay(
      arch(75),
      main,
      each(
        [
          [62, second],
          [49, thread],
          [36, light(main, 0.4)],
          [23, dark(second, 0.12)],
        ],
        ([r, colour]) => cloth(arch(r), colour, { outline: 1.3, shade: 2 }),
      ),
      { over: seam(`M11 70A69 64 0 0 1 149 70`, thread) + cloud(27) + cloud(133) },
    );
  },
};
