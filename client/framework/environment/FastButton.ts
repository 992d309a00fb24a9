import { $ } from '../dom/ElementSet.ts';
import { startTimeout, stopTimer, type Timer } from '../pages/timers.ts';
import { pavrin } from '../pavrin.ts';
import { BrowserSupport } from './BrowserSupport.ts';

interface Point {
  x: number;
  y: number;
}

interface Tap extends Point {
  at: number;
  /** 2 for the second half of a double tap. */
  count: number;
}

/** Further than this, in px, a touch is a movement and no tap. */
const STEADY = 10;
/** Between the lifted finger and the click we make of it. */
const CLICK_DELAY = 100;
/** The web view's own click may come this late after a tap, and this near to it. */
const GHOST_TIME = 2500;
const GHOST_RADIUS = 25;
/** Taps that follow each other as fast as this, in ms, and as near as a ghost, are counted as a mouse counts its clicks. */
const DOUBLE_TAP = 500;
/** A mouse beside the touch screen: only a click right after another one is a ghost. */
const MOUSE_GUARD = 300;

/**
 * On touch screens, turns each tap into one quick click, and swallows the web view's own click, which comes
 * late and may hit what has appeared in the meantime. Controls just listen for clicks.
 */
export class FastButton {
  static #instance: FastButton | undefined;

  readonly #root: HTMLElement;
  #touch: { target: EventTarget | null; start: Point } | undefined;
  readonly #recentTaps: Point[] = [];
  #lastTap: Tap | undefined;
  #deny = false;
  #denyReset: Timer | undefined;
  /** The click that is being made right now. */
  #own: Event | undefined;
  /** The field to which a label passes its click on next. */
  #labelled: HTMLElement | null | undefined;

  static init(onSuccess: () => void, onError: () => void): void {
    if (!BrowserSupport.get().hasTouch()) {
      onSuccess();
      return;
    }
    const root = $('#pavrin_content').get();
    if (!root) {
      onError();
      return;
    }
    if (FastButton.#instance) FastButton.#instance.reset();
    else FastButton.#instance = new FastButton(root);
    onSuccess();
  }

  private constructor(root: HTMLElement) {
    this.#root = root;
    document.addEventListener('click', (event) => this.#guard(event), { capture: true });
    root.addEventListener('touchstart', (event) => this.#onTouchStart(event), { passive: true });
    // Beside the client, as on a dialog of the phone, taps click by themselves.
    document.addEventListener('touchend', ({ target }) => {
      if (!root.contains(target as Node)) this.#deny = false;
    });
  }

  /** Forgets the current tap. */
  reset(): void {
    this.#touch = undefined;
    this.#root.removeEventListener('touchend', this.#onTouchEnd);
    this.#root.removeEventListener('touchcancel', this.#onTouchCancel);
    document.body.removeEventListener('touchmove', this.#onTouchMove);
  }

  #onTouchStart(event: TouchEvent): void {
    event.stopPropagation();
    const [first] = event.touches;
    if (!first) return;
    this.reset();
    this.#labelled = undefined;
    this.#touch = { target: event.target, start: { x: first.clientX, y: first.clientY } };
    this.#root.addEventListener('touchend', this.#onTouchEnd);
    this.#root.addEventListener('touchcancel', this.#onTouchCancel);
    document.body.addEventListener('touchmove', this.#onTouchMove, { passive: true });
  }

  readonly #onTouchMove = (event: TouchEvent): void => {
    const [first] = event.touches;
    if (first && this.#touch && !isNear(this.#touch.start, { x: first.clientX, y: first.clientY }, STEADY + 1))
      this.reset();
  };

  readonly #onTouchCancel = (): void => this.reset();

  readonly #onTouchEnd = (): void => {
    const touch = this.#touch;
    this.reset();
    this.#deny = false;
    if (!touch) return;
    const detail = this.#count(touch.start);
    startTimeout(
      () => {
        const target = touch.target instanceof Text ? touch.target.parentElement : touch.target;
        this.#own = new MouseEvent('click', { bubbles: true, cancelable: true, view: window, detail });
        target?.dispatchEvent(this.#own);
        this.#own = undefined;
        this.#expectGhost(touch.start);
      },
      CLICK_DELAY,
      true,
    );
  };

  #count(tap: Point): number {
    const at = performance.now();
    const last = this.#lastTap;
    const isNext = last && at - last.at < DOUBLE_TAP && isNear(last, tap, GHOST_RADIUS);
    this.#lastTap = { ...tap, at, count: isNext ? last.count + 1 : 1 };
    return this.#lastTap.count;
  }

  #expectGhost(tap: Point): void {
    this.#recentTaps.push(tap);
    startTimeout(() => this.#recentTaps.shift(), GHOST_TIME, pavrin.getGlobalPage());
    this.#denyNext(GHOST_TIME);
  }

  #denyNext(duration: number): void {
    this.#deny = true;
    stopTimer(this.#denyReset);
    this.#denyReset = startTimeout(
      () => {
        this.#deny = false;
      },
      duration,
      pavrin.getGlobalPage(),
    );
  }

  /** Sees every click before any element does. */
  #guard(event: MouseEvent): void {
    const own = event === this.#own;
    const isPassedOn = event.target === this.#labelled;
    this.#labelled = undefined;
    // Without detail it comes from a key or a script.
    if (!own && (isPassedOn || event.detail === 0)) return;

    const point = { x: event.clientX, y: event.clientY };
    // Our own clicks have no position: they must not be taken for ghosts of a tap in the corner.
    const ghost = this.#deny || (!own && this.#recentTaps.some((tap) => isNear(tap, point, GHOST_RADIUS)));
    if (ghost) {
      this.#deny = false;
      event.stopImmediatePropagation();
      event.preventDefault();
    } else {
      this.#denyNext(own ? GHOST_TIME : MOUSE_GUARD);
      if (event.target instanceof Element) this.#labelled = event.target.closest('label')?.control;
    }
  }
}

const isNear = (a: Point, b: Point, distance: number): boolean =>
  Math.abs(a.x - b.x) < distance && Math.abs(a.y - b.y) < distance;
