/*
 * Adds one button to an owner's card that either offers the pet to other players or withdraws the
 * offer. Which of the two it does is asked of the pet at each press, and a dialog follows. Its
 * callback writes the outcome to the pet and redraws the button from there, so the button holds no
 * state of its own.
 */
import { PET_PRICE_LEAST } from '../../../../contract/petTrades.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { part } from '../../../framework/pages/template.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { EventUtil } from '../../../framework/util/EventUtil.ts';
import type { Sum } from '../../../players/market/buyFromPlayer.ts';
import { askToStopSelling, offerToPlayers } from '../../../players/market/price/sales.ts';
import type { PetItemData } from '../PetItemData.ts';

/**
 * Width and height, used for the background as well as for the element that carries it, so the two
 * have to agree.
 */
const PICTURE = [170, 134] as const;
const SELL = 3377;
const STOP_SELLING = 3375;

/** Puts a pet up for sale, and takes it back. */
export class SaleButton {
  readonly #pet: PetItemData;
  /** Shows by its class which of the two the button does. */
  readonly #$row: ElementSet;
  readonly #$button = $new('button', 'fenby-button-sell-item button button-icon button-quiet');

  constructor(pet: PetItemData, $row: ElementSet) {
    this.#pet = pet;
    this.#$row = $row;
    this.#$button.append($new('i', 'icon')).on('click', () => {
      if (!EventUtil.clickSpam()) this.#press();
    });
    // The row has to contain the follow button already, since the new one is placed right behind
    // it.
    part($row, '.pet-overlay-item-follow-button').after(this.#$button);
    this.#show();
  }

  #show(): void {
    const isForSale = this.#pet.isForSale();
    this.#$row.toggleClass('forSale', isForSale);
    this.#$button.attr('aria-label', Lumt.get(isForSale ? STOP_SELLING : SELL));
    part(this.#$button, '.icon').toggleClass('icon-unsell', isForSale).toggleClass('icon-sell', !isForSale);
  }

  #press(): void {
    const pet = this.#pet;
    if (pet.isForSale()) {
      // Taking a pet back clears both parts of its price along with the mark.
      askToStopSelling('pets.item.cancelsale', pet.getPetId(), () => this.#mark(false, { diamonds: 0, sapphires: 0 }));
      return;
    }
    const $pet = $new('div');
    pet.getPetVisual()?.setAsBackground($pet, ...PICTURE);
    const picture = $new('div', 'pet-home pet-place')
      .css('height', '100%')
      .append($pet.css({ width: PICTURE[0], height: PICTURE[1] }));
    // The asking price starts at the lowest one allowed.
    const look = { picture, isWide: true, least: PET_PRICE_LEAST, start: PET_PRICE_LEAST };
    offerToPlayers('pets.item.sell', pet.getPetId(), look, (price) => this.#mark(true, price));
  }

  /**
   * Reached only through the dialogs' callbacks, so a press alone changes nothing. The pet is set
   * first because #show reads the mark back from it.
   */
  #mark(isForSale: boolean, { diamonds, sapphires }: Sum): void {
    this.#pet.setIsForSale(isForSale, diamonds, sapphires);
    this.#show();
  }
}
