/*
 * Answers the client's messages about buying and selling furniture. New pieces come from the
 * week's stock and are made for the buyer once paid; second-hand ones are existing rows offered
 * through the market. Both ways of buying pass the price that the client showed along to buy, next
 * to what is bought. The acting player is taken from the call, not from the request.
 */
import { ThingType } from '../../../contract/market.ts';
import type { OfferedFurniture, RoomShopMessages } from '../../../contract/roomShop.ts';
import { findAccount } from '../../accounts/accounts.ts';
import { flag, whole } from '../../framework/checks.ts';
import type { Handlers } from '../../framework/handlers.ts';
import { refusal } from '../../framework/Refusal.ts';
import { text } from '../../framework/text.ts';
import type { Turn } from '../../framework/Turn.ts';
import { weekOf } from '../../items/collections.ts';
import { buy } from '../../market/buy.ts';
import { giveThing } from '../../market/giveThing.ts';
import { offer, offersFor, takeBack } from '../../market/offers.ts';
import { furnitureRecord } from '../catalogue.ts';
import { priceOf } from '../prices.ts';
import { furnitureKind } from '../thingKind.ts';
import { thing } from '../things.ts';
import { isInShop, stockOf } from './stock.ts';

const { FURNITURE } = ThingType;

/**
 * Number of the text for a buyer whose view of the shop is out of date.
 */
const HAS_CHANGED = 5944;

/** What players sell, of one or of all. */
function secondHand(turn: Turn, viewer: number, seller?: number): OfferedFurniture[] {
  // Offers carry only the piece's uriid, so its kind and category are looked up here. A piece
  // without a row falls back to riid 0, and whatever has no category is dropped from the list by
  // the empty array.
  return offersFor(turn, viewer, FURNITURE, seller).flatMap(
    ({ thing: uiid, seller: said, diamonds, sapphires, made: inTs, ends: toTs }) => {
      const riid = thing(turn.store, uiid)?.riid ?? 0;
      const category = furnitureRecord(riid)?.category;
      return category ? [{ a: riid, b: category, colId: 0, diamonds, sapphires, inTs, toTs, sid: 0, said, uiid }] : [];
    },
  );
}

export const shopHandlers: Handlers<RoomShopMessages> = {
  'room.shop.items.get': {
    takes: {},
    isKept: true,
    // Covers the whole week, with pieces whose time has not come or is over; inTs and toTs tell
    // the client which are there now.
    answer: (_request, { now }) => ({ srItems: stockOf(weekOf(now)) }),
  },
  'room.shop.item.buy': {
    takes: { i: whole, d: whole, s: whole },
    answer({ i, d, s }, call) {
      // The client holds a list for the whole week, so being listed is not enough: the piece has
      // to be in the shop at this moment.
      if (!isInShop(call.now, i)) throw refusal({ errorText: text(HAS_CHANGED) });
      const shown = { diamonds: d, sapphires: s };
      // Payment comes before giveThing, so a refusal thrown by buy leaves the player without a new
      // piece.
      buy(call, call.player, { things: [], fresh: priceOf(i), vouchers: 'roomVouchers', shown, paysFee: false });
      return { i: giveThing(call, call.player, FURNITURE, i) };
    },
  },
  'room.shop.2ndhand.get': {
    takes: {},
    answer: (_request, call) => ({ u: secondHand(call, call.player) }),
  },
  'room.shop.2ndhand.get.from': {
    takes: { aid: whole },
    answer({ aid }, call) {
      const seller = findAccount(call.store, aid);
      if (!seller) throw refusal();
      return { aid, n: seller.name, t: secondHand(call, call.player, aid) };
    },
  },
  'room.2ndhand.item.buy': {
    takes: { i: whole, d: whole, s: whole, f: flag },
    answer({ i, d, s, f }, call) {
      const shown = { diamonds: d, sapphires: s };
      // Here the piece itself is named under things, where a new one has only a fresh price. The
      // record is read after buy, and so describes the row as the sale left it.
      buy(call, call.player, { things: [{ type: FURNITURE, thing: i }], shown, paysFee: f });
      return { i: furnitureKind.recordOf(call.store, i) };
    },
  },
  'room.item.sell': {
    takes: { uiid: whole, d: whole, s: whole },
    answer: ({ uiid, d, s }, call) => offer(call, call.player, FURNITURE, uiid, { diamonds: d, sapphires: s }),
  },
  'room.item.cancelsale': {
    takes: { uiid: whole },
    answer: ({ uiid }, call) => takeBack(call, call.player, FURNITURE, uiid),
  },
};
