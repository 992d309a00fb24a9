/*
 * Draws a tall boot that starts 46 above the ankle, with a shine inside and sole and rim over it.
 */
import { dark, light } from '../../base/colours.ts';
import { cord } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { pair, sole, soleEdge } from './pair.ts';

/** Rubber boots for puddles. */
export const wellies: Design = ({ ankle }, cloth) => {
  // Ends at `ankle - 3`, within the sole edge that begins at `ankle - 8`.
  const path = `M-18 -46H18L16 2C22 8 32 10 35 19C38 26 36 ${ankle - 3} 34 ${ankle - 3}H-15C-20 18 -15 2 -18 -46Z`;
  return pair(path, cloth, {
    sole: soleEdge(ankle),
    inside: rule('M9 -34Q7 -10 8 2', light(cloth.main, 0.6), 4),
    over: sole(ankle, dark(cloth.main, 0.35), 7) + cord('M-15 -45H15', cloth.second, 8, 12),
  });
};
