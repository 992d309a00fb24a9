import type { Row, RowSequence, Sid } from './RowSequence.ts';
import type { Viewport } from './Viewport.ts';

/** How a list stood at some moment. */
interface Scene {
  position: number;
  /** Of the view; 0 while the list is not displayed. */
  size: number;
  /** Of the list, across. */
  width: number;
  /** Where the first row begins in the scrolled area. */
  start: number;
}

/** A row that the reader looks at, and how far it is from the edge of the view. */
export interface Held<Item> {
  row: Row<Item>;
  distance: number;
}

/** Knows what the reader looks at, and brings it back to where it was when something has pushed it away. */
export class ReadingPlace<Item extends { readonly sid: Sid }> {
  readonly #view: Viewport;
  readonly #rows: RowSequence<Item>;
  readonly #startOfRows: () => number;
  /** The reader looks at the end of the view: there the newest row is the last one. */
  readonly #reversed: boolean;
  #scene: Scene = { position: 0, size: 0, width: 0, start: 0 };
  #isDisplayed = false;
  #isLookDue = false;

  /** Where a finger is on the view, in px from its start. */
  touchedAt: number | undefined;

  constructor(view: Viewport, rows: RowSequence<Item>, startOfRows: () => number, reversed: boolean) {
    this.#view = view;
    this.#rows = rows;
    this.#startOfRows = startOfRows;
    this.#reversed = reversed;
  }

  /** The list as it was when somebody looked last. */
  get scene(): Readonly<Scene> {
    return this.#isLookDue ? this.look() : this.#scene;
  }

  /** Whether the list was displayed when somebody looked last. */
  get isDisplayed(): boolean {
    if (this.#isLookDue) this.look();
    return this.#isDisplayed;
  }

  /** Leaves looking to whoever asks next. It may cost a layout, which what changes until then can share. */
  lookLater(): void {
    this.#isLookDue = true;
  }

  look(): Readonly<Scene> {
    this.#isLookDue = false;
    const { size } = this.#view;
    if (this.#reversed && this.#isDisplayed && size > 0) this.#keepEnd(size - this.#scene.size);
    // A list that is not displayed has no place: the one it had counts until it is back.
    const width = this.#view.element.clientWidth;
    this.#isDisplayed = size > 0;
    if (this.#isDisplayed) {
      this.#scene = { position: this.#view.position, size, width, start: this.#startOfRows() };
    }
    return this.#scene;
  }

  /**
   * While a view changes its size step by step, each step moves the list, and hearing of that one looks at the next step
   * before anybody else has noticed it. At the very end the browser has moved it already.
   */
  #keepEnd(grown: number): void {
    if (grown < 0 || (grown > 0 && this.#view.position < this.#view.farthest)) this.#view.moveBy(-grown);
  }

  /**
   * The row to hold on to: the one under the finger, else the first that begins in the view (in a reversed list the last
   * that ends there). At the head there is none: who looks at the newest row wants to see the next one come.
   */
  held(except?: Row<Item>): Held<Item> | undefined {
    const { position, size, start } = this.#scene;
    const last = this.#rows.at(this.#rows.length - 1);
    if (!last) return undefined;
    if (this.#reversed && size === 0) return { row: last, distance: 0 }; // not displayed yet: it will begin at its end
    const [from, to] = [position - start, position - start + size];
    let index: number;
    if (this.touchedAt !== undefined) {
      index = this.#rows.indexAt(from + this.touchedAt);
    } else if (this.#reversed) {
      index = this.#rows.indexAt(to);
      if (this.#rows.endOf(index) > to && this.#rows.startOf(index) > from) index -= 1;
    } else {
      if (from <= 0) return undefined;
      index = this.#rows.indexAt(from);
      if (this.#rows.startOf(index) < from && this.#rows.endOf(index) < to) index += 1;
    }
    if (this.#rows.at(index) === except) index += this.#reversed ? -1 : 1;
    const row = this.#rows.at(index);
    return row && { row, distance: this.#distanceOf(index) };
  }

  /** Where the view will begin, counted from the first row, when what is held is back in its place. */
  expected(held: Held<Item> | undefined): number {
    const { position, start } = this.scene;
    return position - start + this.#movedBy(held);
  }

  /** After rows have changed, and nothing else. This reads nothing of the document, which would have to be laid out for it. */
  putBackByRows(held: Held<Item> | undefined): void {
    const moved = this.#movedBy(held);
    if (moved === 0) return;
    this.#view.moveBy(moved, this.#scene.position); // not from where a list that has become shorter stands by now
    this.look();
  }

  putBack(held: Held<Item> | undefined): void {
    if (!held && !this.#reversed) return; // at the head nothing has moved, and looking would cost a layout
    this.look();
    const moved = this.#movedBy(held);
    if (moved === 0) return;
    if (this.#isDisplayed) this.#view.moveBy(moved);
    else if (this.#scene.size > 0) this.#scene.position += moved; // it will be there when the list is back
    this.look();
  }

  /** How far what is held has been pushed away; a row that has gone counts as unmoved. */
  #movedBy(held: Held<Item> | undefined): number {
    const index = held ? this.#rows.indexOf(held.row) : -1;
    return held && index >= 0 ? this.#distanceOf(index) - held.distance : 0;
  }

  #distanceOf(index: number): number {
    const { position, size, start } = this.#scene;
    return this.#reversed
      ? this.#rows.endOf(index) + start - position - size
      : this.#rows.startOf(index) + start - position;
  }
}
