/*
 * Shows a button whose number follows a collection of shop items. Being a view of that collection,
 * it counts anew after each addition or removal, and a press goes to the caller unless a purchase
 * is running.
 */
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { wiggleElement } from '../../../framework/util/UiUtil.ts';
import type { CollectionView, DressUpItemCollection } from '../../../players/items/DressUpItemCollection.ts';
import type { ShopAvatarItemData } from '../../../players/items/ShopAvatarItemData.ts';

/** The basket with the number of things in it; a press leads to the checkout. Without anything in it, it is not there. */
export class CheckoutBag implements CollectionView<ShopAvatarItemData> {
  readonly #items: DressUpItemCollection<ShopAvatarItemData>;
  readonly #$button = $new('button', 'checkoutBag button button-reward button-icon hidden');
  readonly #$counter = $new('span', 'checkoutBag-unseenCounter counter');

  constructor($place: ElementSet, items: DressUpItemCollection<ShopAvatarItemData>, onPress: () => void) {
    this.#items = items;
    this.#$button.attr('aria-label', Lumt.get(1752)).append([...$new('i', 'icon icon-basket'), ...this.#$counter]);
    this.#$button.on('click', () => !this.#$button.attr('aria-busy') && onPress()).appendTo($place);
    items.addView(this);
  }

  /** What is in it is being bought. */
  setBusy(isBusy: boolean): void {
    // The press handler asks only whether the attribute has a value, so the string "false" would
    // block presses as well; hence null.
    this.#$button.attr('aria-busy', isBusy ? 'true' : null);
  }

  updateAdded(): void {
    this.#updateBagCounter();
  }

  updateRemoved(): void {
    this.#updateBagCounter();
  }

  #updateBagCounter(): void {
    // Taken from the collection rather than added up, so the number cannot drift. From 2 to 1 it
    // shows 1 and wiggles; at 0 the button hides without wiggling.
    const count = this.#items.getCollectionItems().length;
    this.#$counter.text(count);
    this.#$button.toggleClass('hidden', count === 0);
    if (count > 0) wiggleElement(this.#$counter);
  }
}
