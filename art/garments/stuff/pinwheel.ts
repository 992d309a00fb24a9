/*
 * Draws a stick, four vanes and a pin as one picture for `held` to place in the hand.
 */
import { GOLD, OAT } from '../../base/colours.ts';
import { cord, felt } from '../../base/felt.ts';
import { at } from '../../base/svg.ts';
import { type Design, knob } from '../garment.ts';
import { held } from './held.ts';

const WOOD = '#C98F56';

/** A paper pinwheel. */
export const pinwheel: Design = (_cut, { main, second, thread }) => {
  // One vane is turned by 0, 90, 180 and 270 degrees about the stick's top at y -84, where the
  // knob then covers the joint.
  const vanes = [main, second, thread, OAT].map((colour, i) =>
    at(0, -84, 1, felt('M0 0L4 -36C18 -34 30 -22 30 -6Z', colour, { outline: 2.6, shade: 4 }), i * 90),
  );
  return held(cord('M0 2V-78', WOOD, 4, 8) + vanes.join('') + knob(0, -84, 5, GOLD));
};
