/*
 * One mitten function serves both sizes, scaled by 0.98 and 0.62. The cord comes first, so the
 * cuffs hide its ends.
 */
import { type Colour, dark, GOLD, line, POPPY, TEAL } from '../base/colours.ts';
import { at, rule } from '../base/svg.ts';
import { CREAM, piece, RED } from '../icons/felts.ts';

const mitten = (colour: Colour, cuff: Colour) =>
  piece(
    'M-17 14C-19 -8 -15 -26 0 -26C13 -26 16 -14 15 -4C20 -12 29 -8 27 0C25 8 18 10 15 15Z',
    { main: colour, second: dark(colour), weave: 'knit' },
    { shade: 6 },
  ) +
  piece('M-19 13H17V25H-19Z', cuff, {
    shade: 3,
    inside: rule('M-13 10V28M-7 10V28M-1 10V28M5 10V28M11 10V28', dark(cuff, 0.22), 1.8),
  });

/**
 * Stroked 4.5 wide and then 2.4, which leaves an edge of 1.05 on both sides.
 */
const CORD = 'M18 48C18 66 50 66 49 52';

/** A large and a small mitten on one cord. */
export const family =
  rule(CORD, line(POPPY), 4.5) +
  rule(CORD, RED, 2.4) +
  at(20, 28, 0.98, mitten(TEAL, CREAM), -8) +
  at(49, 38, 0.62, mitten(GOLD, RED), 10);
