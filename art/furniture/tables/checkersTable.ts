/*
 * Draws a square table with a game laid out on it. The board belongs to the top of the block,
 * while the men are small drums painted afterwards, standing at 1.3, the height where the block
 * ends.
 */
import { type Colour, dark } from '../../base/colours.ts';
import { fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, leg, shadow } from '../joinery/boxes.ts';
import { CREAM, piece } from '../joinery/felt.ts';
import { drum } from '../joinery/turnery.ts';

/** The next move is yours. */
export const checkersTable: Furnishing = {
  cells: [2, 2],
  draw: ({ main, second, thread }) => {
    // Six 9 px squares make a row. As six is even, the row number is added to shift the colours: i
    // = 6 opens row 1 and 6 + 1 is odd, so it is dark, below the light square i = 0.
    let squares = '';
    for (let i = 0; i < 36; i++)
      if ((i + Math.floor(i / 6)) % 2) squares += `M${11 + (i % 6) * 9} ${11 + Math.floor(i / 6) * 9}h9v9h-9Z`;
    // A step of 0.225 cells is one 9 px square at 40 px a cell. Column plus row must be odd for a
    // man to stand on a dark square, as in 4 + 1.
    const man = (i: number, j: number, colour: Colour) =>
      drum(0.39 + i * 0.225, 0.39 + j * 0.225, 0.075, 1.3, 1.38, colour, { thread: false, shade: 0, outline: 1.2 });
    return (
      shadow(0.15, 0.15, 1.7, 1.7) +
      leg(0.3, 1.7, 1.1, main, 10) +
      leg(1.7, 1.7, 1.1, main, 10) +
      leg(1.7, 0.3, 1.1, main, 10) +
      block(0.05, 0.05, 1.9, 1.9, 1.06, 1.3, main, {
        thread: false,
        top: piece('M11 11h54v54h-54Z', CREAM, { outline: 1.2, shade: 0 }) + fill(squares, dark(main, 0.25)),
      }) +
      man(1, 0, second) +
      man(3, 0, second) +
      man(4, 1, second) +
      man(2, 3, thread) +
      man(1, 4, thread) +
      man(3, 4, thread) +
      man(5, 4, thread)
    );
  },
};
