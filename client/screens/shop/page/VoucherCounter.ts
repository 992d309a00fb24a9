import { AudioClip } from '../../../framework/audio/AudioClip.ts';
import { type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { part } from '../../../framework/pages/template.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';

const PULSE = 4000;

/** How many vouchers the player has for new clothes. Whoever comes without any sees no counter. */
export class VoucherCounter {
  readonly #$counter: ElementSet;

  constructor($counter: ElementSet) {
    this.#$counter = $counter.toggleClass('hidden', this.#vouchers < 1);
    this.update();
  }

  get #vouchers(): number {
    return ClientContext.get().getClientData()?.getShopVoucherCurrency() ?? 0;
  }

  update(): void {
    part(this.#$counter, '.number').text(this.#vouchers);
  }

  /** Some of them pay. */
  pulse(): void {
    this.update();
    this.#$counter.addClass('pulse');
    AudioClip.AUDIOCLIP_DIAMONDS_SPEND.play();
    startTimeout(() => this.#$counter.removeClass('pulse'), PULSE);
  }
}
