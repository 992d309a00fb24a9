/*
 * Builds the cap in one front sprite: a crown with seams, a darker peak over its lower edge, the
 * peak's stitching and a motif in the second colour.
 */
import { dark, light, line } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { at, rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';

const CROWN = 'M-118 -116C-126 -203 -60 -236 8 -236C78 -236 130 -199 122 -120C54 -146 -52 -146 -118 -116Z';
const PEAK =
  'M-6 -142C50 -150 118 -142 158 -112C168 -100 160 -94 148 -98C104 -118 50 -122 2 -116C-10 -114 -14 -138 -6 -142Z';

/** A cap with a peak to the front and a picture on it. */
export const cap: Design = (_cut, cloth) => {
  const { main, second, motif = 'bolt' } = cloth;
  // Stitches run 6 units beside the seam lines, towards the middle: the left seam starts at x -20
  // and its stitches at -14, the right at 40 and 34.
  const seams =
    rule('M-20 -240C-40 -200 -46 -170 -44 -130M40 -236C56 -200 60 -170 58 -130', line(main)) +
    stitch('M-14 -240C-34 -200 -40 -170 -38 -130M34 -236C50 -200 54 -170 52 -130', light(main, 0.6), 1.8, '5 4');
  // Darker than the crown to set the peak off; its stitches are lightened from this colour too.
  const peak = dark(main, 0.2);
  return [
    sprite(
      100,
      felt(CROWN, cloth, { shade: 10, inside: seams }) +
        felt(PEAK, peak, { shade: 6 }) +
        stitch('M8 -128C60 -134 112 -126 146 -106', light(peak, 0.6)) +
        at(10, -180, 1.5, MOTIFS[motif](second)),
    ),
  ];
};
