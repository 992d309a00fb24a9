/*
 * Combines a bodice and short sleeves with a stripe, a buttoned placket and a collar. The collar
 * follows the placket in the string, so it covers the placket where they meet.
 */
import { line } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { fill, rule } from '../../base/svg.ts';
import { type Design, knob } from '../garment.ts';
import { bodice } from '../tailor/bodice.ts';
import { shirtCollar } from '../tailor/collars.ts';
import { sleeves } from '../tailor/sleeves.ts';

export const polo: Design = (cut, cloth) => {
  const top = -cut.trunk;
  const { second, thread } = cloth;
  const placket =
    felt(`M-4 ${top + 8}H9L8 ${top + 44}H-3Z`, second, { shade: 2, outline: 2 }) +
    knob(2.5, top + 26, 2.4, thread) +
    knob(2.5, top + 37, 2.4, thread);
  // The stripe keeps y -58 to -42 on every cut, because it does not count from top.
  return [
    bodice(cut, cloth, {
      hem: 16,
      band: false,
      inside: fill('M-70 -58H70v16H-70Z', second) + rule('M-70 -58H70M-70 -42H70', line(second), 1.8),
      over: placket + shirtCollar(cut, second),
    }),
    ...sleeves(cut, cloth, { length: 0.55, turnUp: second }),
  ];
};
