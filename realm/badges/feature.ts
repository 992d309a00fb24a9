/*
 * Sets badges up in order: the tables first, then the counts that keepCount writes there.
 */
import type { Feature } from '../framework/Feature.ts';
import { badgeTables } from './badges.ts';
import { countFurniture, handOutFirst } from './handOutFirst.ts';

export const badges = {
  name: 'badges',
  steps: [(store) => store.exec(badgeTables), handOutFirst, countFurniture],
} satisfies Feature;
