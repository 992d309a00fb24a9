/*
 * Draws a satchel from a body, a darker flap and two buckles, then hangs it with `slung`.
 */
import { dark, GOLD } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { at } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { slung, strap } from './straps.ts';

/** A school satchel with two buckles. */
export const satchel: Design = (cut, { main, second }) => {
  // Strap and metal are one piece around x 0, so both buckles stay alike.
  const buckle = strap('M0 -18V18', second, 5) + felt('M-6 10H6V19H-6Z', GOLD, { outline: 2.2, shade: 2 });
  const bag =
    felt('M-33 -18H33V26H-33Z', main, { shade: 6 }) +
    felt('M-35 -20H35V8Q0 14 -35 8Z', dark(main, 0.1), { shade: 4 }) +
    at(-16, 0, 1, buckle) +
    at(16, 0, 1, buckle);
  return [slung(cut, bag, second)];
};
