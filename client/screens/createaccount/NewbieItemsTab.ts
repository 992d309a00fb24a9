/*
 * Fills one shelf with the starter items of a single category and lets taps on its tiles change
 * what the outfit wears. The first show() that finds a gender builds a streaming list, which asks
 * the outfit's store for ten items at a time and makes a tile of each row. hide() only detaches
 * the shelf, while reset() drops list and tiles, so that the next show() builds them for the
 * figure chosen by then.
 */
import type { AvatarItemCategory } from '../../../contract/codes/items.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { SimpleListItem } from '../../framework/lists/SimpleListItem.ts';
import { SimpleStreamingList } from '../../framework/lists/SimpleStreamingList.ts';
import { EventUtil } from '../../framework/util/EventUtil.ts';
import type { NewbieItemData } from './NewbieItemData.ts';
import { NewbieItemView } from './NewbieItemView.ts';
import type { Outfit } from './Outfit.ts';

const PAGE = 10;
/** In px, with the gap between two tiles. */
const TILE_WIDTH = { phone: 77, others: 165 };

/** The shelf of one kind of thing. It is filled when somebody first looks at it. */
export class NewbieItemsTab {
  readonly #category: AvatarItemCategory;
  readonly #name: string;
  readonly #outfit: Outfit;
  readonly #$area: ElementSet;
  readonly #$shelf = $new('div', 'createaccount-shelf');
  readonly #tiles: NewbieItemView[] = [];
  #list: SimpleStreamingList<NewbieItemData> | undefined;

  constructor(category: AvatarItemCategory, name: string, outfit: Outfit, $area: ElementSet) {
    this.#category = category;
    this.#name = name;
    this.#outfit = outfit;
    this.#$area = $area;
    EventUtil.eatTouchClickWhenScrolling(this.#$shelf);
  }

  show(): void {
    this.#$area.append(this.#$shelf);
    // Kept over hide() and show(). If no gender was chosen yet, #makeList() gave undefined, and
    // the next show() tries again.
    this.#list ??= this.#makeList();
  }

  hide(): void {
    this.#$shelf.remove();
  }

  /** The other figure has other things. */
  reset(): void {
    this.#list?.destroy();
    this.#list = undefined;
    // splice(0) empties the array while handing its tiles over, so tile names count from 1 again.
    for (const tile of this.#tiles.splice(0)) tile.removeView();
    this.#$shelf.remove().empty();
  }

  #makeList(): SimpleStreamingList<NewbieItemData> | undefined {
    const gender = this.#outfit.getGender();
    if (!gender) return undefined;
    const { store, worn } = this.#outfit;
    const list = new SimpleStreamingList<NewbieItemData>(this.#$shelf, {
      itemSize: LayoutTarget.w320.isActive() ? TILE_WIDTH.phone : TILE_WIDTH.others,
      loadCount: PAGE,
      // Asked for 10, 7 items pass true as the second argument and 10 pass false.
      produce: (index, count, onSuccess) =>
        store.getDataItems(gender, this.#category, index, count, (items) => {
          const rows = items.map((item) => new SimpleListItem(item.getSlistId(), item));
          onSuccess(rows, items.length < count);
        }),
      decorate$: (row) => {
        // The number is read before the push below: the first tile ends in 1.
        const tile = new NewbieItemView(row.getItemData(), gender, `${this.#name} ${this.#tiles.length + 1}`, {
          onItemSelected: (item) => worn.addItemToCollection(item),
          onItemUnselected: (item) => worn.removeItemFromCollection(item),
        });
        this.#tiles.push(tile);
        return tile.$element;
      },
    });
    list.enableItemLoading();
    return list;
  }
}
