import type { ScrollFunction } from '../util/scrollAnimation.ts';
import type { Axis } from './axis.ts';

/** The scroll position of an element along one axis. */
export function scrollFunctionOf(element: HTMLElement, axis: Axis): ScrollFunction {
  return (position?: number) => {
    if (position !== undefined) element[axis.scrollPosition] = position;
    return element[axis.scrollPosition];
  };
}

/** The part of a list that is in view. */
export class Viewport {
  readonly element: HTMLElement;
  readonly axis: Axis;
  readonly #scroll: ScrollFunction;
  /** Where the list was last put: exactly, and as whole pixels, which is all that browsers keep. */
  #put = { exact: 0, kept: 0 };

  constructor(element: HTMLElement, axis: Axis, scroll = scrollFunctionOf(element, axis)) {
    this.element = element;
    this.axis = axis;
    this.#scroll = scroll;
  }

  get position(): number {
    return this.#scroll();
  }

  get size(): number {
    return this.element[this.axis.clientSize];
  }

  /** The farthest position. */
  get farthest(): number {
    return Math.max(0, this.element[this.axis.scrollSize] - this.size);
  }

  moveTo(position: number): void {
    this.#scroll(position);
    this.#put = { exact: position, kept: this.position };
  }

  /** Moves on, and carries over what was rounded off: a hundred small moves add up to what they should. */
  moveBy(distance: number, from = this.position): void {
    if (distance === 0) return;
    const { exact, kept } = this.#put;
    this.moveTo((from === kept && Math.abs(exact - kept) < 1 ? exact : from) + distance);
  }
}
