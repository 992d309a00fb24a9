import {
  AvatarGender,
  type AvatarItemCategory,
  AvatarItemType,
  DressUpUpdateType,
} from '../../../contract/codes/items.ts';
import type { WardrobeThing } from '../../../contract/items.ts';
import type { Pushes } from '../../../contract/messages.ts';
import type { Sid } from '../../framework/lists/RowSequence.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { quietly } from '../../framework/start/quietly.ts';
import { attempt } from '../../framework/util/attempt.ts';
import { handleError } from '../../framework/util/ErrorUtils.ts';
import { Avatar } from '../avatars/Avatar.ts';
import { ClientContext } from '../accounts/ClientContext.ts';
import type { DressUpItemData } from './DressUpItemData.ts';
import type { ItemCollection } from './ItemCollection.ts';
import { ItemCollectionController } from './ItemCollectionController.ts';
import { PoseItemData } from './PoseItemData.ts';
import type { ShopAvatarItemData } from './ShopAvatarItemData.ts';
import { ShopShelves } from './ShopShelves.ts';
import { SHRINKING_ITEM, turnMeSmall } from './turnMeSmall.ts';
import type { WardrobeItemData } from './WardrobeItemData.ts';
import { WardrobeShelves } from './WardrobeShelves.ts';

const { SHOP_ITEM, WARDROBE_ITEM } = AvatarItemType;

/** A list that shows one category. It hears what comes into it, and what leaves it. */
export interface ItemListViewer {
  getItemTypeViewed(): AvatarItemType;
  getCurrentItemCollection(): ItemCollection | null;
  updateAdded(item: DressUpItemData): void;
  updateRemoved(item: DressUpItemData): void;
}

interface Records {
  [SHOP_ITEM]: ShopAvatarItemData;
  [WARDROBE_ITEM]: WardrobeItemData;
}

/** What is wanted of a category: all of it, or `itemCount` from `index` on. */
export interface Wanted<Type extends AvatarItemType> {
  category: AvatarItemCategory;
  itemType: Type;
  /** For things of the shop. */
  itemCollection?: ItemCollection | null;
  index?: number;
  itemCount?: number;
}

/**
 * All clothes: what the shop offers, and what the player owns. Both lists come when nothing else is on its way, or when
 * somebody first asks for them. Whatever is bought, won or given enters by `createOrUpdateWardrobeItemData`.
 */
export class DressUpItemDataStore {
  static #instance: DressUpItemDataStore | undefined;

  readonly #shop = new ShopShelves();
  readonly #wardrobe = new WardrobeShelves();
  #viewers: { category: AvatarItemCategory; viewer: ItemListViewer }[] = [];
  readonly #load = quietly(() => this.#loadCaches());
  #isLoaded = false;
  readonly #waiting: (() => void)[] = [];

  static init(onSuccess: () => void): void {
    DressUpItemDataStore.#instance = new DressUpItemDataStore();
    onSuccess();
  }

  static get(): DressUpItemDataStore {
    if (!DressUpItemDataStore.#instance) {
      throw new Error('Called DressUpItemDataStore.get() before it was initialized');
    }
    return DressUpItemDataStore.#instance;
  }

