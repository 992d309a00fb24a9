/*
 * Draws photographs and glowing bulbs on a sagging string between two nails, as SVG markup for the
 * wall. One formula gives the height of the string at any x, and both bulbs and photographs hang
 * from it. The photographs come last, so they cover the glow of bulbs beside them.
 */
import { type Colour, INK, light, line } from '../../base/colours.ts';
import { at, ellipse, fill, type Svg } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, GOLD, GREEN, piece, stroke, WOOD } from '../joinery/felt.ts';
import { dot, each, HEART, rectangle } from '../joinery/flat.ts';
import { rounded } from '../joinery/fronts.ts';
import { hang } from '../joinery/wall.ts';
import { nail } from './parts.ts';

/** Photographs on a string of lights. */
export const photoString: Furnishing = {
  cells: [5, 2],
  suits: [0, 1, 2, 4, 5],
  draw: ({ main, second, thread }) => {
    // Follows the curve drawn for the string, and has to change with it. It gives 12 at x = 194
    // and about 38.3 at x = 99, where the curve itself reaches 39.
    const y = (x: number) => 12 + 0.0028 * x * (194 - x);
    // The origin is the point on the string. The art sits in a nested svg whose view box runs from
    // -11 to 11, so pictures are drawn around 0, 0 at full scale, and what goes past the edge is
    // cut off. It leaves 3 units of white at the sides and top and 9 below. The wooden peg comes
    // last, over the card's upper edge.
    const photo = (x: number, turn: number, ground: Colour, art: Svg) =>
      at(
        x,
        y(x),
        1,
        piece(rounded(-14, 0, 28, 34, 1), '#FFFDF6', { shade: 2, outline: 1.4 }) +
          `<svg x="-11" y="3" width="22" height="22" viewBox="-11 -11 22 22">${rectangle(-11, -11, 22, 22, ground)}${art}</svg>` +
          piece(rounded(-2.5, -5, 5, 10, 1), WOOD, { shade: 1, outline: 1.1 }),
        turn,
      );
    // In the bulb callback, light is the bulb's colour and hides the imported function of that
    // name; the photographs further down call the function. The glow is centred 5 below the
    // string, near the middle of a bulb that starts 1 below it and is 11 long.
    return hang(
      nail(4, 12) +
        nail(194, 12) +
        stroke('M4 12Q99 66 194 12', line(GREEN), 1.8) +
        each(
          [
            [20, GOLD],
            [62, thread],
            [103, main],
            [145, second],
            [180, GOLD],
          ],
          ([x, light]) =>
            fill(ellipse(x, y(x) + 5, 9), '#FFE9A8', 0.45) +
            at(
              x,
              y(x) + 1,
              1,
              piece('M0 0C5 4 4 10 0 11C-4 10 -5 4 0 0Z', light, {
                shade: 1,
                outline: 1.1,
              }),
            ),
        ) +
        photo(41, 5, '#A5D6DA', fill('M-11 11V3Q0 -5 11 4V11Z', '#6BA55F') + fill('M2 -8L7 -2L2 4L-3 -2Z', '#E4573D')) +
        photo(
          83,
          -4,
          light(main, 0.5),
          dot(0, 1, 7, '#8A5535') +
            dot(-6, -5, 3.4, '#8A5535') +
            dot(6, -5, 3.4, '#8A5535') +
            dot(-2.5, 0, 1.1, INK) +
            dot(2.5, 0, 1.1, INK) +
            stroke('M-2 4q2 2 4 0', CREAM, 1.1),
        ) +
        photo(
          125,
          4,
          '#FBE3B8',
          fill('M-11 11V4q4 -3 7 0t8 0t8 0V11Z', '#3F9BA6') +
            fill('M-6 2H6L4 6H-4Z', '#C9402B') +
            fill('M0 1V-8L6 0Z', '#FFFDF6'),
        ) +
        photo(164, -5, light(thread, 0.4), at(0, 1, 0.75, fill(HEART, '#E4573D'))),
    );
  },
};
