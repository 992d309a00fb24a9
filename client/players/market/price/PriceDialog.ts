import { PRICE_LIMITS, sellersShare } from '../../../../contract/market.ts';
import { showConfirm } from '../../../framework/dialogs/showConfirm.ts';
import { $new, type Elements, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { FixedSizeOverlay } from '../../../framework/overlays/FixedSizeOverlay.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { EventUtil } from '../../../framework/util/EventUtil.ts';
import type { Sum } from '../buyFromPlayer.ts';

const getSellItemTemplate$ = template('.sell-item-overlay');

type Currency = keyof Sum;

export interface Sale {
  picture: Elements;
  /** It stands in a landscape, above the field; else it lies beside it on a card. */
  isWide?: boolean;
  /** Nobody may ask for less. */
  least: Sum;
  /** What the field shows at first; with a value for each currency, again whenever one is chosen. */
  start: number | Sum;
  /** Puts it up for sale; calls back when the server has agreed or refused. */
  sell(price: Sum, onAnswer: (isSold: boolean) => void): void;
}

/** Asks an owner for which price they sell something. It says what others pay, and what is left of that. */
export class PriceDialog {
  readonly #sale: Sale;
  readonly #$content = getSellItemTemplate$();
  readonly #$field: ElementSet;
  readonly #$sell = $new('button', 'button button-main', Lumt.get(3381)).on('click', () => this.#ask());
  readonly #overlay: FixedSizeOverlay;
  #isWaiting = false;
  #currency: Currency = 'diamonds';

  constructor(sale: Sale) {
    this.#sale = sale;
    this.#$content.toggleClass('sell-item-wide', sale.isWide ?? false);
    part(this.#$content, '.sell-item-picture').append(sale.picture);
    this.#$field = part(this.#$content, '.sell-item-field')
      .on('input', () => this.#showPrice())
      // While somebody types, a price may be too low for a moment.
      .on('change', () => this.#$field.val(this.#price()));
    part(this.#$content, '.sell-item-diamonds').on('click', () => this.#choose('diamonds'));
    part(this.#$content, '.sell-item-sapphires').on('click', () => this.#choose('sapphires'));
    this.#overlay = new FixedSizeOverlay(this.#$content, { closesOnBack: true });
    const $set = $new('button', 'button button-quiet', Lumt.get(3380)).on('click', () => this.#$field.get()?.focus());
    this.#overlay.open().setButtons($set, this.#$sell);
    if (typeof sale.start === 'number') this.#$field.val(sale.start);
    this.#choose('diamonds');
  }

  /** As it is shown, whatever is in the field. */
  #price(): number {
    const typed = Number(this.#$field.val()) || 0;
    const { [this.#currency]: least } = this.#sale.least;
    return Math.min(Math.max(typed, least), PRICE_LIMITS[this.#currency]);
  }

  #choose(currency: Currency): void {
    this.#currency = currency;
    const isSapphires = currency === 'sapphires';
    const mark = (name: string, isChosen: boolean) =>
      part(this.#$content, `.sell-item-${name}`)
        .toggleClass('selected', isChosen)
        .attr('aria-pressed', String(isChosen));
    mark('diamonds', !isSapphires);
    mark('sapphires', isSapphires);
    this.#$field.attr('min', this.#sale.least[currency]).attr('max', PRICE_LIMITS[currency]);
    const { start } = this.#sale;
    this.#$field.val(typeof start === 'number' ? this.#price() : start[currency]);
    for (const name of ['price', 'share']) {
      part(this.#$content, `.sell-item-${name}`).toggleClass('sapphire', isSapphires);
    }
    this.#showPrice();
  }

  #showPrice(): void {
    const price = this.#price();
    part(this.#$content, '.sell-item-price').text(price);
    part(this.#$content, '.sell-item-share').text(sellersShare(price));
  }

  /** Sold is sold, so there is a question first. */
  #ask(): void {
    if (this.#isWaiting || EventUtil.clickSpam()) return;
    const price = { diamonds: 0, sapphires: 0, [this.#currency]: Math.floor(this.#price()) };
    const close = () => this.#overlay.closeOnlyThis();
    showConfirm(Lumt.get(3382), Lumt.get(2883), Lumt.get(1073), Lumt.get(1035), () => this.#sell(price), close);
  }

  /** Until there is an answer, the price stays as it was agreed to. */
  #sell(price: Sum): void {
    this.#setWaiting(true);
    this.#sale.sell(price, (isSold) => {
      if (isSold) this.#overlay.closeOnlyThis();
      else this.#setWaiting(false);
    });
  }

  #setWaiting(isWaiting: boolean): void {
    this.#isWaiting = isWaiting;
    this.#$sell.attr('aria-busy', isWaiting ? 'true' : null);
    this.#$content.attr('inert', isWaiting ? '' : null);
  }
}
