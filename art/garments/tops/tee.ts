/*
 * Passes the cloth on unchanged to bodice and sleeves; the band takes its second colour.
 */
import type { Design } from '../garment.ts';
import { bodice } from '../tailor/bodice.ts';
import { sleeves } from '../tailor/sleeves.ts';

export const tee: Design = (cut, cloth) => [
  bodice(cut, cloth, { hem: 16, motif: 1.1, band: cloth.second }),
  ...sleeves(cut, cloth, { length: 0.52 }),
];
