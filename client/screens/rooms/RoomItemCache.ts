import { type RoomItemCategory, RoomItemType } from '../../../contract/codes/items.ts';
import type { RoomShopOffer } from '../../../contract/roomShop.ts';
import type { RoomThing } from '../../../contract/rooms.ts';
import type { Sid } from '../../framework/lists/RowSequence.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { handleError } from '../../framework/util/ErrorUtils.ts';
import { type OwnView, ViewList } from '../../framework/util/Views.ts';
import type { ItemCollection } from '../../players/items/ItemCollection.ts';
import { ItemCollectionController } from '../../players/items/ItemCollectionController.ts';
import type { ShopRoomItemData } from '../../players/items/ShopRoomItemData.ts';
import { OwnedRoomItemData } from './OwnedRoomItemData.ts';
import { RoomShelves } from './RoomShelves.ts';

const { SHOP_ITEM, OWNED_ITEM } = RoomItemType;

interface Items {
  [SHOP_ITEM]: ShopRoomItemData;
  [OWNED_ITEM]: OwnedRoomItemData;
}

interface Records {
  [SHOP_ITEM]: RoomShopOffer;
  [OWNED_ITEM]: RoomThing;
}

/** What is wanted of a category: all of it, or `itemCount` from `index` on. */
export interface WantedRoomItems<Type extends RoomItemType> {
  category: RoomItemCategory;
  itemType: Type;
  /** For things of the shop; without one everything that it has. */
  itemCollection?: ItemCollection | null;
  index?: number;
  itemCount?: number;
}

/**
 * All furniture: what the player owns, and what the shop and other players offer. It is there once the own room has been
 * loaded; whoever may come earlier asks `isReady`. What is bought, won or given enters by `createOrUpdateOwnedRoomItemData`.
 */
export class RoomItemCache {
  static #instance: RoomItemCache | undefined;

  readonly #owned = new Map<number, OwnedRoomItemData>();
  /** In the order in which lists show them. */
  readonly #byCategory = new Map<RoomItemCategory, OwnedRoomItemData[]>();
  /** Everything that the player has owned since the start, by its riid. */
  readonly #ownedTypes = new Set<number>();
  readonly #ownViews = new ViewList<OwnView<OwnedRoomItemData>>();
  readonly #shop = new RoomShelves();
  #shopState: 'not loaded' | 'loading' | 'loaded' = 'not loaded';
  /** Waits for the shop; who asks later takes the place of who asked before. */
  #onShopLoaded: (() => void) | undefined;

