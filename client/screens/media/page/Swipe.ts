import type { ElementSet } from '../../../framework/dom/ElementSet.ts';

/** A shorter way is a tap, in px. */
const SHORTEST = 100;

/** Notices swipes up (1) and down (-1). One that leads nowhere counts as a tap. */
export class Swipe {
  #start: { x: number; y: number } | undefined;
  #hasSwiped = false;

  constructor($element: ElementSet, onSwipe: (way: 1 | -1) => boolean) {
    $element.on('pointerdown', (event) => {
      const { clientX: x, clientY: y, isPrimary } = event as PointerEvent;
      this.#start = isPrimary ? { x, y } : undefined; // two fingers do something else
      this.#hasSwiped = false;
    });
    $element.on('pointerup', (event) => {
      const { clientX, clientY } = event as PointerEvent;
      if (!this.#start) return;
      const [across, up] = [Math.abs(clientX - this.#start.x), this.#start.y - clientY];
      this.#start = undefined;
      if (Math.abs(up) > SHORTEST && Math.abs(up) > across) this.#hasSwiped = onSwipe(up > 0 ? 1 : -1);
    });
    $element.get()?.addEventListener(
      'click',
      (click) => {
        if (this.#hasSwiped) click.stopPropagation(); // it would stop the film
        this.#hasSwiped = false;
      },
      true,
    );
  }
}
