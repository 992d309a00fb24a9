import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { part } from '../../../framework/pages/template.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';

const PULSE = 4000;

/** How many vouchers for rooms the player has, while the shop is open. Nobody sees an empty one. */
export class VoucherCounter {
  readonly #$counter: ElementSet;
  #shown = 0;

  constructor($counter: ElementSet) {
    this.#$counter = $counter;
  }

  show(): void {
    this.#shown = ClientContext.get().getClientData()?.getRoomItemVouchers() ?? 0;
    this.#$counter.toggleClass('hidden', this.#shown === 0);
    part(this.#$counter, '.number').text(this.#shown);
  }

  hide(): void {
    this.#$counter.addClass('hidden');
  }

  /** Some may have paid for something. */
  update(): void {
    const before = this.#shown;
    if (this.#$counter.hasClass('hidden')) return;
    this.show();
    if (this.#shown === before) return;
    this.#$counter.addClass('pulse');
    startTimeout(() => this.#$counter.removeClass('pulse'), PULSE);
  }
}
