/*
 * Draws a cloud of pale wool with curls, a sleeping face and two stars. The curls are art within
 * the outline; face and stars go into `over`, turned so that they look upright.
 */
import { dark, light } from '../../base/colours.ts';
import { at } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { mark, piece, stroke } from '../joinery/felt.ts';
import { each, STAR } from '../joinery/flat.ts';
import { toyFace } from '../joinery/toys.ts';
import { lay, towardsUs } from './parts.ts';

/** Fell from the sky and went on sleeping. */
export const woolCloud: Furnishing = {
  cells: [4, 3],
  draw: ({ main, second, thread }) => {
    // The ground of the carpet as well as the curls and the face are derived from this paler
    // colour, not from `main` itself.
    const wool = light(main, 0.5);
    const curls: [x: number, y: number][] = [
      [34, 44],
      [62, 30],
      [96, 34],
      [126, 54],
      [112, 84],
      [78, 94],
      [42, 84],
      [24, 64],
      [136, 76],
    ];
    // The remainder by 2 sets the sweep of both arcs in a curl, so neighbours in the list wind in
    // opposite directions. The closing 6 replaces the shade of 3 that `lay` would take.
    return lay(
      'M24 92C2 88 0 62 18 56C8 36 30 18 46 26C54 4 86 2 92 18C110 4 134 16 132 36C154 38 162 66 146 76C154 98 130 112 114 102C106 118 80 120 72 106C56 120 28 114 24 92Z',
      wool,
      each(curls, ([x, y], i) => stroke(`M${x} ${y}a7 7 0 1 ${i % 2} 9 6a4 4 0 0 ${i % 2} -4 -6`, dark(wool, 0.16), 2)),
      {
        over:
          at(80, 62, 1.6, toyFace(0, 0, 10, { isAsleep: true, colour: mark(wool) }), towardsUs) +
          at(118, 40, 0.9, piece(STAR, second, { shade: 2 }), towardsUs) +
          at(134, 62, 0.6, piece(STAR, thread, { shade: 2 }), towardsUs),
      },
      6,
    );
  },
};
