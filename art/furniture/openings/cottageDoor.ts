/*
 * Draws a tall front door with a heart-shaped pane, a wreath and a handle. Frame and door leaf use
 * the same arch helper with different sizes, and boards, battens, pane, wreath and handle are then
 * laid over them in that order, because later SVG covers earlier.
 */
import { dark, light, line } from '../../base/colours.ts';
import { at } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { GREEN, piece, seam, stroke, WOOD } from '../joinery/felt.ts';
import { around, dot, HEART, LEAF } from '../joinery/flat.ts';
import { rounded } from '../joinery/fronts.ts';
import { glass, hang, raised } from '../joinery/wall.ts';
import { arch, handle } from './parts.ts';

/** A wreath on the outside, which is where we are. */
export const cottageDoor: Furnishing = {
  cells: [3, 6],
  draw: ({ main, second, thread }) => {
    const green = GREEN;
    // The wreath is built about (0, 0) and moved to (60, 128) as a whole. One leaf 20 above the
    // centre and one berry 19 above it are enough, since around repeats them in a ring of twelve
    // and a ring of four. The berries and the bow come after the leaves so that they lie on top.
    return hang(
      raised(arch(10, 22, 106, 244, 44), 3, WOOD) +
        piece(arch(17, 36, 86, 233, 38), main, { shade: 6 }) +
        stroke('M34 46V266M51 42V266M69 42V266M86 46V266', dark(main, 0.22), 1.6) +
        piece(rounded(18, 202, 64, 9, 3), dark(main, 0.3), { shade: 2, outline: 1.5 }) +
        piece(rounded(18, 82, 64, 9, 3), dark(main, 0.3), { shade: 2, outline: 1.5 }) +
        at(60, 66, 1.25, glass(HEART, '#FFE9A8')) +
        at(
          60,
          128,
          1,
          around(12, at(0, -20, 0.75, piece(LEAF, green, { shade: 1.5, outline: 1 }), 78)) +
            around(4, at(0, -19, 1, dot(0, 0, 3.2, line(thread)) + dot(0, 0, 2.4, thread))) +
            at(
              0,
              20,
              1,
              piece(
                'M0 0C-10 -9 -14 -2 -13 4C-11 8 -4 5 0 0C4 5 11 8 13 4C14 -2 10 -9 0 0ZM-2 1L-11 17L-4 15L0 3L4 15L11 17L2 1Z',
                second,
                { shade: 1.5, outline: 1.5 },
              ),
            ),
        ) +
        handle(93, 162) +
        stroke('M93 173v5', dark(main, 0.65), 3.4) +
        seam('M22 256H98', light(main, 0.7)),
    );
  },
};
