/*
 * Gathers the hat designs into one category under the shared flags HEAD_OUTER. `satisfies` checks
 * the object against Category but keeps the exact design keys in its type, so callers can still
 * look a hat up by name.
 */
import { type Category, HEAD_OUTER } from '../category.ts';
import { beanie } from './beanie.ts';
import { cap } from './cap.ts';
import { beret } from './beret.ts';
import { bucket } from './bucket.ts';
import { sunHat } from './sunHat.ts';
import { earflaps } from './earflaps.ts';
import { wizard } from './wizard.ts';
import { headwrap } from './headwrap.ts';
import { flowerWreath } from './flowerWreath.ts';
import { bikeHelmet } from './bikeHelmet.ts';
import { catPhones } from './catPhones.ts';
import { paperCrown } from './paperCrown.ts';

export const hats = {
  name: 'HATS',
  flags: HEAD_OUTER,
  designs: {
    beanie,
    cap,
    beret,
    bucket,
    sunHat,
    earflaps,
    wizard,
    headwrap,
    flowerWreath,
    bikeHelmet,
    catPhones,
    paperCrown,
  },
} satisfies Category;
