/*
 * Listens on the global page for two kinds of push and passes each on to the room item cache, one
 * for furniture gone from sale and one for furniture the player has sold.
 */
import type { RoomItemCategory } from '../../../contract/codes/items.ts';
import { pavrin } from '../../framework/pavrin.ts';
import type { Initialised } from '../../framework/start/Feature.ts';
import { RoomItemCache } from './RoomItemCache.ts';

/**
 * Asked anew at each push; one that comes before the cache is ready is dropped, not kept for
 * later.
 */
const known = (): RoomItemCache | undefined => (RoomItemCache.isReady() ? RoomItemCache.get() : undefined);

/** Players buy furniture from each other at any time: what is gone leaves the lists. */
export const SoldFurniture: Initialised = {
  init(onSuccess) {
    const page = pavrin.getGlobalPage();
    page.addPipeListener('shop.push.item', (_handle, push) => {
      if (push.action === 'secondhand.roomitem.remove') {
        known()?.removeFromSale(push.uriid, push.cat as RoomItemCategory);
      }
    });
    page.addPipeListener('wardrobe.push.item', (_handle, push) => {
      if (push.action === 'roomitem.sold') {
        known()?.doRemoveRoomItemData(push.uriid, push.categoryId as RoomItemCategory);
      }
    });
    onSuccess();
  },
};
