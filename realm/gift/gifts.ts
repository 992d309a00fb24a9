import type { GiftRecord } from '../../contract/gifts.ts';
import { Achievements } from '../../contract/codes/accounts.ts';
import { ChatMessageType } from '../../contract/codes/chat.ts';
import { LevelRewardId } from '../../contract/codes/levelRewards.ts';
import { ThingType } from '../../contract/market.ts';
import { accountOf } from '../accounts/accounts.ts';
import { take } from '../accounts/purse.ts';
import { countForBadge } from '../badges/badges.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import type { Turn } from '../framework/Turn.ts';
import { areFriends } from '../friends/friends.ts';
import { clothesOf } from '../items/clothes.ts';
import { weekOf } from '../items/collections.ts';
import { stockOf } from '../items/stock.ts';
import { ownedRewards } from '../levels/levelUp.ts';
import { giveThingOpenly } from '../market/giveThing.ts';
import type { Content } from '../one2one/messages.ts';
import { sendMessage } from '../one2one/sendMessage.ts';
import type { Store } from '../store.ts';

const { GIFT } = ChatMessageType;
const NOT_NOW = 1598;
const PRICE_HAS_CHANGED = 5944;

export type Gift = Omit<GiftRecord, 'buyable'>;

const mayGive = (store: Store, giver: number, friend: number): boolean =>
  areFriends(store, giver, friend) && ownedRewards(store, giver).includes(LevelRewardId.REWARD_BUY_GIFTS);

/**
 * What the shop has for the figure of somebody, newest first. Of each piece it is a colour that they don't have yet; what
 * they have in all colours can't be given.
 */
export function presentsFor({ store, now }: Turn, friend: number): GiftRecord[] {
  const known = new Set(clothesOf(store, friend).map(({ aiid }) => aiid));
  const offers = stockOf(weekOf(now), accountOf(store, friend).gender);
  return offers.flatMap(({ inTs, toTs, gid, colors, diamonds, sapphires }) => {
    if (inTs > now || (toTs > 0 && toTs <= now)) return [];
    const aiid = colors.find((colour) => !known.has(colour.aiid))?.aiid;
    return [{ aiid: aiid ?? gid, buyable: aiid !== undefined, diamondPrice: diamonds, sapphirePrice: sapphires }];
  });
}

/** The same for a giver, who needs to be a friend, and on the level of gifts. */
export function giftsFor(turn: Turn, giver: number, friend: number): GiftRecord[] {
  const presents = presentsFor(turn, friend);
  return mayGive(turn.store, giver, friend) ? presents : presents.map((gift) => ({ ...gift, buyable: false }));
}

/** Buys something for a friend and sends it, wrapped; returns the id of the message that brings it. */
export function giveGift(
  turn: Turn,
  giver: number,
  friend: number,
  { aiid, diamondPrice, sapphirePrice }: Gift,
): number {
  const gift = mayGive(turn.store, giver, friend) && presentsFor(turn, friend).find((one) => one.aiid === aiid);
  if (!gift || !gift.buyable) throw refusal({ errorText: text(NOT_NOW) });
  if (gift.diamondPrice !== diamondPrice || gift.sapphirePrice !== sapphirePrice) {
    throw refusal({ errorText: text(PRICE_HAS_CHANGED) });
  }
  take(turn.store, giver, { diamonds: diamondPrice, sapphires: sapphirePrice });
  countForBadge(turn, giver, Achievements.SENT_GIFTS);
  return wrap(turn, giver, friend, aiid);
}

/** The thing belongs to the friend at once, and waits in its paper. */
export function wrap(turn: Turn, giver: number, friend: number, aiid: number): number {
  const { uiid } = giveThingOpenly(turn, friend, ThingType.CLOTHES, aiid, true);
  return sendMessage(turn, { from: giver, to: friend, type: GIFT, contentId: aiid, contentId2: uiid });
}

/** Takes a gift out of its paper: only now does it hang in the wardrobe. Whoever does so again finds it there. */
export function unwrap({ store, now }: Turn, receiver: number, message: number): void {
  const sql = 'select content from messages where id = ? and receiver = ? and type = ?';
  const row = store.row<{ content: string }>(sql, message, receiver, GIFT);
  if (!row) throw refusal();
  const { contentId2: uiid = 0 } = JSON.parse(row.content) as Content;
  store.run('update messages set is_used = 1 where id = ?', message);
  store.run('update clothes set visible = ? where uiid = ? and owner = ? and visible = 0', now, uiid, receiver);
}

/** Everything that this giver has wrapped, for one player or for all, hangs in wardrobes now. */
export function unwrapAll(turn: Turn, giver: number, receiver: number | null = null): void {
  const sql = 'select id, receiver from messages where sender = ? and receiver = coalesce(?, receiver) and type = ?';
  const gifts = turn.store.rows<{ id: number; receiver: number }>(`${sql} and is_used = 0`, giver, receiver, GIFT);
  for (const { id, receiver: owner } of gifts) unwrap(turn, owner, id);
}
