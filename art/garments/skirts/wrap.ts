/*
 * Draws a skirt with a lighter flap, a cord along the flap's free edge and a line near the hem,
 * all inside the cloth, while the knot and its knob go over the waistband.
 */
import { light } from '../../base/colours.ts';
import { cord, felt } from '../../base/felt.ts';
import { fill, rule } from '../../base/svg.ts';
import { type Design, knob } from '../garment.ts';
import { skirt } from '../tailor/skirt.ts';

/** Wound around the hip; the free corner is edged and knotted. */
export const wrap: Design = (cut, cloth) => {
  const { main, second } = cloth;
  const [waist, length] = [cut.waist, 92];
  // Ends 10 below the length because a smooth hem hangs about 8 lower in the middle: 102 against
  // 100. The same open path serves the cord and, closed along the left, the tint.
  const edge = `M${-waist} -34C-4 -8 26 40 22 ${length + 10}`;
  // Every x is an offset from `-waist`, so the knot follows the side of any waist.
  const knot = `M${-waist - 2} -38L${-waist - 16} -8L${-waist - 4} -10L${2 - waist} 4L${9 - waist} -36Z`;
  return [
    skirt(cut, cloth, {
      length,
      flare: 24,
      band: second,
      inside:
        `<g opacity=".35">${fill(`${edge}H-90V-34Z`, light(main, 0.3))}</g>` +
        cord(edge, second, 7, 11) +
        rule(`M-90 ${length - 9}Q0 ${length + 5} 90 ${length - 9}`, second, 7),
      over: felt(knot, second, { outline: 2.4, shade: 3 }) + knob(1 - waist, -39, 7, second),
    }),
  ];
};
