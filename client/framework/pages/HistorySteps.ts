import { startTimeout, stopTimer, type Timer } from './timers.ts';

/** A browser that has said nothing for so many ms goes nowhere. */
const AT_REST = 100;

/** How many entries came before the present one in the browser's history. Whoever adds an entry says so in its state. */
export const placeInHistory = (): number => (window.history.state as { place?: number } | null)?.place ?? 0;

/**
 * Follows the player through the browser's history, and can take a step back again without a trace. To add the entry that was
 * left anew would be no help: browsers skip what nobody has pressed for, and the next "Back" would lead out of Tesku.
 */
export class HistorySteps {
  /** The entry of the page that is shown, or is on its way. */
  #shown = placeInHistory();
  /** Steps that are being taken back. */
  #undone = 0;
  #rest: Timer | undefined;

  /** The present entry is that of the page from now on. */
  settle(): void {
    this.#shown = placeInHistory();
    this.#undone = 0;
    stopTimer(this.#rest);
  }

  /** After each move of the browser: how far it is from the page that is shown. Undefined while that can't be told. */
  follow(): number | undefined {
    const steps = placeInHistory() - this.#shown;
    stopTimer(this.#rest);
    if (steps === 0) this.#undone = 0;
    if (this.#undone === 0) return steps;
    // Another press has come before the browser was back, and may have stopped it on its way. It counts from the page.
    const goOn = () => {
      const undone = this.#undone;
      this.#undone = 0;
      window.history.go(undone);
    };
    this.#rest = startTimeout(goOn, AT_REST, true);
    return undefined;
  }

  takeBack(): void {
    this.#undone = this.#shown - placeInHistory();
    window.history.go(this.#undone);
  }
}
