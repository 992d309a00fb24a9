/*
 * Scatters a stem with two leaves, set at slightly different heights, and a berry above its top.
 */
import { ellipse, fill, rule } from '../base/svg.ts';
import { scattered } from './pattern.ts';

const LEAVES = '#7FA862';
const sprig =
  rule('M0 11V-3', LEAVES, 2) +
  fill('M0 6C-8 6 -10 0 -10 -3C-4 -3 0 0 0 6ZM0 4C8 4 10 -2 10 -5C4 -5 0 -2 0 4Z', LEAVES) +
  fill(ellipse(0, -7, 3.4), '#D9604A');

export const sprigs = scattered('#F5CF7E', 50, sprig);
