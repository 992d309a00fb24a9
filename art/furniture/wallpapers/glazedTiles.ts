/*
 * Draws a wallpaper tile with plain wall and a few dots above, and seven rows of glazed tiles
 * below, topped by a rail. The second row from the top is a lighter border in which waves and fish
 * take turns.
 */
import { type Colour, dark, light, mix } from '../../base/colours.ts';
import { at, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { stroke } from '../joinery/felt.ts';
import { dot, rectangle, times } from '../joinery/flat.ts';
import { calm, FOOT, WALL_HEIGHT } from '../joinery/tiles.ts';

/** Glazed tiles for kitchen and bath, with a row of little fish. */
export const glazedTiles: Furnishing = {
  cells: [2, WALL_HEIGHT],
  suits: [0, 2, 3, 4, 5, 8],
  draw: ({ main, second, thread }) => {
    const wall = calm(second, 0.72);
    const glaze = calm(main, 0.45);
    // Seven rows of 22.5 px, measured up from the foot.
    const top = FOOT - 157.5;
    const fish =
      fill('M-8 0C-4 -6 4 -6 7 0C4 6 -4 6 -8 0Z', mix(glaze, thread, 0.75)) +
      fill('M6 0L12 -5V5Z', mix(glaze, thread, 0.75)) +
      dot(-4, -1, 1, dark(glaze, 0.5));
    // A margin of 0.8 on each side fills the 20 by 22.5 grid (0.8 + 18.4 + 0.8 = 20), and the
    // light paint behind shows through as grout.
    const tile = (x: number, y: number, colour: Colour) =>
      rectangle(x + 0.8, y + 0.8, 18.4, 20.9, colour, 2.5) +
      stroke(`M${x + 4} ${y + 10}V${y + 4.5}H${x + 9}`, light(colour, 0.45), 1.3);
    return (
      rectangle(0, 0, 80, FOOT, wall) +
      times(WALL_HEIGHT, (i) => dot(i % 2 ? 60 : 20, FOOT - 190 - i * 22.5, 2.2, dark(wall, 0.1))) +
      rectangle(0, top, 80, FOOT - top, light(glaze, 0.4)) +
      times(28, (n) => {
        // n counts 28 tiles in rows of four: n = 13 is column 1, row 3. There 1 × 5 + 3 × 3 = 14
        // divides by 7, so the tile is darker. This picks four tiles, each in a different column,
        // and none in the border row.
        const x = n % 4;
        const y = Math.floor(n / 4);
        return (
          tile(x * 20, top + y * 22.5, y === 1 ? light(glaze, 0.45) : (x * 5 + y * 3) % 7 ? glaze : dark(glaze, 0.08)) +
          (y === 1
            ? at(
                x * 20 + 9,
                top + 34,
                0.8,
                x % 2 ? fish : stroke('M-6 0q3 -4 6 0t6 0M-6 5q3 -4 6 0t6 0', mix(glaze, second, 0.6), 1.5),
              )
            : '')
        );
      }) +
      rectangle(0, top - 6, 80, 7, mix(glaze, main, 0.5)) +
      stroke(`M-2 ${top + 1}H82`, dark(glaze, 0.3), 1.6)
    );
  },
};
