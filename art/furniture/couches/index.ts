/*
 * Gathers the couch designs into one category object, keyed by the names of their constants, so
 * renaming a constant also renames its key.
 */
import type { Category } from '../category.ts';
import { cottageCouch } from './cottageCouch.ts';
import { cornerCouch } from './cornerCouch.ts';
import { cloudCouch } from './cloudCouch.ts';
import { dachshundCouch } from './dachshundCouch.ts';
import { porchSwing } from './porchSwing.ts';
import { melonCouch } from './melonCouch.ts';
import { sledgeCouch } from './sledgeCouch.ts';
import { floorSeats } from './floorSeats.ts';
import { sofa } from './sofa.ts';

/**
 * Using satisfies checks the shape but keeps the exact design keys in the type, which a plain
 * Category annotation could widen.
 */
export const couches = {
  name: 'COUCHES',
  flags: 0,
  designs: {
    cottageCouch,
    cornerCouch,
    cloudCouch,
    dachshundCouch,
    porchSwing,
    melonCouch,
    sledgeCouch,
    floorSeats,
    sofa,
  },
} satisfies Category;
