/*
 * Draws a drum kit from a few repeated shapes. Drums and cymbals are built by helpers that take a
 * place in cells, a radius and heights, and so can be moved by their arguments alone. The bass
 * drum is different: a round board cut to a thickness, with its face as flat art. Cymbals are
 * painted first at the back, and the smaller drums over the bass drum.
 */
import { type Colour, dark } from '../../base/colours.ts';
import { at, ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { cut } from '../joinery/boards.ts';
import { shadow } from '../joinery/boxes.ts';
import { CREAM, GOLD, piece, rod, seam, STEEL, stroke, WOOD } from '../joinery/felt.ts';
import { SMALL_STAR, times } from '../joinery/flat.ts';
import { spot, stand } from '../joinery/space.ts';
import { disc, drum } from '../joinery/turnery.ts';

/** Biscuit tins and hat boxes. */
export const drums: Furnishing = {
  cells: [3, 2],
  draw: ({ main, second, thread }) => {
    // Eight points go round the near half of the drum, from its left edge to its right, stepping 7
    // up and 7 down in turn. With radius 0.3, w is about 17, so the line starts at X - 17, Y - 7
    // and ends at X + 17, Y + 7. Half of w is used vertically because circles are seen flattened
    // two to one.
    const zig = (x: number, y: number, radius: number, z0: number, z1: number) => {
      const [X, Y] = spot(x, y, (z0 + z1) / 2);
      const w = radius * 56.6;
      return stroke(
        times(
          8,
          (i) =>
            `${i ? 'L' : 'M'}${(X + w * Math.cos(Math.PI - (i * Math.PI) / 7)).toFixed(1)} ${(Y + (w / 2) * Math.sin((i * Math.PI) / 7) + (i % 2 ? 7 : -7)).toFixed(1)}`,
        ),
        thread,
        1.8,
      );
    };
    const tom = (x: number, y: number, radius: number, z0: number, z1: number, colour: Colour) =>
      drum(x, y, radius, z0, z1, colour, { lid: CREAM, thread }) + zig(x, y, radius, z0, z1);
    // The pole is as tall as z at 45 units to one, and is painted first so the disc covers its
    // tip.
    const cymbal = (x: number, y: number, z: number, radius: number) =>
      stand(x, y, 0, rod(`M0 -3V${-z * 45}M0 -10L-10 -1M0 -10L10 -1`, STEEL, 2.6)) +
      piece(disc(x, y, radius, z), GOLD, { shade: 3 }) +
      stroke(disc(x, y, radius * 0.55, z), dark(GOLD, 0.2), 1.3) +
      piece(ellipse(...spot(x, y, z + 0.06), 4, 3), GOLD, { shade: 0, outline: 1.4 });
    const face =
      piece(ellipse(0, -39, 32), CREAM, { shade: 3, outline: 1.7 }) +
      seam(ellipse(0, -39, 27), main) +
      at(0, -40, 1.7, piece(SMALL_STAR, thread === CREAM ? second : thread, { shade: 2, outline: 1.5 }));
    // The bass drum tops out near 1.73, so the two toms can start at 1.8 above it.
    return (
      shadow(0.05, 0.1, 2.9, 1.75) +
      cymbal(0.5, 0.35, 3, 0.42) +
      cymbal(2.55, 0.4, 2.5, 0.38) +
      cut(1.5, 1.5, 0.02, ellipse(0, -39, 38), 0.75, main, { art: face }) +
      tom(1.12, 0.9, 0.3, 1.8, 2.25, second) +
      tom(1.85, 0.95, 0.3, 1.8, 2.25, second) +
      tom(0.45, 1.35, 0.38, 0.1, 1.2, second) +
      tom(2.55, 1.4, 0.36, 0.5, 1.15, main) +
      stand(2.55, 1.4, 0, rod('M-8 -22L-14 -2M8 -18L14 -2', STEEL, 2.6)) +
      stand(2.5, 1.4, 1.2, rod('M-18 0L14 -8M-12 6L20 0', WOOD, 2.8))
    );
  },
};
