import { readAvatarString, writeAvatarString } from '../../contract/avatarString.ts';
import { Achievements } from '../../contract/codes/accounts.ts';
import { NotificationType } from '../../contract/codes/chat.ts';
import { AvatarGender, AvatarItemCategory } from '../../contract/codes/items.ts';
import type { WardrobeThing } from '../../contract/items.ts';
import { ThingType } from '../../contract/market.ts';
import { type AccountRow, accountChanged, accountOf } from '../accounts/accounts.ts';
import { countForBadge, countOnce } from '../badges/badges.ts';
import { text } from '../framework/text.ts';
import { tellAll, tellEveryPlayer } from '../framework/tellAll.ts';
import type { Turn } from '../framework/Turn.ts';
import type { Kind, Offer } from '../market/kinds.ts';
import { isForSale } from '../market/offers.ts';
import type { Store } from '../store.ts';
import { collectionOf } from './stock.ts';
import { categoryOf, designs, fits, recordOf, starters } from './catalogue.ts';
import { priceOf } from './prices.ts';
import { secondHandOffer } from './secondHand.ts';

const { BODIES, EYES } = AvatarItemCategory;

export const clothesTables = `
  create table clothes (
    uiid integer primary key autoincrement,
    owner integer not null references accounts on delete cascade,
    aiid integer not null,
    gained integer not null,
    visible integer not null, -- since when it hangs in the wardrobe; 0 while it lies in the shop bag or is wrapped
    is_gift integer not null default 0
  ) strict;
  create index clothes_of_owners on clothes (owner, aiid);
  create table outfits ( -- what players have on, in wearing order; those who never opened their wardrobe have none here
    player integer primary key references accounts on delete cascade,
    uiids text not null
  ) strict`;

/** When each player began to have a wardrobe: nothing that was in it then is new to them. */
export const sinceColumn = (store: Store, now: number): void => {
  store.exec('alter table outfits add column since integer not null default 0');
  store.run('update outfits set since = ?', now);
};

export interface ClothesRow {
  uiid: number;
  owner: number;
  aiid: number;
  gained: number;
  visible: number;
  is_gift: number;
}

/** Something to change into, where wardrobes open: at dresses, those of boys at tops. */
const spareFor = (gender: AvatarGender): number | undefined =>
  designs[gender === AvatarGender.BOY ? 'jersey' : 'pinafore']?.find((aiid) => fits(aiid, gender));

/**
 * A wardrobe begins with what its player wears, one thing more, and the bodies and eyes that no shop has. They were there
 * before.
 */
function fillWardrobe(store: Store, player: number): void {
  if (store.row('select 1 from outfits where player = ?', player)) return;
  const { itemIds, gender } = readAvatarString(avatarOf(accountOf(store, player)).avatarString);
  const began = accountOf(store, player).last_online;
  const hang = (aiid: number) =>
    store.insert('clothes', { owner: player, aiid, gained: began, visible: began, is_gift: 0 });
  store.insert('outfits', { player, uiids: JSON.stringify(itemIds.map(hang)), since: began });
  const basics = starters.filter((aiid) => [BODIES, EYES].includes(categoryOf(aiid) as never) && fits(aiid, gender));
  for (const aiid of basics.concat(spareFor(gender) ?? [])) if (!itemIds.includes(aiid)) hang(aiid);
}

/**
 * Hangs something up without telling anybody: for what a new world begins with. With `visible` 0 it lies in the shop bag,
 * or if it is a gift in its paper.
 */
export function keepClothing(
  store: Store,
  owner: number,
  aiid: number,
  gained: number,
  visible = gained,
  isGift = false,
): number {
  fillWardrobe(store, owner);
  return store.insert('clothes', { owner, aiid, gained, visible, is_gift: Number(isGift) });
}

/** All that a player has to wear, what came last first. */
export function clothesOf(store: Store, player: number): ClothesRow[] {
  fillWardrobe(store, player);
  return store.rows('select * from clothes where owner = ? order by gained desc, uiid desc', player);
}

export const clothing = (store: Store, uiid: number): ClothesRow | undefined =>
  store.row('select * from clothes where uiid = ?', uiid);

export const ownsClothing = (store: Store, player: number, aiid: number): boolean => {
  fillWardrobe(store, player);
  return store.row('select 1 from clothes where owner = ? and aiid = ?', player, aiid) !== undefined;
};

export function wardrobeThing(
  store: Store,
  { uiid, aiid, gained, visible, is_gift: isGift }: ClothesRow,
): WardrobeThing {
  return {
    uiid,
    aiid,
    category: categoryOf(aiid),
    inTs: gained,
    visibleTs: visible,
    isGift: isGift === 1,
    sapphireItem: priceOf(aiid).sapphires > 0,
    colId: collectionOf(aiid),
    isForSale: isForSale(store, ThingType.CLOTHES, uiid),
  };
}

// What a player wears

type HeldAvatar = { avatarString: string } & Record<string, unknown>;

/** The figure as accounts hold it. A Fenby that walks along stands beside the string, and stays there. */
const avatarOf = ({ avatar }: AccountRow): HeldAvatar => JSON.parse(avatar) as HeldAvatar;

