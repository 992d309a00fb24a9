import { startTimeout, stopTimer, type Timer } from '../../../framework/pages/timers.ts';
import type { Page } from '../../../framework/pages/Page.ts';
import type { Point } from '../grid.ts';
import type { RoomEditor } from '../RoomEditor.ts';
import type { RoomView } from './RoomView.ts';

const LONG_PRESS = 1000;
/** A press that moves no further, in px, is a click. */
const STEADY = 5;
/** A sign is hit from so far away, however small the room is shown. */
const FINGER = 20;

const WHEEL_STEP = 0.1;
const PINCH_STEP = 0.04;

const isNear = ([x, y]: Point, [otherX, otherY]: Point): boolean =>
  Math.abs(x - otherX) <= STEADY && Math.abs(y - otherY) <= STEADY;

/**
 * Hears fingers and mouse over a room. What the editor has no use for moves the view; two fingers and the wheel bring it
 * closer. Once a finger was there the mouse is deaf: browsers make presses of a mouse from those of fingers.
 */
export class RoomZoomController {
  readonly #view: RoomView;
  readonly #editor: RoomEditor;
  readonly #onPressed: () => void;
  #hasTouched = false;
  /** Moving the view: from here, or from the next point on. */
  #panFrom: Point | 'next' | undefined;
  /** Where a press began that may still become a click. */
  #pressedAt: Point | undefined;
  #longPress: Timer | undefined;
  /** The room has answered a long press already. */
  #isAnswered = false;
  #fingersApart = 0;

  /** `onPressed` hears of every press on the room. */
  constructor(area: HTMLElement, view: RoomView, editor: RoomEditor, page: Page, onPressed: () => void) {
    this.#view = view;
    this.#editor = editor;
    this.#onPressed = onPressed;
    const left = new AbortController();
    page.addOnCloseFunction(() => left.abort());
    const listen = <
      Name extends
        | 'touchstart'
        | 'touchmove'
        | 'touchend'
        | 'touchcancel'
        | 'mousedown'
        | 'mousemove'
        | 'mouseup'
        | 'wheel',
    >(
      target: HTMLElement | Document,
      name: Name,
      listener: (event: HTMLElementEventMap[Name]) => void,
    ) => target.addEventListener(name, listener as EventListener, { signal: left.signal, passive: false });

    listen(area, 'touchstart', (event) => this.#onTouchStart(event));
    listen(area, 'mousedown', (event) => this.#onMouseDown(event));
    listen(area, 'wheel', (event) => this.#onWheel(event));
    // A hand that has left the room still moves what it holds
    listen(document, 'touchmove', (event) => this.#onTouchMove(event, area));
    listen(document, 'mousemove', ({ clientX, clientY }) => this.#onMove([clientX, clientY]));
    listen(document, 'touchend', (event) => this.#onTouchEnd(event));
    listen(document, 'touchcancel', () => this.#onRelease());
    listen(document, 'mouseup', ({ clientX, clientY }) => this.#onRelease([clientX, clientY]));
  }

  // Presses

  #onTouchStart(event: TouchEvent): void {
    this.#onPressed();
    const [finger] = event.touches;
    if (event.touches.length > 1 || !finger) {
      this.#forgetPress();
      this.#editor.cancelPress();
      this.#panFrom = 'next'; // whichever finger stays moves the view
      return;
    }
    event.preventDefault();
    this.#hasTouched = true;
    this.#onPress([finger.clientX, finger.clientY]);
  }

  #onMouseDown(event: MouseEvent): void {
    this.#onPressed();
    if (this.#hasTouched || event.button !== 0) return;
    event.preventDefault();
    this.#onPress([event.clientX, event.clientY]);
  }

  #onPress(point: Point): void {
    this.#forgetPress();
    if (this.#editor.mousedown(...this.#view.toCanvas(...point), this.#reach())) return;
    this.#panFrom = this.#pressedAt = point;
    this.#longPress = startTimeout(() => {
      this.#editor.mouseclick(...this.#view.toCanvas(...point), true);
      this.#isAnswered = true;
    }, LONG_PRESS);
  }

  #reach(): number {
    return FINGER / Math.min(1, this.#view.getZoom());
  }

  #forgetPress(): void {
    stopTimer(this.#longPress);
    this.#longPress = this.#pressedAt = undefined;
  }

  // Moves

  #onTouchMove(event: TouchEvent, area: HTMLElement): void {
    const [finger, other] = event.touches;
    if (!finger) return;
    if (!other) {
      this.#onMove([finger.clientX, finger.clientY]);
      return;
    }
    const { target } = event;
    if (target instanceof Element && (target === area || target.parentElement === area)) this.#pinch(finger, other);
  }

  #pinch(one: Touch, other: Touch): void {
    const apart = Math.hypot(one.clientX - other.clientX, one.clientY - other.clientY);
    const before = this.#fingersApart;
    this.#fingersApart = apart;
    if (this.#panFrom) this.#panFrom = 'next';
    if (!before || apart === before) return;
    this.#forgetPress();
    const [x, y] = [(one.clientX + other.clientX) / 2, (one.clientY + other.clientY) / 2];
    this.#view.zoomAt(x, y, apart < before ? 1 - PINCH_STEP : 1 + PINCH_STEP);
  }

  #onMove(point: Point): void {
    if (!this.#panFrom) {
      this.#editor.mousemove(...this.#view.toCanvas(...point));
      return;
    }
    if (this.#pressedAt && !isNear(this.#pressedAt, point)) stopTimer(this.#longPress);
    if (this.#panFrom !== 'next') this.#view.panBy(point[0] - this.#panFrom[0], point[1] - this.#panFrom[1]);
    this.#panFrom = point;
  }

  #onWheel(event: WheelEvent): void {
    event.preventDefault();
    this.#view.zoomAt(event.clientX, event.clientY, event.deltaY > 0 ? 1 - WHEEL_STEP : 1 + WHEEL_STEP);
  }

  // Releases

  #onTouchEnd(event: TouchEvent): void {
    if (event.touches.length === 1) {
      this.#fingersApart = 0; // the other finger goes on
      return;
    }
    const [finger] = event.changedTouches;
    this.#onRelease(finger && event.changedTouches.length === 1 ? [finger.clientX, finger.clientY] : undefined);
  }

  /** Without a point nothing was pressed. */
  #onRelease(point?: Point): void {
    const began = this.#pressedAt;
    this.#forgetPress();
    this.#panFrom = undefined;
    this.#fingersApart = 0;
    if (this.#isAnswered) {
      this.#isAnswered = false;
    } else if (began && point && isNear(began, point)) {
      this.#editor.mouseclick(...this.#view.toCanvas(...point), false, this.#reach());
    } else {
      this.#editor.mouseup();
    }
  }
}
