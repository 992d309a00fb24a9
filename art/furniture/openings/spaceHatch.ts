/*
 * Draws an eight-sided wall hatch with rivets and a round pane that looks out into space. The
 * scene in the pane is layered as stars, planet, ring and rocket, and a pale stroke over the
 * finished glass serves as its shine.
 */
import { light, line } from '../../base/colours.ts';
import { at, ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, stroke } from '../joinery/felt.ts';
import { dot, each, times } from '../joinery/flat.ts';
import { glass, hang, raised } from '../joinery/wall.ts';

/** For children who live on the way to the moon. */
export const spaceHatch: Furnishing = {
  cells: [3, 3],
  // Each rivet is a dark dot with a smaller light one half a unit up and to the left, which makes
  // it look domed. Stars are placed by remainders and so never change: star 3 is at x 24 + 69 % 66
  // = 27 and y 36 + 111 % 66 = 81. The planet takes second unless that is CREAM, the colour of the
  // rocket's hull, and then turns orange.
  draw: ({ main, second, thread }) =>
    hang(
      raised('M38 10H86L112 36V88L86 114H38L12 88V36Z', 6, light(main, 0.1), { shade: 6 }) +
        each(
          [
            [32, 27],
            [80, 27],
            [16, 46],
            [97, 46],
            [16, 90],
            [97, 90],
            [32, 109],
            [80, 109],
          ],
          ([x, y]) => dot(x, y + 1, 3.4, line(main)) + dot(x - 0.5, y + 0.5, 2.4, light(main, 0.5)),
        ) +
        glass(
          ellipse(56, 68, 36),
          '#3B3767',
          times(12, (i) => dot(24 + ((i * 23) % 66), 36 + ((i * 37) % 66), 1 + (i % 2) * 0.7, '#FFF7E8')) +
            dot(70, 54, 11, second === CREAM ? '#E98A5B' : second) +
            `<ellipse cx="70" cy="54" rx="19" ry="5" transform="rotate(-20 70 54)" fill="none" stroke="${light(thread, 0.3)}" stroke-width="2.4"/>` +
            at(
              42,
              84,
              1.1,
              fill('M0 -15C7 -8 7 2 5 8H-5C-7 2 -7 -8 0 -15Z', CREAM) +
                fill('M-5 2L-10 10H-5ZM5 2L10 10H5ZM-3 8H3L0 16Z', '#E4573D') +
                dot(0, -3, 2.2, '#53618F'),
              38,
            ),
        ) +
        stroke('M30 56Q34 44 46 40', '#FFFDF6', 3),
    ),
};