export function wornBy(store: Store, player: number): number[] {
  fillWardrobe(store, player);
  const row = store.row<{ uiids: string }>('select uiids from outfits where player = ?', player);
  return JSON.parse(row?.uiids ?? '[]') as number[];
}

/** Puts on what the player owns of this, in this order; returns what is worn now. Everybody sees it, the asker too if asked for. */
export function dress(turn: Turn, player: number, uiids: readonly number[], poseId?: number): number[] {
  const { store } = turn;
  const own = new Map(clothesOf(store, player).map((row) => [row.uiid, row.aiid]));
  const worn = [...new Set(uiids)].filter((uiid) => own.has(uiid));
  const account = accountOf(store, player);
  const avatar = avatarOf(account);
  const { gender, poseId: pose } = readAvatarString(avatar.avatarString);
  const itemIds = worn.map((uiid) => own.get(uiid) ?? 0);
  avatar.avatarString = writeAvatarString({ gender, poseId: poseId ?? pose, itemIds });
  store.run('update outfits set uiids = ? where player = ?', JSON.stringify(worn), player);
  const text = JSON.stringify(avatar);
  if (text === account.avatar) return worn;
  store.run('update accounts set avatar = ? where id = ?', text, player);
  accountChanged(turn, player);
  return worn;
}

/** Something leaves the wardrobe: whoever had it on is seen without. */
function takeOff(turn: Turn, player: number, uiid: number): void {
  const worn = wornBy(turn.store, player);
  if (worn.includes(uiid))
    dress(
      turn,
      player,
      worn.filter((other) => other !== uiid),
    );
}

export function throwAway(turn: Turn, player: number, uiid: number): void {
  takeOff(turn, player, uiid);
  turn.store.run('delete from clothes where uiid = ?', uiid);
}

/** Hairstyles for the badge. */
const MUCH_HAIR = 25;

/** Something has been bought, won or given. */
function countClothes(turn: Turn, player: number): void {
  countForBadge(turn, player, Achievements.WARDROBE_ITEMS);
  const hair = clothesOf(turn.store, player).filter(({ aiid }) => categoryOf(aiid) === AvatarItemCategory.HAIR);
  if (new Set(hair.map(({ aiid }) => aiid)).size >= MUCH_HAIR) countOnce(turn, player, Achievements.MUCH_HAIR);
}

/** Clothes as the market knows them. */
export const clothesKind: Kind<typeof ThingType.CLOTHES> = {
  type: ThingType.CLOTHES,
  make(turn, player, aiid, isGift) {
    const { store, now } = turn;
    if (!recordOf(aiid)) throw new Error(`There is no item ${aiid}`);
    fillWardrobe(store, player);
    const uiid = store.insert('clothes', { owner: player, aiid, gained: now, visible: 0, is_gift: isGift ? 1 : 0 });
    countClothes(turn, player);
    return uiid;
  },
  recordOf(store, uiid) {
    const row = clothing(store, uiid);
    if (!row) throw new Error(`There is no piece of clothing ${uiid}`);
    return wardrobeThing(store, row);
  },
  ownerOf: (store, uiid) => clothing(store, uiid)?.owner,
  move(turn, uiid, owner) {
    const row = clothing(turn.store, uiid);
    if (!row) return;
    fillWardrobe(turn.store, owner);
    takeOff(turn, row.owner, uiid);
    const sql = 'update clothes set owner = ?, gained = ?, visible = 0, is_gift = 0 where uiid = ?';
    turn.store.run(sql, owner, turn.now, uiid);
    countClothes(turn, owner);
  },
  /** Nobody can do without body or eyes. */
  refusesSale(store, uiid) {
    const category = categoryOf(clothing(store, uiid)?.aiid ?? 0);
    return category === BODIES || category === EYES ? text(6404) : undefined;
  },
  suits: (store, uiid, player) => fits(clothing(store, uiid)?.aiid ?? 0, accountOf(store, player).gender),
  priceAsNew: (store, uiid) => priceOf(clothing(store, uiid)?.aiid ?? 0),
  tellGiven(turn, player, itemData) {
    tellAll(turn, player, 'gift.push.item', { itemData });
  },
  tellOffered(turn, offer) {
    const item = secondHandOffer(offer, clothing(turn.store, offer.thing)?.aiid ?? 0);
    turn.tellPlayers('shop.push.item', { action: 'secondhand.added', item });
  },
  tellGone(turn, { thing }) {
    const cat = categoryOf(clothing(turn.store, thing)?.aiid ?? 0);
    tellEveryPlayer(turn, 'shop.push.item', { action: 'secondhand.remove', uiid: thing, cat });
  },
  tellSold(turn, { seller, thing }: Offer, gain) {
    const itemData = clothesKind.recordOf(turn.store, thing);
    turn.tell(seller, 'wardrobe.push.item', { action: 'sold', itemData, ...gain });
  },
  soldNews: NotificationType.BOUGHT_2ND_HAND_ITEM,
  pictureOf: (store, uiid) => clothing(store, uiid)?.aiid ?? 0,
};
