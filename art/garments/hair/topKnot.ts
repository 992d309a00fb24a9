/*
 * Puts the knot in a sprite behind the body, and the faded sides, the longer top and the band in
 * one before it. The top reaches up to y -214 and so hides the lower part of the knot, which spans
 * y -239 to -183.
 */
import { felt } from '../../base/felt.ts';
import { ellipse, rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { band, strandOf } from './locks.ts';
import { faded } from './shaved.ts';

const TOP =
  'M-74 -134C-92 -170 -50 -214 6 -214C64 -214 100 -176 88 -138C60 -152 20 -156 -14 -152C-40 -150 -60 -144 -74 -134Z';
/**
 * The strands gather at y -212 between x 0 and 16, as if pulled into the knot.
 */
const STRANDS =
  'M-52 -146C-40 -176 -20 -198 0 -212M-10 -152C-8 -180 0 -198 6 -212M40 -152C36 -180 24 -200 10 -212M74 -146C66 -176 40 -202 16 -212';

/** A knot on top, the sides cut short. */
export const topKnot: Design = (_cut, { main, second }) => {
  const turn = rule('M-18 -222C0 -238 28 -226 25 -212', strandOf(main), 3);
  const strands = rule(STRANDS, strandOf(main), 2.8);
  return [
    sprite(-100, felt(ellipse(4, -211, 35, 28), main, { outline: 3.2, shade: 8, inside: turn })),
    sprite(
      100,
      faded(main) +
        felt(TOP, main, { outline: 3.2, shade: 7, rim: 0, inside: strands }) +
        band('M-16 -205Q4 -197 24 -205', second),
    ),
  ];
};
