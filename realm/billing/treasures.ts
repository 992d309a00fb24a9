import { type KnownType, ThingType } from '../../contract/market.ts';
import { NEWBIE_PET } from '../../contract/pets.ts';
import { accountOf } from '../accounts/accounts.ts';
import type { Turn } from '../framework/Turn.ts';
import { ownsClothing } from '../items/clothes.ts';
import { isInShop } from '../items/stock.ts';
import { petsOf } from '../pets/pets.ts';
import { ARTICLES, isSold } from '../pets/shop.ts';
import { anyOf, below } from '../players/chance.ts';
import { FURNITURE_IDS } from '../rooms/catalogue.ts';
import { FIRST_SOLD, isInShop as isFurnitureInShop } from '../rooms/shop/stock.ts';
import { anyClothing } from '../shop/anyClothing.ts';

const furniture = FURNITURE_IDS.filter((riid) => riid >= FIRST_SOLD);

/** Something that no shop has at the moment and that this player can use: what they have already is no surprise. */
export function anyTreasure({ store, now }: Turn, player: number, type: KnownType): number {
  if (type === ThingType.CLOTHES) {
    const { gender } = accountOf(store, player);
    for (;;) {
      const aiid = anyClothing(gender, below);
      if (!isInShop(now, aiid, gender) && !ownsClothing(store, player, aiid)) return aiid;
    }
  }
  if (type === ThingType.FURNITURE) {
    for (;;) {
      const riid = anyOf(furniture) ?? 0;
      if (!isFurnitureInShop(now, riid)) return riid;
    }
  }
  const known = new Set([NEWBIE_PET, ...petsOf(store, player).map(({ kind }) => kind)]);
  const away = [...ARTICLES.keys()].filter((kind) => !isSold(kind, now));
  return anyOf(away.filter((kind) => !known.has(kind))) ?? anyOf(away) ?? 0;
}
