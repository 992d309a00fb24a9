/*
 * Runs the clothes store against a fake socket and a clock moved by hand. Each test starts from a
 * fresh login, feeds records in as answers or pushes, then reads back avatar item ids through
 * `tops` and, where needed, the log kept by `viewer`. The clock has to be moved on before a
 * request is answered, and a list can be read only once both the shop and the wardrobe have
 * arrived. The cases cover offers that start and end, ownership, refusal, the shopping bag and the
 * market of other players.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { type AvatarItemCategory, AvatarItemType } from '../../../contract/codes/items.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { logIn } from '../../testing/logIn.ts';
import { ClientContext } from '../accounts/ClientContext.ts';
import type { ClientData } from '../accounts/ClientData.ts';
import { addThingKind } from '../market/kinds.ts';
import { clothesThing } from './clothesThing.ts';
import type { DressUpItemData } from './DressUpItemData.ts';
import { DressUpItemDataStore, type ItemListViewer } from './DressUpItemDataStore.ts';
import { ItemCollectionController } from './ItemCollectionController.ts';
import { bringClothes, now, offerRecord, thingRecord } from './testing/clothes.ts';

const TOPS: AvatarItemCategory = 2;
const { SHOP_ITEM, WARDROBE_ITEM } = AvatarItemType;
/**
 * In seconds, like the timestamps of the records, whereas the test clock is moved in milliseconds.
 */
const DAY = 86_400;

let clientData: ClientData;
beforeEach(async () => {
  clientData = await logIn();
  addThingKind(clothesThing);
});

const idsOf = (items: readonly DressUpItemData[]): number[] => items.map((item) => item.getAvatarItemId());

/** The tops that a list shows, by their items. */
function tops(itemType: AvatarItemType, collectionId = 0, index = 0, itemCount?: number): number[] {
  const itemCollection = ItemCollectionController.get().getItemCollectionOrNull(collectionId);
  // The store calls back at once when its lists are loaded, so `ids` is filled before the return.
  // Before that the callback waits and the result is an empty array.
  let ids: number[] = [];
  const wanted = { category: TOPS, itemType, itemCollection, index, ...(itemCount && { itemCount }) };
  DressUpItemDataStore.get().getDataItems(wanted, (items) => (ids = idsOf(items)));
  return ids;
}

/**
 * Returns the live log, not a copy: whatever the store reports later is appended to the array the
 * test already holds.
 */
function viewer(itemType: AvatarItemType, collectionId = 0) {
  const told: [what: string, aiid: number][] = [];
  const view: ItemListViewer = {
    getItemTypeViewed: () => itemType,
    getCurrentItemCollection: () => ItemCollectionController.get().getItemCollectionOrNull(collectionId),
    updateAdded: (item) => told.push(['added', item.getAvatarItemId()]),
    updateRemoved: (item) => told.push(['removed', item.getAvatarItemId()]),
  };
  DressUpItemDataStore.get().addView(TOPS, view);
  return told;
}

test('offers stand in their collection and among all; they come and go by the clock of the realm', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  // By the clock, 101, 102 and 103 are on offer now, 104 and 105 start in a minute, and 106 ends
  // this very second and so never shows. Collection 99 is not among those handed over, so 103
  // stands only in the list of all.
  const offers = [
    offerRecord(101, { colId: 7, toTs: now() + 60 }),
    offerRecord(102),
    offerRecord(103, { colId: 99 }),
    offerRecord(104, { inTs: now() + 60 }),
    offerRecord(105, { inTs: now() + 60, colId: 7 }),
    offerRecord(106, { toTs: now() }),
  ];
  await bringClothes(offers, [], [{ id: 7, type: 1 }]);
  expect([tops(SHOP_ITEM), tops(SHOP_ITEM, 7)]).toEqual([[101, 102, 103], [101]]);
  vi.advanceTimersByTime(60_000);
  // The minute has passed, but index 1 is no first page, so the old list [101, 102, 103] is cut
  // from its second place. A refreshed list would have given [104, 102, 103].
  expect(tops(SHOP_ITEM, 0, 1)).toEqual([102, 103]); // only a first page takes in what has changed
  expect([tops(SHOP_ITEM), tops(SHOP_ITEM, 7)]).toEqual([[105, 104, 102, 103], [105]]);
  expect(tops(SHOP_ITEM, 0, 2, 1)).toEqual([102]);
});

test('a thing is there once, however often its record comes, and owned as long as one like it is left', async () => {
  DressUpItemDataStore.init(() => undefined);
  ItemCollectionController.init(() => undefined);
  const store = DressUpItemDataStore.get();
  // The gift arrives before either list has been asked for, and comes again in the wardrobe answer
  // below. Both records carry the unique id 2, so they must end up as one thing.
  FakeSocket.last.push('gift.push.item', { itemData: thingRecord(2, 500, { isGift: true, visibleTs: 0 }) });
  store.addNotifyCallbackOnCacheReady(() => undefined);
  vi.advanceTimersByTime(100);
  FakeSocket.last.answer('shop.items_girl.get', { sItems: [offerRecord(500)] });
  FakeSocket.last.answer('dressup.items.get', {
    wItems: [thingRecord(1, 500), thingRecord(2, 500, { isGift: true, visibleTs: 0 })],
  });
  FakeSocket.last.answer('item.collections.get', { itemCollections: [] });
  // The shop is filled in a promise callback after the collections have loaded. Without this turn
  // for pending promises the store would still count one list as missing.
  await vi.advanceTimersByTimeAsync(0);
  const told = viewer(WARDROBE_ITEM);
  expect(tops(WARDROBE_ITEM)).toEqual([500]);
  store.markItemVisible(2);
  expect([tops(WARDROBE_ITEM), told]).toEqual([[500, 500], [['added', 500]]]);

  // Ids here name the single thing, not its kind: thing 1 goes, while thing 2, also of kind 500,
  // keeps `owns(500)` true until it is sold below.
  store.getDataItemsById([1], ([item]) => item && store.removeWardrobeItemData(item));
  vi.advanceTimersByTime(100);
  FakeSocket.last.answer('wardrobe.item.delete', {});
  expect([tops(WARDROBE_ITEM), store.owns(500), told.at(-1)]).toEqual([[500], true, ['removed', 500]]);

  FakeSocket.last.push('wardrobe.push.item', { action: 'sold', itemData: thingRecord(2, 500), diamonds: 9 });
  expect([tops(WARDROBE_ITEM), store.owns(500)]).toEqual([[], false]);
});

