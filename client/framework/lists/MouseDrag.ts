import type { Viewport } from './Viewport.ts';

/** A press that moves less than this is a click. */
const CLICK = 5;
/** How much of its speed a gliding list keeps from ms to ms, and below which speed, in px per ms, it stands. */
const KEEPS = 0.996;
const STANDS = 0.02;
/** A pointer that has rested so long before it lets go does not throw the list. */
const RESTED = 80;

/** Lets a mouse move a list as a finger does: it follows the pointer and glides on when it is let go. */
export class MouseDrag {
  readonly #view: Viewport;
  readonly #listening = new AbortController();
  #frame = 0;

  constructor(view: Viewport) {
    this.#view = view;
    const { signal } = this.#listening;
    view.element.addEventListener('pointerdown', (event) => this.#press(event), { signal });
    view.element.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
  }

  destroy(): void {
    cancelAnimationFrame(this.#frame);
    this.#listening.abort();
  }

  #press(event: PointerEvent): void {
    cancelAnimationFrame(this.#frame);
    const isField = event.target instanceof Element && event.target.closest('input, textarea, select');
    if (event.pointerType !== 'mouse' || event.button !== 0 || isField) return;
    const { element, axis } = this.#view;
    const startedAt = event[axis.pointer];
    const startPosition = this.#view.position;
    const held = new AbortController();
    const options = { signal: AbortSignal.any([held.signal, this.#listening.signal]) };
    let last = { at: startedAt, time: event.timeStamp, speed: 0 };
    let isDragging = false;

    const onMove = (moved: PointerEvent) => {
      const at = moved[axis.pointer];
      if (!isDragging && Math.abs(at - startedAt) < CLICK) return;
      if (!isDragging) element.classList.add('dragged'); // snapping would fight the hand
      isDragging = true;
      const time = Math.max(1, moved.timeStamp - last.time);
      last = { at, time: moved.timeStamp, speed: (last.at - at) / time };
      this.#view.moveTo(startPosition + startedAt - at);
    };
    const onRelease = (released: PointerEvent) => {
      held.abort();
      element.classList.remove('dragged');
      if (!isDragging) return;
      swallowClick(element);
      if (released.timeStamp - last.time < RESTED) this.#glide(last.speed);
    };
    window.addEventListener('pointermove', onMove, options);
    window.addEventListener('pointerup', onRelease, options);
    window.addEventListener('pointercancel', onRelease, options);
  }

  #glide(speed: number): void {
    let { position } = this.#view;
    let [now, before] = [speed, performance.now()];
    const step = (time: number) => {
      if (Math.abs(this.#view.position - position) > 1) return; // somebody else moves it now
      const passed = Math.max(0, time - before);
      before = time;
      position += now * passed;
      now *= KEEPS ** passed;
      this.#view.moveTo(position);
      if (Math.abs(now) > STANDS && position > 0 && position < this.#view.farthest) {
        this.#frame = requestAnimationFrame(step);
      }
    };
    this.#frame = requestAnimationFrame(step);
  }
}

/** The click that ends a drag presses nothing. It comes at once, or never where the pointer has left what it was on. */
function swallowClick(element: HTMLElement): void {
  const swallow = (click: Event) => {
    click.stopPropagation();
    click.preventDefault();
  };
  element.addEventListener('click', swallow, { capture: true, once: true });
  requestAnimationFrame(() => element.removeEventListener('click', swallow, true));
}
