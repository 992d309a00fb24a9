/*
 * Draws an arched wall window with a snowy night behind the glass, a paper star hanging before it
 * and snow on the ledge. Depth follows the order of the string: flakes, snowy ground and firs are
 * passed to the glass, the bars cross it, and the star and the snow on the ledge are added
 * afterwards.
 */
import { light } from '../../base/colours.ts';
import { at, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, GOLD, piece, stroke } from '../joinery/felt.ts';
import { around, dot, each, SMALL_STAR, times } from '../joinery/flat.ts';
import { glass, hang, ledge, raised } from '../joinery/wall.ts';
import { arch, bars } from './parts.ts';

/** Snow outside, a paper star inside. */
export const frostWindow: Furnishing = {
  cells: [3, 4],
  // Flakes are scattered by remainders, so the picture is the same each time: flake 3 lies at x 20
  // + 87 % 76 = 31 and y 30 + 123 % 100 = 53. The steps 29 and 41 share no factor with 76 and 100,
  // so no two of the sixteen flakes meet. The star falls back to GOLD when thread is CREAM,
  // because its five rays are stroked in CREAM and would not show.
  draw: ({ main, thread }) =>
    hang(
      raised(arch(12, 8, 98, 146), 4, main) +
        glass(
          arch(17, 21, 80, 128),
          '#53618F',
          times(16, (i) => dot(20 + ((i * 29) % 76), 30 + ((i * 41) % 100), 1.3 + (i % 3) * 0.6, '#FFFDF6')) +
            fill('M10 152V128Q40 108 66 124T104 120V152Z', '#E3EAF2') +
            each(
              [
                [34, 126, 1],
                [82, 122, 0.8],
              ],
              ([x, y, s]) =>
                at(
                  x,
                  y,
                  s,
                  fill('M0 -34L12 -8H5L14 6H-14L-5 -8H-12Z', '#3F6F73') + fill('M0 -34L5 -23H-5Z', '#FFFDF6'),
                ),
            ),
        ) +
        bars('M57 22V150M18 98H96', main) +
        dot(57, 62, 30, '#7482B8') +
        stroke('M57 20V44', light(main, 0.5), 1.6) +
        at(
          57,
          62,
          2,
          piece(SMALL_STAR, thread === CREAM ? GOLD : thread, { outline: 1, shade: 1.5 }) +
            around(5, stroke('M0 0V-9', CREAM, 0.7)),
        ) +
        ledge(15, 165, 99, 10, 12, light(main, 0.1)) +
        piece(
          'M5 167C3 158 14 160 20 156C30 150 40 158 52 155C66 150 76 157 86 154C98 152 106 158 102 166C100 173 92 168 86 172C78 177 72 168 62 171C48 175 44 168 32 171C22 174 7 176 5 167Z',
          '#F7FAFC',
          { shade: 3 },
        ),
    ),
};
