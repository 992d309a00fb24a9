/*
 * Scatters three nested arches; they all stand on y = 6, and each radius is half the arch's span.
 */
import { dark } from '../base/colours.ts';
import { rule } from '../base/svg.ts';
import { scattered } from './pattern.ts';

const AIR = '#D3E9F2';
const rainbow =
  rule('M-11 6A11 11 0 0 1 11 6', '#E58A7C', 3.2) +
  rule('M-7 6A7 7 0 0 1 7 6', '#F2C05E', 3) +
  rule('M-3.2 6A3.2 3.2 0 0 1 3.2 6', dark(AIR, 0.3), 2.4);

export const rainbows = scattered(AIR, 50, rainbow);
