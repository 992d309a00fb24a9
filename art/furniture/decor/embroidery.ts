/*
 * Draws a round hoop holding cloth with three stitched flowers, as SVG markup for the wall. Screw,
 * hoop and cloth come first, then the stems, and the flowers last to cover the stem ends.
 */
import { dark, light } from '../../base/colours.ts';
import { at, ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, GOLD, GREEN, piece, seam, stroke, WOOD } from '../joinery/felt.ts';
import { around, dot, each, LEAF } from '../joinery/flat.ts';
import { rounded } from '../joinery/fronts.ts';
import { hang, raised } from '../joinery/wall.ts';
import { small } from './parts.ts';

/** Embroidery still in its hoop. */
export const embroidery: Furnishing = {
  cells: [2, 2],
  // The hoop is centred on 41, 46 and raised by 3, so the cloth sits at 38, 49. Flowers are six
  // petals turned around their own origin, then placed and scaled. The first uses thread instead
  // of second when second is cream, which would hardly show on the pale cloth.
  draw: ({ main, second, thread }) =>
    hang(
      piece(rounded(36, 3, 10, 9, 3), GOLD, small) +
        raised(ellipse(41, 46, 34), 3, WOOD) +
        piece(ellipse(38, 49, 28), light(main, 0.72), { shade: 4, outline: 1.5 }) +
        stroke('M38 72V40M38 66Q26 62 24 50M38 62Q50 60 53 48M38 54Q34 50 30 38', GREEN, 2) +
        each(
          [
            [24, 46, second === CREAM ? thread : second, 0.8],
            [53, 44, main, 0.85],
            [37, 34, thread, 1],
          ],
          ([x, y, colour, s]) =>
            at(x, y, s, around(6, stroke('M0 -3V-8', colour, 3.4)) + dot(0, 0, 2.6, dark(colour, 0.4))),
        ) +
        at(30, 64, 0.45, fill(LEAF, GREEN), -60) +
        at(44, 62, 0.45, fill(LEAF, GREEN), 60) +
        seam('M20 60q4 8 10 11M56 60q-4 8 -10 11', main),
    ),
};
