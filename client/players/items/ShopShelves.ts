/*
 * Turns offers into one item per colour and files them in the category lists of the collections,
 * which hold what the shop shows. The week's offers are also kept by id here, and those not yet in
 * the shop wait until `list` is asked for a first page. What other players sell bypasses that map
 * and lives only in the lists of its collection. Collections from the server must be loaded before
 * `fill`, or their items are filed under the collection of everything alone.
 */
import { type AvatarItemCategory, DressUpUpdateType } from '../../../contract/codes/items.ts';
import type { ShopOffer } from '../../../contract/items.ts';
import type { Sid } from '../../framework/lists/RowSequence.ts';
import type { ItemCollection } from './ItemCollection.ts';
import { ItemCollectionController } from './ItemCollectionController.ts';
import { ShopAvatarItemData } from './ShopAvatarItemData.ts';
import { ShopItemAvatarItemRef } from './ShopItemAvatarItemRef.ts';
import { UpdateJob } from './UpdateJob.ts';

/** Everything on offer, sorted into the collections. */
export class ShopShelves {
  readonly #items = new Map<Sid, ShopAvatarItemData>();
  /** What wasn't in the shop when it came. */
  #waiting: ShopAvatarItemData[] = [];
  /**
   * Shared by all items made here, so one timer serves all their countdowns.
   */
  readonly #job = new UpdateJob();

  get(id: Sid): ShopAvatarItemData | undefined {
    return this.#items.get(id);
  }

  values(): Iterable<ShopAvatarItemData> {
    return this.#items.values();
  }

  /** The week's offers, each colour a record of its own. */
  fill(offers: readonly ShopOffer[]): void {
    for (const item of offers.flatMap((offer) => this.#makeItems(offer))) {
      this.#items.set(item.getSlistId(), item);
      if (item.isInShop()) this.#file(item, true);
      else this.#waiting.push(item);
    }
  }

  /** A whole category of a collection, as the player wants to see it. With `isFirstPage` it takes in what has come or gone meanwhile. */
  list(collection: ItemCollection, category: AvatarItemCategory, isFirstPage: boolean): readonly ShopAvatarItemData[] {
    if (isFirstPage) {
      const come = this.#waiting.filter((item) => item.isInShop());
      // Goes by `come` instead of asking the clock again: an item whose time arrived between the
      // two questions would otherwise leave the queue without being filed.
      this.#waiting = this.#waiting.filter((item) => !come.includes(item));
      for (const item of come) this.#file(item, false);
      const shown = collection.avatarShopCategoryCache.get(category);
      // Has to follow the filing above, as this copy may replace the list and would lack the
      // newcomers if made earlier. Only the list asked for is cleared of what has left.
      const left = shown?.filter((item) => item.isInShop());
      if (left && left.length < (shown?.length ?? 0)) collection.avatarShopCategoryCache.set(category, left);
    }
    return collection.getFilteredShopItemsForCategory(category);
  }

  #makeItems(offer: ShopOffer, colours = offer.colors): ShopAvatarItemData[] {
    return colours.map((colour) => new ShopAvatarItemData(offer, new ShopItemAvatarItemRef(colour), this.#job));
  }

  #file(item: ShopAvatarItemData, atEnd: boolean): void {
    const collections = ItemCollectionController.get();
    const id = item.getItemCollectionId();
    // Id 0 is the collection of everything itself. Looking it up here would put the item there
    // twice, as the last line of this method adds it anyway.
    const own = id === 0 ? null : collections.getItemCollectionOrNull(id);
    if (own) {
      put(own, item, atEnd);
      own.registerAvatarItemInTimestamp(item.getInTimestamp());
    }
    // An item of collection 5 lands in 5 and in the collection of everything; one with a negative
    // id stays out of the latter.
    if (id >= 0) put(collections.getAllCollection(), item, atEnd);
  }

  // What other players sell

  /** Newest first, as they come. */
  fill2ndHand(collection: ItemCollection, offers: readonly ShopOffer[]): void {
    collection.avatarShopCategoryCache.clear();
    for (const offer of offers) this.#put2ndHand(collection, offer, true);
  }

  /** The newest of all. */
  add2ndHand(offer: ShopOffer): ShopAvatarItemData | undefined {
    return this.#put2ndHand(ItemCollectionController.get().getSecondHandCollection(), offer, false);
  }

  #put2ndHand(collection: ItemCollection, offer: ShopOffer, atEnd: boolean): ShopAvatarItemData | undefined {
    // Only the first colour counts here, and an offer without colours yields no item.
    const [item] = this.#makeItems(offer, offer.colors.slice(0, 1));
    if (!item) return undefined;
    put(collection, item, atEnd);
    collection.registerAvatarItemInTimestamp(item.getInTimestamp());
    return item;
  }

  /** Its tiles, and the basket, let it go. */
  remove2ndHand(uiid: number, category: AvatarItemCategory): ShopAvatarItemData | undefined {
    const offers = ItemCollectionController.get().getSecondHandCollection().avatarShopCategoryCache.get(category);
    // For an offer of another player getSlistId is the bare `uiid`, so the numbers can be compared
    // directly. No list, or no match, gives -1 and nothing is removed.
    const at = offers?.findIndex((offer) => offer.getSlistId() === uiid) ?? -1;
    const [item] = at < 0 ? [] : (offers?.splice(at, 1) ?? []);
    item?.updateViews(DressUpUpdateType.REMOVED);
    return item;
  }
}

function put({ avatarShopCategoryCache: lists }: ItemCollection, item: ShopAvatarItemData, atEnd: boolean): void {
  const list = lists.get(item.getCategory()) ?? [];
  lists.set(item.getCategory(), list);
  if (atEnd) list.push(item);
  else list.unshift(item);
}
