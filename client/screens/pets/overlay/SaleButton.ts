import { PET_PRICE_LEAST } from '../../../../contract/petTrades.ts';
import { showConfirm } from '../../../framework/dialogs/showConfirm.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { part } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { EventUtil } from '../../../framework/util/EventUtil.ts';
import type { Sum } from '../../../players/market/buyFromPlayer.ts';
import { PriceDialog } from '../../../players/market/price/PriceDialog.ts';
import type { PetItemData } from '../PetItemData.ts';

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
    if (this.#pet.isForSale()) {
      const stop = () => this.#cancelItemSale();
      showConfirm(Lumt.get(STOP_SELLING), Lumt.get(2883), Lumt.get(1073), Lumt.get(1074), stop);
      return;
    }
    const $pet = $new('div');
    this.#pet.getPetVisual()?.setAsBackground($pet, ...PICTURE);
    const picture = $new('div', 'pet-home pet-place')
      .css('height', '100%')
      .append($pet.css({ width: PICTURE[0], height: PICTURE[1] }));
    const sell = (price: Sum, onSold: () => void) => this.#sell(price, onSold);
    new PriceDialog({ picture, isWide: true, least: PET_PRICE_LEAST, start: PET_PRICE_LEAST, sell });
  }

  #sell({ diamonds, sapphires }: Sum, onSold: () => void): void {
    pavrin.getGlobalPage().pipeRequest(
      'pets.item.sell',
      { uiid: this.#pet.getPetId(), d: diamonds, s: sapphires },
      () => {
        onSold();
        this.#pet.setIsForSale(true, diamonds, sapphires);
        this.#show();
      },
      (_handle, refusal) => tellRefusal(refusal),
    );
  }

  #cancelItemSale(): void {
    pavrin.getGlobalPage().pipeRequest(
      'pets.item.cancelsale',
      { uiid: this.#pet.getPetId() },
      () => {
        this.#pet.setIsForSale(false, 0, 0);
        this.#show();
      },
      (_handle, refusal) => tellRefusal(refusal),
    );
  }
}
