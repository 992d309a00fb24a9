/*
 * Shows one row of tiles for a category and loads it page by page as the row is scrolled.
 * getSubCategory tears down the former row, registers with the item store as a viewer and builds a
 * streaming list, whose callbacks fetch the data and make or drop the tiles. The category, the
 * list and the tile map belong together and closeView resets all three, so it runs before a new
 * row and has to be called when the owner is done. In between, the store pushes single additions
 * and removals into the current list.
 */
import type { AvatarItemCategory, AvatarItemType } from '../../../../contract/codes/items.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import type { Sid } from '../../../framework/lists/RowSequence.ts';
import { SimpleListItem } from '../../../framework/lists/SimpleListItem.ts';
import { SimpleStreamingList } from '../../../framework/lists/SimpleStreamingList.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { EventUtil } from '../../../framework/util/EventUtil.ts';
import type { DressUpItemData } from '../../../players/items/DressUpItemData.ts';
import { DressUpItemDataStore, type ItemListViewer } from '../../../players/items/DressUpItemDataStore.ts';
import type { ItemCollection } from '../../../players/items/ItemCollection.ts';

const PAGE = 20;
/** Free px before the first tile. */
const HEAD = 20;

/** In px, with the gap between two tiles. */
export function getItemWidth(): number {
  // The narrow layout is asked first, so it gives 82 even if the browser target is active as well;
  // with neither active the width is 165.
  if (LayoutTarget.w320.isActive()) return 82;
  return LayoutTarget.browser.isActive() ? 125 : 165;
}

/** What stands in one place of the list, for as long as somebody may see it. */
export interface Tile {
  $element: ElementSet;
  removeView(): void;
}

/** The row of tiles: one category of the shop, or of the wardrobe. */
export class DressUpItemCollectionView<Item extends DressUpItemData> implements ItemListViewer {
  readonly #itemType: AvatarItemType;
  readonly #$list: ElementSet;
  readonly #makeTile: (item: Item) => Tile;
  #category: AvatarItemCategory | undefined;
  #collection: ItemCollection | null = null;
  #list: SimpleStreamingList<Item> | undefined;
  /**
   * Keyed by the row's id, because unloading gets only the row and has to find its tile again.
   */
  readonly #tiles = new Map<Sid, Tile>();

  constructor($list: ElementSet, itemType: AvatarItemType, makeTile: (item: Item) => Tile) {
    this.#$list = $list;
    this.#itemType = itemType;
    this.#makeTile = makeTile;
    EventUtil.eatTouchClickWhenScrolling($list);
  }

  getItemTypeViewed(): AvatarItemType {
    return this.#itemType;
  }

  getCurrentItemCollection(): ItemCollection | null {
    return this.#collection;
  }

  getCurrentViewedCategory(): AvatarItemCategory | undefined {
    return this.#category;
  }

  /** The things are still on their way. */
  setLoading(): void {
    this.closeView();
    this.#$list.append($new('p', 'please-wait', Lumt.get(3420)));
  }

  getSubCategory(category: AvatarItemCategory, itemCollection: ItemCollection | null = null): void {
    this.closeView();
    this.#category = category;
    this.#collection = itemCollection;
    const store = DressUpItemDataStore.get();
    store.addView(category, this);
    const itemType = this.#itemType;
    const list = new SimpleStreamingList<Item>(this.#$list, {
      loadCount: PAGE,
      itemSize: getItemWidth(),
      $static: $new('div'),
      staticSize: HEAD,
      // If 20 things are wanted and 13 come, the second argument of onSuccess is true; a full 20
      // makes it false.
      produce: (index, itemCount, onSuccess) =>
        store.getDataItems({ category, itemType, itemCollection, index, itemCount }, (items) => {
          if (this.#list !== list) return; // another category is shown by now
          onSuccess(
            items.map((item) => new SimpleListItem(item.getSlistId(), item as DressUpItemData as Item)),
            items.length < itemCount,
          );
        }),
      // Tiles come and go with their place: a long row leaves no more pictures than a short one.
      decorate$: () => $new('div', 'dressUp-item-place'),
      onItemLoadCallback: (row, $place) => {
        const tile = this.#makeTile(row.getItemData());
        this.#tiles.set(row.getSid(), tile);
        $place.append(tile.$element);
      },
      onItemUnloadCallback: (row) => this.#removeTile(row.getSid()),
    });
    // Has to be set before loading starts: produce compares this field with its own list and would
    // drop an answer that came at once.
    this.#list = list;
    list.enableItemLoading();
  }

  #removeTile(sid: Sid): void {
    const tile = this.#tiles.get(sid);
    // The entry goes before the tile is closed, so a second call for the same row finds nothing
    // and does no harm.
    this.#tiles.delete(sid);
    tile?.removeView();
    tile?.$element.remove();
  }

  closeView(): void {
    // Needs the category that was registered, so it comes before the field is cleared.
    if (this.#category !== undefined) DressUpItemDataStore.get().removeView(this.#category, this);
    this.#category = undefined;
    this.#list?.destroy();
    this.#list = undefined;
    // Clears whatever tiles are still in the map once the list is gone. Deleting the current key
    // while walking a Map is allowed.
    for (const sid of this.#tiles.keys()) this.#removeTile(sid);
    this.#$list.empty();
  }

  // What the store tells

  updateAdded(item: DressUpItemData): void {
    this.#list?.addItemHead(new SimpleListItem(item.getSlistId(), item as Item));
  }

  updateRemoved(item: DressUpItemData): void {
    this.#list?.removeItem(item.getSlistId());
  }
}
