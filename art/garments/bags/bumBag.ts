/*
 * Hangs a small tilted bag on a strap from `baldric`, both in one sprite.
 */
import { OAT } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { at, rule } from '../../base/svg.ts';
import { type Design, knob, sprite } from '../garment.ts';
import { baldric } from './straps.ts';

/** A small bag worn slantwise across the chest. */
export const bumBag: Design = (cut, { main, second, thread }) => {
  const top = -cut.trunk;
  const bag =
    felt('M-27 -10C-27 -20 27 -20 27 -10L24 8C18 18 -18 18 -24 8Z', main, { shade: 5 }) +
    rule('M-20 -6H20', thread, 3.4) +
    knob(17, -6, 3.4, OAT);
  // The strap comes first so that the bag covers it; the tilt of -32 follows its slant.
  return [sprite(70, baldric(cut, 'far', second) + at(-2, top + 58, 1, bag, -32))];
};
