import type { PackedItems } from '../../../contract/packedItems.ts';
import { AvatarItem } from './AvatarItem.ts';
import { addToCategory, type CategoryMap, type LocalCatalogue } from './localCatalogue.ts';

/** The items that ship with the client, by id. They stay packed until somebody wears them. */
export class ItemResourceController implements LocalCatalogue {
  static readonly HIGHEST_LOCAL_AVATAR_ITEM_ID = 19_999;
  static readonly HIGHEST_AVATAR_CEPARAMS_ID = 19;

  readonly #items: PackedItems;

  constructor(items: PackedItems) {
    this.#items = items;
  }

  hasAvatarItem(aiid: number): boolean {
    return aiid <= ItemResourceController.HIGHEST_LOCAL_AVATAR_ITEM_ID;
  }

  getAvatarItem(aiid: number): AvatarItem | null {
    const record = this.#items.get(aiid);
    if (record) return AvatarItem.parseString(aiid, record);
    if (this.hasAvatarItem(aiid)) {
      console.log(`Unable to find aiid ${aiid} in ItemResourceController.avatarItemData`);
    } else {
      console.log(`We don't have item ${aiid}`);
    }
    return null;
  }

  getMaxAvatarItemCEparamsId(): number {
    return ItemResourceController.HIGHEST_AVATAR_CEPARAMS_ID;
  }

  /** Puts the ids of all items behind those that the map holds already. */
  addAvatarItemsToCategoryMap(categories: CategoryMap): void {
    for (const [aiid, category] of this.#items.categories()) addToCategory(categories, category, aiid);
  }
}
