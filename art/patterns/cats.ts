/*
 * Scatters a cat's face, its eyes and whiskers in one shade darkened from the ground.
 */
import { dark } from '../base/colours.ts';
import { ellipse, fill, rule } from '../base/svg.ts';
import { scattered } from './pattern.ts';

const PEACH = '#F2B98E';
const shade = dark(PEACH, 0.42);
const cat =
  fill('M-12 -12L-5 -8H5L12 -12L13 0C13 8 7 11 0 11C-7 11 -13 8 -13 0Z', '#FDE9D6') +
  fill(ellipse(-5, -1, 1.9) + ellipse(5, -1, 1.9), shade) +
  rule('M-3 4Q-1.5 6 0 4Q1.5 6 3 4M-18 1H-12M-17 6L-12 4M18 1H12M17 6L12 4', shade, 1.5) +
  fill('M-1.5 1.5H1.5L0 3.2Z', '#D9705A');

/**
 * Whiskers reach 18 to either side and the first centre lies at 75 * 0.25 = 18.75, so they just
 * fit on the tile.
 */
export const cats = scattered(PEACH, 75, cat, 1);
