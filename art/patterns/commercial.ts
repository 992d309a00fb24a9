/*
 * Scatters a tag with a small star on it; its hole is no cut-out but a dot in the darkened ground
 * colour.
 */
import { dark } from '../base/colours.ts';
import { at, ellipse, fill } from '../base/svg.ts';
import { scattered } from './pattern.ts';
import { STAR } from './star.ts';

const AMBER = '#E9A24A';
const tag =
  fill('M-16 -9H9L17 0L9 9H-16Z', '#FFE9B8') +
  fill(ellipse(9, 0, 2.2), dark(AMBER, 0.42)) +
  at(-5, 0, 0.56, fill(STAR, '#D9542F'));

/** Price tags behind the accounts of brands. */
export const commercial = scattered(AMBER, 88, tag, 0.95);