  static init(records: readonly RoomThing[]): void {
    if (RoomItemCache.#instance) throw new Error('RoomItemCache has already been inited');
    RoomItemCache.#instance = new RoomItemCache(records);
  }

  static get(): RoomItemCache {
    if (!RoomItemCache.#instance) throw new Error('RoomItemCache has not been inited');
    return RoomItemCache.#instance;
  }

  static isReady(): boolean {
    return RoomItemCache.#instance !== undefined;
  }

  constructor(records: readonly RoomThing[]) {
    for (const record of records) {
      const item = new OwnedRoomItemData(record);
      this.#listOf(item.getCategory()).push(item);
      this.#file(item);
    }
  }

  // A list of either

  getDataItems<Type extends RoomItemType>(
    wanted: WantedRoomItems<Type>,
    callback: (items: Items[Type][]) => void,
  ): void {
    const { category, itemType, itemCollection, index = 0, itemCount } = wanted;
    if (itemType === SHOP_ITEM && this.#shopState !== 'loaded') {
      this.#loadShop(() => this.getDataItems(wanted, callback));
      return;
    }
    const collection = itemCollection ?? ItemCollectionController.get().getAllCollection();
    const items =
      itemType === SHOP_ITEM
        ? this.#shop.list(collection, category, index === 0)
        : this.getAllItemsInCategory(category);
    callback((items as readonly Items[Type][]).slice(index, itemCount ? index + itemCount : undefined));
  }

  /** Takes a newer record of something; false where it isn't known. What this client has marked stays. */
  updateData<Type extends RoomItemType>(id: Sid, record: Records[Type], itemType: Type): boolean {
    const item = itemType === SHOP_ITEM ? this.#shop.get(id) : this.#owned.get(Number(id));
    (item as { updateData(newer: Records[Type]): void } | undefined)?.updateData(record);
    return item !== undefined;
  }

  // The shop

  #loadShop(onLoaded: () => void): void {
    this.#onShopLoaded = onLoaded;
    if (this.#shopState === 'loading') return;
    this.#shopState = 'loading';
    pavrin.getGlobalPage().pipeRequest(
      'room.shop.items.get',
      {},
      (_handle, { srItems }) => {
        const fill = () => {
          this.#shop.fill(srItems);
          this.#shopState = 'loaded';
          this.#onShopLoaded?.();
        };
        // Without the collections everything stands among the others.
        ItemCollectionController.get().load().then(fill, fill).catch(reportError);
      },
      (_handle, { reason = '' }) => {
        this.#shopState = 'not loaded';
        handleError(`Could not load room shop item data! ${reason}`);
      },
    );
  }

  /** Whether the shop or another player had something new there. */
  doesCategoryHaveNewItems(category: RoomItemCategory): boolean {
    return this.#shop.hasNews(category);
  }

  /** Fetches anew what other players sell. */
  load2ndHandShop(collection: ItemCollection, callback: () => void): void {
    pavrin.getGlobalPage().pipeRequest(
      'room.shop.2ndhand.get',
      {},
      (_handle, { u: offers }) => {
        this.#shop.fill2ndHand(collection, offers);
        callback();
      },
      (_handle, refusal) => console.warn('Could not load the second-hand shop for rooms', refusal),
    );
  }

  /** Somebody has bought it, or its owner wants to keep it. */
  removeFromSale(uiid: number, category: RoomItemCategory): void {
    this.#shop.remove2ndHand(uiid, category);
  }

  // What the player owns

  getAllItemsInCategory(category: RoomItemCategory): readonly OwnedRoomItemData[] {
    return this.#byCategory.get(category) ?? [];
  }

  /** All copies of one thing, the oldest first. */
  getAllOwnedItemsOfRoomItemId(riid: number): OwnedRoomItemData[] {
    const copies = [...this.#owned.values()].filter((item) => item.getRoomItemId() === riid);
    return copies.sort((a, b) => a.getUniqueItemId() - b.getUniqueItemId());
  }

  /** Also true of what was owned a moment ago. */
  ownsItemOfType(riid: number): boolean {
    return this.#ownedTypes.has(riid);
  }

  getUnseenOwnedItemsForCategory(category: RoomItemCategory): number {
    return this.getAllItemsInCategory(category).filter((item) => item.isNew()).length;
  }

  /** Takes something that has just come to the player; a newer record of a known thing changes only that record. */
  createOrUpdateOwnedRoomItemData(record: RoomThing): OwnedRoomItemData {
    const known = this.#owned.get(record.a);
    if (known && this.updateData(record.a, record, OWNED_ITEM)) return known;
    const item = new OwnedRoomItemData(record);
    item.setIsNew(true);
    this.#listOf(item.getCategory()).unshift(item);
    this.#file(item);
    this.#ownViews.tell((view) => view.thingCame?.(item));
    return item;
  }

  addOwnView(view: OwnView<OwnedRoomItemData>): void {
    this.#ownViews.add(view);
  }

  removeOwnView(view: OwnView<OwnedRoomItemData>): void {
    this.#ownViews.remove(view);
  }

  // The marks of a thing; false, or nothing, where the player doesn't own it

  /** Null for no room, 0 for one that was never saved. */
  setInUse(uriid: number, roomId: number | null): boolean {
    const item = this.#owned.get(uriid);
    if (!item) return false;
    item.setInUse(roomId);
    this.#ownViews.tell((view) => view.thingMoved?.(item));
    return true;
  }

  setNotForSale(uriid: number): void {
    this.#owned.get(uriid)?.setIsForSale(false);
  }

  // Parting from it

  /** It was sold or thrown away. */
  doRemoveRoomItemData(uriid: number, category: RoomItemCategory): void {
    const items = this.#listOf(category);
    const at = items.findIndex((item) => item.getUniqueItemId() === uriid);
    if (at >= 0) items.splice(at, 1);
    const gone = this.#owned.get(uriid);
    this.#owned.delete(uriid);
    if (gone) this.#ownViews.tell((view) => view.thingGone?.(gone));
  }

  /** Throws it away. */
  removeRoomItemData(item: OwnedRoomItemData, onSuccess?: () => void): void {
    item.setIsDeletedState(true);
    const uriid = item.getUniqueItemId();
    pavrin.getGlobalPage().pipeRequest(
      'room.item.delete',
      { uriid },
      () => {
        this.doRemoveRoomItemData(uriid, item.getCategory());
        onSuccess?.();
      },
      () => {
        item.setIsDeletedState(false);
        handleError('Unable to delete item');
      },
    );
  }

  #file(item: OwnedRoomItemData): void {
    this.#owned.set(item.getUniqueItemId(), item);
    this.#ownedTypes.add(item.getRoomItemId());
  }

  #listOf(category: RoomItemCategory): OwnedRoomItemData[] {
    const items = this.#byCategory.get(category) ?? [];
    this.#byCategory.set(category, items);
    return items;
  }
}
