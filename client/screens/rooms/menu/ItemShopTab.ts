/*
 * Runs the shop tab: a category and a collection together decide what the shelf shows. The first
 * load asks for a category without a collection; its answer builds the collection buttons, and
 * from then on a press on either row leads back to `#load`. Second-hand offers take one step more,
 * as they are fetched before the collection is opened. `#category` and `#collection` hold the
 * current choice, and answers that come late are checked against the state of the tab.
 */
import { type RoomItemCategory, RoomItemType } from '../../../../contract/codes/items.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import type { Sid } from '../../../framework/lists/RowSequence.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { CategoryBar } from '../../../players/items/buttons/CategoryBar.ts';
import { CollectionButtons } from '../../../players/items/buttons/CollectionButtons.ts';
import { ALL, type ItemCollection, SECOND_HAND } from '../../../players/items/ItemCollection.ts';
import { ItemCollectionController } from '../../../players/items/ItemCollectionController.ts';
import { greetFrom } from '../../../players/items/openAdvert.ts';
import { RoomItemCache } from '../RoomItemCache.ts';
import { FURNITURE } from './categories.ts';
import { FilterButton } from './FilterButton.ts';
import type { RoomMenuController } from './RoomMenuController.ts';
import type { TabContent } from './TabContent.ts';
import { ThingShelf } from './ThingShelf.ts';

/** The shop for rooms: all that it has, what other players sell, and its collections. */
export class ItemShopTab implements TabContent {
  readonly #$collections: ElementSet;
  /**
   * This bar comes from the players' item buttons and is not the `CategoryBar` of this folder,
   * whose methods have other names.
   */
  readonly #categories: CategoryBar<RoomItemCategory>;
  readonly #shelf: ThingShelf;
  readonly #filters: FilterButton;
  /** Chosen once the collections are there. */
  readonly #firstCollection: number;
  /**
   * Missing until the first things have arrived, which is also how `#load` knows that the
   * collections are still to be shown.
   */
  #buttons: CollectionButtons | undefined;
  /**
   * Until it is set, `#load` asks with null.
   */
  #collection: ItemCollection | undefined;
  #category: RoomItemCategory;
  /**
   * Turned off by `destroy`. Requests to the cache are not called back, so their answers look here
   * before they touch shelf or buttons.
   */
  #isOpen = true;

  constructor($content: ElementSet, menu: RoomMenuController, category: RoomItemCategory, collectionId: number) {
    this.#category = category;
    this.#firstCollection = collectionId;
    this.#$collections = $new('div', 'room-item-collections').appendTo($content);
    this.#categories = new CategoryBar($new('div', 'categories').appendTo($content), FURNITURE, (pressed) =>
      this.#load(pressed),
    );
    this.#shelf = new ThingShelf($content, menu);
    this.#filters = new FilterButton({
      wishes: ClientContext.get().getRoomShopFilterPreference(),
      // The category is read when the wishes change, not when the tab is built, so the player
      // comes back to the one they were looking at.
      onChanged: () => menu.loadItemShop(this.#category, SECOND_HAND),
    });
    this.#load(category);
  }

  getCategory(): RoomItemCategory {
    return this.#category;
  }

  #load(category: RoomItemCategory): void {
    this.#category = category;
    this.#categories.select(category);
    const wanted = { category, itemType: RoomItemType.SHOP_ITEM, itemCollection: this.#collection ?? null };
    this.#shelf.show((onThings) =>
      RoomItemCache.get().getDataItems(wanted, (things) => {
        if (!this.#isOpen) return;
        onThings(things);
        if (!this.#buttons) this.#showCollections();
      }),
    );
  }

  // Collections

  /** They know what they hold only when the whole shop has come. */
  #showCollections(): void {
    // Must be set before `#choose`, which selects on these buttons and may load again. The answer
    // to that load would otherwise build a second row.
    this.#buttons = new CollectionButtons(this.#$collections, (pressed) => this.#choose(pressed), 'rooms');
    for (const { value } of FURNITURE) {
      this.#categories.setCounter(value, RoomItemCache.get().doesCategoryHaveNewItems(value) ? '!' : '');
    }
    const collections = ItemCollectionController.get();
    const wanted = collections.getItemCollectionOrNull(this.#firstCollection);
    // An unknown id gives null and ends like ALL: the things already on the shelf stay, without
    // another load, and only the empty categories are hidden.
    if (wanted && this.#firstCollection !== ALL) {
      this.#choose(wanted);
      return;
    }
    this.#collection = collections.getAllCollection();
    this.#hideEmptyCategories(this.#collection);
    this.#buttons.select(wanted);
  }

  #choose(collection: ItemCollection): void {
    this.#collection = collection;
    this.#buttons?.select(collection);
    // The filters belong to the offers of other players, so each choice shows or hides them anew.
    const isSecondHand = collection.isFakeSecondHandShopCollection();
    this.#filters.toggle(isSecondHand);
    if (!isSecondHand) {
      this.#open(collection);
      greetFrom(collection);
      return;
    }
    RoomItemCache.get().load2ndHandShop(collection, () => {
      // The player may have pressed another collection while the offers were on their way. Without
      // the comparison, the late answer would throw them back to second hand.
      if (this.#isOpen && this.#collection === collection) this.#open(collection);
    });
  }

  /** At the category that was shown last, or the first in which the collection has something. */
  #open(collection: ItemCollection): void {
    this.#hideEmptyCategories(collection);
    const hasCategory = collection.hasRoomItemsInCategory(this.#category);
    // A collection with nothing in it has no first category either; then the current one stays, so
    // `#load` still gets a category.
    this.#load(hasCategory ? this.#category : collection.getFirstRoomItemCategoryWithItems() || this.#category);
  }

  #hideEmptyCategories(collection: ItemCollection): void {
    for (const { value } of FURNITURE) this.#categories.setHidden(value, !collection.hasRoomItemsInCategory(value));
  }

  removeThing(uiid: Sid): void {
    this.#shelf.remove(uiid);
  }

  /**
   * `#isOpen` falls first, and `#buttons` may still be missing if the tab goes before its first
   * things came.
   */
  destroy(): void {
    this.#isOpen = false;
    this.#filters.destroy();
    this.#buttons?.destroy();
    this.#categories.destroy();
    this.#shelf.destroy();
  }
}
