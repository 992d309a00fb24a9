/*
 * Gathers the seats for one into a category, from which the catalogue takes their names, drawings
 * and shared flags.
 */
import type { Category } from '../category.ts';
import { heartChair } from './heartChair.ts';
import { canvasChair } from './canvasChair.ts';
import { swivelChair } from './swivelChair.ts';
import { flowerChair } from './flowerChair.ts';
import { rockingChair } from './rockingChair.ts';
import { beanbag } from './beanbag.ts';
import { hareChair } from './hareChair.ts';
import { teacupChair } from './teacupChair.ts';
import { mittenChair } from './mittenChair.ts';
import { eggChair } from './eggChair.ts';
import { armchair } from './armchair.ts';
import { pouf } from './pouf.ts';

/**
 * The keys are the design names, which must be unique across categories, as designOf looks them up
 * in one map. With satisfies, they stay exact in the type.
 */
export const chairs = {
  name: 'CHAIRS',
  flags: 0,
  designs: {
    heartChair,
    canvasChair,
    swivelChair,
    flowerChair,
    rockingChair,
    beanbag,
    hareChair,
    teacupChair,
    mittenChair,
    eggChair,
    armchair,
    pouf,
  },
} satisfies Category;
