/** Runs a callback whenever a reward is won, used or lost, and once at the beginning: for what has no element to decorate. */
export class LevelRewardDecorateViewsWrapper {
  readonly #callback: () => void;

  constructor(callback: () => void) {
    this.#callback = callback;
    callback();
  }

  update(): void {
    this.#callback();
  }
}
