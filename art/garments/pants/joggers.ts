/*
 * Passes ribs, measures and side stripes to the shared trouser tailor.
 */
import { dark } from '../../base/colours.ts';
import { rule } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { woven } from '../tailor/cloth.ts';
import { trousers } from '../tailor/trousers.ts';
import { outside } from './sideSeam.ts';

/** Soft trousers with ribs and two stripes down the side. */
export const joggers: Design = (cut, cloth) => {
  const rib = dark(cloth.main, 0.18);
  return trousers(cut, woven(cloth), {
    length: 1.86,
    ease: 5,
    hem: 3,
    rib,
    waist: rib,
    // `leg` hands on top, bottom and length unchanged. Insets 6 and 12 leave 6 - 2 - 1.5 = 2.5 of
    // cloth between the stripes.
    side: (...leg) => rule(outside(6, ...leg), cloth.second, 4) + rule(outside(12, ...leg), cloth.thread, 3),
  });
};
