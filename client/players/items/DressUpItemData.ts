import { AvatarItemCategory, DressUpUpdateType } from '../../../contract/codes/items.ts';
import type { Sid } from '../../framework/lists/RowSequence.ts';
import { type View, Views } from '../../framework/util/Views.ts';
import type { WearableItem } from './DressUpItemCollection.ts';

/** What nobody goes without: it can only be swapped. */
const BASIC: AvatarItemCategory[] = [AvatarItemCategory.BODIES, AvatarItemCategory.EYES, AvatarItemCategory.POSES];

/** Something to wear, wherever it hangs, and all who show it. One record stands in several lists at a time. */
export abstract class DressUpItemData implements WearableItem {
  readonly #views = new Views<DressUpUpdateType>();
  #isSelected = false;

  abstract getCategory(): AvatarItemCategory;
  /** What it is; others of the same kind have the same. */
  abstract getAvatarItemId(): number;
  /** Names it in lists. */
  abstract getSlistId(): Sid;

  isShopItem(): boolean {
    return false;
  }

  isWardrobeItem(): boolean {
    return false;
  }

  isPose(): boolean {
    return false;
  }

  isBasicItem(): boolean {
    return BASIC.includes(this.getCategory());
  }

  // Whether it is worn, or lies in the basket

  getSelectedState(): boolean {
    return this.#isSelected;
  }

  setIsSelectedState(isSelected: boolean): void {
    this.#isSelected = isSelected;
    this.updateViews(DressUpUpdateType.SELECTED_STATE);
  }

  resetDataItemState(): void {
    this.setIsSelectedState(false);
  }

  // Who shows it

  addView(view: View<DressUpUpdateType>): void {
    this.#views.add(view);
  }

  removeView(view: View<DressUpUpdateType>): void {
    this.#views.remove(view);
  }

  hasViews(): boolean {
    return !this.#views.isEmpty();
  }

  updateViews(type: DressUpUpdateType): void {
    this.#views.update(type);
  }

  $checkViewIntegrity(): void {
    this.#views.$checkIntegrity(this.constructor.name);
  }
}
