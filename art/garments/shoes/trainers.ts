/*
 * Fills the shared `upper` with a toe cap and a heel panel, then lays sole, laces and collar over
 * it.
 */
import { light, line } from '../../base/colours.ts';
import { fill, rule } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { CREAM, pale, woven } from '../tailor/cloth.ts';
import { laces, pair, sole, soleEdge, upper } from './pair.ts';

/**
 * The collar at y -2 sits just below the shoe's top, which is at -4.
 */
export const trainers: Design = ({ ankle }, cloth) =>
  pair(upper(ankle, -4), woven(cloth), {
    sole: soleEdge(ankle),
    inside:
      fill(`M18 0C22 12 18 24 18 ${ankle}H50V0Z`, CREAM) +
      fill(`M-24 14C-8 8 4 18 14 ${ankle}H-24Z`, cloth.second) +
      rule(`M-24 14C-8 8 4 18 14 ${ankle}`, line(cloth.second), 1.8),
    over: sole(ankle, CREAM) + laces(3, pale(cloth)) + rule('M-10 -2H11', light(cloth.main, 0.3), 6),
  });
