import type { Measures } from '../figure/measures.ts';
import type { GarmentCloth, Sprite } from './garment.ts';
import { bodice } from './tailor/bodice.ts';
import { sleeves } from './tailor/sleeves.ts';
import { trousers } from './tailor/trousers.ts';

const SHIRT: GarmentCloth = { main: '#FFF3DC', second: '#5E9391', thread: '#F2B138' };
const SHORTS: GarmentCloth = { main: '#5E9391', second: '#FFF3DC', thread: '#F2B138' };

/** The T-shirt of a girl who wears no top. It ends above the near leg, which is painted over it. */
export const undershirt = (cut: Measures): Sprite[] => [
  bodice(cut, SHIRT, { ease: 2, hem: -27, flare: 5, band: SHIRT.second }),
  ...sleeves(cut, SHIRT, { length: 0.46 }),
];

/** Knee-length shorts. */
export const undershorts = (cut: Measures): Sprite[] => trousers(cut, SHORTS, { length: 0.86, hem: 7, rise: 27 });

/** A boy's T-shirt and shorts are one garment. */
export const shirtAndShorts = (cut: Measures): Sprite[] => [...undershorts(cut), ...undershirt(cut)];
