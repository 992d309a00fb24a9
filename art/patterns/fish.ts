/*
 * Scatters a fish that faces left; the tail is drawn first, so that the body, which ends at x = 8,
 * covers its tip at 5.
 */
import { dark } from '../base/colours.ts';
import { ellipse, fill, rule } from '../base/svg.ts';
import { scattered } from './pattern.ts';

const SEA = '#8FD0CB';
const shade = dark(SEA, 0.42);
const one =
  fill('M5 0L13 -7V7Z', '#F2B98E') +
  fill('M-12 0C-7 -8 4 -8 8 0C4 8 -7 8 -12 0Z', '#F7E3B4') +
  fill(ellipse(-6, -1.5, 1.4), shade) +
  rule('M0 -4Q2 0 0 4', shade, 1.3);

export const fish = scattered(SEA, 50, one);
