/*
 * Draws the lid lines, with one extra lash at each open eye, and three knobs beside each eye.
 */
import { rule } from '../../base/svg.ts';
import { CLOSED_LIDS, LASH, OPEN_LIDS } from '../../figure/lashes.ts';
import { type Design, knob } from '../garment.ts';
import { lids } from './lids.ts';

/** Small petals that run down beside the eyes. */
export const petals: Design = (cut, { main, second, thread }) => {
  // Open and closed eyes share these dots, so they stay put in a blink. They shrink downwards from
  // 3.4 to 2.6.
  const dots =
    knob(-80, -58, 3.4, main) +
    knob(-76, -47, 3, second) +
    knob(-67, -38, 2.6, thread) +
    knob(98, -52, 3.4, main) +
    knob(93, -42, 3, second) +
    knob(85, -34, 2.6, thread);
  return lids(
    cut,
    rule(`${OPEN_LIDS}M-64 -64L-74 -72M95 -66L104 -74`, LASH, 6) + dots,
    rule(CLOSED_LIDS, LASH, 5) + dots,
  );
};
