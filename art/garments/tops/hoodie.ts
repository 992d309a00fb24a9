/*
 * Builds a bodice and long sleeves whose rib is a darker main colour, so it follows the palette.
 * Hood, cords and pocket are joined in painting order.
 */
import { dark } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { bodice } from '../tailor/bodice.ts';
import { pale } from '../tailor/cloth.ts';
import { hood } from '../tailor/collars.ts';
import { sleeves } from '../tailor/sleeves.ts';

/** The hood lies around the neck; both hands fit into the pocket. */
export const hoodie: Design = (cut, cloth) => {
  const top = -cut.trunk;
  const rib = dark(cloth.main, 0.16);
  // The pocket's heights, -32 to -7, are fixed and do not count from top, so a longer trunk moves
  // the cords up but leaves the pocket near the hem.
  const pocket =
    felt('M-19 -32H21L28 -7H-26Z', dark(cloth.main, 0.08), { shade: 3, outline: 2.4 }) +
    stitch('M-17 -28L-23 -11', cloth.thread);
  return [
    bodice(cut, cloth, {
      ease: 7,
      hem: 17,
      neck: [18, 9],
      rib,
      motif: 0.74,
      motifY: 58,
      over: hood(cut, cloth.main) + rule(`M-14 ${top + 26}l-3 18M18 ${top + 26}l3 16`, pale(cloth), 3.6) + pocket,
    }),
    ...sleeves(cut, cloth, { length: 1.86, ease: 6, rib }),
  ];
};
