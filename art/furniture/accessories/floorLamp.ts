/*
 * Draws a tall lamp for one cell. Only the main colour is used, for the shade; foot and pole stay
 * brown.
 */
import { light } from '../../base/colours.ts';
import type { Furnishing } from '../furnishing.ts';
import { piece, rod, seam } from '../joinery/felt.ts';
import { stand } from '../joinery/space.ts';
import { disc, glow, roundShadow } from '../joinery/turnery.ts';

/** Reaches over the back of an armchair. */
export const floorLamp: Furnishing = {
  cells: [1, 1],
  // The shade is painted last: it covers the upper end of the pole and lies clear on top of the
  // glow.
  draw: ({ main }) =>
    roundShadow(0.52, 0.5, 0.5) +
    piece(disc(0.5, 0.5, 0.42, 0.08), '#8A5535', { shade: 4 }) +
    stand(0.5, 0.5, 0.1, rod('M0 0V-152', '#8A5535', 4)) +
    glow(0.5, 0.5, 3.7, 84) +
    stand(
      0.5,
      0.5,
      0,
      piece(
        'M-24 -216C-32 -186 -44 -166 -50 -150Q0 -124 50 -150C44 -166 32 -186 24 -216Q0 -226 -24 -216Z',
        { main, weave: 'upright', second: light(main, 0.4) },
        { shade: 8 },
      ) + seam('M-46 -155Q0 -131 46 -155'),
    ),
};
