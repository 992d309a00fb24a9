/*
 * Draws a couch whose back is an upright half slice of melon and whose seat repeats the same rind,
 * pale layer and flesh lying flat. Both are built from the outside in, since later SVG markup
 * covers earlier. The rind colours are fixed; main colours the flesh, and second and thread go to
 * the cushion.
 */
import { light, line } from '../../base/colours.ts';
import { ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { cut } from '../joinery/boards.ts';
import { block, shadow } from '../joinery/boxes.ts';
import { cushion } from '../joinery/cushions.ts';
import { CREAM, GREEN, piece, seam } from '../joinery/felt.ts';
import { each } from '../joinery/flat.ts';
import { feet } from './parts.ts';

/** One slice, seeds included. */
export const melonCouch: Furnishing = {
  cells: [4, 2],
  suits: [0, 1, 6, 7, 12],
  draw: ({ main, second, thread }) => {
    const green = GREEN;
    // Half ellipses share the centre x = 72 and a flat base at y = 0, so smaller radii nest inside
    // larger ones. A radius of 50 runs from 22 to 122 and rises 49 units.
    const half = (radius: number) => `M${72 - radius} 0A${radius} ${radius * 0.98} 0 0 1 ${72 + radius} 0Z`;
    // Seeds use the same origin as the slice, with negative y pointing up, and have to stay within
    // the flesh of radius 57.
    const seeds = each(
      [
        [30, -16],
        [50, -34],
        [72, -50],
        [94, -34],
        [114, -16],
        [72, -20],
      ],
      ([x, y]) => ellipse(x, y, 2.4, 4),
    );
    // The rings must go from 72 through 64 and 57 to 50, or a larger one would hide the smaller.
    // In the seat, the layers overlap by 0.02 in height: 0.72 over 0.7, and 0.82 over 0.8.
    return (
      shadow(0.02, 0.02, 3.96, 1.96) +
      feet(4, 2) +
      block(
        0.04,
        0.05,
        3.92,
        1.9,
        0.2,
        0.72,
        { main: green, weave: 'upright', second: '#8DB56E' },
        { radius: 13, thread: CREAM },
      ) +
      cut(0.2, 0.55, 0.72, half(72), 0.42, green, {
        art:
          fill(half(64), '#E4EDC0') +
          piece(half(57), main, { shade: 5, outline: 0 }) +
          fill(seeds, line(main)) +
          seam(half(50), light(main, 0.65)),
      }) +
      block(0.08, 0.5, 3.84, 1.42, 0.7, 0.82, '#E4EDC0', { radius: 5, thread: false }) +
      block(0.1, 0.5, 3.8, 1.4, 0.8, 1.14, main, { radius: 11 }) +
      cushion(0.75, 0.85, 1.6, { main: second, weave: 'dots', second: thread }, { turn: -8 })
    );
  },
};
