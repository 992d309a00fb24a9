/*
 * The colour of the dyed sleeves continues on the bodice as two filled triangles, so both have to
 * use the same one.
 */
import { line } from '../../base/colours.ts';
import { fill, rule } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { bodice } from '../tailor/bodice.ts';
import { dyed } from '../tailor/cloth.ts';
import { sleeves } from '../tailor/sleeves.ts';

/** Sleeves in the second colour, set in up to the neck. */
export const raglan: Design = (cut, cloth) => {
  const top = -cut.trunk;
  // Fills and seams share this corner. A shoulder of 30 gives x 36, so one triangle runs from 12
  // to 36 along the top.
  const [x, y] = [cut.shoulder + 6, top + 52];
  const seams = `M-12 ${top}L${-x} ${y}M12 ${top}L${x} ${y}`;
  return [
    bodice(cut, cloth, {
      hem: 16,
      motif: 1.05,
      motifY: 58,
      band: cloth.second,
      inside:
        fill(`M-12 ${top}L${-x} ${y}V${top}ZM12 ${top}L${x} ${y}V${top}Z`, cloth.second) +
        rule(seams, line(cloth.second), 2),
    }),
    ...sleeves(cut, dyed(cloth, cloth.second), { length: 1.4 }),
  ];
};
