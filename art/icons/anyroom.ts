/*
 * Lays a small die over the corner of the shared room icon; the die is joined second so that it
 * comes out on top.
 */
import { line, LINEN, OAT, POPPY } from '../base/colours.ts';
import { at, ellipse, fill, rule } from '../base/svg.ts';
import { piece } from './felts.ts';
import { room } from './room.ts';

/**
 * Each pip is x, y, rx, ry: flat on the top face, where there is one, and narrow and upright on
 * the sides, two on the left and three on the right.
 */
const PIPS = [
  [32, 18, 5.5, 3.6],
  [15, 31, 3, 4.2],
  [24, 46, 3, 4.2],
  [40, 47, 3, 4.2],
  [49, 31, 3, 4.2],
  [45, 39, 3, 4.2],
] as const;

/** Chance decides. */
export const dice =
  piece('M32 4L58 18V46L32 60L6 46V18Z', OAT, {
    shade: 0,
    outline: 4,
    inside: fill('M32 32L60 17V60H32Z', '#E3CFAE') + fill('M32 32L4 17V60H32Z', LINEN),
  }) +
  rule('M7 18L32 32L57 18M32 32V59', line(OAT), 3) +
  PIPS.map(([x, y, rx, ry]) => fill(ellipse(x, y, rx, ry), POPPY)).join('');

export const anyroom = at(-2, 6, 0.8, room) + at(34, -3, 0.5, dice);
