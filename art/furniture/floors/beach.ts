/*
 * Covers a 160 px tile with sand, ripples and scattered grains, then sets a few shells and a
 * starfish on it. Ripples and grains may cross the edges and go through loop; the larger things
 * stay inside and are placed directly.
 */
import { type Colour, dark, mix } from '../../base/colours.ts';
import { dice } from '../../base/dice.ts';
import { at, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, stroke } from '../joinery/felt.ts';
import { dot, each, rectangle, SMALL_STAR, times } from '../joinery/flat.ts';
import { calm, loop } from '../joinery/tiles.ts';

/** Sand, shells and a starfish; no shovel needed. */
export const beach: Furnishing = {
  cells: [4, 4],
  suits: [0, 1, 2, 7, 10],
  draw: ({ main, second, thread }) => {
    const sand = mix('#F0DDB2', calm(main), 0.12);
    // Made anew for each drawing from a fixed number, so that no drawing uses up numbers meant for
    // another.
    const random = dice(8);
    const shell = (colour: Colour) =>
      fill('M0 9L-9 -2C-9 -10 9 -10 9 -2Z', colour) + stroke('M0 8L-5 -5M0 8V-7M0 8L5 -5', dark(colour, 0.2), 1.2);
    // The curl is drawn over the round shell, and the foot comes last.
    const snail = (colour: Colour) =>
      dot(0, 0, 6, colour) +
      stroke('M-1 0a2 2 0 1 1 3 2a4 4 0 1 1 -5 -5', dark(colour, 0.25), 1.3) +
      fill('M3 5L11 8L5 1Z', colour);
    // Each ripple is 72 px long and starts 37 px further right than the one above: the fourth runs
    // from 91 to 163, past the edge at 160. Every grain takes two numbers, x before y, so another
    // call to random in between would move the rest. The starfish avoids a cream second because
    // its three dots are CREAM.
    return (
      rectangle(0, 0, 160, 160, sand) +
      loop(
        160,
        160,
        stroke(
          each([24, 64, 104, 144], (y, i) => `M${i * 37 - 20} ${y}q12 -8 24 0t24 0t24 0`),
          dark(sand, 0.09),
          2,
        ),
      ) +
      loop(
        160,
        160,
        times(40, () => dot(Math.floor(random() * 160), Math.floor(random() * 160), 1, dark(sand, 0.18))),
      ) +
      at(40, 44, 0.9, shell(calm(main, 0.35)), -30) +
      at(
        124,
        84,
        1.1,
        fill(SMALL_STAR, calm(second === CREAM ? thread : second, 0.35)) +
          times(3, (i) => dot(i * 3 - 3, i % 2, 0.8, CREAM)),
        20,
      ) +
      at(70, 122, 0.9, snail(calm(thread, 0.4)), 60) +
      at(136, 20, 0.6, shell(calm(thread, 0.45)), 80) +
      at(92, 24, 0.8, stroke('M-5 0h10M0 -5v10', dark(sand, 0.14), 2), 30)
    );
  },
};
