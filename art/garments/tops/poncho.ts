/*
 * Uses one wing path and one border string for both arm pieces, and a pointed path for the trunk.
 * Nothing comes from sleeves; the wings take their size from the arm's width and upper length.
 */
import { line } from '../../base/colours.ts';
import { cord, stitch } from '../../base/felt.ts';
import { fill, rule } from '../../base/svg.ts';
import { piece } from '../../figure/limb.ts';
import type { Design } from '../garment.ts';
import { bodice } from '../tailor/bodice.ts';

/** One cone over each shoulder and one over the trunk, all with the same border and fringe. */
export const poncho: Design = (cut, cloth) => {
  const [top, arm, shoulder, hip] = [-cut.trunk, cut.armWidth / 2 + 3, cut.shoulder + 4, cut.hip + 17];
  const { main, second, thread } = cloth;
  const drop = cut.upperArm * 0.95;
  const fringe = [-24, -16, -8, 0, 8, 16, 24].map((x) => `M${x} ${drop - 7}v9`).join('');
  // An upperArm of 60 makes drop 57: the band runs from y 40 to 50 and the fringe from 50 to 59.
  // The last line, at 57, is painted across the ends of the fringe.
  const border =
    fill(`M-90 ${drop - 17}H90v10H-90Z`, second) +
    rule(`M-90 ${drop - 17}H90M-90 ${drop - 7}H90`, line(second), 1.6) +
    rule(fringe, thread, 3) +
    rule(`M-60 ${drop}H60`, line(main), 5);
  const wing = `M${-arm} 0A${arm} ${arm} 0 0 1 ${arm} 0L${arm + 10} ${drop}H${-arm - 10}Z`;
  const path =
    `M-15 ${top}C-28 ${top + 2} ${-shoulder} ${top + 5} ${-shoulder} ${top + 20}L${-hip} -4L2 46L${hip} -4` +
    `L${shoulder} ${top + 20}C${shoulder} ${top + 5} 28 ${top + 2} 17 ${top}Z`;
  // The tip at y 24 lies 22 above the trunk's own tip at 46.
  const edge = 'M-80 -26L2 24L84 -26';
  return [
    bodice(cut, cloth, {
      path,
      raw: true,
      band: second,
      inside: cord(edge, second, 10, 14) + stitch('M-80 -9L2 41L84 -9', thread, 4, '1 6'),
    }),
    ...piece(10, wing, cloth, { inside: border }),
    ...piece(140, wing, cloth, { inside: border, root: { width: arm, inner: 30 } }),
  ];
};
