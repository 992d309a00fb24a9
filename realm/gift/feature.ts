/*
 * Lets a player see what a friend can be given, buy it and unwrap what has come, and registers the
 * first gifts and the deed by which friends bring more. Requests are checked for their shape here;
 * friendship, level, stock and price are checked in gifts.ts against the store.
 */
import type { GiftMessages } from '../../contract/gifts.ts';
import { ChatMessageType } from '../../contract/codes/chat.ts';
import { findAccount } from '../accounts/accounts.ts';
import { oneOf, whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { pageFields, pageOf } from '../framework/page.ts';
import { refusal } from '../framework/Refusal.ts';
import { bringsGift } from './bringsGift.ts';
import { writeFirstGifts } from './firstGifts.ts';
import { giftsFor, giveGift, unwrap } from './gifts.ts';

const LIST_NAME = 5710;

const handlers: Handlers<GiftMessages> = {
  'gift.items.get': {
    takes: { ...pageFields, accountId: whole },
    answer({ accountId, ...page }, call) {
      if (!findAccount(call.store, accountId)) throw refusal();
      return { nameLumt: LIST_NAME, items: pageOf(giftsFor(call, call.player, accountId), page) };
    },
  },
  'gift.item.buy': {
    takes: { aiid: whole, diamondPrice: whole, sapphirePrice: whole, receiver: whole },
    // The prices are what the client believes: giveGift compares them with the shop's and refuses
    // if either differs. The message id that it returns isn't passed on.
    answer({ receiver, ...gift }, call) {
      giveGift(call, call.player, receiver, gift);
    },
  },
  'gift.item.open': {
    takes: { msgId: whole, otherAccountId: whole, type: oneOf([ChatMessageType.GIFT]), contentId: whole },
    // The message id and the player decide; the other fields are checked for their shape and then
    // ignored.
    answer: ({ msgId }, call) => unwrap(call, call.player, msgId),
  },
};

/** Things to wear that players give each other. */
export const gift = { name: 'gift', steps: [writeFirstGifts], handlers, deeds: [bringsGift] } satisfies Feature;
