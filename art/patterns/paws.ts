/*
 * Scatters a paw print; the pad and toes are joined into one path and filled once.
 */
import { ellipse, fill } from '../base/svg.ts';
import { pale, scattered } from './pattern.ts';

const SAND = '#D9B48A';
const toes = ellipse(-8.5, -2, 2.8) + ellipse(-3.2, -7, 3) + ellipse(3.2, -7, 3) + ellipse(8.5, -2, 2.8);

export const paws = scattered(SAND, 50, fill(ellipse(0, 4.5, 6.5, 5.5) + toes, pale(SAND)));
