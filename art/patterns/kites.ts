/*
 * Scatters a kite; its crossed spars are darkened from the ground, and the tail hangs from the
 * lowest corner.
 */
import { dark } from '../base/colours.ts';
import { fill, rule } from '../base/svg.ts';
import { scattered } from './pattern.ts';

const AIR = '#9CD0E0';
const kite =
  fill('M0 -12L8 -3L0 8L-8 -3Z', '#FFF0C8') +
  rule('M0 -12V8M-8 -3H8', dark(AIR, 0.42), 1.2) +
  rule('M0 8C-4 11 3 13 0 16', '#D9604A', 1.6);

export const kites = scattered(AIR, 50, kite);
