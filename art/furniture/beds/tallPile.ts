/*
 * Draws six mattresses on a low base, with a pillow, a cover and a ladder. The pile is built first
 * as one string, from the bottom up, because a higher mattress has to be painted over the one
 * below. What touches its near side, the pea and the ladder, follows after it.
 */
import type { Cloth } from '../../base/cloths.ts';
import { light } from '../../base/colours.ts';
import { ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, leg, plank, shadow } from '../joinery/boxes.ts';
import { CREAM, piece, rod, WOOD } from '../joinery/felt.ts';
import { each } from '../joinery/flat.ts';
import { pin, spot } from '../joinery/space.ts';

/** Six mattresses, and a pea below the lowest. */
export const tallPile: Furnishing = {
  cells: [5, 3],
  draw: ({ main, second, thread }) => {
    const cloths: Cloth[] = [
      { main },
      { main: second, weave: 'upright', second: main },
      { main: thread },
      { main: CREAM, weave: 'dots', second: main },
      { main: second },
      { main, weave: 'gingham', second: CREAM },
    ];
    // Remainders by 2 and 3 shift the mattresses a little, and no two of the six lie alike. Each
    // is 0.38 thick but only 0.34 above the last, so they sink 0.04 into one another. The sixth,
    // at i = 5, starts at x 0.21 and y 0.22 and ends at z 2.48; the pillow at 2.46 and the cover's
    // top at 2.6 depend on that height.
    const pile = each(cloths, (cloth, i) =>
      block(0.14 + (i % 2) * 0.07, 0.12 + (i % 3) * 0.05, 4.65, 2.7, 0.4 + i * 0.34, 0.78 + i * 0.34, cloth, {
        radius: 10,
        thread: false,
      }),
    );
    // The pea lies at y 2.88, between the front of the lowest mattress at 2.82 and that of the
    // base at 2.94.
    return (
      shadow(0.02, 0.02, 4.96, 2.96) +
      leg(4.8, 0.2, 0.3, WOOD, 9) +
      leg(0.2, 2.8, 0.3, WOOD, 9) +
      leg(4.8, 2.8, 0.3, WOOD, 9) +
      plank(0.06, 0.06, 4.88, 2.88, 0.2, 0.42) +
      pile +
      piece(ellipse(...spot(2.1, 2.88, 0.52), 5), '#8DB56E', { shade: 2, outline: 1.6 }) +
      block(0.3, 0.45, 1, 2, 2.46, 2.82, '#FFFBF2', { radius: 14, thread: main }) +
      block(
        1.75,
        0.1,
        3.1,
        2.82,
        2.2,
        2.6,
        { main: thread, weave: 'knit', second: light(thread, 0.5) },
        { radius: 11, thread: main },
      ) +
      rod(`M${pin(3.3, 2.97, 0.04)}L${pin(3.3, 2.9, 3)}M${pin(4.1, 2.97, 0.04)}L${pin(4.1, 2.9, 3)}`, WOOD, 5) +
      rod(
        each([0.5, 1, 1.5, 2, 2.5], (z) => `M${pin(3.3, 2.95, z)}L${pin(4.1, 2.95, z)}`),
        WOOD,
        4,
      )
    );
  },
};
