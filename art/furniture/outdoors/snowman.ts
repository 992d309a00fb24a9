/*
 * Builds a snowman from balls stacked upwards on a single standing point. Negative y is up, and
 * each later piece is painted over the earlier ones, so the order of the sum decides what hides
 * what.
 */
import { INK } from '../../base/colours.ts';
import { ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { piece, rod, stroke } from '../joinery/felt.ts';
import { each } from '../joinery/flat.ts';
import { stand } from '../joinery/space.ts';
import { roundShadow } from '../joinery/turnery.ts';

/** Stays until spring, and indoors for good. */
export const snowman: Furnishing = {
  cells: [1, 1],
  suits: [0, 2, 3, 4, 5, 6],
  draw: ({ main, second, thread }) => {
    // The two marks inside follow the size of the ball in their position, but their arcs keep
    // fixed radii.
    const ball = (y: number, rx: number, ry: number) =>
      piece(ellipse(0, y, rx, ry), '#F4F4F0', {
        shade: 6,
        inside: stroke(
          `M${-rx * 0.5} ${y + ry * 0.3}a6 6 0 1 1 8 4M${rx * 0.2} ${y + ry * 0.5}a5 5 0 1 1 6 3`,
          '#CFD6DE',
          1.6,
        ),
      });
    const button = (y: number) => piece(ellipse(0, y, 4), main, { shade: 1, outline: 1.4 });
    // The arms come first because they begin at x 24, inside the middle ball with its half width
    // of 27, which then hides their ends. The balls overlap: the lowest reaches up to -24 - 31 =
    // -55, while the middle one reaches down to -68 + 23 = -45. Change one radius and the
    // neighbours need to move too.
    return (
      roundShadow(0.5, 0.5, 0.48) +
      stand(
        0.5,
        0.5,
        0,
        rod('M-24 -66L-42 -86M-36 -80L-44 -78M24 -66L42 -84M36 -78L45 -77', '#8A5535', 2.5) +
          ball(-24, 36, 31) +
          ball(-68, 27, 23) +
          button(-62) +
          button(-32) +
          ball(-106, 24, 21) +
          fill(ellipse(-9, -109, 2.8, 3.4) + ellipse(9, -109, 2.8, 3.4), INK) +
          piece('M-2 -105L20 -99L-2 -98Z', '#E98A5B', { shade: 1, outline: 1.5 }) +
          stroke('M-9 -95q8 6 16 0', INK, 1.7) +
          piece('M10 -84L24 -52L10 -46L2 -80Z', { main, weave: 'stripe', second }, { shade: 3 }) +
          piece('M-24 -92Q0 -76 24 -92L25 -82Q0 -66 -25 -82Z', { main, weave: 'upright', second }, { shade: 3 }) +
          piece('M-17 -122L-13 -150Q0 -158 13 -150L17 -122Z', '#AEB6C6', {
            inside: fill(
              each(
                [
                  [-9, -142],
                  [0, -144],
                  [9, -142],
                  [-10, -133],
                  [0, -135],
                  [10, -133],
                ],
                ([x, y]) => ellipse(x, y, 1.7),
              ),
              '#707A92',
            ),
          }) +
          piece('M-24 -122Q0 -110 24 -122L23 -116Q0 -103 -23 -116Z', thread, { shade: 2 }),
      )
    );
  },
};