  private constructor() {
    for (let pose = Avatar.poseMinId; pose <= Avatar.poseMaxId; pose++) this.#wardrobe.add(new PoseItemData(pose));
    const page = pavrin.getGlobalPage();
    page.addPipeListener('shop.push.item', (_handle, push) => this.#followShop(push));
    page.addPipeListener('wardrobe.push.item', (_handle, push) => {
      if (push.action === 'sold') this.#removeSold(push.itemData);
    });
    page.addPipeListener('gift.push.item', (_handle, { itemData }) => this.createOrUpdateWardrobeItemData(itemData));
  }

  // Loading

  /** A refused list is not asked for again. */
  #loadCaches(): void {
    const page = pavrin.getGlobalPage();
    const fail = (_handle: unknown, { reason = '' }: { reason?: string }) =>
      handleError(`Could not load shop and wardrobe data! ${reason}`);
    let missing = 2;
    const finish = () => {
      if (--missing > 0) return;
      this.#isLoaded = true;
      for (const action of this.#waiting.splice(0)) attempt(action);
    };

    const isBoy = ClientContext.get().getClientData()?.getGender() === AvatarGender.BOY;
    page.pipeRequest(
      isBoy ? 'shop.items_boy.get' : 'shop.items_girl.get',
      {},
      (_handle, { sItems }) => {
        const fill = () => {
          this.#shop.fill(sItems);
          finish();
        };
        // Without the collections everything hangs among the others.
        ItemCollectionController.get().load().then(fill, fill).catch(reportError);
      },
      fail,
    );
    page.pipeRequest(
      'dressup.items.get',
      {},
      (_handle, { wItems }) => {
        for (const thing of wItems) this.createOrUpdateWardrobeItemData(thing);
        finish();
      },
      fail,
    );
  }

  /** Runs something once both lists are there. */
  addNotifyCallbackOnCacheReady(onReady: () => void): void {
    this.#load();
    if (this.#isLoaded) onReady();
    else this.#waiting.push(onReady);
  }

  // Asking

  getDataItems<Type extends AvatarItemType>(wanted: Wanted<Type>, callback: (items: Records[Type][]) => void): void {
    this.addNotifyCallbackOnCacheReady(() => {
      const { index = 0, itemCount } = wanted;
      const items = this.#list(wanted, index === 0) as readonly Records[Type][];
      callback(items.slice(index, itemCount ? index + itemCount : undefined));
    });
  }

  #list({ category, itemType, itemCollection }: Wanted<AvatarItemType>, isFirstPage: boolean) {
    if (itemType === SHOP_ITEM) return itemCollection ? this.#shop.list(itemCollection, category, isFirstPage) : [];
    if (isFirstPage) this.#wardrobe.hangUp([category]);
    return this.#wardrobe.list(category);
  }

  getDataItemById(id: Sid, itemType: AvatarItemType, callback: (item: DressUpItemData | undefined) => void): void {
    this.addNotifyCallbackOnCacheReady(() => callback(this.#find(id, itemType)));
  }

  /** In the order of the ids; what is not there is left out. */
  getDataItemsById(ids: readonly Sid[], callback: (items: WardrobeItemData[]) => void): void {
    this.addNotifyCallbackOnCacheReady(() => callback(ids.flatMap((id) => this.#wardrobe.get(id) ?? [])));
  }

  #find(id: Sid, itemType: AvatarItemType): DressUpItemData | undefined {
    return itemType === SHOP_ITEM ? this.#shop.get(id) : this.#wardrobe.get(id);
  }

  /** What has been bought or won, and not looked at yet. */
  getShoppingBagItems(): WardrobeItemData[] {
    return this.#wardrobe.inShoppingBag();
  }

  /** Whether the player has one of these, in this colour. */
  isShopItemInWardrobe(item: DressUpItemData): boolean {
    return this.owns(item.getAvatarItemId());
  }

  owns(aiid: number): boolean {
    return this.#wardrobe.owns(aiid);
  }

  // What the player gets

  createOrUpdateWardrobeItemData(thing: WardrobeThing): WardrobeItemData {
    if (thing.aiid === SHRINKING_ITEM) turnMeSmall();
    return this.#wardrobe.createOrUpdate(thing);
  }

  /** A gift has been unwrapped. */
  markItemVisible(uiid: number): void {
    const item = this.#wardrobe.get(uiid);
    if (!item) return;
    item.setVisibleInWardrobe();
    this.updateWardrobeCacheFromPending();
  }

  /** Hangs up what has been unpacked, marked as new. */
  updateWardrobeCacheFromPending(): void {
    for (const item of this.#wardrobe.hangUp()) {
      item.setIsNew(true);
      this.#tellAdded(item);
    }
  }

  // What the player parts with

  /** Throws something away. Lists lose it at once, and get it back if the server refuses. */
  removeWardrobeItemData(item: WardrobeItemData): void {
    this.#tellRemoved(item);
    item.setIsDeletedState(true);
    pavrin.getGlobalPage().pipeRequest(
      'wardrobe.item.delete',
      { uiid: item.getUniqueItemId() },
      () => this.#wardrobe.remove(item),
      () => {
        item.setIsDeletedState(false);
        this.#tellAdded(item);
        handleError('Unable to delete item');
      },
    );
  }

  #removeSold({ uiid }: WardrobeThing): void {
    const item = this.#wardrobe.get(uiid);
    if (!item) return;
    this.#tellRemoved(item);
    this.#wardrobe.remove(item);
  }

  /** An offer has ended without a buyer. */
  setNotForSale(uiid: number): void {
    const item = this.#wardrobe.get(uiid);
    item?.setIsForSale(false);
    item?.updateViews(DressUpUpdateType.DATA_UPDATE);
  }

  // What other players sell

  /** Fetches all of it anew. */
  load2ndHandShop(collection: ItemCollection, callback: () => void): void {
    pavrin.getGlobalPage().pipeRequest(
      'shop.2ndhand.get',
      {},
      (_handle, { u: offers }) => {
        this.#shop.fill2ndHand(collection, offers);
        callback();
      },
      (_handle, refusal) => console.warn('Could not load the second-hand shop', refusal),
    );
  }

  #followShop(push: Pushes['shop.push.item']): void {
    if (push.action === 'secondhand.added') {
      const item = this.#shop.add2ndHand(push.item);
      if (item) this.#tellMarket(item, (viewer) => viewer.updateAdded(item));
    } else if (push.action === 'secondhand.remove') {
      const item = this.#shop.remove2ndHand(push.uiid, push.cat as AvatarItemCategory);
      if (item) this.#tellMarket(item, (viewer) => viewer.updateRemoved(item));
    }
  }

  // Who shows it

  addView(category: AvatarItemCategory, viewer: ItemListViewer): void {
    this.#viewers.push({ category, viewer });
  }

  removeView(category: AvatarItemCategory, viewer: ItemListViewer): void {
    const at = this.#viewers.findIndex((one) => one.category === category && one.viewer === viewer);
    if (at >= 0) this.#viewers.splice(at, 1);
  }

  #viewersOf(item: DressUpItemData): ItemListViewer[] {
    return this.#viewers.filter(({ category }) => category === item.getCategory()).map(({ viewer }) => viewer);
  }

  #tellAdded(item: WardrobeItemData): void {
    for (const viewer of this.#viewersOf(item)) {
      if (viewer.getItemTypeViewed() === WARDROBE_ITEM) viewer.updateAdded(item);
    }
  }

  #tellRemoved(item: WardrobeItemData): void {
    for (const viewer of this.#viewersOf(item)) viewer.updateRemoved(item);
  }

  #tellMarket(item: ShopAvatarItemData, tell: (viewer: ItemListViewer) => void): void {
    for (const viewer of this.#viewersOf(item)) {
      if (viewer.getCurrentItemCollection()?.isFakeSecondHandShopCollection()) tell(viewer);
    }
  }

  /** For developers: who has forgotten to remove a view? */
  debugCheckViewsIntegrity(): void {
    for (const item of [...this.#shop.values(), ...this.#wardrobe.values()]) item.$checkViewIntegrity();
  }
}
