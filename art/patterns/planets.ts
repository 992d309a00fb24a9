/*
 * Scatters a ringed planet: the upper half of the ring, then the ball, then the lower half, so the
 * ring passes round it.
 */
import { at, ellipse, fill, rule } from '../base/svg.ts';
import { scattered } from './pattern.ts';

const RING = '#BFE0D6';
const planet =
  rule('M-13 0A13 3.6 0 0 1 13 0', RING, 2) +
  fill(ellipse(0, 0, 7), '#EFA77E') +
  rule('M-13 0A13 3.6 0 0 0 13 0', RING, 2);

export const planets = scattered('#5F6BA0', 50, at(0, 0, 1, planet, -22));
