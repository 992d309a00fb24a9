import { $, type Elements } from '../dom/ElementSet.ts';
import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { startTimeout } from '../pages/timers.ts';
import { build } from '../start/build.ts';

/** One tap keeps every other tap in the app from counting for this long: fingers bounce, and lists move under them. */
const CLICK_PAUSE = 500;

let lastClick = -Infinity;

/** Listens for one event, the element's own or one from inside it. The callback runs a moment later, with what the event has changed in place. */
function one(element: Elements, event: string, callback?: (event: Event) => void): void {
  $(element)
    .get()
    ?.addEventListener(event, (happened) => callback && startTimeout(() => callback(happened), 0), { once: true });
}

/** Listens until the element itself has such an event; those from inside it don't count. */
function oneThis(element: Elements, event: string, callback: () => void): void {
  const target = $(element).get();
  const listener = (happened: Event) => {
    if (happened.target !== target) return;
    target?.removeEventListener(event, listener);
    callback();
  };
  target?.addEventListener(event, listener);
}

/** Whether a tap is to be ignored because another one has just counted. Every handler that opens, sends or leaves asks first. */
function clickSpam(): boolean {
  const now = performance.now();
  if (now < lastClick + CLICK_PAUSE) {
    if (build.isDebugTarget) console.trace('clickspam blocked');
    return true;
  }
  lastClick = now;
  return false;
}

function eat(click: Event): void {
  click.stopPropagation();
  click.preventDefault();
}

/** Swallows the click that ends a scroll or a drag inside the element. */
function eatTouchClickWhenScrolling(element: Elements): void {
  const list = $(element).get();
  if (!list) return;
  const listen = (event: string, action: (event: Event) => void) => {
    list.addEventListener(event, action, { capture: true, passive: true });
  };
  const startEating = () => list.addEventListener('click', eat, true);
  const stopEating = () => list.removeEventListener('click', eat, true);

  const support = BrowserSupport.get();
  if (!support.hasTouch() && !support.isDeviceApp()) {
    const placeOf = (event: Event) => (event instanceof MouseEvent ? `${event.clientX},${event.clientY}` : '');
    let pressedAt = '';
    listen('mousedown', (event) => {
      pressedAt = placeOf(event);
      stopEating();
    });
    listen('mouseup', (event) => {
      if (placeOf(event) !== pressedAt) startEating();
    });
    return;
  }

  let touching = false;
  let scrolled = false;
  listen('touchstart', () => {
    touching = true;
    stopEating();
  });
  listen('scroll', () => {
    scrolled ||= touching;
  });
  listen('touchend', () => {
    touching = false;
    if (scrolled) startEating();
    scrolled = false;
  });
}

export const EventUtil = { one, oneThis, eatTouchClickWhenScrolling, clickSpam };
