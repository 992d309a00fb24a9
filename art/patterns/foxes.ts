/*
 * Scatters a fox's face. The pale cheeks repeat the lower curves of the head, so a change to one
 * outline needs the same in the other.
 */
import { dark } from '../base/colours.ts';
import { ellipse, fill } from '../base/svg.ts';
import { scattered } from './pattern.ts';

const MEADOW = '#C9DDB0';
const fox =
  fill('M-14 -13L-5 -8H5L14 -13L14 -1C12 7 4 12 0 12C-4 12 -12 7 -14 -1Z', '#E88A55') +
  fill('M-14 -1C-7 -1 -3 4 0 12C-4 12 -12 7 -14 -1ZM14 -1C7 -1 3 4 0 12C4 12 12 7 14 -1Z', '#FFF3DC') +
  fill(ellipse(-5, 0, 1.7) + ellipse(5, 0, 1.7) + ellipse(0, 10.5, 2), dark(MEADOW, 0.62));

export const foxes = scattered(MEADOW, 75, fox, 1);
