/*
 * Fits four foam mats of 80 px into a 160 px tile, each with a picture in a darker shade of its
 * own colour. A plain ground below shows through any hairline between them.
 */
import { type Colour, dark } from '../../base/colours.ts';
import { at, ellipse, fill, type Svg } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { stroke } from '../joinery/felt.ts';
import { around, HEART, LEAF, rectangle, SMALL_STAR } from '../joinery/flat.ts';
import { calm, loop } from '../joinery/tiles.ts';

/** Foam mats that hook into each other. */
export const puzzleMat: Furnishing = {
  cells: [4, 4],
  draw: ({ main, second, thread }) => {
    const side = 'h30c4 0 -4 -12 10 -12s6 12 10 12h30';
    // Knobs stand out by 12 px at the top and right, and notches of the same curve cut in at the
    // bottom and left, so every knob fills a neighbour's notch. Each side still advances 30 + 20 +
    // 30 = 80 px, which the spacing of the mats relies on.
    const mat = `M0 0${side}v30c0 4 12 -4 12 10s-12 6 -12 10v30h-30c-4 0 4 -12 -10 -12s-6 12 -10 12h-30v-30c0 -4 12 4 12 -10s-12 -6 -12 -10Z`;
    // The picture is passed as a function because its tint is derived here from the mat's colour.
    const one = (x: number, y: number, colour: Colour, picture: (tint: Colour) => Svg) =>
      at(
        x,
        y,
        1,
        fill(mat, colour) + stroke(mat, dark(colour, 0.22), 1.4) + at(40, 42, 1.5, picture(dark(colour, 0.1)), -45),
      );
    const mats =
      one(0, 0, calm(main, 0.46), (tint) => fill(SMALL_STAR, tint)) +
      one(80, 0, calm(second, 0.5), (tint) => fill(HEART, tint)) +
      one(0, 80, calm(thread, 0.5), (tint) => at(0, 10, 1, fill(LEAF, tint))) +
      one(80, 80, calm(main, 0.62), (tint) => around(5, fill(ellipse(0, -7, 4, 6), tint)));
    return rectangle(0, 0, 160, 160, calm(main, 0.5)) + loop(160, 160, mats, -20, -20);
  },
};
