/*
 * Hands the shared skirt tailor its measures, with the front seam and pockets as `inside` and the
 * buttons as `over`.
 */
import { line } from '../../base/colours.ts';
import { stitch } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import { type Design, knob } from '../garment.ts';
import { BRASS, ribbed } from '../tailor/cloth.ts';
import { skirt } from '../tailor/skirt.ts';

/** Denim with brass buttons from waist to hem. */
export const buttonDenim: Design = (cut, cloth) => {
  const { main, thread } = cloth;
  // The list holds the one skirt; its four buttons stand 19 apart, from y -24 to 33.
  return [
    skirt(cut, ribbed(cloth, 'denim'), {
      length: 56,
      flare: 18,
      band: main,
      inside:
        rule('M2 -34L4 70M-34 -26Q-30 -8 -12 -10M38 -26Q34 -8 18 -10', line(main), 2) +
        stitch('M-4 -34L-3 70M-37 -18Q-31 -3 -12 -5', thread, 2),
      over: [-24, -5, 14, 33].map((y) => knob(9, y, 3.6, BRASS)).join(''),
    }),
  ];
};
