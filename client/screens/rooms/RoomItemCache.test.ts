/*
 * Plays the server for RoomItemCache through a fake socket and moves the clock by hand. A test
 * asks the cache for something, runs the timers so that the request can go out, answers it by its
 * name and then reads the lists again. Offers are compared by riid, owned things by their unique
 * id. The tests depend on that order of asking, answering and reading, and on the login and the
 * collections that are set up before each of them.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { RoomItemCategory, RoomItemType } from '../../../contract/codes/items.ts';
import type { RoomShopOffer } from '../../../contract/roomShop.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { ItemCollectionController } from '../../players/items/ItemCollectionController.ts';
import type { ShopRoomItemData } from '../../players/items/ShopRoomItemData.ts';
import { logIn } from '../../testing/logIn.ts';
import { SoldFurniture } from './SoldFurniture.ts';
import { RoomItemCache } from './RoomItemCache.ts';
import { thingRecord } from './testing/furniture.ts';

const { TABLES } = RoomItemCategory;
const { SHOP_ITEM, OWNED_ITEM } = RoomItemType;
const SECOND_HAND = -1;
const DAY = 86_400;

const now = (): number => RealmUtil.get().getServerTimeSecs();

/** A table that has been in the shop since last week. */
const offer = (a: number, more: Partial<RoomShopOffer> = {}): RoomShopOffer => ({
  a,
  b: TABLES,
  colId: 0,
  diamonds: 50,
  sapphires: 0,
  inTs: now() - 7 * DAY,
  sid: 1,
  ...more,
});

let cache: RoomItemCache;
beforeEach(async () => {
  await logIn();
  ItemCollectionController.init(() => undefined);
  // Made directly, because `init` throws when it is called a second time; the spies below hand
  // this cache to whoever looks it up. Lists keep the order of the records, so 5 stands before 3.
  cache = new RoomItemCache([thingRecord('table', 5), thingRecord('table', 3)]);
  vi.spyOn(RoomItemCache, 'isReady').mockReturnValue(true);
  vi.spyOn(RoomItemCache, 'get').mockReturnValue(cache);
  SoldFurniture.init(
    () => undefined,
    () => undefined,
  );
});

const collection = (id: number) => ItemCollectionController.get().getItemCollectionOrNull(id);

/** The tables that a list of the shop shows, by their riid. */
function tables(collectionId = 0, index = 0, itemCount = 0): number[] {
  const shown = vi.fn<(items: ShopRoomItemData[]) => void>();
  // An `itemCount` of 0 sets no limit: index 1 with 0 gives everything from the second offer on,
  // index 1 with 1 the second alone.
  const wanted = { category: TABLES, itemType: SHOP_ITEM, itemCollection: collection(collectionId), index, itemCount };
  cache.getDataItems(wanted, shown);
  // Until the shop is loaded the callback isn't called and this answers an empty list, but the
  // call has then taken the place of whoever was waiting.
  return shown.mock.lastCall?.[0].map((item) => item.getRoomItemId()) ?? [];
}

async function openShop(srItems: RoomShopOffer[]): Promise<void> {
  // Called only for its effect: it makes the cache ask for the shop.
  tables();
  vi.advanceTimersByTime(100);
  FakeSocket.last.answer('room.shop.items.get', { srItems });
  FakeSocket.last.answer('item.collections.get', { itemCollections: [{ id: 7, type: 1 }] });
  // The shop is filled in a promise callback once the collections have settled, so pending
  // promises must run before a list is read.
  await vi.advanceTimersByTimeAsync(0);
}

it('offers stand in their collection and among all; they come and go by the clock of the realm', async () => {
  const soon = { inTs: now() + 30 };
  const leaving = offer(102, { colId: 7, toTs: now() + 60 });
  await openShop([offer(101), leaving, offer(103, { ...soon, colId: 7 }), offer(104, soon), offer(105, soon)]);
  expect([tables(), tables(7), tables(0, 1, 1)]).toEqual([[101, 102], [102], [102]]);
  expect(cache.doesCategoryHaveNewItems(TABLES)).toBe(true);
  vi.advanceTimersByTime(61_000);
  // The old list [101, 102] is cut from index 1 on, so 102 still shows a second after its end.
  // Asked after a first page, the same call would give [104, 105, 101].
  expect(tables(0, 1)).toEqual([102]); // only a first page takes in what has changed
  expect([tables(), tables(7)]).toEqual([[103, 104, 105, 101], [103]]);
});

