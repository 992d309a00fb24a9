/*
 * Builds a paper map from the bottom up: the sheet, an island tinted slightly with the main
 * colour, then waves, mountain, palm, trail, snake and compass. Two round pins come last, over the
 * upper corners of the paper. The ink colours are mostly fixed, so the palette shows in the snake,
 * the pins, the compass hub and a hint on the island.
 */
import { dark, mix } from '../../base/colours.ts';
import { at, ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, GREEN, piece, seam, stroke } from '../joinery/felt.ts';
import { around, dot, each, LEAF } from '../joinery/flat.ts';
import { hang } from '../joinery/wall.ts';

/**
 * The mountain and the compass needles are darkened from this as well, so a new paper colour
 * changes them too.
 */
const PAPER = '#F6E7C4';

/** Here be cushions. */
export const treasureMap: Furnishing = {
  cells: [3, 3],
  suits: [0, 1, 2, 3, 4],
  // The snake takes the second colour, but main where second is cream, because its eye is CREAM
  // and would vanish. Head and body repeat the same choice and must change together. The red trail
  // ends at 84, 66, right beside the cross, whose strokes meet at 88, 65. The palm's four leaves
  // turn about 40, 52, the top of the trunk.
  draw: ({ main, second, thread }) =>
    hang(
      piece('M8 16Q34 10 60 16T112 14Q108 44 112 70T110 118Q84 124 58 118T8 120Q12 92 8 66T8 16Z', PAPER, {
        shade: 6,
      }) +
        piece(
          'M24 40C30 26 50 30 60 34C74 26 96 34 96 50C104 66 92 78 80 78C74 92 58 90 52 84C36 92 22 82 28 68C18 62 18 48 24 40Z',
          mix('#B7CC8E', main, 0.12),
          { shade: 3, outline: 1.5 },
        ) +
        stroke('M14 34q4 -4 8 0t8 0M84 96q4 -4 8 0t8 0M16 98q4 -4 8 0t8 0M92 26q3 -3 6 0t6 0', '#6FA9B5', 1.6) +
        fill('M62 58L70 42L75 50L79 45L88 58Z', dark(PAPER, 0.35)) +
        fill('M66 50L70 42L73 47Z', '#FFFDF6') +
        stroke('M40 64V52', '#8A5535', 2.6) +
        at(
          40,
          52,
          1,
          each([-100, -50, 50, 100], (r) => at(0, 0, 0.55, fill(LEAF, GREEN), r)),
        ) +
        seam('M32 76Q42 66 52 74T68 70T84 66', '#C9402B') +
        stroke('M84 61l8 8m0 -8l-8 8', '#C9402B', 3.2) +
        stroke(
          'M38 108C36 98 46 96 47 104C48 110 54 110 55 104C56 98 62 98 63 104',
          second === CREAM ? main : second,
          4,
        ) +
        dot(37, 107, 4, second === CREAM ? main : second) +
        dot(35.5, 106, 1, CREAM) +
        at(98, 104, 1, around(4, fill('M0 -10L2.500 0H-2.500Z', dark(PAPER, 0.5))) + dot(0, 0, 2, thread)) +
        each(
          [
            [13, 20, main],
            [107, 19, thread],
          ],
          ([x, y, colour]) => piece(ellipse(x, y, 4), colour, { shade: 1.5, outline: 1.4 }),
        ),
    ),
};
