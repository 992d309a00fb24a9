import { isNear, type Point, pointOf } from './points.ts';

/** What somebody means who presses a picture or a word in it. */
const CONTROL = 'button, a, label, input, textarea, select, [role="button"]';

/** The second half of a double press follows within so many ms, and no further away than this, in px. */
const PAUSE = 400;
const REACH = 25;

/** The first press of the present series, and what it was for. */
let first: (Point & { control: Element | null }) | undefined;
let lastAt = -Infinity;
/** Whether the present press is not the first. */
let isNext = false;
/** It has hit what was not there for the first. */
let isLost = false;

function controlOf(target: EventTarget | null): Element | null {
  if (!(target instanceof Element)) return null;
  const control = target.closest(CONTROL) ?? target;
  return (control instanceof HTMLLabelElement && control.control) || control;
}

const hasChanged = (): boolean =>
  first !== undefined && controlOf(document.elementFromPoint(first.x, first.y)) !== first.control;

function begin(event: MouseEvent, isCounted = true): void {
  const at = performance.now();
  const place = pointOf(event);
  isNext = first !== undefined && isCounted && at - lastAt < PAUSE && isNear(first, place, REACH);
  if (!isNext) first = { ...place, control: controlOf(event.target) };
  lastAt = at;
  isLost = isNext && hasChanged();
}

/**
 * Whether the present press is the second half of a double one, and the first has changed what is there: a dialog has come,
 * or the next one has taken its place.
 */
export const isStray = (): boolean => isLost || (isNext && hasChanged());

function swallow(event: Event): void {
  event.stopImmediatePropagation();
  if (event.cancelable) event.preventDefault();
}

/** All presses of a double one are for what the first of them has hit. Where that has gone, nobody hears of the others. */
export const DoublePress = {
  init(onSuccess: () => void): void {
    const listen = (type: string, listener: (event: Event) => void, passive = false) =>
      window.addEventListener(type, listener, { capture: true, passive });
    let isFinger = false;
    listen('pointerdown', (event) => {
      isFinger = (event as PointerEvent).pointerType !== 'mouse';
      if (isFinger) begin(event as PointerEvent);
    });
    // A mouse counts its clicks itself.
    listen('mousedown', (event) => isFinger || begin(event as MouseEvent, (event as MouseEvent).detail > 1));
    // Whoever has seen a finger go down has to see it lift.
    listen('touchstart', (event) => isLost && event.stopImmediatePropagation(), true);
    listen('touchend', (event) => isLost && event.stopImmediatePropagation(), true);
    for (const type of ['mousedown', 'click']) {
      // Without detail a click comes from a key or a script.
      listen(type, (event) => (event as MouseEvent).detail > 0 && isStray() && swallow(event));
    }
    onSuccess();
  },
};

/** The second press of a double click, which must not take back what the first has done. */
export const isRepeated = (event: Event): boolean => event instanceof MouseEvent && event.detail > 1;
