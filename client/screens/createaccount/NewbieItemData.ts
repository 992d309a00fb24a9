import { AvatarGender, AvatarItemCategory, DressUpUpdateType } from '../../../contract/codes/items.ts';
import type { StarterItem } from '../../../contract/createaccount.ts';
import { Views } from '../../framework/util/Views.ts';
import type { WearableItem } from '../shop/DressUpItemCollection.ts';

/** What nobody goes without: it can only be swapped. */
const BASIC: AvatarItemCategory[] = [AvatarItemCategory.BODIES, AvatarItemCategory.EYES, AvatarItemCategory.POSES];

/** Something that newcomers may put on. */
export class NewbieItemData implements WearableItem {
  readonly views = new Views<DressUpUpdateType>();
  readonly #record: StarterItem;
  #isSelected = false;

  constructor(record: StarterItem) {
    this.#record = record;
  }

  getAvatarItemId(): number {
    return this.#record.aiid;
  }

  getSlistId(): number {
    return this.#record.aiid;
  }

  getCategory(): AvatarItemCategory {
    return this.#record.category as AvatarItemCategory;
  }

  /** Those for both are offered to girls. */
  isFitForGirl(): boolean {
    return (this.#record.gender & AvatarGender.GIRL) !== 0;
  }

  isBasicItem(): boolean {
    return BASIC.includes(this.getCategory());
  }

  getSelectedState(): boolean {
    return this.#isSelected;
  }

  setIsSelectedState(isSelected: boolean): void {
    this.#isSelected = isSelected;
    this.views.update(DressUpUpdateType.SELECTED_STATE);
  }

  resetDataItemState(): void {
    this.setIsSelectedState(false);
  }
}
