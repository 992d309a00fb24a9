/*
 * Turns shop records into offers and files them in the per-category lists that the item
 * collections hold; this class keeps only the index by id, the offers still waiting and the
 * categories with news. An offer from the shop goes into the collection of everything and, if it
 * has one, its own collection. Reading a first page brings those lists up to date before the
 * collection filters them. Second-hand offers go only into the collection handed in, so they can't
 * be looked up by id here.
 */
import type { RoomItemCategory } from '../../../contract/codes/items.ts';
import type { RoomShopOffer } from '../../../contract/roomShop.ts';
import type { Sid } from '../../framework/lists/RowSequence.ts';
import type { ItemCollection } from '../../players/items/ItemCollection.ts';
import { ItemCollectionController } from '../../players/items/ItemCollectionController.ts';
import { ShopRoomItemData } from '../../players/items/ShopRoomItemData.ts';

/** All furniture on offer, sorted into the collections. */
export class RoomShelves {
  readonly #offers = new Map<Sid, ShopRoomItemData>();
  /** What wasn't in the shop when it came. */
  #waiting: ShopRoomItemData[] = [];
  readonly #withNews = new Set<RoomItemCategory>();

  get(id: Sid): ShopRoomItemData | undefined {
    return this.#offers.get(id);
  }

  /** Whether something new was on offer there at any time since the start. */
  hasNews(category: RoomItemCategory): boolean {
    return this.#withNews.has(category);
  }

  /**
   * Adds to the lists without emptying them, so records given twice would be listed twice.
   */
  fill(records: readonly RoomShopOffer[]): void {
    for (const offer of records.map((record) => this.#make(record))) {
      this.#offers.set(offer.getSlistId(), offer);
      if (offer.isInShop()) this.#file(offer, true);
      else this.#waiting.push(offer);
    }
  }

  /** A whole category of a collection, as the player wants to see it. With `isFirstPage` it takes in what has come or gone meanwhile. */
  list(collection: ItemCollection, category: RoomItemCategory, isFirstPage: boolean): readonly ShopRoomItemData[] {
    if (isFirstPage) {
      const come = this.#waiting.filter((offer) => offer.isInShop());
      this.#waiting = this.#waiting.filter((offer) => !come.includes(offer));
      // Each one goes to the front, so the last is filed first: with A and B come and C listed, B
      // gives B, C and then A gives A, B, C.
      for (const offer of come.toReversed()) this.#file(offer, false);
      const { roomShopCategoryCache: lists } = collection;
      const shown = lists.get(category);
      // Only this collection's list is pruned; others drop theirs when their own first page is
      // read.
      if (shown?.some((offer) => offer.hasLeftShop())) {
        lists.set(
          category,
          shown.filter((offer) => !offer.hasLeftShop()),
        );
      }
    }
    return collection.getFilteredRoomShopItemsForCategory(category);
  }

  fill2ndHand(collection: ItemCollection, records: readonly RoomShopOffer[]): void {
    collection.roomShopCategoryCache.clear();
    for (const record of records) {
      const offer = this.#make(record);
      put(collection, offer, true);
      collection.registerRoomItemInTimestamp(offer.getInTimestamp());
    }
  }

  remove2ndHand(uiid: number, category: RoomItemCategory): void {
    const offers = ItemCollectionController.get().getSecondHandCollection().roomShopCategoryCache.get(category);
    // Without a list for the category this is -1 too, and nothing is removed.
    const at = offers?.findIndex((offer) => offer.getSlistId() === uiid) ?? -1;
    if (at >= 0) offers?.splice(at, 1);
  }

  #make(record: RoomShopOffer): ShopRoomItemData {
    const offer = new ShopRoomItemData(record);
    if (offer.isNew()) this.#withNews.add(offer.getCategory());
    return offer;
  }

  #file(offer: ShopRoomItemData, atEnd: boolean): void {
    const collections = ItemCollectionController.get();
    put(collections.getAllCollection(), offer, atEnd);
    const id = offer.getItemCollectionId();
    // An id of 0 means no collection of its own; such an offer is listed among everything only.
    const own = id === 0 ? null : collections.getItemCollectionOrNull(id);
    if (!own) return;
    put(own, offer, atEnd);
    own.registerRoomItemInTimestamp(offer.getInTimestamp());
  }
}

function put({ roomShopCategoryCache: lists }: ItemCollection, offer: ShopRoomItemData, atEnd: boolean): void {
  const list = lists.get(offer.getCategory()) ?? [];
  // Stored before the offer goes in, so that a newly made list isn't lost.
  lists.set(offer.getCategory(), list);
  if (atEnd) list.push(offer);
  else list.unshift(offer);
}
