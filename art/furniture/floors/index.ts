/*
 * Collects the floor designs into one category, marked with PATTERN.
 */
import { type Category, PATTERN } from '../category.ts';
import { planks } from './planks.ts';
import { herringbone } from './herringbone.ts';
import { chequers } from './chequers.ts';
import { flowerTiles } from './flowerTiles.ts';
import { woolCarpet } from './woolCarpet.ts';
import { puzzleMat } from './puzzleMat.ts';
import { lawn } from './lawn.ts';
import { beach } from './beach.ts';
import { autumnLeaves } from './autumnLeaves.ts';
import { playTown } from './playTown.ts';

/**
 * The keys of designs come from the names of the constants. With satisfies the shape is checked
 * against Category while the exact keys stay known to the type checker.
 */
export const floors = {
  name: 'FLOORS',
  flags: PATTERN,
  designs: { planks, herringbone, chequers, flowerTiles, woolCarpet, puzzleMat, lawn, beach, autumnLeaves, playTown },
} satisfies Category;
