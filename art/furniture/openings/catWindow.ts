/*
 * Draws a wide wall window with a cat curled up on a cushion before the glass. It is all one SVG
 * string, so the order of the parts is their depth: frame, glass with its landscape, bar, ledge
 * and cushion, then the cat from tail to body to head.
 */
import { dark, light, line } from '../../base/colours.ts';
import { at, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { piece, seam, stroke, WOOD } from '../joinery/felt.ts';
import { rounded } from '../joinery/fronts.ts';
import { glass, hang, ledge, raised } from '../joinery/wall.ts';
import { bars, land, SKY } from './parts.ts';

/** The best place in the house is taken. */
export const catWindow: Furnishing = {
  cells: [4, 3],
  draw: ({ main, second, thread }) => {
    // Fixed, not taken from the palette, so the cat keeps its colour whatever main, second and
    // thread are. Stripes and closed eyes are derived from it through dark and line.
    const fur = '#6F6684';
    // The landscape is moved 18 to the right, to the left edge of the glass, and has its foot at y
    // 90. The glass ends at 18 + 68 = 86, so the hills run past it and leave no gap.
    return hang(
      raised(rounded(12, 4, 142, 88, 8), 4, main) +
        seam('M14 16H142', light(main, 0.7)) +
        glass(rounded(18, 18, 122, 68, 5), SKY, at(18, 0, 1, land(126, 90))) +
        bars('M79 19V86', main) +
        ledge(18, 106, 138, 14, 14, light(WOOD, 0.1)) +
        piece('M18 100Q14 88 30 88H116Q130 88 128 100Q126 108 72 108Q22 108 18 100Z', {
          main: second,
          weave: 'upright',
          second: light(second, 0.4),
        }) +
        piece('M98 92C116 94 118 112 114 124C112 130 104 128 106 122C108 112 106 104 92 102Z', fur) +
        piece('M38 98C32 66 64 54 88 62C112 70 114 98 100 100Z', fur) +
        stroke('M66 62q4 6 2 12M78 60q5 7 3 14M90 63q4 7 2 13', dark(fur, 0.4), 2.6) +
        piece('M24 66L32 74H46L54 66C60 82 56 98 40 98C24 98 20 82 24 66Z', fur, { shade: 3 }) +
        stroke('M30 84q3 3 6 0M42 84q3 3 6 0M37 90q2 2 4 0', line(fur), 1.6) +
        fill('M37 86H42L39.5 89Z', thread) +
        stroke('M64 96q12 5 28 1', dark(fur, 0.4), 1.6),
    );
  },
};
