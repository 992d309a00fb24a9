/*
 * Builds an open denim jacket from the shared fronts and sleeves and adds a pocket flap, seams,
 * lapels and badges. These chest details are counted from `top`, so they move with the length of
 * the trunk.
 */
import { light, line } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { at, rule } from '../../base/svg.ts';
import { type Design, knob } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';
import { BRASS, CREAM, ribbed } from '../tailor/cloth.ts';
import { lapels } from '../tailor/collars.ts';
import { fronts } from '../tailor/fronts.ts';
import { sleeves } from '../tailor/sleeves.ts';

/** Denim with the badges of friends. */
export const badgeDenim: Design = (cut, cloth) => {
  // In SVG y grows downwards, so the neck end is negative: with a trunk of 120, `top + 40` is -80.
  const top = -cut.trunk;
  const { main, second, thread } = cloth;
  const denim = ribbed(cloth, 'denim');
  // The star must follow the knob with the same centre, or the knob would hide it. The badges in
  // turn are added after the lapels, so they lie on top of them.
  const badges =
    knob(31, top + 34, 6, second) +
    at(31, top + 34, 0.34, MOTIFS.star(CREAM)) +
    at(36, top + 62, 0.5, MOTIFS.cloud(CREAM)) +
    knob(-26, top + 42, 2.4, BRASS);
  return [
    fronts(cut, denim, {
      hem: 2,
      near: felt(`M-36 ${top + 40}h20v15l-10 6l-10 -6Z`, light(main, 0.1), { outline: 2.2, shade: 2 }),
      far: rule(`M20 ${top + 40}H44M20 ${top + 40}V${top + 56}`, line(main), 2) + stitch(`M20 ${top + 45}H44`, thread),
      over: lapels(cut, light(main, 0.16), 1.15) + badges,
    }),
    ...sleeves(cut, denim, { length: 1.78, ease: 7, turnUp: light(main, 0.2) }),
  ];
};