test('what the server refuses to throw away comes back', async () => {
  const store = await bringClothes([], [thingRecord(1, 500)]);
  const told = viewer(WARDROBE_ITEM);
  store.getDataItemsById([1], ([item]) => item && store.removeWardrobeItemData(item));
  vi.advanceTimersByTime(100);
  FakeSocket.last.answer('wardrobe.item.delete', { errorType: 1, isCustom: true });
  // The thing never left the shelves, as it is removed there only on success. It was merely marked
  // as deleted, so clearing the mark brings it back.
  expect([tops(WARDROBE_ITEM), told]).toEqual([
    [500],
    [
      ['removed', 500],
      ['added', 500],
    ],
  ]);
  expect(window.alert).toHaveBeenCalledWith('Unable to delete item');
});

test('what is bought waits in the bag, and hangs in front once it is unpacked', async () => {
  const store = await bringClothes([], [thingRecord(1, 500), thingRecord(3, 502, { visibleTs: 0 })]);
  store.createOrUpdateWardrobeItemData(thingRecord(4, 503, { visibleTs: 0 }));
  expect([idsOf(store.getShoppingBagItems()), tops(WARDROBE_ITEM)]).toEqual([[502, 503], [500]]);
  for (const item of store.getShoppingBagItems()) item.setVisibleInWardrobe();
  store.updateWardrobeCacheFromPending();
  // Both unpacked things go in front of 500 and keep the order they had in the bag.
  expect([idsOf(store.getShoppingBagItems()), tops(WARDROBE_ITEM)]).toEqual([[], [502, 503, 500]]);
});

const sold = (uiid: number, aiid: number, diamonds: number, sapphires: number, daysAgo: number) =>
  offerRecord(aiid, { said: 5, uiid, diamonds, sapphires, inTs: now() - daysAgo * DAY, toTs: now() + DAY });

// The first two wishes admit offers for diamonds and for sapphires, the third admits what is owned
// already, and the fourth picks the order. By price, 503 costs 40, 500 costs 250, 501 one
// sapphire, thus 300, and 502 costs 301. By age, 500 and 503 tie at one day and stay as they came.
test.each([
  ['as they came', [true, true, true, 1], [500, 503, 501, 502]],
  ['oldest first', [true, true, true, 2], [502, 501, 500, 503]],
  ['cheapest first; a sapphire counts as 300 diamonds', [true, true, true, 3], [503, 500, 501, 502]],
  ['most expensive first', [true, true, true, 4], [502, 501, 500, 503]],
  ['highest id first', [true, true, true, 5], [503, 502, 501, 500]],
  ['for diamonds only, newest first', [true, false, true, 1], [500, 503, 502]],
  ['nothing that is owned already', [true, true, false, 1], [503, 501, 502]],
  ['nothing at all', [false, false, true, 1], []],
])('offers of players: %s', async (_how, wishes, expected) => {
  const store = await bringClothes([], [thingRecord(1, 500)]);
  const market = ItemCollectionController.get().getSecondHandCollection();
  store.load2ndHandShop(market, () => undefined);
  vi.advanceTimersByTime(100);
  const u = [sold(10, 500, 250, 0, 1), sold(13, 503, 40, 0, 1), sold(11, 501, 0, 1, 2), sold(12, 502, 301, 0, 3)];
  FakeSocket.last.answer('shop.2ndhand.get', { u });
  // The wishes are copied by index, 0 to 3, into the preference object that the shop list reads.
  Object.assign(ClientContext.get().getShopFilterPreference(), wishes);
  expect(tops(SHOP_ITEM, -1)).toEqual(expected);
  Object.assign(ClientContext.get().getShopFilterPreference(), [true, true, true, 1]);
});

test('offers of players come and go while somebody looks at them', async () => {
  await bringClothes();
  const [market, shop] = [viewer(SHOP_ITEM, -1), viewer(SHOP_ITEM, 0)];
  for (const item of [sold(10, 500, 250, 0, 0), sold(12, 502, 250, 0, 0)]) {
    FakeSocket.last.push('shop.push.item', { action: 'secondhand.added', item });
  }
  expect(tops(SHOP_ITEM, -1)).toEqual([502, 500]); // the newest first
  // Nothing is known under 11, so its removal is reported to nobody; only 10, which is item 500,
  // appears in the log. The viewer of collection 0 hears nothing of the market at all.
  for (const uiid of [11, 10]) FakeSocket.last.push('shop.push.item', { action: 'secondhand.remove', uiid, cat: TOPS });
  expect([tops(SHOP_ITEM, -1), market, shop]).toEqual([
    [502],
    [
      ['added', 500],
      ['added', 502],
      ['removed', 500],
    ],
    [],
  ]);
  expect(clientData.getCurrency()).toBe(100);
});
