/*
 * Sets a boot on a plate with two wheels and returns both skates through `pair`.
 */
import { ellipse, fill, rule } from '../../base/svg.ts';
import { type Design, knob } from '../garment.ts';
import { CREAM, pale, woven } from '../tailor/cloth.ts';
import { pair } from './pair.ts';

/** Roller skates. The boot ends higher than other soles, so that the figure keeps its height. */
export const skates: Design = ({ ankle }, cloth) => {
  // Measured up from the ground: for an ankle of 30 the plate is at 19, and wheels centred at 26
  // reach down to 32.
  const plate = ankle - 11;
  const wheel = (x: number) => knob(x, ankle - 4, 6, cloth.thread) + knob(x, ankle - 4, 1.8, CREAM);
  const path = `M-14 -26H14C14 -4 28 0 33 8C36 12 35 ${plate} 33 ${plate}H-15C-18 10 -14 0 -14 -26Z`;
  // `sole` holds the plate and both wheels, so that the outline runs round them as well as round
  // the boot.
  return pair(path, woven(cloth), {
    sole: `M-16 ${plate - 3}H35V${plate + 4}H-16Z${ellipse(-8, ankle - 4, 6)}${ellipse(26, ankle - 4, 6)}`,
    inside: fill('M-30 -30L-2 -30L-14 30H-30Z', cloth.second),
    over:
      fill(`M-17 ${plate - 3}H36V${plate + 4}H-17Z`, cloth.second) +
      fill(`M-17 ${plate - 3}H36V${plate + 1}H-17Z`, CREAM) +
      rule('M2 -18l10 -2M2 -10l11 -2M6 -2l11 -1', pale(cloth), 3.2) +
      wheel(-8) +
      wheel(26),
  });
};
