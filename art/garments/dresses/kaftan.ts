/*
 * Cuts the robe as one long `bodice` with its own outline, so there is no skirt or waist seam. The
 * neck trim goes inside that shape, and the tassel is laid over it.
 */
import { dark } from '../../base/colours.ts';
import { cord, felt, stitch } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { bodice } from '../tailor/bodice.ts';
import { hemEdge } from '../tailor/hems.ts';
import { sleeves } from '../tailor/sleeves.ts';

/** Long robe for feast days, with an embroidered neck. */
export const kaftan: Design = (cut, cloth) => {
  const { main, second, thread } = cloth;
  const [top, shoulder, hip] = [-cut.trunk, cut.shoulder + 6, cut.hip + 24];
  const [length, wide] = [cut.thigh + cut.shin * 0.74, cut.hip + 38];
  // The outline runs down the left side first, so `hemEdge` gets `-wide` and has to end at
  // `+wide`, where the right side climbs again.
  const path =
    `M-15 ${top - 2}C-28 ${top + 2} ${-shoulder} ${top + 5} ${-shoulder} ${top + 21}` +
    `C${3 - shoulder} -50 ${-hip} 20 ${-wide} ${length}${hemEdge(-wide, length)}` +
    `C${hip} 20 ${shoulder - 3} -50 ${shoulder} ${top + 21}C${shoulder} ${top + 5} 28 ${top + 2} 17 ${top - 2}Z`;
  // One path serves both the cord and the dashes sewn along it. Its slit ends at y -20, where the
  // tassel's string begins; the string is 12 long and meets the tassel at y -8.
  const neck = `M-22 ${top + 4}Q2 ${top + 40} 26 ${top + 4}M2 ${top + 24}V-20`;
  return [
    bodice(cut, cloth, {
      path,
      raw: true,
      band: second,
      inside:
        rule('M-28 -20Q-34 60 -38 180M26 -10Q30 60 34 180', dark(main, 0.3), 2.4) +
        rule(`M-90 ${length - 8}Q0 ${length + 6} 90 ${length - 8}`, second, 8) +
        cord(neck, second, 10, 14) +
        stitch(neck, thread, 3, '1 6'),
      over: rule('M2 -20v12', thread, 3) + felt('M-3 -8H7L10 12L2 9L-6 12Z', thread, { outline: 2.2, shade: 2 }),
    }),
    ...sleeves(cut, cloth, { length: 1.84, ease: 6, wrist: cut.armWidth / 2 + 12, turnUp: second }),
  ];
};
