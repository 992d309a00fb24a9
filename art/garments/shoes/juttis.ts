/*
 * Draws the upper and its curled tip as one path, so that the outline follows the curl, and leaves
 * both feet to `pair`.
 */
import { stitch } from '../../base/felt.ts';
import { at } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';
import { woven } from '../tailor/cloth.ts';
import { pair, sole, soleEdge } from './pair.ts';

/** Embroidered slippers with a curled tip. */
export const juttis: Design = ({ ankle }, cloth) => {
  // Ends 3 above the ground, while the sole edge begins 5 above it, so they overlap.
  const path = `M-15 9C-8 20 4 20 12 14C20 10 30 16 36 16C44 16 47 8 42 4C38 2 36 6 39 8C50 8 48 26 36 ${ankle - 3}H-15C-20 22 -17 14 -15 9Z`;
  return pair(path, woven(cloth), {
    sole: soleEdge(ankle, 5),
    inside: stitch('M-14 14C-8 24 4 24 13 19L30 21', cloth.thread, 2.4),
    over: at(22, 22, 0.34, MOTIFS.star(cloth.thread)) + sole(ankle, cloth.second, 4),
  });
};
