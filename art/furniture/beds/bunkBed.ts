/*
 * Draws a bunk bed as one string of SVG pieces, joined from the far side to the near one so that
 * later pieces cover earlier ones. `bedding` is called twice, and the upper call swaps `main` and
 * `second`. The ladder closes the string and so lies over both beds.
 */
import type { Furnishing } from '../furnishing.ts';
import { plank, shadow } from '../joinery/boxes.ts';
import { rod, WOOD } from '../joinery/felt.ts';
import { each } from '../joinery/flat.ts';
import { pin } from '../joinery/space.ts';
import { bedding } from './parts.ts';

/** The ladder is the best part. */
export const bunkBed: Furnishing = {
  cells: [5, 3],
  draw: ({ main, second, thread }) => {
    const post = (x: number, y: number) => plank(x, y, 0.2, 0.2, 0, 4.6, WOOD, { radius: 4 });
    // The rail starts at x 0.2 and ends at 3.3, where a short upright takes it up. The gap from
    // there to the post at 4.76 leaves room for the ladder between 3.55 and 4.4.
    const rail = (z: number, x: number, width: number) => plank(x, 2.78, width, 0.12, z, z + 0.2, WOOD, { radius: 3 });
    // Bedding starts 0.02 below the top of its frame, 0.66 against 0.68 and 3.23 against 3.25, so
    // no gap shows between them.
    return (
      shadow(0.02, 0.02, 4.96, 2.96) +
      post(0.04, 0.04) +
      plank(0.1, 0.06, 0.1, 2.8, 1.2, 1.9) +
      plank(0.1, 0.06, 0.1, 2.8, 3.9, 4.4) +
      post(4.76, 0.04) +
      plank(0.14, 0.12, 4.7, 2.76, 0.36, 0.68) +
      bedding(0.26, 0.18, 4.46, 2.6, 0.66, { main, second, thread }, { weave: 'check', second, thread }) +
      plank(0.14, 0.12, 4.7, 2.76, 2.95, 3.25) +
      bedding(0.26, 0.18, 4.46, 2.56, 3.23, { main: second, second: main, thread }, { weave: 'dots', second: main }) +
      post(0.04, 2.76) +
      rail(4.1, 0.2, 3.1) +
      plank(3.25, 2.78, 0.14, 0.12, 3.1, 4.3, WOOD, { radius: 3 }) +
      plank(4.84, 0.2, 0.1, 2.6, 4, 4.2, WOOD, { radius: 3 }) +
      plank(4.84, 0.2, 0.1, 2.6, 1, 1.2, WOOD, { radius: 3 }) +
      post(4.76, 2.76) +
      rod(`M${pin(3.55, 2.97, 0.04)}L${pin(3.55, 2.9, 4)}M${pin(4.4, 2.97, 0.04)}L${pin(4.4, 2.9, 4)}`, main, 5) +
      rod(
        each([0.6, 1.2, 1.8, 2.4, 3, 3.6], (z) => `M${pin(3.55, 2.95, z)}L${pin(4.4, 2.95, z)}`),
        main,
        4,
      )
    );
  },
};
