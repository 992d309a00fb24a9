/*
 * Scatters a ball with one dark pentagon in the middle; five seams run from its corners nearly to
 * the rim at radius 10.
 */
import { dark } from '../base/colours.ts';
import { ellipse, fill, rule } from '../base/svg.ts';
import { scattered } from './pattern.ts';

const PITCH = '#9CC98A';
const shade = dark(PITCH, 0.42);
const ball =
  fill(ellipse(0, 0, 10), '#FFFBF0') +
  fill('M0 -4.5L4.3 -1.4L2.6 3.6H-2.6L-4.3 -1.4Z', shade) +
  rule('M0 -4.5V-9M4.3 -1.4L9 -3M2.6 3.6L5.5 8M-2.6 3.6L-5.5 8M-4.3 -1.4L-9 -3', shade, 1.4);

export const footballs = scattered(PITCH, 50, ball, 0.74);
