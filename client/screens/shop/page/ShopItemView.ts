/*
 * Builds the tile of one offer, with picture, price, seller or remaining time, and keeps it in
 * step with the item. The tile registers as a view of its item; updateView then redraws only what
 * the kind of update calls for, until removeView ends this. The selected state belongs to the item
 * and the basket, not to the tile, which passes each change on to the basket it was given. At the
 * checkout the same tile shows no selection, ribbon or timer and has a remove button instead of
 * being pressable.
 */
import { DressUpUpdateType } from '../../../../contract/codes/items.ts';
import { showConfirm } from '../../../framework/dialogs/showConfirm.ts';
import { $new, type Elements, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { cssAddress } from '../../../framework/dom/safeText.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { cdnWrapUrl } from '../../../framework/start/cdnWrapUrl.ts';
import { isRepeated } from '../../../framework/environment/DoublePress.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import { formatTimeUntil } from '../../../framework/util/timeTexts.ts';
import type { View } from '../../../framework/util/Views.ts';
import { AccountDataStore } from '../../../players/accounts/AccountDataStore.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { DressUpItemDataStore } from '../../../players/items/DressUpItemDataStore.ts';
import type { ShopAvatarItemData } from '../../../players/items/ShopAvatarItemData.ts';
import { markOfCollection, paintItem } from './ItemPicture.ts';

/** Delay in ms before the figure changes, so that the tile answers the finger first. */
const CHANGE_DELAY = 10;

/** Where things go that somebody tries on. */
export interface Basket {
  addItemToBasket(item: ShopAvatarItemData): void;
  removeItemFromBasket(item: ShopAvatarItemData): void;
}

/** Something that the shop offers, or another player. In the shop a press tries it on; at the checkout it can be taken out. */
export class ShopItemView implements View<DressUpUpdateType> {
  readonly $element = $new('div', 'dressUp-shopItemView');
  readonly #$card: ElementSet;
  readonly #$price = $new('span', 'dressUp-shopItemView-price number');
  readonly #$below = $new('span', 'dressUp-shopItemView-timebar');
  readonly #item: ShopAvatarItemData;
  readonly #basket: Basket;
  readonly #isAtCheckout: boolean;
  /**
   * Set at the start and by ITEM_OWNED; it never goes back to false.
   */
  #isOwned: boolean;

  static createForItemList(item: ShopAvatarItemData, basket: Basket): ShopItemView {
    return new ShopItemView(item, basket, false);
  }

  static createForCheckoutOverlay(item: ShopAvatarItemData, basket: Basket): ShopItemView {
    return new ShopItemView(item, basket, true);
  }

  private constructor(item: ShopAvatarItemData, basket: Basket, isAtCheckout: boolean) {
    this.#item = item;
    this.#basket = basket;
    this.#isAtCheckout = isAtCheckout;
    // Needs the item field set above, which the getter reads. The player's own offer starts
    // without the stamp, whatever the wardrobe holds.
    this.#isOwned = !this.#isOwnOffer && DressUpItemDataStore.get().isShopItemInWardrobe(item);
    this.#$card = $new(isAtCheckout ? 'div' : 'button', 'dressUp-item card');
    if (!item.isVisibleInShop()) {
      this.$element.addClass('hidden'); // it came or went a moment ago
      // Such a tile stays empty and hidden: it isn't registered with the item, so no update brings
      // it back.
      return;
    }
    // Spreading turns each set into its elements; an item without a collection sign simply adds
    // none.
    this.#$card.append([...paintItem(item), ...markOfCollection(item.getItemCollectionId()), ...this.#$price]);
    this.$element.append([...this.#$card, ...this.#$below]);
    this.#showPrice();
    this.#showSeller();
    item.addView(this);
    this.#decorate();
    this.#showTime();
    if (isAtCheckout) this.#addRemoveButton();
    else this.#$card.on('click', (event) => !isRepeated(event) && this.#press());
  }

  get #isOwnOffer(): boolean {
    // The seller is read only once the item is known to be second-hand; other offers are never the
    // player's own.
    return this.#item.is2ndHandShopItem() && ClientContext.get().isOwnAccount(this.#item.get2ndHandShopInfo()[0]);
  }

  $getInactiveView(): Elements {
    return this.$element.isInDom() ? null : this.$element;
  }

  removeView(): void {
    this.#item.removeView(this);
  }

  updateView(type: DressUpUpdateType): void {
    // Only sets the flag. The second chain then falls through to #decorate, which puts the stamp
    // on.
    if (type === DressUpUpdateType.ITEM_OWNED) this.#isOwned = true;
    if (type === DressUpUpdateType.TIMER_UPDATE) this.#showTime();
    else if (type === DressUpUpdateType.REMOVED) this.#vanish();
    else this.#decorate();
  }

  // Looks

  #showPrice(): void {
    const prices = { diamond: this.#item.getDiamondPrice(), sapphire: this.#item.getSapphirePrice() };
    for (const [currency, price] of Object.entries(prices)) {
      // A currency with price 0 is left out: 5 diamonds and 0 sapphires show one icon and a 5. It
      // appends without clearing, so it may run only once for each tile.
      if (price > 0) this.#$price.append([...$new('i', `icon icon-${currency}`), ...$new('b', '', String(price))]);
    }
  }

  #showSeller(): void {
    if (!this.#item.is2ndHandShopItem()) return;
    // The dots hold the place until the account arrives, and stay if there is none.
    this.#$below.addClass('seller-account').text('...');
    AccountDataStore.get().getAccount(this.#item.get2ndHandShopInfo()[0], (seller) => {
      if (seller) this.#$below.text(seller.getName());
    });
  }

  #decorate(): void {
    // Computed anew from the item each time, so this also corrects a mark that #toggle has set in
    // advance.
    const isSelected = !this.#isAtCheckout && this.#item.getSelectedState();
    this.#mark(isSelected);
    this.$element.toggleClass('deleted', !this.#item.isInShop());
    const isNew = !this.#isAtCheckout && this.#item.isNew();
    this.#put('new-ribbon', isNew, () => $new('b', '', Lumt.get(1069)));
    this.#put('dressUp-shopItemView-owned-stamp', this.#isOwned, () => {
      const stamp = `shop/img/owned_stamp_${RealmUtil.get().getLanguageCodeForGfx()}.png`;
      return $new('i').css('background-image', cssAddress(cdnWrapUrl(stamp)));
    });
  }

  #mark(isSelected: boolean): void {
    this.#$card.toggleClass('selected card-selected', isSelected);
    // Only the shop's card is a button; at the checkout it is a div, which has no pressed state.
    if (!this.#isAtCheckout) this.#$card.attr('aria-pressed', String(isSelected));
    this.#put('tick', isSelected, () => $new('i'));
  }

  /** Shows a part of the tile, or takes it away. */
  #put(name: string, isShown: boolean, make: () => ElementSet): void {
    // The class name is both the mark and the search key. Repeated calls therefore neither double
    // a part nor build one that is there already, but the name has to be a single class.
    const $part = this.#$card.children(`.${name}`);
    if (!isShown) $part.remove();
    else if ($part.length === 0) this.#$card.append(make().addClass(name));
  }

  #showTime(): void {
    // For second-hand offers the line below holds the seller's name, which the timer text would
    // overwrite.
    if (this.#isAtCheckout || this.#item.is2ndHandShopItem()) return;
    if (!this.#item.isInShop()) {
      this.$element.addClass('deleted');
      return;
    }
    const isLeaving = this.#item.shouldShowOutOfShopTimer();
    this.#$below.text(isLeaving ? formatTimeUntil(this.#item.getSecsLeftInShop(), true) : '');
  }

  /** Somebody else has bought it, or its owner keeps it. */
  #vanish(): void {
    this.$element.addClass('hidden');
    // Unregistering keeps later updates from reaching the hidden tile.
    this.removeView();
  }

  // Presses

  #addRemoveButton(): void {
    const $button = $new('button', 'dressUp-removeBtn button button-icon button-quiet');
    $button.attr('aria-label', Lumt.get(6433)).append($new('i', 'glyph glyph-close'));
    $button.on('click', () => this.#basket.removeItemFromBasket(this.#item)).appendTo(this.#$card);
  }

  #press(): void {
    // Only putting one's own offer into the basket asks first; taking it out again never does.
    if (!this.#isOwnOffer || this.#item.getSelectedState()) this.#toggle();
    else showConfirm(Lumt.get(3392), Lumt.get(2883), Lumt.get(1073), Lumt.get(1074), () => this.#toggle());
  }

  #toggle(): void {
    // Read once, before the delay, so the mark and the basket change go the same way even if the
    // item's state changes in between.
    const isSelected = this.#item.getSelectedState();
    this.#mark(!isSelected);
    const change = () =>
      isSelected ? this.#basket.removeItemFromBasket(this.#item) : this.#basket.addItemToBasket(this.#item);
    startTimeout(change, CHANGE_DELAY, true);
  }
}
