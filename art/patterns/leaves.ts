/*
 * Scatters a leaf that is drawn upright and then turned as a whole, so outline and veins stay
 * together.
 */
import { dark } from '../base/colours.ts';
import { at, fill, rule } from '../base/svg.ts';
import { pale, scattered } from './pattern.ts';

const MOSS = '#A9CB94';
const leaf =
  fill('M0 -12C9 -6 9 5 0 11C-9 5 -9 -6 0 -12Z', pale(MOSS)) +
  rule('M0 -7V13M0 0L4 -3M0 4L-4 1', dark(MOSS, 0.42), 1.3);

export const leaves = scattered(MOSS, 50, at(0, 0, 1, leaf, 28), 0.82);
