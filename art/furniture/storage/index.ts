/*
 * Gathers the storage designs under one category; the keys in `designs` are the names of the
 * designs.
 */
import type { Category } from '../category.ts';
import { wardrobe } from './wardrobe.ts';
import { bookcase } from './bookcase.ts';
import { drawers } from './drawers.ts';
import { toyChest } from './toyChest.ts';
import { woolBasket } from './woolBasket.ts';
import { houseShelf } from './houseShelf.ts';
import { coatTree } from './coatTree.ts';
import { sledgeShelf } from './sledgeShelf.ts';
import { pockets } from './pockets.ts';

/**
 * `satisfies` checks the shape but keeps the exact design names in the type.
 */
export const storage = {
  name: 'STORAGE',
  flags: 0,
  designs: { wardrobe, bookcase, drawers, toyChest, woolBasket, houseShelf, coatTree, sledgeShelf, pockets },
} satisfies Category;
