/*
 * Draws a wooden box of soil with six flowers in two rows. One helper grows a stem with leaves and
 * sets any blossom on its tip; the blossoms are tulips made here or flowers from the shared parts.
 */
import { type Colour, dark, light } from '../../base/colours.ts';
import { at, fill, type Svg } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { plank, shadow } from '../joinery/boxes.ts';
import { GREEN, piece, rod, stroke, WOOD } from '../joinery/felt.ts';
import { front, stand } from '../joinery/space.ts';
import { flower, leaf } from './parts.ts';

const SOIL = '#7A5238';

/** Flowers in a wooden box. */
export const flowerBed: Furnishing = {
  cells: [2, 1],
  draw: ({ main, second, thread }) => {
    // The blossom is drawn about its own origin and lifted to the tip at -height. The leaves stay
    // at the foot and reach 25 up, so a stem has to be taller than that to show above them.
    const grow = (x: number, y: number, height: number, art: Svg) =>
      stand(
        x,
        y,
        0.4,
        rod(`M0 0V${-height}`, GREEN, 2) +
          leaf(`M0 -6C-14 -4 -16 -18 -14 -20C-6 -20 -1 -14 0 -6ZM0 -12C12 -10 15 -22 13 -25C6 -25 1 -20 0 -12Z`) +
          at(0, -height, 1, art),
      );
    // The cup reaches 6 below its origin, so it covers the tip of the stem.
    const tulip = (colour: Colour) =>
      piece('M-9 -14L-4 -8L0 -16L4 -8L9 -14C12 2 6 6 0 6C-6 6 -12 2 -9 -14Z', colour, { shade: 3, outline: 1.7 });
    // Nothing sorts the plants, so the order of the calls matters: the back row, near y 0.3, has
    // to come before the front row, near 0.7.
    return (
      shadow(0.02, 0.04, 1.96, 0.94) +
      plank(0.04, 0.08, 1.92, 0.84, 0, 0.45, WOOD, {
        top: fill('M5 5H72V29H5Z', SOIL) + stroke('M12 12h6M30 20h6M50 11h6M62 22h4', light(SOIL, 0.3), 1.6),
      }) +
      grow(0.3, 0.3, 46, flower(main, thread)) +
      grow(0.85, 0.28, 58, tulip(second)) +
      grow(1.4, 0.26, 48, flower(thread, main, 5)) +
      grow(0.36, 0.68, 34, tulip(thread)) +
      grow(0.95, 0.7, 38, flower(second, thread)) +
      grow(1.55, 0.66, 36, tulip(main)) +
      front(0, 0.92, 0.45, stroke('M26 3V18M52 3V18', dark(WOOD, 0.3), 1.5))
    );
  },
};
