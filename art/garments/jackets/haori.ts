/*
 * Builds an open coat from the shared fronts and sleeves, with edging that runs down to the hem at
 * 44.
 */
import { cord } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { fronts } from '../tailor/fronts.ts';
import { sleeves } from '../tailor/sleeves.ts';

/** Light open coat with wide sleeves and waves along the hem. */
export const haori: Design = (cut, cloth) => {
  const top = -cut.trunk;
  const { second, thread } = cloth;
  const edge = `M-16 ${top}C-15 ${top + 46} -13 -20 -12 44M18 ${top}C20 ${top + 46} 20 -20 20 44`;
  // Each `q9 -14 18 0` is an arch 18 wide that starts where the last one ended: 12 from -90 reach
  // 126, 13 from -99 reach 135. The lower row starts half an arch earlier, so the rows interlock.
  const waves = rule(`M-90 26${'q9 -14 18 0'.repeat(12)}M-99 36${'q9 -14 18 0'.repeat(13)}`, thread, 2.6);
  return [
    fronts(cut, cloth, {
      hem: 44,
      flare: 6,
      gap: 16,
      near: waves,
      far: waves,
      over: cord(edge, second, 8, 12),
    }),
    ...sleeves(cut, cloth, { length: 1.6, ease: 8, wrist: cut.armWidth / 2 + 18, turnUp: second }),
  ];
};
