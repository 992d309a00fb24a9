import type { Timer, TimerKeeper } from './timers.ts';

/** Timers that end together: those of a page, or of a dialog, which may outlive the page below. */
export class TimerGroup implements TimerKeeper {
  readonly #timers = new Set<Timer>();

  addTimeoutId(id: Timer): void {
    this.#timers.add(id);
  }

  addIntervalId(id: Timer): void {
    this.#timers.add(id);
  }

  forgetTimer(id: Timer): void {
    this.#timers.delete(id);
  }

  endTimers(): void {
    for (const timer of this.#timers) clearTimeout(timer); // ends either kind
    this.#timers.clear();
  }
}
