/*
 * Scatters a pair of cherries; the stems go down first, so that the fruit covers their lower ends.
 */
import { dark } from '../base/colours.ts';
import { ellipse, fill, rule } from '../base/svg.ts';
import { scattered } from './pattern.ts';

const MINT = '#CFE6DA';
const cherry =
  rule('M-5 4C-4 -4 0 -8 6 -10C5 -5 6 0 6 3', dark(MINT, 0.42), 1.6) +
  fill(ellipse(-5, 6, 5) + ellipse(6, 5, 5), '#CE5A5E') +
  fill('M6 -10C0 -13 -4 -10 -5 -8C-1 -6 3 -7 6 -10Z', '#7FA862');

export const cherries = scattered(MINT, 50, cherry);
