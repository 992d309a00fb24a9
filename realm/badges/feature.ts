import type { Feature } from '../framework/Feature.ts';
import { badgeTables } from './badges.ts';
import { handOutFirst } from './handOutFirst.ts';

export const badges = {
  name: 'badges',
  steps: [(store) => store.exec(badgeTables), handOutFirst],
} satisfies Feature;
