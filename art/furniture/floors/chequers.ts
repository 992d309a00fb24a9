/*
 * Four squares of 40 px, two of each colour on the diagonals, make a tile that continues the
 * chequers when repeated.
 */
import { type Colour, dark, light, mix } from '../../base/colours.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, stroke } from '../joinery/felt.ts';
import { rectangle } from '../joinery/flat.ts';
import { calm } from '../joinery/tiles.ts';

/** Two colours, as in every good kitchen. */
export const chequers: Furnishing = {
  cells: [2, 2],
  suits: [0, 2, 3, 4, 5, 6, 8, 11],
  draw: ({ main, second }) => {
    const one = calm(main, 0.42);
    const two = mix(CREAM, calm(second, 0.5), 0.25);
    // The lighter inset leaves 4 px at the left and top but 5 at the right and bottom, where the
    // joint runs.
    const tile = (x: number, y: number, colour: Colour) =>
      rectangle(x, y, 40, 40, colour) + rectangle(x + 4, y + 4, 31, 31, light(colour, 0.14), 3);
    // Joints are drawn at 39.5 and 79.5 but not at 0, or they would double where tiles meet.
    return (
      tile(0, 0, one) +
      tile(40, 40, one) +
      tile(40, 0, two) +
      tile(0, 40, two) +
      stroke('M0 39.5H80M0 79.5H80M39.5 0V80M79.5 0V80', dark(one, 0.16), 1.4)
    );
  },
};
