import { vi } from 'vitest';
import type { ShopOffer, WardrobeThing } from '../../../../contract/items.ts';
import { FakeSocket } from '../../../framework/testing/FakeSocket.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import { DressUpItemDataStore } from '../DressUpItemDataStore.ts';
import { ItemCollectionController } from '../ItemCollectionController.ts';

export const now = (): number => RealmUtil.get().getServerTimeSecs();

/** A top for 100 diamonds that hangs in the shop since yesterday. */
export const offerRecord = (aiid: number, more: Partial<ShopOffer> = {}): ShopOffer => ({
  sid: 1,
  gid: aiid,
  diamonds: 100,
  sapphires: 0,
  inTs: now() - 86_400,
  toTs: 0,
  gender: 1,
  category: 2,
  colId: 0,
  colors: [{ aiid, hex: '#ffffff' }],
  ...more,
});

/** A top that has hung in the wardrobe for a while. */
export const thingRecord = (uiid: number, aiid: number, more: Partial<WardrobeThing> = {}): WardrobeThing => ({
  uiid,
  aiid,
  category: 2,
  inTs: 1000,
  visibleTs: 1000,
  isGift: false,
  sapphireItem: false,
  colId: 0,
  isForSale: false,
  ...more,
});

/** The store of clothes, with what a server answers to its first questions. */
export async function bringClothes(
  sItems: ShopOffer[] = [],
  wItems: WardrobeThing[] = [],
  itemCollections: object[] = [],
): Promise<DressUpItemDataStore> {
  ItemCollectionController.init(() => undefined);
  DressUpItemDataStore.init(() => undefined);
  const store = DressUpItemDataStore.get();
  store.addNotifyCallbackOnCacheReady(() => undefined);
  vi.advanceTimersByTime(100);
  FakeSocket.last.answer('dressup.items.get', { wItems });
  FakeSocket.last.answer('shop.items_girl.get', { sItems });
  FakeSocket.last.answer('item.collections.get', { itemCollections });
  await vi.advanceTimersByTimeAsync(0);
  return store;
}
