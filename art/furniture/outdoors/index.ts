/*
 * Gathers the twelve outdoor designs into one category with no flags set.
 */
import type { Category } from '../category.ts';
import { appleTree } from './appleTree.ts';
import { knittedFir } from './knittedFir.ts';
import { flowerBed } from './flowerBed.ts';
import { sunflower } from './sunflower.ts';
import { fence } from './fence.ts';
import { swing } from './swing.ts';
import { tent } from './tent.ts';
import { kennel } from './kennel.ts';
import { pond } from './pond.ts';
import { snowman } from './snowman.ts';
import { birdHouse } from './birdHouse.ts';
import { sandpit } from './sandpit.ts';

/**
 * The shorthand takes each key from the import's name, so a renamed import changes the design's
 * key, and satisfies checks the shape while keeping those keys in the type.
 */
export const outdoors = {
  name: 'OUTDOORS',
  flags: 0,
  designs: {
    appleTree,
    knittedFir,
    flowerBed,
    sunflower,
    fence,
    swing,
    tent,
    kennel,
    pond,
    snowman,
    birdHouse,
    sandpit,
  },
} satisfies Category;
