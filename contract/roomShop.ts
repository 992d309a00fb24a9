import type { RoomItemCategory } from './codes/items.ts';
import type { Offered, TradeRefusal, Trades } from './market.ts';
import type { Ignored, Nothing } from './message.ts';
import type { RoomThing } from './rooms.ts';

/** Something for the room that can be bought, new or from another player. */
export interface RoomShopOffer {
  /** What it is: its `riid`. */
  a: number;
  b: RoomItemCategory;
  /** Collection; 0 for none. */
  colId: number;
  diamonds: number;
  sapphires: number;
  /** Unix seconds; an offer without an end has no `toTs`, or 0. */
  inTs: number;
  toTs?: number;
  /** The same thing comes back under another number. */
  sid: number;
  /** Only from another player: who sells it, and the thing itself. */
  said?: number;
  uiid?: number;
}

export type OfferedFurniture = RoomShopOffer & Offered;

export interface RoomShopMessages {
  /** All that is in the shop this week, also what comes and goes within it. */
  'room.shop.items.get': { request: Nothing; answer: { srItems: RoomShopOffer[] }; refusal: { reason: string } };
  /** Buys something new, at the price that the buyer was shown. */
  'room.shop.item.buy': { request: { i: number; d: number; s: number }; answer: { i: RoomThing } };
  'room.shop.2ndhand.get': { request: Nothing; answer: { u: OfferedFurniture[] } };
  'room.shop.2ndhand.get.from': { request: { aid: number }; answer: Trades<OfferedFurniture> };
  /** By the thing itself; `f` accepts the fee of those who buy much. */
  'room.2ndhand.item.buy': {
    request: { i: number; d: number; s: number; f: boolean };
    answer: { i: RoomThing };
    refusal: TradeRefusal;
  };
  /** One of the two prices is 0. */
  'room.item.sell': { request: { uiid: number; d: number; s: number }; answer: Ignored };
  'room.item.cancelsale': { request: { uiid: number }; answer: Ignored };
}
