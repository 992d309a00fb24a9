/*
 * Gathers the kitchen designs into one category object, keyed by the names they are exported
 * under.
 */
import type { Category } from '../category.ts';
import { stove } from './stove.ts';
import { sink } from './sink.ts';
import { fridge } from './fridge.ts';
import { bakingTable } from './bakingTable.ts';
import { crockery } from './crockery.ts';
import { lemonadeStand } from './lemonadeStand.ts';
import { potRail } from './potRail.ts';
import { teaTrolley } from './teaTrolley.ts';
import { pumpkinSoup } from './pumpkinSoup.ts';

/**
 * The satisfies check holds this to Category while keeping the exact design keys in its type.
 */
export const kitchen = {
  name: 'KITCHEN',
  flags: 0,
  designs: { stove, sink, fridge, bakingTable, crockery, lemonadeStand, potRail, teaTrolley, pumpkinSoup },
} satisfies Category;
