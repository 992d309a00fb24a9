/*
 * Prints a wave that repeats every 25 and overruns the tile on both sides, so its ends stay out of
 * sight.
 */
import { rule } from '../base/svg.ts';
import { pale, printed } from './pattern.ts';

const SEA = '#86BEDC';

export const waves = printed(
  SEA,
  50,
  20,
  rule('M-12.5 10Q-6.25 2 0 10T12.5 10T25 10T37.5 10T50 10T62.5 10', pale(SEA), 3.2),
);
