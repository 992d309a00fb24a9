import { scrollToAnimation } from '../util/scrollAnimation.ts';
import type { Viewport } from './Viewport.ts';

/** Scrolls a list by itself, until somebody takes it in hand. */
export class ScrollMotion {
  readonly #view: Viewport;
  readonly #onMoved: () => void;
  readonly #listening = new AbortController();
  #running: { goal: () => number } | undefined;

  /** `onMoved` runs in the frame of each step, so that the list never shows a gap. */
  constructor(view: Viewport, onMoved: () => void) {
    this.#view = view;
    this.#onMoved = onMoved;
    for (const name of ['wheel', 'touchstart', 'pointerdown', 'keydown']) {
      const options = { signal: this.#listening.signal, passive: true };
      view.element.addEventListener(name, () => this.stop(), options);
    }
  }

  /** The goal is looked up again at the end: rows may have come or grown on the way. */
  scrollTo(goal: () => number, durationMs: number, onEnd: () => void): void {
    const run = { goal };
    this.#running = run;
    const within = () => Math.round(Math.max(0, Math.min(goal(), this.#view.farthest)));
    const scroll = (position?: number) => {
      if (position !== undefined && this.#running === run) {
        this.#view.moveTo(position);
        this.#onMoved();
      }
      return this.#view.position;
    };
    scrollToAnimation(scroll, within(), durationMs, () => {
      if (this.#listening.signal.aborted) return;
      scroll(within());
      if (this.#running === run) this.#running = undefined;
      onEnd();
    });
  }

  isGoingTo(goal: () => number): boolean {
    return this.#running?.goal === goal;
  }

  stop(): void {
    this.#running = undefined;
  }

  destroy(): void {
    this.stop();
    this.#listening.abort();
  }
}
