/*
 * Draws a row of tall flowers with a hare behind them, on a tile 240 wide. Colours are mixed
 * towards the calm ground first; `flower` then picks a head and a petal colour by number from two
 * short lists. The order of the final sum is the depth: hare, flowers, grass, bee, skirting. Art
 * that may cross the side edges goes through `loop` with the width of the tile.
 */
import { type Colour, dark, line, mix } from '../../base/colours.ts';
import { at, ellipse, fill, type Svg } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { seam, stroke, WOOD } from '../joinery/felt.ts';
import { around, dot, each, LEAF, rectangle, times } from '../joinery/flat.ts';
import { calm, FOOT, loop, WALL_HEIGHT } from '../joinery/tiles.ts';
import { skirting } from './parts.ts';

/** Flowers as tall as a child, and somebody with long ears behind them. */
export const meadow: Furnishing = {
  cells: [6, WALL_HEIGHT],
  draw: ({ main, second, thread }) => {
    const ground = calm(main, 0.68);
    const green = mix(ground, '#6C9A5B', 0.6);
    // The `colour` number of a flower is an index into this list, 0 to 2, so its order matters.
    const petals = [mix(ground, second, 0.75), mix(ground, main, 0.7), mix(ground, thread, 0.75)];
    // Heads are drawn around the top of the stem at 0, 0, and a flower's `kind` is an index here,
    // 0 to 3.
    const heads: ((colour: Colour) => Svg)[] = [
      (colour) => around(8, fill(ellipse(0, -9, 3.6, 6.5), colour)) + dot(0, 0, 4.6, '#E9B44C'),
      (colour) => fill('M-11 -12L-5 -6L0 -15L5 -6L11 -12C14 4 7 9 0 9C-7 9 -14 4 -11 -12Z', colour),
      (colour) =>
        fill('M-13 2C-15 -13 -5 -13 0 -7C5 -13 15 -13 13 2C8 10 -8 10 -13 2Z', colour) +
        dot(0, -1, 3.6, dark(colour, 0.4)),
      (colour) =>
        times(4, (i) =>
          at(i % 2 ? 4 : -4, i * 9 - 8, 1 + i * 0.08, fill('M-5 4Q-6 -5 0 -6Q6 -5 5 4L2.5 2L0 5L-2.5 2Z', colour)),
        ),
    ];
    // The stem bends away from the lean before it follows it: x 42, height 138 and lean -5 start
    // at 42, pull towards 47 halfway up and end at 37. Neither index is checked, as the `!` only
    // quiets the compiler.
    const flower = (x: number, tall: number, kind: number, colour: number, lean: number) =>
      stroke(`M${x} ${FOOT}Q${x - lean} ${FOOT - tall / 2} ${x + lean} ${FOOT - tall}`, green, 2.2) +
      at(x - lean * 0.3, FOOT - tall * 0.35, 1.1, fill(LEAF, green), 50) +
      at(x - lean * 0.3, FOOT - tall * 0.5, 0.9, fill(LEAF, green), -52) +
      at(x + lean, FOOT - tall, 0.95, heads[kind]!(petals[colour]!));
    // The outline stops at y 46, so at FOOT - 72 the hare ends 26 above the floor line, down among
    // the grass.
    const hare =
      fill(
        'M-15 46C-20 20 -14 8 -9 6C-16 -8 -16 -30 -9 -32C-3 -32 -2 -10 -2 4H2C2 -10 3 -32 9 -32C16 -30 16 -8 9 6C14 8 20 20 15 46Z',
        mix(ground, WOOD, 0.5),
      ) +
      dot(-6, 16, 1.9, line(WOOD)) +
      dot(6, 16, 1.9, line(WOOD)) +
      fill('M-2.5 21H2.5L0 24Z', line(WOOD));
    const bee =
      fill('M-3 -5C-10 -15 2 -16 1 -5C6 -15 13 -9 4 -4Z', '#FFFDF6', 0.9) +
      fill(ellipse(0, 0, 8, 5.5), '#E9B44C') +
      stroke('M-2 -5V5M2.5 -5V5', line('#E9B44C'), 1.8);
    // Blades vary by i % 4 in height and i % 3 in lean, so a shape comes back only after twelve.
    // Blade 5 has its tip at x 70, FOOT - 41.
    return (
      rectangle(0, 0, 240, FOOT, ground) +
      at(146, FOOT - 72, 1, hare) +
      loop(
        240,
        0,
        each(
          [
            [14, 96, 0, 0, 4],
            [42, 138, 1, 1, -5],
            [70, 78, 2, 2, 3],
            [96, 118, 3, 0, 4],
            [122, 56, 0, 2, -4],
            [170, 64, 1, 0, 5],
            [192, 128, 2, 1, -4],
            [218, 86, 3, 2, 4],
          ],
          ([x, tall, kind, colour, lean]) => flower(x, tall, kind, colour, lean),
        ),
      ) +
      loop(
        240,
        0,
        fill(
          times(
            15,
            (i) =>
              `M${i * 16 - 6} ${FOOT}Q${i * 16 - 2} ${FOOT - 26 - (i % 4) * 6} ${i * 16 + 6 - (i % 3) * 8} ${FOOT - 34 - (i % 4) * 7}Q${i * 16 + 4} ${FOOT - 20} ${i * 16 + 8} ${FOOT}Z`,
          ),
          mix(green, ground, 0.25),
        ),
      ) +
      seam(`M128 ${FOOT - 176}c18 -16 34 6 18 12s-18 -22 12 -24`, dark(ground, 0.2)) +
      at(168, FOOT - 190, 0.9, bee, -8) +
      skirting(240, FOOT, mix(ground, green, 0.5))
    );
  },
};
