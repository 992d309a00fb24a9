/*
 * Draws one slipper, lays ears, sole and face over it, and lets `pair` make both shoes of it.
 */
import { felt } from '../../base/felt.ts';
import { at, ellipse, fill, rule } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { woven } from '../tailor/cloth.ts';
import { pair, sole, soleEdge } from './pair.ts';

const NIGHT = '#3A2A2E';

/** Slippers with a hare on each toe. */
export const hareSlippers: Design = ({ ankle }, cloth) => {
  const { main, second } = cloth;
  // Both ears share this shape, drawn around (0, 0); only x and turn differ.
  const ear = (x: number, turn: number) =>
    at(
      x,
      10,
      1,
      felt('M-5 2C-9 -22 6 -24 5 2Z', main, {
        outline: 2.4,
        shade: 2,
        inside: fill('M-2 2C-4 -14 3 -16 2 2Z', second),
      }),
      turn,
    );
  const face = fill(ellipse(21, 17, 2.2) + ellipse(32, 17, 2.2), NIGHT) + rule('M25 21q2 2 4 0', NIGHT, 2);
  // For an ankle of 30 the path ends at y 28, within the sole edge that spans 24 to 31, so no gap
  // opens between them.
  const path = `M-15 8C-8 14 4 12 12 6C28 2 40 12 38 ${ankle - 2}H-15C-20 22 -18 12 -15 8Z`;
  return pair(path, woven(cloth), {
    sole: soleEdge(ankle, 6),
    over: ear(17, -26) + ear(27, 8) + sole(ankle, second, 5) + face,
  });
};
