import type { ScrollMotion } from './ScrollMotion.ts';
import type { Viewport } from './Viewport.ts';

const STEP = 500;
const STEP_TIME = 600;
/** What turns less than this at a time is no wheel but two fingers on a pad. */
const WHEEL = 40;

/** Lets the wheel, which only knows up and down, move a list sideways in long strides. At its ends the wheel is the page's again. */
export class WheelSteps {
  readonly #view: Viewport;
  readonly #motion: ScrollMotion;
  readonly #listening = new AbortController();
  #goal: number | undefined;

  constructor(view: Viewport, motion: ScrollMotion) {
    this.#view = view;
    this.#motion = motion;
    view.element.addEventListener('wheel', (event) => this.#turn(event), { signal: this.#listening.signal });
  }

  destroy(): void {
    this.#listening.abort();
  }

  #turn(event: WheelEvent): void {
    const { deltaX, deltaY, deltaMode } = event;
    if (Math.abs(deltaX) >= Math.abs(deltaY) || event.ctrlKey) return;
    const { farthest, position } = this.#view;
    const from = this.#goal ?? position;
    if (deltaY < 0 ? from <= 0 : from >= farthest) return;
    event.preventDefault();
    if (deltaMode === WheelEvent.DOM_DELTA_PIXEL && Math.abs(deltaY) < WHEEL) {
      this.#view.moveBy(deltaY);
      return;
    }
    const goal = Math.max(0, Math.min(from + Math.sign(deltaY) * STEP, farthest));
    this.#goal = goal;
    this.#motion.scrollTo(
      () => goal,
      STEP_TIME,
      () => {
        if (this.#goal === goal) this.#goal = undefined;
      },
    );
  }
}
