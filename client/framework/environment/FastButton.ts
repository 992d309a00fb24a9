import { $ } from '../dom/ElementSet.ts';
import { startTimeout, stopTimer, type Timer } from '../pages/timers.ts';
import { BrowserSupport } from './BrowserSupport.ts';
import { isNear, type Point, pointOf } from './points.ts';

/** A finger has lifted. Of the clicks that come of it, the browser's and ours, the first one counts. */
interface Tap extends Point {
  readonly at: number;
  /** "touch" or "pen", where the browser tells. */
  readonly pointer: string;
  /** What was pressed. Missing where only the browser knows whether this was a tap: we then make no click of it. */
  readonly target: EventTarget | undefined;
  /** 2 for the second half of a double tap. */
  readonly count: number;
  timer?: Timer;
  isClicked: boolean;
  /** Our own click was the first; the browser's is still to come. */
  awaitsGhost: boolean;
}

/** Further than this, in px, a touch is a movement and no tap. */
const STEADY = 10;
/** After the finger has lifted, the browser has so many ms for its click. */
const CLICK_DELAY = 100;
/** Else it may come this late, and this near to the tap. */
const GHOST_TIME = 2500;
const GHOST_RADIUS = 25;
/** Taps that follow each other as fast as this, in ms, and as near as a ghost, are counted as a mouse counts its clicks. */
const DOUBLE_TAP = 500;

/** What can't be clicked. */
const DEAD = ':is(button, input, select, textarea):disabled, [inert]';

/**
 * On touch screens, sees to it that one tap is one click. Most browsers click as soon as the finger has lifted. Where a
 * web view waits, or takes a slow tap for none, we click in its place; what it sends later is swallowed, since it may
 * hit what has appeared in the meantime. Controls just listen for clicks.
 */
export class FastButton {
  static #instance: FastButton | undefined;

  /** The fingers that are down, by their numbers. */
  readonly #fingers = new Map<number, AbortController>();
  /** Those of the last seconds, the latest at the end. */
  #taps: Tap[] = [];
  /** What was put down last: "touch", "pen" or "mouse", where the browser tells. */
  #pointer = '';
  /** The click that we are making right now. */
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
    document.addEventListener('click', (event) => this.#guard(event), { capture: true });
    document.addEventListener('pointerdown', ({ pointerType }) => (this.#pointer = pointerType), { capture: true });
    root.addEventListener('touchstart', (event) => this.#onTouchStart(event), { passive: true });
    // Beside the client, as on a dialog of the phone, taps click by themselves.
    document.addEventListener('touchend', ({ target, changedTouches }) => {
      if (!root.contains(target as Node)) for (const touch of changedTouches) this.#note(pointOf(touch));
    });
  }

  /** Forgets the fingers that are down. */
  reset(): void {
    for (const finger of this.#fingers.values()) finger.abort();
    this.#fingers.clear();
  }

  #onTouchStart(event: TouchEvent): void {
    event.stopPropagation();
    this.#labelled = undefined;
    for (const touch of event.changedTouches) this.#follow(touch);
  }

  /** The pressed thing hears how the touch goes on, also when it has left the document meanwhile. */
  #follow(down: Touch): void {
    const { target, identifier } = down;
    const start = pointOf(down);
    const finger = new AbortController();
    this.#fingers.get(identifier)?.abort();
    this.#fingers.set(identifier, finger);
    let isSteady = true;
    const on = (type: 'touchmove' | 'touchend' | 'touchcancel', action: (touch: Touch) => void) => {
      const listener = (event: Event) => {
        const touch = [...(event as TouchEvent).changedTouches].find((one) => one.identifier === identifier);
        if (touch) action(touch);
      };
      target.addEventListener(type, listener, { passive: true, signal: finger.signal });
    };
    const lift = () => {
      finger.abort();
      this.#fingers.delete(identifier);
    };
    on('touchmove', (touch) => (isSteady &&= isNear(start, pointOf(touch), STEADY + 1)));
    on('touchcancel', lift);
    on('touchend', () => {
      lift();
      this.#note(start, isSteady ? target : undefined);
    });
  }

  #note(place: Point, target?: EventTarget): void {
    const at = performance.now();
    this.#taps = this.#taps.filter((tap) => at - tap.at < GHOST_TIME);
    const last = this.#taps.findLast((tap) => tap.target);
    const isNext = last && at - last.at < DOUBLE_TAP && isNear(last, place, GHOST_RADIUS);
    const count = isNext ? last.count + 1 : 1;
    const tap: Tap = { ...place, at, target, count, pointer: this.#pointer, isClicked: false, awaitsGhost: false };
    this.#taps.push(tap);
    if (target) tap.timer = startTimeout(() => this.#click(tap), CLICK_DELAY, true);
  }

  /** In place of the browser. */
  #click(tap: Tap): void {
    this.#settle(tap);
    tap.awaitsGhost = true;
    const target = tap.target instanceof Text ? tap.target.parentElement : tap.target;
    if (!(target instanceof Element) || target.closest(DEAD)) return;
    // A link that has left the document would start the client anew, as whoever handles it may listen further up.
    if (!target.isConnected) target.getRootNode().addEventListener('click', (e) => e.preventDefault(), { once: true });
    const { x: clientX, y: clientY, count: detail } = tap;
    this.#own = new MouseEvent('click', { bubbles: true, cancelable: true, view: window, clientX, clientY, detail });
    target.dispatchEvent(this.#own);
    this.#own = undefined;
  }

  /** Here is its click. Earlier taps that still wait for theirs go first. */
  #settle(tap: Tap): void {
    tap.isClicked = true;
    stopTimer(tap.timer);
    for (const earlier of this.#taps.slice(0, this.#taps.indexOf(tap))) {
      if (earlier.target && !earlier.isClicked) this.#click(earlier);
    }
  }

  /** Sees every click before any element does. */
  #guard(event: MouseEvent): void {
    const isPassedOn = event.target === this.#labelled;
    this.#labelled = undefined;
    // Without detail it comes from a key or a script.
    if (isPassedOn || event.detail === 0) return;
    if (event === this.#own || this.#isFirst(event)) {
      if (event.target instanceof Element) this.#labelled = event.target.closest('label')?.control;
    } else {
      event.stopImmediatePropagation();
      event.preventDefault();
    }
  }

  /** Whether this click of the browser is the first for its tap, or comes of none, as those of a mouse. */
  #isFirst(event: MouseEvent): boolean {
    const { pointerType } = event as Partial<PointerEvent>;
    const recent = this.#taps.filter(
      ({ at, pointer }) => performance.now() - at < GHOST_TIME && (!pointerType || !pointer || pointer === pointerType),
    );
    const here = recent.filter((tap) => isNear(tap, pointOf(event), GHOST_RADIUS));
    const waiting = here.find(({ isClicked }) => !isClicked);
    if (waiting) {
      this.#settle(waiting);
      return true;
    }
    // A keyboard that comes or goes moves the page, and with it the place of a late click.
    const isLate = ({ awaitsGhost }: Tap) => awaitsGhost;
    const answered = here.find(isLate) ?? here[0] ?? recent.find(isLate);
    if (answered) answered.awaitsGhost = false;
    return answered === undefined;
  }
}
