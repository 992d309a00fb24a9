/*
 * Draws eight pennants along a sagging string between two nails, as SVG markup for the wall. The
 * string is a curve, and two small formulas give a pennant its height and tilt on it. Curve and
 * formulas describe the same sag and must be changed together.
 */
import type { Cloth } from '../../base/cloths.ts';
import { light, line } from '../../base/colours.ts';
import { at } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { piece, seam, stroke } from '../joinery/felt.ts';
import { times } from '../joinery/flat.ts';
import { hang } from '../joinery/wall.ts';
import { nail } from './parts.ts';

/** Somebody always has a birthday. */
export const bunting: Furnishing = {
  cells: [6, 2],
  draw: ({ main, second, thread }) => {
    // Eight pennants go through these four cloths twice.
    const flags: Cloth[] = [
      { main, weave: 'dots' },
      { main: second },
      { main: thread, weave: 'upright' },
      { main: light(main, 0.35), weave: 'gingham' },
    ];
    // A parabola that is 10 at both nails (x = 6 and 234) and 41.68 in the middle, close to the
    // 41.5 that the drawn curve reaches there.
    const y = (x: number) => 10 + 44 * (1 - ((x - 120) / 114) ** 2) * 0.72;
    return hang(
      nail(6, 10) +
        nail(234, 10) +
        stroke(`M6 10Q120 ${10 + 63} 234 10`, line(thread), 2.2) +
        times(8, (i) => {
          const x = 20 + i * 28.2;
          // The remainder stays within the list, which is what makes the non-null assertion hold.
          const flag = flags[i % flags.length]!;
          // Tilt in degrees: 29 at the left nail, 0 in the middle, -29 at the right, matching the
          // slope of the string. The first pennant, at x = 20, gets about 25.
          const slope = ((120 - x) / 114) * 29;
          // The light second colour stands before the spread, so a cloth that brings its own
          // second would keep it.
          return at(
            x,
            y(x),
            1,
            piece('M-12 -1H12L0 27Z', { second: light(flag.main, 0.55), ...flag }, { shade: 3, outline: 1.8 }) +
              seam('M-8 3H8', light(flag.main, 0.75)),
            slope,
          );
        }) +
        stroke('M6 10q-6 10 -1 20M234 10q6 10 1 20', line(thread), 1.6),
    );
  },
};
