/*
 * Builds a team jacket from the shared fronts and sleeves. The body keeps the wearer's cloth, the
 * sleeves are the same cloth dyed CREAM, and the second colour ties lapels and ribs together.
 */
import { at } from '../../base/svg.ts';
import { type Design, knob } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';
import { CREAM, dyed, woven } from '../tailor/cloth.ts';
import { lapels } from '../tailor/collars.ts';
import { fronts } from '../tailor/fronts.ts';
import { sleeves } from '../tailor/sleeves.ts';

/** Team jacket with light sleeves and snap fasteners. */
export const college: Design = (cut, cloth) => {
  const top = -cut.trunk;
  const { second, thread } = cloth;
  // Snaps are 18 apart, at 40, 58 and 76 below the neck.
  const snaps = [40, 58, 76].map((y) => knob(-15, top + y, 2.6, thread)).join('');
  return [
    fronts(cut, woven(cloth), {
      rib: second,
      over: lapels(cut, second) + at(32, top + 42, 0.5, MOTIFS.star(thread)) + snaps,
    }),
    ...sleeves(cut, dyed(cloth, CREAM), { length: 1.86, ease: 7, rib: second }),
  ];
};
