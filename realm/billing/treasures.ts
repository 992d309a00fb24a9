/*
 * Picks the id of a thing for gifts and weekly items; making the thing is left to the caller.
 * Clothes and furniture are drawn again and again until one passes, while Fenbys come from a
 * filtered list that may be empty.
 */
import { AvatarItemCategory, RoomItemCategory } from '../../contract/codes/items.ts';
import { type KnownType, ThingType } from '../../contract/market.ts';
import { NEWBIE_PET } from '../../contract/pets.ts';
import { accountOf } from '../accounts/accounts.ts';
import type { Turn } from '../framework/Turn.ts';
import { categoryOf } from '../items/catalogue.ts';
import { ownsClothing } from '../items/clothes.ts';
import { priceOf } from '../items/prices.ts';
import { isInShop } from '../items/stock.ts';
import { petsOf } from '../pets/pets.ts';
import { ARTICLES, isSold } from '../pets/shop.ts';
import { anyOf, below } from '../players/chance.ts';
import { FURNITURE_IDS, furnitureRecord } from '../rooms/catalogue.ts';
import { priceOf as furniturePriceOf } from '../rooms/prices.ts';
import { FIRST_SOLD, isInShop as isFurnitureInShop } from '../rooms/shop/stock.ts';
import { anyClothing } from '../shop/anyClothing.ts';

/** Nobody would unwrap a floor, or see from afar what has changed. */
const PATTERNS: number[] = [RoomItemCategory.WALLPAPERS, RoomItemCategory.FLOORS];
const { EYE_MAKEUP, EYE_CONTACTS, LIPSTICK, PIERCING, TATOOS } = AvatarItemCategory;
const MAKE_UP: AvatarItemCategory[] = [EYE_MAKEUP, EYE_CONTACTS, LIPSTICK, PIERCING, TATOOS];

/**
 * Filtered once on loading, as none of this depends on time or player. What the shops have now is
 * asked at each draw.
 */
const furniture = FURNITURE_IDS.filter(
  (riid) => riid >= FIRST_SOLD && !PATTERNS.includes(furnitureRecord(riid)?.category ?? 0),
);

/**
 * Something that no shop has at the moment and that this player can use: what they have already is no surprise. What is
 * rare costs sapphires when a shop has it.
 */
export function anyTreasure({ store, now }: Turn, player: number, type: KnownType, isRare = false): number {
  // The loop has no limit: it counts on some clothing that passes. The store is asked last, only
  // for what passed the other checks.
  if (type === ThingType.CLOTHES) {
    const { gender } = accountOf(store, player);
    for (;;) {
      const aiid = anyClothing(gender, below);
      if (MAKE_UP.includes(categoryOf(aiid)) || (isRare && priceOf(aiid).sapphires === 0)) continue;
      if (!isInShop(now, aiid, gender) && !ownsClothing(store, player, aiid)) return aiid;
    }
  }
  if (type === ThingType.FURNITURE) {
    for (;;) {
      const riid = anyOf(furniture) ?? 0;
      // A price without sapphires means that the piece is not rare.
      if (isRare && furniturePriceOf(riid).sapphires === 0) continue;
      if (!isFurnitureInShop(now, riid)) return riid;
    }
  }
  // The NEWBIE_PET kind counts as known even for players who have none. For Fenbys isRare makes no
  // difference.
  const known = new Set([NEWBIE_PET, ...petsOf(store, player).map(({ kind }) => kind)]);
  const away = [...ARTICLES.keys()].filter((kind) => !isSold(kind, now));
  // A kind that is new to the player comes first, then any that is not sold now, and 0 if all are
  // on sale.
  return anyOf(away.filter((kind) => !known.has(kind))) ?? anyOf(away) ?? 0;
}
