import { line } from '../../base/colours.ts';
import { fill, rule } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { bodice } from '../tailor/bodice.ts';
import { dyed } from '../tailor/cloth.ts';
import { sleeves } from '../tailor/sleeves.ts';

/** Sleeves in the second colour, set in up to the neck. */
export const raglan: Design = (cut, cloth) => {
  const top = -cut.trunk;
  const shoulder = (k: 1 | -1) => `M${k * 12} ${top - 6}L${k * 24} ${top + 50}H${k * 70}V${top - 6}Z`;
  return [
    bodice(cut, cloth, {
      hem: 16,
      motif: 1.05,
      motifY: 58,
      band: cloth.second,
      inside:
        fill(shoulder(-1) + shoulder(1), cloth.second) +
        rule(`M-12 ${top}L-25 ${top + 52}M12 ${top}L25 ${top + 52}`, line(cloth.second), 2),
    }),
    ...sleeves(cut, dyed(cloth, cloth.second), { length: 1.4 }),
  ];
};
