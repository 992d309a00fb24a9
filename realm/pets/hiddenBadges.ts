import { Achievements } from '../../contract/codes/accounts.ts';
import { PetCategory } from '../../contract/codes/pets.ts';
import type { Store } from '../store.ts';
import { ARTICLES } from './shop.ts';

/** So many of one group are a collection. */
const COLLECTION = 5;

/** The badges without a counter that a player's pets are worth. */
export function hiddenBadges(store: Store, owner: number): Achievements[] {
  const groups = store
    .numbers('select kind from pets where owner = ?', owner)
    .flatMap((kind) => ARTICLES.get(kind)?.group ?? []);
  const has = (group: PetCategory) => groups.filter((other) => other === group).length >= COLLECTION;
  return [
    ...(new Set(groups).size === 8 ? [Achievements.FENBY_CATEGORIES] : []),
    ...(has(PetCategory.DOGS) ? [Achievements.MANY_DOGS] : []),
    ...(has(PetCategory.CATS) ? [Achievements.MANY_CATS] : []),
    ...(has(PetCategory.IMAGINARY) ? [Achievements.MANY_IMAGINARY] : []),
  ];
}
