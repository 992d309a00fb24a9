/*
 * Scatters small red apples over a straw-coloured ground.
 */
import { dark } from '../base/colours.ts';
import { fill, rule } from '../base/svg.ts';
import { scattered } from './pattern.ts';

const STRAW = '#F3E0A8';
/**
 * The stalk starts at 0 -5, in the dip of the apple's outline.
 */
const apple =
  fill('M0 -5C4 -9 12 -6 11 2C10 8 5 11 0 9C-5 11 -10 8 -11 2C-12 -6 -4 -9 0 -5Z', '#DE7A62') +
  rule('M0 -5V-10', dark(STRAW, 0.42), 1.8) +
  fill('M1 -9C4 -13 8 -12 9 -11C7 -8 4 -7 1 -9Z', '#7FA862');

export const apples = scattered(STRAW, 50, apple, 0.82);
