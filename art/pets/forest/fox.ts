/*
 * Draws a fox through `sitting`, with a cream lower face laid on as a mask.
 */
import { LEAF } from '../../base/colours.ts';
import { fill } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { scarf } from '../parts/neckwear.ts';
import { sitting } from '../parts/sitting.ts';

/** Maple. */
export const fox: Kind = {
  id: 9,
  voice: 'dog',
  // The mask's upper edge arches over both cheeks and drops to y -146 between x -6 and 76.
  draw: (age) =>
    sitting(age, {
      colour: '#E4713A',
      belly: '#FFF3DC',
      innerEar: '#5B2D2A',
      ears: 'point',
      head: 'tufts',
      tail: 'fluff',
      leg: '#E4713A',
      paw: '#5B2D2A',
      iris: '#D98A3A',
      wear: scarf(LEAF, '#F7D08A', age),
      mask: fill('M-100 -160C-60 -176 -24 -172 -6 -146H76C94 -172 110 -176 140 -160V-100H-100Z', '#FFF3DC'),
    }),
};
