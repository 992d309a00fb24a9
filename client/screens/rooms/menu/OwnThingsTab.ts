/*
 * Fills a tab of the menu with the room things a player owns, one category at a time. The first
 * category and each later press go through #load, which remembers the category, selects it in the
 * bar and has the shelf ask RoomItemCache for what belongs there. The tab is also registered as a
 * view of that cache: what comes, goes or moves is passed on to the shelf, or to a counter if it
 * lies in another category.
 */
import { type RoomItemCategory, RoomItemType } from '../../../../contract/codes/items.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import type { OwnView } from '../../../framework/util/Views.ts';
import { CategoryBar } from '../../../players/items/buttons/CategoryBar.ts';
import type { OwnedRoomItemData } from '../OwnedRoomItemData.ts';
import { RoomItemCache } from '../RoomItemCache.ts';
import { FURNITURE } from './categories.ts';
import type { RoomMenuController } from './RoomMenuController.ts';
import type { TabContent } from './TabContent.ts';
import { ThingShelf } from './ThingShelf.ts';

/** What the player has for their room. A counter tells where something new lies. */
export class OwnThingsTab implements TabContent, OwnView<OwnedRoomItemData> {
  readonly #categories: CategoryBar<RoomItemCategory>;
  readonly #shelf: ThingShelf;
  #category: RoomItemCategory;

  constructor($content: ElementSet, menu: RoomMenuController, category: RoomItemCategory) {
    this.#category = category;
    this.#categories = new CategoryBar($new('div', 'categories').appendTo($content), FURNITURE, (pressed) => {
      // What was unseen in this category is about to be shown, so its counter goes to zero.
      this.#categories.setCounter(pressed, 0);
      this.#load(pressed);
    });
    for (const { value } of FURNITURE) {
      this.#categories.setCounter(value, RoomItemCache.get().getUnseenOwnedItemsForCategory(value));
    }
    this.#shelf = new ThingShelf($content, menu);
    RoomItemCache.get().addOwnView(this);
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

  thingCame(item: OwnedRoomItemData): void {
    const category = item.getCategory();
    // The shelf holds the open category alone. For another one the count is read afresh from the
    // cache, not raised by one, so it can't drift from what the cache knows.
    if (category === this.#category) this.#shelf.addFirst(item);
    else this.#categories.setCounter(category, RoomItemCache.get().getUnseenOwnedItemsForCategory(category));
  }

  thingGone(item: OwnedRoomItemData): void {
    this.#shelf.remove(item.getSlistId());
  }

  thingMoved(item: OwnedRoomItemData): void {
    this.#shelf.showPlace(item);
  }

  destroy(): void {
    // Leaves the cache first, so that no news reaches a shelf that has been destroyed.
    RoomItemCache.get().removeOwnView(this);
    this.#categories.destroy();
    this.#shelf.destroy();
  }
}
