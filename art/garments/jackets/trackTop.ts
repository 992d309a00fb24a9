/*
 * Builds a closed sports top from the shared bodice and sleeves, with zip and stand collar over
 * it. Hem and zip both end at 21.
 */
import { dark } from '../../base/colours.ts';
import { fill, rule } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { bodice } from '../tailor/bodice.ts';
import { CREAM, woven } from '../tailor/cloth.ts';
import { standCollar } from '../tailor/collars.ts';
import { sleeves } from '../tailor/sleeves.ts';
import { zip } from './zip.ts';

/** Zipped to the neck, with stripes down the sleeves. */
export const trackTop: Design = (cut, cloth) => {
  const top = -cut.trunk;
  const { main, second, thread } = cloth;
  const [jersey, rib] = [woven(cloth), dark(main, 0.2)];
  // Holds only the V-shaped lower border. It is ruled as it stands for the stripe and closed along
  // `top` for the coloured fill, so stripe and fill share one edge.
  const yoke = `M-80 ${top + 34}L2 ${top + 56}L80 ${top + 34}`;
  const stripes = rule('M-9 -10V90', second, 5) + rule('M-1 -10V90', thread, 4);
  return [
    bodice(cut, jersey, {
      ease: 7,
      hem: 21,
      rib,
      band: false,
      inside: fill(`${yoke}V${top}H-80Z`, second) + rule(yoke, thread, 5),
      over: zip(cut, 21, CREAM) + standCollar(cut, main),
    }),
    ...sleeves(cut, jersey, { length: 1.86, ease: 7, rib, onUpper: stripes, onLower: stripes }),
  ];
};
