/*
 * Merges the worn things and the shop basket into one back-to-front order and keeps it up to date
 * by listening to both collections. Each of their reports edits the order, and then the listeners
 * are told. A worn thing that makes way for one from the basket is remembered by category, so that
 * it can return later. The thing put on last, or one chosen by category, is the active one that
 * the two move methods shift.
 */
import { type AvatarItemCategory, ItemLayerMoveState } from '../../../contract/codes/items.ts';
import type { CollectionView, DressUpItemCollection } from './DressUpItemCollection.ts';
import type { DressUpItemData } from './DressUpItemData.ts';
import type { ShopAvatarItemData } from './ShopAvatarItemData.ts';
import type { WardrobeItemData } from './WardrobeItemData.ts';

type Worn = DressUpItemCollection<WardrobeItemData>;
type Basket = DressUpItemCollection<ShopAvatarItemData>;

/**
 * Compares list ids, not objects, so two records with the same id count as the same thing.
 */
const isSame = (one: DressUpItemData) => (other: DressUpItemData) => other.getSlistId() === one.getSlistId();
const isOf = (category: AvatarItemCategory) => (item: DressUpItemData) => item.getCategory() === category;

/**
 * What the figure shows, in the order in which it wears it: what comes later lies in front. What is tried on in the shop
 * takes the place of what is worn of its kind, and gives it back.
 */
export class DressUpItemLayering {
  readonly #worn: Worn;
  readonly #basket: Basket | undefined;
  /**
   * Back to front. Some changes edit this array in place and others put a new one here, so a
   * reference held outside may stop following.
   */
  #order: DressUpItemData[] = [];
  /** What something from the basket has displaced, by category. */
  readonly #displaced = new Map<AvatarItemCategory, DressUpItemData>();
  /** What the two buttons move. */
  #active: DressUpItemData | undefined;
  #views: (() => void)[] = [];

  static createDressUpItemLayeringForShop(basket: Basket, worn: Worn): DressUpItemLayering {
    return new DressUpItemLayering(worn, basket);
  }

  static createDressUpItemLayeringForWardrobe(worn: Worn): DressUpItemLayering {
    return new DressUpItemLayering(worn);
  }

