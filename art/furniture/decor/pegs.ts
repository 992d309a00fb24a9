/*
 * Draws a wooden rail with a scarf, a hat and a bag hanging from it, as SVG markup for the wall.
 * The rail comes first and the things over it. The pegs are painted last, in front of the cloth
 * and strap they hold.
 */
import { dark, light, line } from '../../base/colours.ts';
import { at, ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, piece, seam, stroke, WOOD } from '../joinery/felt.ts';
import { HEART } from '../joinery/flat.ts';
import { rounded } from '../joinery/fronts.ts';
import { hang, raised } from '../joinery/wall.ts';
import { small } from './parts.ts';

/** Pegs with a hat, a scarf and a bag. */
export const pegs: Furnishing = {
  cells: [4, 3],
  draw: ({ main, second, thread }) => {
    // Only x varies, as the pegs share the height 27, on the rail's front between 13 and 35.
    const peg = (x: number) => piece(ellipse(x, 27, 5), light(WOOD, 0.3), { shade: 2, outline: 1.5 });
    // Pegs are drawn at 76 and 122 only, where scarf and strap cross the rail; the hat has none.
    // The scarf's second tail covers the top of the first, and the fringes start 1 unit below the
    // cloth. The hat's brim goes before its crown, and the strap ends at 70, under the bag that
    // begins at 68. Hat band and strap are a wide dark stroke with a narrower one on top, which
    // leaves an outline.
    return hang(
      raised(rounded(14, 10, 138, 22, 6), 3, WOOD) +
        seam('M18 18H142', CREAM) +
        piece(
          'M66 25C72 20 80 20 84 25C92 54 88 84 92 116H74C76 84 78 56 66 25Z',
          { main, weave: 'stripe', second: light(main, 0.5) },
          { shade: 3 },
        ) +
        stroke('M76 117v8M80 117v9M84 117v8M89 117v8', main, 2) +
        piece(
          'M80 25C70 50 66 74 64 98H50C52 70 60 44 70 24Z',
          { main, weave: 'stripe', second: light(main, 0.5) },
          { shade: 3 },
        ) +
        stroke('M52 99v8M56 99v9M60 99v8', main, 2) +
        piece('M9 46C8 62 52 62 54 46C52 38 10 38 9 46Z', dark(second, 0.12), { shade: 3 }) +
        piece('M16 46C12 12 50 12 47 46Q32 54 16 46Z', second, { shade: 4 }) +
        stroke('M17 42Q32 50 46 42', line(thread), 6.4) +
        stroke('M17 42Q32 50 46 42', thread, 4) +
        stroke('M112 70Q110 40 122 26Q134 40 132 70', line(thread), 6) +
        stroke('M112 70Q110 40 122 26Q134 40 132 70', thread, 3) +
        piece('M102 68H142L146 104Q122 114 98 104Z', thread, { shade: 5 }) +
        seam('M104 74H140', light(thread, 0.75)) +
        at(122, 92, 0.9, piece(HEART, main, small)) +
        peg(76) +
        peg(122),
    );
  },
};
