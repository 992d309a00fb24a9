import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { part } from '../../framework/pages/template.ts';
import { startTimeout, stopTimer, type Timer } from '../../framework/pages/timers.ts';
import { pavrin } from '../../framework/pavrin.ts';

/** The search starts when nobody has typed for so long, in ms. */
const PAUSE = 400;

/** A field that searches by itself while somebody types. */
export class AccountSearch {
  readonly #$field: ElementSet;
  #searched = '';
  #timer: Timer | undefined;

  constructor($search: ElementSet) {
    this.#$field = part($search, 'input');
  }

  getWords(): string {
    return this.#$field.val();
  }

  listen(onSearch: () => void): void {
    this.#$field.on('input', () => {
      stopTimer(this.#timer);
      this.#timer = startTimeout(
        () => {
          if (this.getWords() === this.#searched) return;
          this.#searched = this.getWords();
          onSearch();
        },
        PAUSE,
        pavrin.getGlobalPage(),
      );
    });
    this.#$field.on('keydown', (event) => {
      if ((event as KeyboardEvent).key !== 'Enter') return;
      // The list is there already: now the soft keyboard is in its way.
      const keyboard = window.deviceBridge?.keyboard;
      if (keyboard?.hide) keyboard.hide();
      else this.#$field.get()?.blur();
    });
  }

  stop(): void {
    stopTimer(this.#timer);
  }
}
