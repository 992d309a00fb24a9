import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { part } from '../../framework/pages/template.ts';
import { startTimeout } from '../../framework/pages/timers.ts';

const BOUNCES = 1000;

/** Hidden, shown, or shown with words of the store's. */
export type Sale = boolean | string;

/** Hangs from the currencies while the store has an offer. */
export class SaleSign {
  readonly #$currencies: ElementSet;

  constructor($currencies: ElementSet) {
    this.#$currencies = $currencies;
  }

  show(sale: Sale, extraClass?: string): void {
    if (sale === this.#$currencies.hasClass('sale')) return;
    this.#$currencies.toggleClass('sale sale-comes', sale !== false);
    if (extraClass) this.#$currencies.addClass(extraClass);
    if (typeof sale === 'string') this.#write(sale);
    startTimeout(() => this.#$currencies.removeClass('sale-comes'), BOUNCES, true);
  }

  /** "$PICTURE$" in the store's words stands for a sapphire. */
  #write(words: string): void {
    const [before = '', ...after] = words.replace('-', '–').split('$PICTURE$');
    const $text = part(this.#$currencies, '.currencyBar-sale-text').text(before);
    if (after.length === 0) return;
    $text.append($new('i', 'currencyBar-sale-sapphireChar icon icon-sapphire'));
    $text.append($new('span', '', after.join('$PICTURE$')));
  }
}
