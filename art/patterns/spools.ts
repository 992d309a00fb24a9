/*
 * Scatters a spool: two wooden ends, a block of thread between them and two slanting strands,
 * darkened from the thread and not from the ground.
 */
import { dark } from '../base/colours.ts';
import { fill, rule } from '../base/svg.ts';
import { scattered } from './pattern.ts';

const THREAD = '#5FA9A2';
const spool =
  fill('M-6 -11H6Q8 -11 8 -8.8Q8 -6.5 6 -6.5H-6Q-8 -6.5 -8 -8.8Q-8 -11 -6 -11Z', '#C98F56') +
  fill('M-6 6.5H6Q8 6.5 8 8.8Q8 11 6 11H-6Q-8 11 -8 8.8Q-8 6.5 -6 6.5Z', '#C98F56') +
  fill('M-5.5 -6.5H5.5V6.5H-5.5Z', THREAD) +
  rule('M-4.5 -3L4.5 -1.5M-4.5 1.5L4.5 3', dark(THREAD, 0.3), 1.2);

export const spools = scattered('#F3CBB2', 50, spool, 0.84);
