/*
 * Draws a full skirt, a bodice and two-colour sleeves, and lays a shawl over the bodice. The shawl
 * travels through `belted` as its `over`, so it is painted after the waistband and hides part of
 * it.
 */
import { felt, stitch } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { bodice } from '../tailor/bodice.ts';
import { folds, skirt } from '../tailor/skirt.ts';
import { sleeves } from '../tailor/sleeves.ts';
import { belted } from './belted.ts';

/** Long flared kameez with an embroidered border and a shawl across the shoulder. */
export const anarkali: Design = (cut, cloth) => {
  const { main, second, thread } = cloth;
  const [top, waist, length] = [-cut.trunk, cut.waist, 112];
  // With length 112 the ends lie at y 102 and the control point at 118, so the middle dips to y
  // 110. Band and stitches share this path, which keeps the stitches centred on the band.
  const hem = `M-120 ${length - 10}Q0 ${length + 6} 120 ${length - 10}`;
  const shawl =
    `M16 ${top}C26 ${top + 2} 38 ${top + 8} 38 ${top + 18}C20 ${top + 54} -6 -30 ${-waist - 12} -16` +
    `L${-waist - 6} -36C-14 -50 6 ${top + 34} 16 ${top}Z`;
  const border = stitch(`M34 ${top + 22}C16 ${top + 54} -8 -28 ${-waist - 12} -21`, thread, 2.4);
  return [
    skirt(cut, cloth, {
      length,
      flare: 36,
      raw: true,
      band: false,
      inside: folds(cut, length, 36, 4, main) + rule(hem, second, 13) + stitch(hem, thread, 4, '1 8'),
    }),
    bodice(cut, cloth, {
      ...belted(cut, thread, felt(shawl, second, { outline: 2.6, shade: 4, inside: border })),
      neck: [15, 11],
      band: thread,
    }),
    ...sleeves(cut, cloth, { length: 1.7, turnUp: second }),
  ];
};
