/*
 * Draws a bag around its own origin and hands it to `slung`, which adds the strap.
 */
import { GOLD, light } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { type Design, knob } from '../garment.ts';
import { slung } from './straps.ts';

/** A messenger bag with a wide flap. */
export const messenger: Design = (cut, cloth) => {
  // The flap is drawn after the body, and the knob sits near its lower edge.
  const bag =
    felt('M-30 -20H30L32 22Q0 30 -32 22Z', cloth, { shade: 6 }) +
    felt('M-32 -22H32L30 6Q0 16 -30 6Z', light(cloth.main, 0.12), { shade: 5 }) +
    knob(0, 8, 5, GOLD) +
    stitch('M-26 -16H26', cloth.thread);
  return [slung(cut, bag, cloth.second)];
};
