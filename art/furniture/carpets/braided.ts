/*
 * Draws a round carpet from six full discs laid on one another, largest first, so that a band of
 * each stays visible.
 */
import { type Colour, light } from '../../base/colours.ts';
import { stitch } from '../../base/felt.ts';
import { ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { each } from '../joinery/flat.ts';
import { cloth, lay } from './parts.ts';

/** Braided from old sleeves, round and round. */
export const braided: Furnishing = {
  cells: [3, 3],
  draw: ({ main, second, thread }) => {
    // The stitches run 4.5 inside the edge, in the middle of a band 9 wide.
    const ring = (radius: number, colour: Colour) =>
      cloth(ellipse(60, 60, radius), colour, { shade: 0, rim: 0, outline: 1.4 }) +
      stitch(ellipse(60, 60, radius - 4.5), light(colour, 0.35), 4, '5 7');
    // Radii go 57, 48, 39, 30, 21, 12. A seventh colour would get radius 3 and stitches at -1.5,
    // so a longer list needs a smaller step.
    return lay(
      ellipse(60, 60, 57),
      main,
      each([main, second, main, thread, second, main], (colour, i) => ring(57 - i * 9, colour)),
    );
  },
};
