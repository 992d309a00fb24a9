/*
 * Draws slipper and heel as one path, then paints heel, toe, strap and star over it.
 */
import { dark } from '../../base/colours.ts';
import { cord, felt } from '../../base/felt.ts';
import { at, fill, rule } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';
import { woven } from '../tailor/cloth.ts';
import { pair } from './pair.ts';

/** Party wedges, the one pair with heels: the foot stands on its toes. */
export const wedges: Design = ({ ankle }, cloth) => {
  const { main, second, thread } = cloth;
  // Used twice: within the shoe's path, so that the outline takes in the heel, and again as a fill
  // in the second colour.
  const heel = `M-17 6C-10 12 6 12 13 22L36 ${ankle - 7}V${ankle}H-15Z`;
  // `heels` moves the sprites from 40 and 110 to 41 and 111.
  return pair(`M-12 2C-8 12 6 12 13 14C24 16 36 20 36 ${ankle - 4}L12 24L-16 10Z${heel}`, woven(cloth), {
    heels: true,
    over:
      fill(heel, second) +
      rule(`M-12 14L-10 ${ankle}M-2 15L2 ${ankle}M8 20L13 ${ankle}`, dark(second, 0.3), 2) +
      felt(`M10 15C22 12 37 18 36 ${ankle - 6}C26 26 18 26 10 15Z`, main, { outline: 2.2, shade: 2 }) +
      cord('M-12 -2Q0 4 11 -2', main, 4.6, 8) +
      at(23, 17, 0.42, MOTIFS.star(thread)),
  });
};
