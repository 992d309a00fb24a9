import type { AudioClip } from '../../framework/audio/AudioClip.ts';
import { startTimeout, stopTimer, type Timer } from '../../framework/pages/timers.ts';
import { pavrin } from '../../framework/pavrin.ts';

/** Between two steps, in ms. */
const STEP = 40;
/** Of what is missing, each step adds this share. */
const SHARE = 0.1;

/**
 * A figure that counts up to what it has to show, faster the more is missing: a hundred takes a second and a half, a
 * million takes five. Whoever waits for it is called when it has arrived.
 */
export class CountingFigure {
  readonly #draw: (shown: number) => void;
  readonly #sound: AudioClip;
  readonly #onEnd: () => void;
  #shown = 0;
  #target = 0;
  /** The next step, while it counts. */
  #next: Timer | undefined;
  #isFlying = false;
  #waiting: (() => void)[] = [];

  constructor(draw: (shown: number) => void, sound: AudioClip, onEnd: () => void) {
    this.#draw = draw;
    this.#sound = sound;
    this.#onEnd = onEnd;
  }

  isBusy(): boolean {
    return this.#next !== undefined || this.#isFlying;
  }

  /** From here on it counts. Nothing is drawn yet. */
  startAt(value: number): void {
    this.#shown = this.#target = value;
  }

  show(value: number): void {
    this.startAt(value);
    this.#draw(value);
  }

  redraw(): void {
    this.#draw(this.#shown);
  }

  /** More to count up to. Call `count` for it to begin. */
  raise(amount: number): void {
    this.#target += amount;
  }

  /** Something flies here: what is counted next is heard. */
  expectFlight(): void {
    this.#isFlying = true;
  }

  /** Takes off at once what was spent; false where the figure doesn't show so much yet, and only ends lower. */
  spend(amount: number): boolean {
    this.#target -= amount;
    if (amount > this.#shown) {
      this.count();
      return false;
    }
    this.#shown -= amount;
    this.#draw(this.#shown);
    return true;
  }

  count(): void {
    if (this.#next === undefined || this.#shown >= this.#target) this.#step();
  }

  whenCounted(callback: () => void): void {
    if (this.isBusy()) this.#waiting.push(callback);
    else callback();
  }

  #step(): void {
    if (this.#isFlying) {
      this.#isFlying = false;
      this.#sound.play();
    }
    if (this.#shown >= this.#target) {
      this.#end();
      return;
    }
    this.#shown += Math.max(Math.floor((this.#target - this.#shown) * SHARE), 1);
    this.#draw(this.#shown);
    this.#next = startTimeout(() => this.#step(), STEP, pavrin.getGlobalPage());
  }

  #end(): void {
    if (this.#shown > this.#target) this.show(this.#target);
    stopTimer(this.#next);
    this.#next = undefined;
    this.#sound.stop();
    for (const callback of this.#waiting.splice(0)) callback();
    this.#onEnd();
  }
}
