import { type RoomItemCategory, RoomItemType } from '../../../../contract/codes/items.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import type { Sid } from '../../../framework/lists/RowSequence.ts';
import { CategoryBar } from '../../../players/items/buttons/CategoryBar.ts';
import { RoomItemCache } from '../RoomItemCache.ts';
import { FURNITURE } from './categories.ts';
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
    this.#categories = new CategoryBar($new('div', 'categories').appendTo($content), FURNITURE, (pressed) => {
      this.#categories.setCounter(pressed, 0);
      this.#load(pressed);
    });
    for (const { value } of FURNITURE) {
      this.#categories.setCounter(value, RoomItemCache.get().getUnseenOwnedItemsForCategory(value));
    }
    this.#shelf = new ThingShelf($content, menu);
    this.#load(category);
  }

  getCategory(): RoomItemCategory {
    return this.#category;
  }

  #load(category: RoomItemCategory): void {
    this.#category = category;
    this.#categories.select(category);
    const wanted = { category, itemType: RoomItemType.OWNED_ITEM };
    this.#shelf.show((onLoaded) => RoomItemCache.get().getDataItems(wanted, onLoaded));
  }

  updateInUseState(): void {
    this.#shelf.updateInUseState();
  }

  removeThing(uriid: Sid): void {
    this.#shelf.remove(uriid);
  }

  destroy(): void {
    this.#categories.destroy();
    this.#shelf.destroy();
  }
}
