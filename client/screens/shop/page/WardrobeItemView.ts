/*
 * Draws one owned thing as a tile and, if a wardrobe is given, lets the player wear, sell or throw
 * it away. The tile registers as a view of its item, and `updateView` copies the item's state into
 * classes and labels. A press runs the other way: it marks the tile at once and calls the wardrobe
 * a moment later. Whoever creates a tile has to call `removeView` when done with it. Without a
 * wardrobe there are no click handlers and no marks for worn things.
 */
import { DressUpUpdateType } from '../../../../contract/codes/items.ts';
import { showAlertUsingSimpleTextOverlay, showConfirm } from '../../../framework/dialogs/showConfirm.ts';
import { $new, type Elements, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { isRepeated } from '../../../framework/environment/DoublePress.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { TextId } from '../../../framework/texts/TextId.ts';
import type { View } from '../../../framework/util/Views.ts';
import { DressUpItemDataStore } from '../../../players/items/DressUpItemDataStore.ts';
import type { WardrobeItemData } from '../../../players/items/WardrobeItemData.ts';
import { markOfCollection, paintItem } from './ItemPicture.ts';
import { cancelSale, setForSale } from './sales.ts';

/** Delay in ms before the figure changes, so that the tile answers the finger first. */
const CHANGE_DELAY = 10;

/** With body, eyes and pose. */
const MOST_WORN = 43;

/** The screen on which things are put on. */
export interface Wardrobe {
  /** How many things the figure wears. */
  countWorn(): number;
  /** With `onlyThisItem` beside others of its kind, else in their place. */
  addItemToWornItems(item: WardrobeItemData, onlyThisItem: boolean): void;
  /**
   * With `onlyThisItem` the caller means this one item; the flag goes on to the collection of worn
   * things.
   */
  removeItemFromWornItems(item: WardrobeItemData, onlyThisItem: boolean): void;
}

/** Something that the player owns. In the wardrobe a press puts it on or takes it off; in the shop bag it is only shown. */
export class WardrobeItemView implements View<DressUpUpdateType> {
  readonly $element = $new('div', 'dressUp-wardrobeItemView');
  readonly #item: WardrobeItemData;
  readonly #wardrobe: Wardrobe | undefined;
  readonly #$card = $new('div', 'dressUp-item card');
  readonly #$picture: ElementSet;
  /** The figure follows in a moment. */
  #isChanging = false;

  static createForItemList(item: WardrobeItemData, wardrobe: Wardrobe): WardrobeItemView {
    return new WardrobeItemView(item, wardrobe);
  }

  static createForShoppingBagOverlay(item: WardrobeItemData): WardrobeItemView {
    return new WardrobeItemView(item);
  }

  private constructor(item: WardrobeItemData, wardrobe?: Wardrobe) {
    this.#item = item;
    this.#wardrobe = wardrobe;
    // Without a wardrobe there is nothing to press, so the picture is a plain div and not a
    // button.
    this.#$picture = $new(wardrobe ? 'button' : 'div', 'dressUp-item-press').append(paintItem(item));
    const marks = item.isPose() ? [] : markOfCollection(item.getItemCollectionId());
    this.#$card.append([...this.#$picture, ...marks]).appendTo(this.$element);
    if (item.isGift()) this.#$card.append($new('i', 'icon icon-gift dressUp-wardrobeItemView-gift-sticker'));
    if (item.isSapphireItem()) this.#$card.append($new('i', 'icon icon-sapphire dressUp-wardrobeItemView-sapphire'));
    item.addView(this);
    if (wardrobe) {
      this.#$picture.on('click', (event) => !isRepeated(event) && this.#press(wardrobe, false));
      if (item.isNew()) this.#$card.append($new('b', 'new-ribbon', Lumt.get(1069)));
      if (!item.isBasicItem()) this.#addButtons(wardrobe);
    }
    // Comes after `#addButtons`, because it looks up the sell button inside the card to set its
    // label.
    this.updateView();
  }

  /**
   * Hands out the element once it has left the document, and null as long as it is still in there.
   */
  $getInactiveView(): Elements {
    return this.$element.isInDom() ? null : this.$element;
  }

  removeView(): void {
    this.#item.removeView(this);
  }

  /**
   * The sell button does two jobs, so its label has to follow the sale state: what is for sale
   * gets the label for cancelling.
   */
  updateView(): void {
    const item = this.#item;
    this.$element.toggleClass('deleted', item.getDeletedState()).toggleClass('forSale', item.isForSale());
    this.#$card.find('.wardrobe-button-sell-item').attr('aria-label', Lumt.get(item.isForSale() ? 6431 : 3381));
    this.#mark(item.getSelectedState());
  }

  #mark(isWorn: boolean): void {
    if (!this.#wardrobe) return;
    this.$element.toggleClass('selected', isWorn);
    this.#$card.toggleClass('card-selected', isWorn);
    this.#$picture.attr('aria-pressed', String(isWorn));
  }

  // Presses

  #addButtons(wardrobe: Wardrobe): void {
    // The deleted state is asked at the click and not when the button is made, since a thing can
    // be deleted while its tile still stands there.
    const make = (name: string, label: TextId, icon: string, onClick: () => void) =>
      $new('button', `${name} button button-quiet button-icon`)
        .attr('aria-label', Lumt.get(label))
        .append($new('i', icon))
        .on('click', () => {
          if (!this.#item.getDeletedState()) onClick();
        });
    const sell = () => (this.#item.isForSale() ? cancelSale(this.#item) : setForSale(this.#item));
    const $row = $new('div', 'wardrobe-button-wrapper').append([
      ...make('wardrobe-button-sell-item', 3381, 'icon icon-sell', sell),
      ...make('dressUp-deleteBtn', 1072, 'glyph glyph-trash', () => this.#askToThrowAway(wardrobe)),
    ]);
    const $add = make('wardrobe-button-add-remove', 6430, 'glyph glyph-plus', () => this.#press(wardrobe, true));
    this.#$card.append([...$row, ...$add, ...$new('i', 'tick')]);
  }

  /**
   * Does nothing while an earlier press is waiting, for deleted things, and for basic items that
   * are already worn: those can be replaced but not taken off by a press. The limit is checked for
   * putting on alone, so a full figure can still be undressed piece by piece.
   */
  #press(wardrobe: Wardrobe, onlyThisItem: boolean): void {
    const item = this.#item;
    const isWorn = item.getSelectedState();
    if (this.#isChanging || item.getDeletedState() || (isWorn && item.isBasicItem())) return;
    if (!isWorn && wardrobe.countWorn() > MOST_WORN) {
      showAlertUsingSimpleTextOverlay(3411, 2056);
      return;
    }
    // The mark runs ahead of the data. `#isChanging` blocks further presses until the wardrobe has
    // been called, otherwise a second press would still read the old selected state and ask for
    // the same change twice.
    this.#mark(!isWorn);
    this.#isChanging = true;
    const change = () => {
      this.#isChanging = false;
      // Uses `isWorn` as it was at the press, so that the change matches the mark already shown.
      if (isWorn) wardrobe.removeItemFromWornItems(item, onlyThisItem);
      else wardrobe.addItemToWornItems(item, onlyThisItem);
    };
    startTimeout(change, CHANGE_DELAY, true);
  }

  #askToThrowAway(wardrobe: Wardrobe): void {
    const throwAway = () => {
      // The press has to come before the removal, because `#press` refuses things that count as
      // deleted. It passes true, so that this one item comes off. The figure itself changes after
      // CHANGE_DELAY, when the store has already been told.
      if (this.#item.getSelectedState()) this.#press(wardrobe, true);
      DressUpItemDataStore.get().removeWardrobeItemData(this.#item);
    };
    showConfirm(Lumt.get(1071), Lumt.get(1072), Lumt.get(1073), Lumt.get(1074), throwAway);
  }
}
