/*
 * Gathers the eight bed designs into one category with no flags set.
 */
import type { Category } from '../category.ts';
import { patchworkBed } from './patchworkBed.ts';
import { catBed } from './catBed.ts';
import { moonBed } from './moonBed.ts';
import { boatBed } from './boatBed.ts';
import { bunkBed } from './bunkBed.ts';
import { houseBed } from './houseBed.ts';
import { tallPile } from './tallPile.ts';
import { hammock } from './hammock.ts';

/**
 * The keys of `designs` are the names that the catalogue test compares with ORDER, so renaming an
 * import here renames the design.
 */
export const beds = {
  name: 'BEDS',
  flags: 0,
  designs: { patchworkBed, catBed, moonBed, boatBed, bunkBed, houseBed, tallPile, hammock },
} satisfies Category;
