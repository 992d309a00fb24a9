/*
 * Collects the jackets into one category whose common flags are 0, with exceptions listed by
 * design in `flagsOf`. Its keys repeat those in `designs`, so a jacket that is renamed, or that
 * changes from open to closed, needs both places looked at.
 */
import { college } from './college.ts';
import { badgeDenim } from './badgeDenim.ts';
import { cardigan } from './cardigan.ts';
import { haori } from './haori.ts';
import { raincoat } from './raincoat.ts';
import { puffer } from './puffer.ts';
import { parka } from './parka.ts';
import { trackTop } from './trackTop.ts';
import { ringmaster } from './ringmaster.ts';
import { type Category, COVERS_GIRL_TOP } from '../category.ts';

export const jackets = {
  name: 'JACKETS',
  flags: 0,
  designs: { college, badgeDenim, cardigan, haori, raincoat, puffer, parka, trackTop, ringmaster },
  // Only closed jackets hide what is under them.
  flagsOf: {
    raincoat: COVERS_GIRL_TOP,
    puffer: COVERS_GIRL_TOP,
    parka: COVERS_GIRL_TOP,
    trackTop: COVERS_GIRL_TOP,
    ringmaster: COVERS_GIRL_TOP,
  },
} satisfies Category;
