/*
 * Draws three lines first and then the knobs over them, one to a line, at x 42, 20 and 36.
 */
import { GOLD, INK } from '../base/colours.ts';
import { ellipse, rule } from '../base/svg.ts';

export const filter =
  rule('M8 18H56M8 32H56M8 46H56', INK, 5) +
  `<path d="${ellipse(42, 18, 7)}${ellipse(20, 32, 7)}${ellipse(36, 46, 7)}" fill="${GOLD}" stroke="${INK}" stroke-width="4.5"/>`;
