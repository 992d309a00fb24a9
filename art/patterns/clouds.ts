/*
 * Scatters a pale cloud with one small curved line on it, its colour darkened from the ground.
 */
import { dark } from '../base/colours.ts';
import { fill, rule } from '../base/svg.ts';
import { scattered } from './pattern.ts';

const AIR = '#93C9DE';
const cloud =
  fill('M-9 7C-15 7 -14 -1 -8 -1C-7 -9 4 -10 5 -3C12 -5 15 7 8 7Z', '#EAF5F2') +
  rule('M-5 3Q-2 0 1 3', dark(AIR, 0.42), 1.4);

export const clouds = scattered(AIR, 50, cloud);
