import { lastWords } from '../pipe/lastWords.ts';
import { startTimeout, stopTimer, type Timer, timerKeepers } from './timers.ts';

/** Passes on the newest of several values, `delay` ms after the first of them came, or when the app goes. */
export class DelayedDataChangeTrigger<Value> {
  readonly #delay: number;
  readonly #onTrigger: (value: Value) => void;
  readonly #fire = () => this.fireTrigger();
  #waiting: { value: Value; countdown: Timer } | undefined;

  constructor(delay: number, onTrigger: (value: Value) => void) {
    this.#delay = delay;
    this.#onTrigger = onTrigger;
  }

  updateData(value: Value): void {
    if (this.#waiting) {
      this.#waiting.value = value;
      return;
    }
    // The global page owns the countdown: leaving a page must not lose what waits.
    const countdown = startTimeout(this.#fire, this.#delay, timerKeepers.current?.getGlobalPage());
    this.#waiting = { value, countdown };
    lastWords.add(this.#fire);
  }

  /** Passes a waiting value on at once. */
  fireTrigger(): void {
    const waiting = this.#waiting;
    if (!waiting) return;
    this.cancel();
    this.#onTrigger(waiting.value);
  }

  cancel(): void {
    stopTimer(this.#waiting?.countdown);
    this.#waiting = undefined;
    lastWords.delete(this.#fire);
  }
}
