/*
 * Gives bodice a ready outline instead of leaving the shape to options such as ease or flare. Slit
 * lines and the hem border go inside; the front panel, beads and collar lie over it in that order.
 */
import { line } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import { type Design, knob } from '../garment.ts';
import { bodice } from '../tailor/bodice.ts';
import { standCollar } from '../tailor/collars.ts';
import { sleeves } from '../tailor/sleeves.ts';

/** Long tunic with side slits and an embroidered front. */
export const kurta: Design = (cut, cloth) => {
  const [top, shoulder, waist, hip] = [-cut.trunk, cut.shoulder + 4, cut.waist + 8, cut.hip + 18];
  const { main, second, thread } = cloth;
  // Runs from the neck down one side, across the hem and up the other. Upper points count from top
  // and lower ones are fixed, so a longer trunk stretches the part above the waist.
  const path =
    `M-15 ${top - 2}C-27 ${top + 2} ${-shoulder} ${top + 5} ${-shoulder} ${top + 20}` +
    `C${2 - shoulder} ${top + 44} ${-waist} -52 ${-waist} -38L${4 - hip} 8L${-hip} 66Q0 74 ${hip} 66L${hip - 4} 8L${waist} -38` +
    `C${waist} -52 ${shoulder - 2} ${top + 44} ${shoulder} ${top + 20}C${shoulder} ${top + 5} 27 ${top + 2} 17 ${top - 2}Z`;
  // The last bead, at top + 76, stays above top + 82, where the panel narrows to its point.
  const beads = [24, 37, 50, 63, 76].map((y) => knob(3, top + y, 3, thread)).join('');
  return [
    bodice(cut, cloth, {
      path,
      hem: 66,
      band: false,
      inside:
        rule(`M${9 - hip} 12L${7 - hip} 70M${hip - 9} 12L${hip - 7} 70`, line(main), 2.2) +
        rule('M-80 58Q0 66 80 58', second, 6),
      over:
        felt(`M-5 ${top + 8}H11V${top + 82}L3 ${top + 91}L-5 ${top + 82}Z`, second, { outline: 2.4, shade: 3 }) +
        beads +
        standCollar(cut, second),
    }),
    ...sleeves(cut, cloth, { length: 1.84, turnUp: second }),
  ];
};
