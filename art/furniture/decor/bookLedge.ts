/*
 * Draws two wall ledges with picture books and a toy bear as one hanging piece of SVG markup. For
 * both ledges the order is shelf, contents, lip: the lip paints over the lower edges, so the
 * things seem to stand behind it. Most covers take their colours from the three given ones, and
 * local helpers keep the placing of books and ledges alike.
 */
import { type Colour, dark, INK, light, line, mix } from '../../base/colours.ts';
import { at, ellipse, fill, type Svg } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, GREEN, piece, seam, stroke, WOOD } from '../joinery/felt.ts';
import { dot, HEART, LEAF, rectangle, SMALL_STAR } from '../joinery/flat.ts';
import { rounded } from '../joinery/fronts.ts';
import { hang, ledge } from '../joinery/wall.ts';
import { small } from './parts.ts';

/** Picture books show their faces; a bear keeps them in order. */
export const bookLedge: Furnishing = {
  cells: [3, 3],
  draw: ({ main, second, thread }) => {
    // The point x, y is the lower left corner, and the cover rises from it into negative y. A
    // darker line at 4 marks the spine, so the art is centred 2 units right of the middle: at 17
    // for a cover 30 wide.
    const book = (x: number, y: number, width: number, height: number, colour: Colour, art: Svg, turn = 0) =>
      at(
        x,
        y,
        1,
        piece(rounded(0, -height, width, height, 2), colour, { shade: 3, outline: 1.6 }) +
          stroke(`M4 ${-height + 2}V-2`, dark(colour, 0.25), 1.4) +
          at(width / 2 + 2, -height / 2, 1, art),
        turn,
      );
    const bear = '#B9814F';
    const shelf = (y: number) => ledge(18, y, 98, 6, 14, WOOD);
    // Lines up with the shelf of the same y: its left edge is 18 - 14 = 4, its width is the same
    // 98, and it starts 6 lower, at the shelf's thickness. Both calls must therefore get the same
    // y. The seam at y + 10.5 runs along the middle of the lip.
    const lip = (y: number) =>
      piece(rounded(4, y + 6, 98, 9, 2), light(WOOD, 0.12), { shade: 2, outline: 1.6 }) +
      seam(`M9 ${y + 10.5}H97`, CREAM);
    // Books on the upper ledge stand at 58 and its lip starts at 48 + 6 = 54, so their lowest 4
    // units are hidden. Below, the books stand at 116 and the bear at 114, behind a lip starting
    // at 112. One lower cover is mixed with the thread colour, except that a cream thread gives
    // the plain purple.
    return hang(
      shelf(48) +
        book(9, 58, 26, 36, main, fill(SMALL_STAR, light(main, 0.7)), -3) +
        book(
          39,
          58,
          30,
          30,
          second,
          fill('M-9 5C-9 -8 9 -8 9 5ZM-6 8h12', mix(second, '#E4573D', 0.6)) +
            dot(-3, -1, 1.6, CREAM) +
            dot(4, 0, 1.4, CREAM) +
            rectangle(-2.5, 5, 5, 6, CREAM, 1),
        ) +
        book(
          72,
          58,
          24,
          40,
          thread,
          stroke('M-5 8Q-8 -2 0 -4T5 -12', line(thread), 2) + at(5, -13, 0.5, fill(HEART, '#E4573D')),
          3,
        ) +
        lip(48) +
        shelf(106) +
        book(
          8,
          116,
          32,
          34,
          thread === CREAM ? '#7B4FA0' : mix(thread, '#7B4FA0', 0.65),
          at(0, 0, 1, fill('M4 -10C-8 -9 -11 5 -2 10C3 12 8 9 9 6C0 7 -4 -4 4 -10Z', '#FFE9A8')),
        ) +
        at(
          61,
          114,
          1,
          piece(ellipse(-10, -31, 5), bear, small) +
            piece(ellipse(10, -31, 5), bear, small) +
            piece('M-13 0C-16 -12 -10 -18 0 -18C10 -18 16 -12 13 0Z', bear, small) +
            piece(ellipse(0, -22, 14, 12), bear, small) +
            fill(ellipse(0, -18, 6, 4.5), light(bear, 0.6)) +
            dot(-5, -24, 1.6, INK) +
            dot(5, -24, 1.6, INK) +
            dot(0, -20, 1.7, INK) +
            stroke('M-9 -11Q0 -7 9 -11', main, 3.4),
        ) +
        book(78, 116, 20, 38, GREEN, at(0, 8, 0.8, fill(LEAF, light(GREEN, 0.6))), 4) +
        lip(106),
    );
  },
};
