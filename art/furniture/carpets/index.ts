/*
 * Gathers the ten carpet designs into one category that carries the CARPET flag.
 */
import { type Category, CARPET } from '../category.ts';
import { fringed } from './fringed.ts';
import { braided } from './braided.ts';
import { daisy } from './daisy.ts';
import { hedgehogMat } from './hedgehogMat.ts';
import { rainbowRug } from './rainbowRug.ts';
import { patchworkRug } from './patchworkRug.ts';
import { toyTown } from './toyTown.ts';
import { hopscotch } from './hopscotch.ts';
import { runner } from './runner.ts';
import { woolCloud } from './woolCloud.ts';

/**
 * The catalogue test holds things with a carpet flag in their record to their cells at the left
 * and right too, which it does not ask of upright furniture.
 */
export const carpets = {
  name: 'CARPETS',
  flags: CARPET,
  designs: { fringed, braided, daisy, hedgehogMat, rainbowRug, patchworkRug, toyTown, hopscotch, runner, woolCloud },
} satisfies Category;
