/*
 * Repeats one cupcake in straight rows; the icing overlaps the cup's rim, and the cherry goes over
 * the icing.
 */
import { ellipse, fill } from '../base/svg.ts';
import { inRows } from './pattern.ts';

const cupcake =
  fill('M-8 1H8L6 11H-6Z', '#C98F6A') +
  fill('M-10 2C-12 -3 -7 -5 -6 -6C-4 -11 4 -11 6 -6C7 -5 12 -3 10 2Z', '#F7C9CF') +
  fill(ellipse(0, -10, 2.6), '#D9604A');

export const cupcakes = inRows('#BFE0D6', 27, cupcake, 0.92);