it('the shop is asked for once, answers who has asked last, and after a refusal is asked for again', async () => {
  const early = vi.fn();
  cache.getDataItems({ category: TABLES, itemType: SHOP_ITEM }, early);
  vi.advanceTimersByTime(100);
  FakeSocket.last.answer('room.shop.items.get', { errorType: 1, isCustom: true, reason: 'Closed' });
  expect(window.alert).toHaveBeenCalledExactlyOnceWith(expect.stringContaining('Closed'));
  // The refusal has set the state back, so this sends the second request. `openShop` then asks
  // while that one is under way: it sends nothing more, but displaces `early`, which is therefore
  // never called.
  cache.getDataItems({ category: TABLES, itemType: SHOP_ITEM }, early);
  await openShop([offer(101)]);
  expect(FakeSocket.last.names().filter((name) => name === 'room.shop.items.get')).toHaveLength(2);
  expect([early.mock.calls, tables()]).toEqual([[], [101]]);
});

it('what players sell comes anew each time, and goes as soon as somebody has bought it', async () => {
  await openShop([]);
  const ready = vi.fn();
  const market = collection(SECOND_HAND);
  if (market) cache.load2ndHandShop(market, ready);
  vi.advanceTimersByTime(100);
  const sold = (a: number, uiid: number) => offer(a, { said: 9, uiid, inTs: now(), toTs: now() + DAY });
  FakeSocket.last.answer('room.shop.2ndhand.get', { u: [sold(201, 31), sold(202, 32), sold(203, 33)] });
  expect([tables(SECOND_HAND), ready.mock.calls.length]).toEqual([[201, 202, 203], 1]);
  // The push names the copy for sale, not its kind: 32 is the `uiid` of offer 202.
  FakeSocket.last.push('shop.push.item', { action: 'secondhand.roomitem.remove', uriid: 32, cat: TABLES });
  expect([tables(SECOND_HAND), tables()]).toEqual([[201, 203], []]);
});

it('what the player gets comes first, and what is known keeps its marks; what is sold or thrown away is gone', () => {
  const owned = () => cache.getAllItemsInCategory(TABLES).map((item) => item.getUniqueItemId());
  cache.setInUse(3, 7);
  const record = { ...thingRecord('table', 3), c: true };
  const known = cache.createOrUpdateOwnedRoomItemData(record);
  // The newer record brings its own `c`, while room 7, marked before, stays and the thing doesn't
  // count as new.
  expect([known.getRoomId(), known.isNew(), known.isSapphireItem()]).toEqual([7, false, true]);
  expect(cache.createOrUpdateOwnedRoomItemData(thingRecord('table', 4)).isNew()).toBe(true);
  expect([owned(), cache.getUnseenOwnedItemsForCategory(TABLES)]).toEqual([[4, 5, 3], 1]);
  expect(cache.updateData(99, record, OWNED_ITEM)).toBe(false);

  FakeSocket.last.push('wardrobe.push.item', { action: 'roomitem.sold', uriid: 5, categoryId: TABLES });
  cache.removeRoomItemData(known);
  vi.advanceTimersByTime(100);
  FakeSocket.last.answer('room.item.delete', { errorType: 1, isCustom: true });
  // A refused deletion takes back the mark and leaves the thing in its list; only the sold 5 is
  // gone.
  expect([owned(), known.getIsDeletedState()]).toEqual([[4, 3], false]);
  cache.removeRoomItemData(known);
  vi.advanceTimersByTime(100);
  FakeSocket.last.answer('room.item.delete', {});
  // Kinds are only ever added to what `ownsItemOfType` looks up, so parting from a thing doesn't
  // change its answer.
  expect([owned(), cache.ownsItemOfType(known.getRoomItemId())]).toEqual([[4], true]);
});
