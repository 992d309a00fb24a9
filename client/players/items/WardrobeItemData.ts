/*
 * Wraps the server's record of one owned thing, and adds what the client tracks itself: whether it
 * is new, deleted or for sale. The record's `visibleTs` decides where the thing belongs: 0 means
 * still packed, anything above means it may hang in the wardrobe. Views hear of new data and of
 * the deleted state; the other setters change the item silently.
 */
import { type AvatarItemCategory, AvatarItemType, DressUpUpdateType } from '../../../contract/codes/items.ts';
import type { WardrobeThing } from '../../../contract/items.ts';
import type { Sid } from '../../framework/lists/RowSequence.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { DressUpItemData } from './DressUpItemData.ts';

/** Something to wear that the player owns. */
export class WardrobeItemData extends DressUpItemData {
  #thing: WardrobeThing;
  #isDeleted = false;
  #isNew = false;
  #isForSale: boolean;

  constructor(thing: WardrobeThing) {
    super();
    this.#thing = thing;
    this.#isForSale = thing.isForSale ?? false;
  }

  updateData(thing: WardrobeThing): void {
    this.#thing = thing;
    // The sale flag follows the record again, so a value from setIsForSale lasts only until the
    // next update. The new and deleted flags are left as they are.
    this.#isForSale = thing.isForSale ?? false;
    this.updateViews(DressUpUpdateType.DATA_UPDATE);
  }

  getItemType(): AvatarItemType {
    return AvatarItemType.WARDROBE_ITEM;
  }

  override isWardrobeItem(): boolean {
    return true;
  }

  getSlistId(): Sid {
    return this.getUniqueItemId();
  }

  /** No two things have the same, whoever owns them. */
  getUniqueItemId(): number {
    return this.#thing.uiid;
  }

  getAvatarItemId(): number {
    return this.#thing.aiid;
  }

  getCategory(): AvatarItemCategory {
    return this.#thing.category;
  }

  getItemCollectionId(): number {
    return this.#thing.colId;
  }

  isGift(): boolean {
    return this.#thing.isGift;
  }

  isSapphireItem(): boolean {
    return this.#thing.sapphireItem;
  }

  // From the shop bag into the wardrobe

  getAddedToWardrobeTimeStamp(): number {
    return this.#thing.inTs;
  }

  getVisibleTimestamp(): number {
    return this.#thing.visibleTs;
  }

  isVisibleInWardrobe(): boolean {
    return this.getVisibleTimestamp() > 0;
  }

  /** Bought, and not looked at yet. A gift that nobody has opened is neither here nor there. */
  isInShoppingBag(): boolean {
    // With `visibleTs` 0, a bought thing is in the bag and a gift isn't; once `visibleTs` is set,
    // neither is.
    return !this.isVisibleInWardrobe() && !this.isGift();
  }

  setVisibleInWardrobe(): void {
    // Makes a copy, so the record passed in by the caller stays unchanged. The item doesn't move
    // between lists by this: WardrobeShelves.hangUp does that later.
    this.#thing = { ...this.#thing, visibleTs: RealmUtil.get().getServerTimeSecs() };
  }

  isNew(): boolean {
    return this.#isNew;
  }

  setIsNew(isNew: boolean): void {
    this.#isNew = isNew;
  }

  // Leaving it again

  isForSale(): boolean {
    return this.#isForSale;
  }

  setIsForSale(isForSale: boolean): void {
    this.#isForSale = isForSale;
  }

  getDeletedState(): boolean {
    return this.#isDeleted;
  }

  setIsDeletedState(isDeleted: boolean): void {
    this.#isDeleted = isDeleted;
    this.updateViews(DressUpUpdateType.DATA_UPDATE);
  }
}
