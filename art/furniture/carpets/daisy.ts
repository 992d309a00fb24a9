/*
 * Draws a flower of eight petals with a sleeping face, placed on the floor with `top` directly and
 * not through `lay`, so it brings its own dark disc as the edge below.
 */
import { dark } from '../../base/colours.ts';
import { at, ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { mark, seam } from '../joinery/felt.ts';
import { times } from '../joinery/flat.ts';
import { top } from '../joinery/space.ts';
import { toyFace } from '../joinery/toys.ts';
import { cloth, towardsUs } from './parts.ts';

/** A sleeping flower, soft to wake up on. */
export const daisy: Furnishing = {
  cells: [2, 2],
  draw: ({ main, second, thread }) => {
    // The petal is drawn upwards from the origin and then turned about (40, 40) in steps of 45
    // degrees, which closes the circle after eight. Its inner end lies 8 from the centre, under
    // the disc of radius 16 painted later.
    const petals = times(8, (i) =>
      at(
        40,
        40,
        1,
        cloth('M0 -8C-15 -14 -16 -37 0 -37C16 -37 15 -14 0 -8Z', main) + seam('M0 -14V-30', thread),
        i * 45,
      ),
    );
    return top(
      0,
      0,
      0,
      at(1.5, 1.5, 1, fill(ellipse(40, 40, 32), dark(main, 0.5))) +
        petals +
        cloth(ellipse(40, 40, 16), second) +
        at(40, 38, 0.85, toyFace(0, 0, 6, { isAsleep: true, colour: mark(second) }), towardsUs),
    );
  },
};
