/*
 * Scatters a strawberry; its leaves go over the top of the fruit, and the seeds take the ground's
 * colour, like small holes.
 */
import { ellipse, fill } from '../base/svg.ts';
import { scattered } from './pattern.ts';

const strawberry =
  fill('M0 11C-7 6 -11 0 -9 -4C-6 -7 6 -7 9 -4C11 0 7 6 0 11Z', '#E2766E') +
  fill('M-8 -5L-3 -6L0 -10L3 -6L8 -5L3 -2L0 0L-3 -2Z', '#7FA862') +
  fill(ellipse(-4, 2, 1) + ellipse(4, 2, 1) + ellipse(0, 5.5, 1), '#FBE1DC');

export const strawberries = scattered('#FBE1DC', 50, strawberry);
