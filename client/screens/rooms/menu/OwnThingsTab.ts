import { type RoomItemCategory, RoomItemType } from '../../../../contract/codes/items.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { RoomItemCache } from '../RoomItemCache.ts';
import { FURNITURE } from './categories.ts';
import { CategoryBar } from './CategoryBar.ts';
import type { RoomMenuController } from './RoomMenuController.ts';
import type { TabContent } from './TabContent.ts';
import { ThingShelf } from './ThingShelf.ts';

/** What the player has for their room. A counter tells where something new lies. */
export class OwnThingsTab implements TabContent {
  readonly #categories: CategoryBar<RoomItemCategory>;
  readonly #shelf: ThingShelf;
  #category: RoomItemCategory;

  constructor($content: ElementSet, menu: RoomMenuController, category: RoomItemCategory) {
    this.#category = category;
    this.#categories = new CategoryBar($content, FURNITURE, (pressed) => {
      this.#categories.mark(pressed, 0);
      this.#load(pressed);
    });
    for (const { value } of FURNITURE) {
      this.#categories.mark(value, RoomItemCache.get().getUnseenOwnedItemsForCategory(value));
    }
    this.#shelf = new ThingShelf($content, menu);
    this.#load(category);
  }

  getCategory(): RoomItemCategory {
    return this.#category;
  }

  #load(category: RoomItemCategory): void {
    this.#category = category;
    this.#categories.choose(category);
    const wanted = { category, itemType: RoomItemType.OWNED_ITEM };
    this.#shelf.show((onLoaded) => RoomItemCache.get().getDataItems(wanted, onLoaded));
  }

  updateInUseState(): void {
    this.#shelf.updateInUseState();
  }

  destroy(): void {
    this.#categories.destroy();
    this.#shelf.destroy();
  }
}
