/*
 * Draws a wooden bed whose quilt is sewn from patches in seven cloths. `patches` builds a sheet of
 * squares as one string, and the bed uses it twice, as five by five for the top of the quilt and
 * as one row for its front. Head and bedding are painted before the footboard, which stands
 * nearest to the viewer.
 */
import type { Cloth } from '../../base/cloths.ts';
import { dark, light } from '../../base/colours.ts';
import { at, fill } from '../../base/svg.ts';
import type { Furnishing, Palette } from '../furnishing.ts';
import { gable } from '../joinery/boards.ts';
import { leg, plank, shadow } from '../joinery/boxes.ts';
import { CREAM, piece, seam, stroke, WOOD } from '../joinery/felt.ts';
import { PLUMP_HEART, times } from '../joinery/flat.ts';
import { rounded } from '../joinery/fronts.ts';
import { bedding } from './parts.ts';

/** So many squares of different cloths. */
const patches = (width: number, height: number, { main, second, thread }: Palette, size = 26) => {
  const cloths = [
    { main },
    { main: second, weave: 'dots', second: main },
    { main: thread },
    { main, weave: 'gingham', second: CREAM },
    { main: second },
    { main: thread, weave: 'cross', second: main },
    { main: CREAM, weave: 'stripe', second: main },
  ] satisfies Cloth[];
  return times(width * height, (i) => {
    const x = i % width;
    const y = Math.floor(i / width);
    // One step to the right moves 3 cloths on and one step down moves 5, neither a multiple of 7,
    // so neighbours never share a cloth. The first row takes 0, 3, 6, 2, 5 and the second 5, 1, 4,
    // 0, 3. Adding or removing cloths changes the 7, and both steps have to be checked against it.
    const cloth: Cloth = cloths[(x * 3 + y * 5) % cloths.length]!;
    // Only cloths without a weave get a seam, set 4 units in from the edge of the patch.
    return (
      piece(`M${x * size} ${y * size}h${size}v${size}h${-size}Z`, cloth, { shade: 0, rim: 0, outline: 0.8 }) +
      (cloth.weave ? '' : seam(rounded(x * size + 4, y * size + 4, size - 8, size - 8, 2), light(cloth.main, 0.7)))
    );
  });
};

/** A quilt of seven cloths. */
export const patchworkBed: Furnishing = {
  cells: [5, 3],
  // `thread: false` wins over the thread that `bedding` sets, because the look is spread last; the
  // patches bring their own seams. The front gets the palette moved round by one, so its first
  // patch is in `second` where the top begins with `main`.
  draw: ({ main, second, thread }) =>
    shadow(0.02, 0.02, 4.96, 2.96) +
    leg(4.85, 0.15, 0.4, WOOD, 9) +
    gable(0.26, 2.92, 0.05, 'M0 0V-92Q4 -104 16 -100Q34 -126 57 -126T98 -100Q110 -104 114 -92V0Z', 0.2, WOOD, {
      art:
        at(57, -100, 1.1, fill(PLUMP_HEART, dark(WOOD, 0.45))) +
        stroke('M10 -86Q57 -104 104 -86', light(WOOD, 0.45), 1.8),
    }) +
    plank(0.26, 0.1, 4.6, 2.8, 0.35, 0.72) +
    bedding(
      0.28,
      0.15,
      4.46,
      2.7,
      0.7,
      { main, second, thread },
      {},
      {
        thread: false,
        top: patches(5, 5, { main, second, thread }),
        front: patches(5, 1, { main: second, second: thread, thread: main }),
      },
    ) +
    gable(4.96, 2.94, 0.03, 'M0 0V-46Q2 -56 14 -54Q57 -72 101 -54Q113 -56 115 -46V0Z', 0.2, WOOD, {
      art: stroke('M10 -42Q57 -60 105 -42M10 -12H105', light(WOOD, 0.45), 1.8),
    }),
};
