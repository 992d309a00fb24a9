import type { AvatarItemCategory } from '../../../contract/codes/items.ts';
import { AvatarItemCategory as Category } from '../../../contract/codes/items.ts';
import type { Sid } from '../../framework/lists/RowSequence.ts';
import { showAlert } from '../../framework/dialogs/showAlert.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { ViewList } from '../../framework/util/Views.ts';

/** Something that can be worn: of the shop, of the wardrobe, or of those for newcomers. */
export interface WearableItem {
  getCategory(): AvatarItemCategory;
  getSlistId(): Sid;
  setIsSelectedState(isSelected: boolean): void;
  resetDataItemState(): void;
}

/** Hears how the items change. `onlyThisItem` where an item was put beside its like, or was taken from there. */
export interface CollectionView<Item> {
  updateAdded?(item: Item, onlyThisItem: boolean): void;
  updateRemoved?(item: Item, position: number, onlyThisItem: boolean): void;
  updateReplaced?(oldItem: Item, newItem: Item, position: number): void;
  updateReset?(): void;
}

/** How many of a kind can be worn beside each other. */
const MOST = 3;
const ONLY_ONE: AvatarItemCategory[] = [
  Category.GLASSES,
  Category.LIPSTICK,
  Category.EYE_CONTACTS,
  Category.BODIES,
  Category.EYES,
  Category.POSES,
];

/** What somebody wears, or has in the basket, in the order in which it was put there. */
export class DressUpItemCollection<Item extends WearableItem = WearableItem> {
  #items: Item[] = [];
  readonly #views = new ViewList<CollectionView<Item>>();

  addView(view: CollectionView<Item>): void {
    this.#views.add(view);
  }

  removeView(view: CollectionView<Item>): void {
    this.#views.remove(view);
  }

  closeViews(): void {
    this.#views.clear();
  }

  /** Something else altogether: nothing of the old is left. */
  resetItemCollection(items: readonly Item[]): void {
    for (const item of this.#items) item.resetDataItemState();
    this.#items = [...items];
    for (const item of this.#items) item.setIsSelectedState(true);
    this.#views.tell((view) => view.updateReset?.());
  }

  /** Takes the place of all others of its kind, or with `onlyThisItem` joins them, where there is room. */
  addItemToCollection(item: Item, onlyThisItem = false): void {
    item.setIsSelectedState(true);
    if (!onlyThisItem) this.#replaceLike(item);
    else if (!this.#hasRoomFor(item)) {
      item.setIsSelectedState(false);
      showAlert(Lumt.get(3374));
      return;
    }
    this.#items.push(item);
    this.#views.tell((view) => view.updateAdded?.(item, onlyThisItem));
  }

  /** Takes an item off; where it is not worn, and unless `onlyThisItem`, the first one of its kind in its place. */
  removeItemFromCollection(item: Item, onlyThisItem = false): void {
    const isSame = (other: Item) => other.getSlistId() === item.getSlistId();
    const isLike = (other: Item) => !onlyThisItem && other.getCategory() === item.getCategory();
    const found = this.#items.find(isSame) ?? this.#items.find(isLike);
    if (found) {
      const position = this.#items.indexOf(found);
      this.#items.splice(position, 1);
      if (found !== item) found.resetDataItemState();
      this.#views.tell((view) => view.updateRemoved?.(found, position, onlyThisItem));
    }
    item.resetDataItemState();
  }

  removeAllItemsFromCollection(): void {
    for (let position = this.#items.length - 1; position >= 0; position--) {
      const item = this.#items.pop();
      if (!item) return;
      this.#views.tell((view) => view.updateRemoved?.(item, position, false));
      item.resetDataItemState();
    }
  }

  getItemFromCategoryIfExists(category: AvatarItemCategory): Item | undefined {
    return this.#items.find((item) => item.getCategory() === category);
  }

  /** Changes with the collection: copy it to keep it. */
  getCollectionItems(): readonly Item[] {
    return this.#items;
  }

  isEmpty(): boolean {
    return this.#items.length === 0;
  }

  #hasRoomFor(item: Item): boolean {
    const category = item.getCategory();
    const worn = this.#items.filter((other) => other.getCategory() === category).length;
    return worn < (ONLY_ONE.includes(category) ? 1 : MOST);
  }

  #replaceLike(item: Item): void {
    for (let position = 0; position < this.#items.length;) {
      const old = this.#items[position];
      if (old?.getCategory() !== item.getCategory()) {
        position++;
        continue;
      }
      if (old !== item) old.resetDataItemState();
      this.#views.tell((view) => view.updateReplaced?.(old, item, position));
      this.#items.splice(position, 1);
    }
  }
}
