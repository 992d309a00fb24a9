/*
 * Scatters one heart, mirrored about x = 0, on a pink ground.
 */
import { fill } from '../base/svg.ts';
import { scattered } from './pattern.ts';

const heart = fill('M0 9C-8 3 -11 -1 -10 -5C-9 -10 -2 -10 0 -5C2 -10 9 -10 10 -5C11 -1 8 3 0 9Z', '#DE7A78');

export const hearts = scattered('#F3B6B0', 50, heart);
