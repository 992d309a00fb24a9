import { SCROLL_DIRECTION } from '../../../contract/codes/interface.ts';
import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { startTimeout, stopTimer, type Timer } from '../pages/timers.ts';
import { attempt } from '../util/attempt.ts';
import { pausePainting, resumePainting } from './paintingPause.ts';
import type { Viewport } from './Viewport.ts';

export interface ScrollWatcher {
  /** On every scroll; under a finger nothing may change. */
  onScroll(isTouched: boolean): void;
  /** Scrolling has come to rest. */
  onRest(): void;
  /** Where a finger is on the view, in px from its start; nothing when it has gone. */
  onTouch(at: number | undefined): void;
  /** A finger has moved the list. */
  onSwiped(direction: SCROLL_DIRECTION): void;
}

/** Time without a scroll event after which the list counts as resting, in ms. */
const REST = 200;

/**
 * Follows how a list is scrolled. In the phone app a finger on the list holds back every change to its rows, and avatars
 * are not painted meanwhile: either would make the list stutter under the finger.
 */
export class ScrollWatch {
  readonly #view: Viewport;
  readonly #id: string;
  readonly #watcher: ScrollWatcher;
  readonly #listening = new AbortController();
  /** There while a finger is on the list. */
  #touch: AbortController | undefined;
  #lastScroll = 0;
  #check: Timer | undefined;
  #waiting: (() => void)[] = [];

  constructor(view: Viewport, id: string, watcher: ScrollWatcher) {
    this.#view = view;
    this.#id = id;
    this.#watcher = watcher;
    const options = { signal: this.#listening.signal, passive: true };
    view.element.addEventListener('scroll', ({ target }) => target === view.element && this.#onScroll(), options);
    if (BrowserSupport.get().isMobileDevice()) {
      view.element.addEventListener('touchstart', (event) => this.#onTouchStart(event), options);
    }
  }

  get isTouched(): boolean {
    return this.#touch !== undefined;
  }

  /** Something has changed: the list looks around at the next rest, as if it had been scrolled. */
  note(): void {
    if (this.#touch) return;
    this.#lastScroll = performance.now();
    this.#check ??= this.#checkIn(REST);
  }

  /** Runs an action now, or once the finger on the list has gone and the list has come to rest. */
  whenFree(action: () => void): void {
    if (this.#touch || this.#waiting.length > 0) this.#waiting.push(action);
    else action();
  }

  /** Forgets what waits, and the finger too: what it was on may be gone. */
  reset(): void {
    this.#waiting = [];
    stopTimer(this.#check);
    this.#check = undefined;
    this.#release();
  }

  destroy(): void {
    this.#listening.abort();
    this.reset();
  }

  #onScroll(): void {
    this.#watcher.onScroll(this.isTouched);
    this.note();
  }

  #checkIn(delay: number): Timer {
    const check = () => {
      const rested = performance.now() - this.#lastScroll;
      this.#check = rested < REST ? this.#checkIn(REST - rested) : undefined;
      if (!this.#check && !this.#touch) this.#onRest();
    };
    return startTimeout(check, delay, true);
  }

  #onRest(): void {
    for (const action of this.#waiting.splice(0)) attempt(action);
    this.#watcher.onRest();
  }

  #onTouchStart(event: TouchEvent): void {
    const { pointer, start } = this.#view.axis;
    const placeOf = ({ changedTouches: [touch] }: TouchEvent) => touch?.[pointer] ?? 0;
    const startedAt = placeOf(event);
    this.#touch?.abort();
    this.#touch = new AbortController();
    pausePainting(this.#id);
    this.#watcher.onTouch(startedAt - this.#view.element.getBoundingClientRect()[start]);

    const onEnd = (end: Event) => {
      const moved = placeOf(end as TouchEvent) - startedAt;
      this.#release();
      if (moved !== 0) this.#watcher.onSwiped(moved > 0 ? SCROLL_DIRECTION.UP : SCROLL_DIRECTION.DOWN);
      this.note();
    };
    // The element that was touched hears the end even when it has left the list by then.
    for (const name of ['touchend', 'touchcancel']) {
      event.target?.addEventListener(name, onEnd, { signal: this.#touch.signal, passive: true });
    }
  }

  #release(): void {
    if (!this.#touch) return;
    this.#touch.abort();
    this.#touch = undefined;
    resumePainting(this.#id);
    this.#watcher.onTouch(undefined);
  }
}
