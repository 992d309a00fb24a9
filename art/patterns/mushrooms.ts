/*
 * Scatters a mushroom; the cap lies over the top of the stalk, and its spots take the stalk's
 * colour.
 */
import { ellipse, fill } from '../base/svg.ts';
import { scattered } from './pattern.ts';

const STALK = '#FFF7E8';
const mushroom =
  fill('M-4 0H4L5 10H-5Z', STALK) +
  fill('M-12 2C-12 -7 -6 -11 0 -11C6 -11 12 -7 12 2Z', '#DC6F5A') +
  fill(ellipse(-5, -3, 2) + ellipse(2, -6, 2) + ellipse(7, -1.5, 1.6), STALK);

export const mushrooms = scattered('#C7DDB8', 50, mushroom, 0.82);
