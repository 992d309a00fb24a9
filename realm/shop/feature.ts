/*
 * Takes the messages about the wardrobe and the clothes shop, checks their fields and passes them
 * to the modules that keep clothes, offers and outfits. Short answers are worked out here, while
 * outfits and baskets have files of their own. Refusals are thrown, so a handler that reaches its
 * end has done its work. The exported object adds the table for last looks, the first wardrobes
 * and the selling that goes on by itself.
 */
import { AvatarItemCategory } from '../../contract/codes/items.ts';
import { POSE_IDS } from '../../contract/avatarString.ts';
import { ThingType } from '../../contract/market.ts';
import type { ShopMessages, WantedOffer } from '../../contract/shop.ts';
import { findAccount } from '../accounts/accounts.ts';
import { type Check, flag, listOf, oneOf, optional, whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { refusal } from '../framework/Refusal.ts';
import type { Turn } from '../framework/Turn.ts';
import { clothesKind, clothing, throwAway } from '../items/clothes.ts';
import { secondHandOffer } from '../items/secondHand.ts';
import { freePagesOf, pagesOf } from '../lookbook/pages.ts';
import { isForSale, offer, offersFor, takeBack } from '../market/offers.ts';
import { homeOf, storedRoom } from '../rooms/savedRooms.ts';
import { buyBasket } from './buyBasket.ts';
import { fillFirstWardrobes } from './firstWardrobes.ts';
import { lastLooks, lastLookTable, noteLook } from './lastLooks.ts';
import { saveOutfit, wornString } from './saveOutfit.ts';
import { sellThings } from './sellThings.ts';

const { CLOTHES } = ThingType;

/** More than anybody can wear or put into a basket. */
const MOST = 100;
/**
 * Caps any list a client sends at MOST entries, which also bounds the work done for one basket or
 * outfit.
 */
const list = <T>(check: Check<T>): Check<T[]> => listOf(check, MOST);
/**
 * Four whole numbers. The purchase takes the first as the seller and the second as the thing.
 */
const wantedOffer: Check<WantedOffer> = (value): value is WantedOffer => listOf(whole)(value) && value.length === 4;

const POSES = Array.from({ length: POSE_IDS.last }, (_, place) => POSE_IDS.first + place);

/**
 * An offer knows the thing by its own number, but clients also need its design, which is looked up
 * here. A thing that can't be found gets design 0.
 */
const offers = (turn: Turn, viewer: number, seller?: number) =>
  offersFor(turn, viewer, CLOTHES, seller).map((one) =>
    secondHandOffer(one, clothing(turn.store, one.thing)?.aiid ?? 0),
  );

const handlers: Handlers<ShopMessages> = {
  'wardrobe.data.get': {
    takes: {},
    answer(_request, { store, player }) {
      return {
        uiidAvatarString: wornString(store, player),
        totalLookSlots: pagesOf(store, player),
        availableLookSlots: freePagesOf(store, player),
      };
    },
  },
  'wardrobe.avatar.save': {
    takes: { uiids: list(whole), poseId: oneOf(POSES) },
    answer: ({ uiids, poseId }, call) => saveOutfit(call, uiids, poseId),
  },
  'wardrobe.lastseen.get': {
    takes: {},
    answer(_request, call) {
      const { store, player } = call;
      const room = storedRoom(homeOf(call, player));
      // The room is left out of the answer when none is stored.
      return { lastSeen: { timestamps: lastLooks(store, player), ...(room && { room }) } };
    },
  },
  'wardrobe.lastseen.update': {
    takes: { categoryId: oneOf(Object.values(AvatarItemCategory)), isCategoryGroup: flag },
    // The time that is stored is also the one sent back, so client and realm agree on what counts
    // as new from here on.
    answer({ categoryId }, { store, player, now }) {
      noteLook(store, player, categoryId, now);
      return { ts: now };
    },
  },
  'wardrobe.bag.open': {
    takes: {},
    answer(_request, { store, player, now }) {
      // Zero in visible means still in the bag. Opening stamps such things with the present time,
      // leaves gifts packed, and keeps the time of things seen earlier. Opening an empty bag
      // changes no row.
      store.run('update clothes set visible = ? where owner = ? and visible = 0 and is_gift = 0', now, player);
    },
  },
  'wardrobe.item.delete': {
    takes: { uiid: whole },
    answer({ uiid }, call) {
      const { store, player } = call;
      const isTheirs = clothesKind.ownerOf(store, uiid) === player;
      // Something on offer must stay, as a buyer may still come for it. So must whatever its kind
      // refuses to sell. A kind without such a rule holds nothing back.
      const mustStay = isForSale(store, CLOTHES, uiid) || clothesKind.refusesSale?.(store, uiid) !== undefined;
      // Both cases get the same bare refusal, so the client does not learn whether the thing
      // belongs to somebody else.
      if (!isTheirs || mustStay) throw refusal();
      throwAway(call, player, uiid);
    },
  },
  'wardrobe.item.sell': {
    takes: { uiid: whole, d: whole, s: whole },
    answer: ({ uiid, d, s }, call) => offer(call, call.player, CLOTHES, uiid, { diamonds: d, sapphires: s }),
  },
  'wardrobe.item.cancelsale': {
    takes: { uiid: whole },
    answer: ({ uiid }, call) => takeBack(call, call.player, CLOTHES, uiid),
  },
  'shop.items.buy': {
    takes: {
      items: list(whole),
      moreItems: list(wantedOffer),
      diamondPrice: whole,
      sapphirePrice: whole,
      payfee: optional(flag),
      payFee: optional(flag),
    },
    // Nothing is handled here but the form of the answer. The numbers in the basket are still the
    // client's claims, and buyBasket compares them with the realm's own.
    answer: (basket, call) => ({ wItems: buyBasket(call, basket) }),
  },
  'shop.2ndhand.get': {
    takes: {},
    // No seller is named, so the offers are not narrowed down to one wardrobe as they are in the
    // next message.
    answer: (_request, call) => ({ u: offers(call, call.player) }),
  },
  'shop.2ndhand.get.from': {
    takes: { aid: whole },
    answer({ aid }, call) {
      const seller = findAccount(call.store, aid);
      // An unknown account is refused instead of getting an empty list, since the answer needs the
      // seller's name. Players may ask for their own offers, too.
      if (!seller) throw refusal();
      return { aid, n: seller.name, t: offers(call, call.player, aid) };
    },
  },
};

/** The shop for clothes, and the wardrobe into which they come. */
export const shop = {
  name: 'shop',
  steps: [(store) => store.exec(lastLookTable), fillFirstWardrobes],
  handlers,
  life: sellThings,
} satisfies Feature;