  private constructor(worn: Worn, basket?: Basket) {
    this.#worn = worn;
    this.#basket = basket;
    worn.addView(this.#followWorn());
    basket?.addView(this.#followBasket());
    this.reload();
  }

  /** Takes both lists anew. */
  reload(): void {
    this.#displaced.clear();
    // Basket things go behind the worn ones in the array, and thus lie in front on the figure.
    this.#order = [...this.#worn.getCollectionItems(), ...(this.#basket?.getCollectionItems() ?? [])];
    this.#tell();
  }

  /** Changes with the figure: copy it to keep it. */
  getCollection(): readonly DressUpItemData[] {
    return this.#order;
  }

  addView(onChange: () => void): void {
    this.#views.push(onChange);
  }

  closeViews(): void {
    // Drops only the listeners of this layering; it goes on following the two collections.
    this.#views = [];
  }

  #tell(): void {
    // Goes through a copy, so a listener added during the round is first called in the next one.
    for (const onChange of this.#views.slice()) onChange();
  }

  // Forward and back

  getLayerMoveState(item: DressUpItemData): ItemLayerMoveState {
    const at = this.#order.findIndex(isSame(item));
    // Something that is not on the figure cannot move. Of three things, the one at 0 gets RIGHT,
    // at 1 BOTH and at 2 LEFT.
    if (at < 0) return ItemLayerMoveState.NONE;
    const canGoBack = at > 0;
    const canComeForward = at < this.#order.length - 1;
    if (canGoBack && canComeForward) return ItemLayerMoveState.BOTH;
    if (canGoBack) return ItemLayerMoveState.LEFT;
    return canComeForward ? ItemLayerMoveState.RIGHT : ItemLayerMoveState.NONE;
  }

  moveItemLeftOneLayer(): ItemLayerMoveState {
    return this.#move(-1);
  }

  moveItemRightOneLayer(): ItemLayerMoveState {
    return this.#move(1);
  }

  setActiveItemFromShop(category: AvatarItemCategory): ItemLayerMoveState {
    return this.#activate(this.#basket?.getItemFromCategoryIfExists(category));
  }

  setActiveItemFromWardrobe(category: AvatarItemCategory): ItemLayerMoveState {
    return this.#activate(this.#worn.getItemFromCategoryIfExists(category));
  }

  #activate(item: DressUpItemData | undefined): ItemLayerMoveState {
    // Without a thing of that category the former active one stays active.
    if (!item) return ItemLayerMoveState.NONE;
    this.#active = item;
    return this.getLayerMoveState(item);
  }

  #move(places: -1 | 1): ItemLayerMoveState {
    if (!this.#active) return ItemLayerMoveState.NONE;
    const from = this.#order.findIndex(isSame(this.#active));
    let to = from + places;
    // In [100, pose, 20], moving 20 left passes over the pose at 1 and swaps with 100, giving [20,
    // pose, 100].
    while (this.#order[to]?.isPose()) to += places; // nobody would see the step
    const [item, neighbour] = [this.#order[from], this.#order[to]];
    // At either end there is no neighbour, and an active thing that has been taken off is not
    // found; the order then stays as it is, though listeners are still told.
    if (item && neighbour) {
      this.#order[from] = neighbour;
      this.#order[to] = item;
    }
    this.#tell();
    return this.getLayerMoveState(this.#active);
  }

  // What happens in the two lists

  #followBasket(): CollectionView<ShopAvatarItemData> {
    return {
      updateAdded: (item) => {
        const category = item.getCategory();
        // Has to be looked up before `#putInFront` filters the category out. When one basket thing
        // follows another, no worn thing is found and the earlier entry stays, so the worn one can
        // still come back.
        const displaced = this.#order.findLast((other) => isOf(category)(other) && other.isWardrobeItem());
        if (displaced) this.#displaced.set(category, displaced);
        this.#putInFront(item, true);
      },
      updateRemoved: (item) => {
        const category = item.getCategory();
        const at = this.#order.findIndex(isOf(category));
        const displaced = this.#displaced.get(category);
        this.#displaced.delete(category);
        // The displaced thing takes over the very position of the removed one; with nothing
        // displaced, the gap closes.
        if (at >= 0) this.#order.splice(at, 1, ...(displaced ? [displaced] : []));
        this.#tell();
      },
      updateReplaced: (old, item) => {
        // The collection reports the replacement first and the addition right after, which then
        // moves the new thing to the front.
        const at = this.#order.findIndex(isOf(old.getCategory()));
        if (at >= 0) this.#order[at] = item;
        this.#tell();
      },
      updateReset: () => this.reload(),
    };
  }

  #followWorn(): CollectionView<WardrobeItemData> {
    return {
      updateAdded: (item, onlyThisItem) => {
        // Once the worn thing has been replaced, the remembered one must not return when the
        // basket is emptied. Worn beside its like, it leaves the memory alone.
        if (!onlyThisItem) this.#displaced.delete(item.getCategory());
        this.#putInFront(item, !onlyThisItem);
      },
      updateRemoved: (item) => {
        // What is taken off for good must not come back from the memory. If it was displaced at
        // the time, it is not in the order and only the memory changes.
        this.#displaced.delete(item.getCategory());
        const at = this.#order.findIndex(isSame(item));
        if (at >= 0) this.#order.splice(at, 1);
        this.#tell();
      },
      updateReplaced: (old, item) => {
        this.#displaced.delete(old.getCategory());
        // Puts the new thing in place of each of its kind, so it may stand there twice for a
        // moment: [11, 100, 10] becomes [12, 100, 12]. The addition that follows leaves [100, 12].
        this.#order = this.#order.map((other) => (isOf(old.getCategory())(other) ? item : other));
        this.#tell();
      },
      updateReset: () => this.reload(),
    };
  }

  #putInFront(item: DressUpItemData, replacesLike: boolean): void {
    // With `replacesLike` everything of the category goes, whether worn or from the basket,
    // including the item itself if it is already there, so it ends up in the order once.
    const others = replacesLike ? this.#order.filter((other) => !isOf(item.getCategory())(other)) : this.#order;
    this.#order = [...others, item];
    this.#active = item;
    this.#tell();
  }
}
