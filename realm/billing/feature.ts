/*
 * Connects the billing messages with weekly items, films, the free item and codes. The handlers
 * hold little logic: they read fields and pass the call on. billing.getServerData2 has to come
 * first, since it alone begins a week and starts the film count anew on another day; before that
 * there are no items to swap or take.
 */
import { type BillingMessages, BillingProductCategory, type PricePoint, StoreType } from '../../contract/billing.ts';
import type { ThingRef } from '../../contract/market.ts';
import { flag, oneOf, stringUpTo, whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { text } from '../framework/text.ts';
import type { Store } from '../store.ts';
import { codeTable, useCode } from './codes.ts';
import { sendFanShop } from './fanShop.ts';
import { countFilm, filmsOf, freeItemOf, takeFreeItem } from './freeItem.ts';
import { beginWeek, extrasOf, extrasTable, swapItems, weekOfItems } from './weekItems.ts';

const { MERCHANDISE, ITEMS, PROMO_CODES } = BillingProductCategory;

/** An item costs nothing; what it brings is told when it is taken. */
const ITEM: PricePoint = { id: 1, browser_title: text(6709), diamonds: 0, sapphires: 0, itemProduct: true };
/**
 * The one transactionId that billing.appStore.receivePurchase accepts.
 */
const FREE_ITEM = 'Free item';

const handlers: Handlers<BillingMessages> = {
  'billing.getServerData2': {
    takes: { storeType: oneOf(Object.values(StoreType)) },
    // The week begins before the row is read, or a new player would get empty lists. Without a
    // film count, bvs is left out altogether.
    answer(_request, call) {
      const { store, player } = call;
      beginWeek(call, player);
      const films = filmsOf(call, player);
      const extras = extrasOf(store, player);
      return {
        productCategoryOrder: [MERCHANDISE, ITEMS, PROMO_CODES],
        e: JSON.parse(extras.only_here) as ThingRef[],
        r: JSON.parse(extras.hard_to_find) as ThingRef[],
        c: weekOfItems(store, player),
        ...(films !== undefined && { bvs: films }),
        pricePoints: [ITEM],
      };
    },
  },
  'billing.refresh.items': {
    takes: { fromIdx: whole, items: whole },
    answer: ({ fromIdx, items }, call) => ({ c: swapItems(call, call.player, fromIdx, items) }),
  },
  'billing.video.view': {
    takes: { vid: whole, afv: flag },
    // With afv set, the film counts as campaign 0, whatever vid says.
    answer: ({ vid, afv }, call) => ({ bvs: countFilm(call, call.player, afv ? 0 : vid) }),
  },
  'billing.free.item': {
    takes: { c: whole },
    // Here c is a place among the six, counted from 0, not an id.
    answer: ({ c: place }, call) => takeFreeItem(call, call.player, place, ITEM.id),
  },
  'billing.appStore.receivePurchase': {
    takes: { transactionId: oneOf([FREE_ITEM]), c: whole, c2: whole },
    // The ids in the request are not used: the player's own row tells which thing was taken.
    answer: (_request, { store, player }) => freeItemOf(store, player),
  },
  'promocodes.findByValue': {
    takes: { code: stringUpTo(100) },
    answer: ({ code }, call) => useCode(call, call.player, code),
  },
};

/** Visitors play Teal Fox first: she has watched seven films, and needs three more for an item. */
const watchFirstFilms = (store: Store): void => {
  // Needs the extras table, so it runs after the step that creates it. Without such an account
  // nothing is written.
  const fox = store.row<{ id: number }>("select id from accounts where name = 'Teal Fox'");
  if (fox) store.insert('extras', { player: fox.id, films: 7 });
};

/** Extras: six items a week, a free one for films, and codes. */
export const billing = {
  name: 'billing',
  steps: [(store) => store.exec(`${extrasTable}; ${codeTable}`), watchFirstFilms],
  handlers,
  addresses: { '/fanshop/': { get: sendFanShop } },
} satisfies Feature;
