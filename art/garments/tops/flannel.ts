/*
 * Returns one bodice followed by the sleeve sprites, all from the same checked weave. Everything
 * on the front is one string in the over option, so its order is the painting order and the collar
 * comes last.
 */
import { line } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import { type Design, knob } from '../garment.ts';
import { bodice } from '../tailor/bodice.ts';
import { CREAM, woven } from '../tailor/cloth.ts';
import { shirtCollar } from '../tailor/collars.ts';
import { sleeves } from '../tailor/sleeves.ts';

/** Checked shirt with rolled sleeves. */
export const flannel: Design = (cut, cloth) => {
  // Heights count down from here: with a trunk of 100, the button at 30 sits at y -70.
  const top = -cut.trunk;
  const shirt = woven(cloth, 'check');
  const buttons = [30, 50, 70, 90].map((y) => knob(-2, top + y, 2.6, CREAM)).join('');
  const pocket = felt(`M12 ${top + 36}h17v17l-8.5 5l-8.5 -5Z`, cloth.main, { outline: 2.2, shade: 2 });
  return [
    bodice(cut, shirt, {
      ease: 6,
      hem: 18,
      flare: 3,
      band: false,
      over: rule(`M3 ${top + 12}V22`, line(cloth.main), 2) + buttons + pocket + shirtCollar(cut, cloth.main),
    }),
    ...sleeves(cut, shirt, { length: 1.45, ease: 5, turnUp: cloth.main }),
  ];
};
