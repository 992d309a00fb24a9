import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { startTimeout, stopTimer, type Timer } from '../../framework/pages/timers.ts';
import { whenTransitionEnds } from '../../framework/util/motionEnd.ts';

/** So long it stays, in ms. */
const SHOWN = 5000;

/** Slides in with when the partner was last here, and out again. */
export class LastOnlineSign {
  readonly #$sign: ElementSet;
  #timer: Timer | undefined;

  constructor($sign: ElementSet) {
    this.#$sign = $sign;
  }

  show(text: string): void {
    this.#$sign.text(text).removeClass('hidden');
    this.#$sign.get()?.getBoundingClientRect(); // it slides in from here
    this.#$sign.removeClass('seen');
    whenTransitionEnds(this.#$sign, () => {
      this.#timer = startTimeout(() => this.#hide(), SHOWN);
    });
  }

  destroy(): void {
    stopTimer(this.#timer);
    this.#$sign.remove();
  }

  #hide(): void {
    this.#$sign.addClass('seen');
    whenTransitionEnds(this.#$sign, () => this.#$sign.empty().addClass('hidden'));
  }
}
