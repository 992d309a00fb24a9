import type { Category } from '../category.ts';
import { whiskers } from './whiskers.ts';
import { starFreckles } from './starFreckles.ts';
import { henna } from './henna.ts';
import { plasters } from './plasters.ts';
import { fanStripes } from './fanStripes.ts';
import { butterfly } from './butterfly.ts';

/** Worn first, so that clothes cover it. */
export const paint = {
  name: 'TATOOS',
  flags: 0,
  designs: { whiskers, starFreckles, henna, plasters, fanStripes, butterfly },
} satisfies Category;
