/*
 * Paints an underwater scene eight cells wide, with nearly everything tinted towards the water
 * colour so that it seems to lie in it. Helpers draw weed, fish, coral and whale from a colour,
 * and the closing sum places them by their distance above FOOT. The sand comes late, to cover the
 * roots, and only the starfish lies on top of it.
 */
import { type Colour, dark, light, mix } from '../../base/colours.ts';
import { at, ellipse, fill, mirrored } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { stroke } from '../joinery/felt.ts';
import { dot, each, rectangle, SMALL_STAR, times } from '../joinery/flat.ts';
import { calm, FOOT, hills, WALL_HEIGHT } from '../joinery/tiles.ts';

/** Under the sea: a whale for all the small ones. */
export const reef: Furnishing = {
  cells: [8, WALL_HEIGHT],
  suits: [2, 3, 5, 8, 10],
  draw: ({ main, second, thread }) => {
    const water = mix(calm(main, 0.5), '#9CCFD0', 0.62);
    const deep = dark(water, 0.1);
    // A lower `t` leaves more water in the colour, which makes a piece look further away.
    const tone = (colour: Colour, t = 0.6) => mix(water, colour, t);
    // Height is rounded to whole bends of 22, swinging left and right in turn: 88 gives four
    // bends. A height that is no multiple of 22 would not be met exactly.
    const weed = (x: number, tall: number, colour: Colour) =>
      stroke(`M${x} ${FOOT}` + times(Math.round(tall / 22), (i) => `q${i % 2 ? 9 : -9} -11 0 -22`), colour, 6);
    // The fish faces left, with its eye at x -7; `mirrored` turns it round for those swimming
    // right.
    const fish = (colour: Colour) =>
      fill('M-13 0C-7 -9 5 -9 10 0C5 9 -7 9 -13 0ZM8 0L18 -8V8Z', colour) +
      stroke('M-1 -5Q2 0 -1 5', light(colour, 0.6), 1.6) +
      dot(-7, -2, 1.6, dark(colour, 0.6));
    const coral = (colour: Colour) =>
      stroke('M0 0V-34M0 -12L-13 -24V-34M0 -18L13 -28V-40M-13 -24L-20 -28M13 -30L20 -36', colour, 6);
    // The whale faces left as well. Its belly is a second shape laid along the lower edge of the
    // body, so a change to one outline needs the same change in the other.
    const whale =
      fill(
        'M-52 2C-52 -26 -10 -32 16 -16C30 -6 38 -8 42 -16C36 -24 38 -32 42 -32C46 -28 50 -28 56 -30C58 -22 52 -16 48 -14C48 8 26 22 -8 22C-36 22 -52 16 -52 2Z',
        tone(main, 0.62),
      ) +
      fill('M-51 6C-30 12 -4 12 18 8C8 22 -10 22 -14 22C-36 22 -50 16 -51 6Z', light(tone(main), 0.6)) +
      stroke('M-40 12l3 7M-28 13l2 8M-16 14l1 8', tone(main), 1.5) +
      dot(-34, -4, 2.6, dark(main, 0.6)) +
      stroke('M-26 -28q-2 -12 -10 -12M-26 -28q2 -12 10 -12', light(water, 0.7), 2.6);
    return (
      rectangle(0, 0, 320, FOOT, water) +
      each([56, 96, 140], (y, i) => {
        // The three layers start at FOOT - 124, FOOT - 84 and FOOT - 40, with 4, 3 and 2 waves.
        const [area] = hills(320, FOOT - 270 + y + 90, FOOT, 5, 4 - i, i);
        // Each layer reaches down to FOOT and is see-through, so the water darkens step by step
        // where they overlap.
        return fill(area, deep, 0.28);
      }) +
      at(112, FOOT - 172, 1, whale) +
      at(40, FOOT - 112, 1, fish(tone(second))) +
      at(226, FOOT - 196, 0.8, fish(tone(thread))) +
      at(252, FOOT - 182, 0.6, fish(tone(thread))) +
      at(206, FOOT - 104, 1, mirrored(fish(tone(second, 0.7)))) +
      at(290, FOOT - 218, 0.7, mirrored(fish(tone(second)))) +
      weed(24, 88, tone('#5F9A6E')) +
      weed(38, 44, tone('#5F9A6E', 0.45)) +
      weed(160, 66, tone('#5F9A6E')) +
      weed(276, 110, tone('#5F9A6E', 0.45)) +
      weed(292, 66, tone('#5F9A6E')) +
      at(88, FOOT - 10, 1, coral(tone(thread, 0.7))) +
      at(226, FOOT - 10, 0.8, coral(tone(second, 0.65))) +
      each(
        [
          [60, 70],
          [66, 92],
          [58, 112],
          [184, 140],
          [190, 158],
          [262, 130],
          [266, 148],
        ],
        ([x, y], i) => stroke(ellipse(x, FOOT - y, 3 + (i % 3) * 1.5), light(water, 0.7), 1.6),
      ) +
      fill(hills(320, FOOT - 14, FOOT, 5, 3, 1)[0], tone('#F0D9A4', 0.8)) +
      at(128, FOOT - 12, 0.9, fill(SMALL_STAR, tone(second, 0.7)), 14)
    );
  },
};
