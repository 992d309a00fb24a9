/*
 * Draws one long skirt by giving `skirt` a length, a flare and art for its inside: two bands in
 * the second colour, a dashed stitch along each, then the fold lines over both.
 */
import { stitch } from '../../base/felt.ts';
import { fill } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { folds, skirt } from '../tailor/skirt.ts';

/** Ankle-length, in three widths of cloth. */
export const maxi: Design = (cut, cloth) => {
  const length = cut.thigh + cut.shin * 0.72;
  const across = (share: number) => `M-90 ${length * share}Q0 ${length * share + 14} 90 ${length * share}`;
  // A band is 0.08 of the length deep, so the stitches at 0.4 and 0.8 run midway through 0.36 to
  // 0.44 and 0.76 to 0.84.
  const border = (share: number) =>
    `${across(share)}V${length * (share + 0.08)}Q0 ${length * (share + 0.08) + 14} -90 ${length * (share + 0.08)}Z`;
  return [
    skirt(cut, cloth, {
      length,
      flare: 36,
      band: cloth.second,
      inside:
        fill(border(0.36) + border(0.76), cloth.second) +
        stitch(across(0.4) + across(0.8), cloth.thread, 3, '1 7') +
        folds(cut, length, 36, 2, cloth.main),
    }),
  ];
};
