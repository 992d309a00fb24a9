/*
 * Carries one front line and its buttons across two pieces: the skirt draws its own part, and the
 * bodice gets the rest through `belted`. Both parts use x 3 for the line and x -3 for the buttons,
 * so change them together.
 */
import { line } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { fill, rule } from '../../base/svg.ts';
import { type Design, knob } from '../garment.ts';
import { bodice } from '../tailor/bodice.ts';
import { BRASS, CREAM, seam } from '../tailor/cloth.ts';
import { shirtCollar } from '../tailor/collars.ts';
import { skirt } from '../tailor/skirt.ts';
import { sleeves } from '../tailor/sleeves.ts';
import { belted } from './belted.ts';

/** A shirt that grew into a dress; rolled sleeves and a belt. */
export const shirtDress: Design = (cut, cloth) => {
  const { main, thread } = cloth;
  const top = -cut.trunk;
  const buttons = (...ys: number[]) => ys.map((y) => knob(-3, y, 2.8, CREAM)).join('');
  // The window is filled with `thread`, the colour of the belt, so the belt seems to show through
  // the buckle.
  const buckle = felt('M-5 -50H12V-26H-5Z', BRASS, { outline: 2.4, shade: 2, inside: fill('M1 -43H6V-33H1Z', thread) });
  const front = rule(`M3 ${top + 14}V-50`, line(main), 2) + buttons(top + 30, top + 46) + shirtCollar(cut, CREAM);
  return [
    skirt(cut, cloth, {
      length: 64,
      flare: 21,
      band: false,
      inside: rule('M3 -36V80', line(main), 2) + stitch('M9 -36V80', seam(main)),
      over: buttons(-12, 10, 32),
    }),
    bodice(cut, cloth, { ...belted(cut, thread, buckle + front), ease: 6, band: false }),
    ...sleeves(cut, cloth, { length: 1.3, ease: 5, turnUp: CREAM }),
  ];
};
