/*
 * Combines the shared skirt, belted bodice and short sleeves, with belt, bands and pockets in the
 * second colour.
 */
import { felt, stitch } from '../../base/felt.ts';
import type { Design } from '../garment.ts';
import { bodice } from '../tailor/bodice.ts';
import { skirt } from '../tailor/skirt.ts';
import { sleeves } from '../tailor/sleeves.ts';
import { belted } from './belted.ts';

/** Swings from the waist, with two pockets to put hands and chestnuts in. */
export const pocketDress: Design = (cut, cloth) => {
  const { second, thread } = cloth;
  const pocket = (x: number) =>
    felt(`M${x - 11} 6H${x + 11}V26Q${x} 36 ${x - 11} 26Z`, second, { outline: 2.4, shade: 3 }) +
    stitch(`M${x - 8} 11H${x + 8}`, thread);
  return [
    skirt(cut, cloth, { length: 66, flare: 26, band: false, over: pocket(-24) + pocket(26) }),
    bodice(cut, cloth, { ...belted(cut, second), neck: [16, 8], band: second }),
    ...sleeves(cut, cloth, { length: 0.5, turnUp: second }),
  ];
};
