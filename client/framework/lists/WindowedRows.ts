import type { ElementSet } from '../dom/ElementSet.ts';
import { startTimeout, stopTimer, type Timer } from '../pages/timers.ts';
import { ReadingPlace } from './ReadingPlace.ts';
import { RowElements, type RowsSource } from './RowElements.ts';
import { Filling, type Row, RowSequence, type Sid } from './RowSequence.ts';
import type { Viewport } from './Viewport.ts';

export interface WindowedSource<Item> extends RowsSource<Item> {
  /** Number of views before and after the visible one that stay in the document; with Infinity all rows do. */
  margin: number;
  /** Number of further rows that stay at the front. */
  marginRows?: number;
  /** The newest row is the last one, and the reader looks at the end. */
  reversed?: boolean;
  /** Rows, what stands before them or the view have another size. */
  onResized?(): void;
}

/** A page up to this long is built and measured as it comes; of a longer one the rest when it comes near the view. */
const BUILT_AT_ONCE = 60;
/** From so many rows of a longer page the size of the others is guessed. */
const SAMPLE = 15;
/**
 * Rows come into the document when less than `NEAR` views are left beyond the edge, and fill `AHEAD` views then. When the
 * list has stood still for a moment, those that were built earlier fill the whole margin, and what lies beyond it leaves.
 */
const NEAR = 0.5;
const AHEAD = 1.5;
const STANDS_STILL = 150;

/**
 * The rows of a list, of which only those around the view are in the document: an element before them and one after
 * them are as large as all the others. Whatever comes, goes or changes its size, what the reader looks at stays in place.
 */
export class WindowedRows<Item extends { readonly sid: Sid }> {
  readonly place: ReadingPlace<Item>;
  readonly #view: Viewport;
  readonly #content: HTMLElement;
  readonly #source: WindowedSource<Item>;
  readonly #before = document.createElement('div');
  readonly #after = document.createElement('div');
  readonly #observer = new ResizeObserver((entries) => this.#onResized(entries));
  readonly #rows = new RowSequence<Item>();
  readonly #elements: RowElements<Item>;
  /** The rows in the document: from the first up to, but without, the end. */
  #first = 0;
  #end = 0;
  #isChanging = false;
  #settling: Timer | undefined;

  constructor(view: Viewport, content: HTMLElement, source: WindowedSource<Item>) {
    this.#view = view;
    this.#content = content;
    this.#source = source;
    this.#elements = new RowElements(content, view.axis, source, this.#observer);
    content.append(this.#before, this.#after);
    this.place = new ReadingPlace(view, this.#rows, () => this.start, source.reversed ?? false);
    this.watch(view.element);
  }

  get length(): number {
    return this.#rows.itemCount;
  }

  /** Where the first row begins in the scrolled area. */
  get start(): number {
    const { offset } = this.#view.axis;
    return this.#content[offset] + this.#before[offset];
  }

  /** How far all rows reach together. */
  get total(): number {
    return this.#rows.total;
  }

  /** No row before those in the document is left out. */
  get reachTop(): boolean {
    return this.#first === 0;
  }

  /** In list order. */
  items(): Item[] {
    return this.#rows.items();
  }

  has(sid: Sid): boolean {
    return this.#rows.find(sid) !== undefined;
  }

  indexOf(sid: Sid): number {
    const row = this.#rows.find(sid);
    return row ? this.#rows.indexOf(row) : -1;
  }

  /** The item at a place in the scrolled area. */
  itemAt(position: number): Item | undefined {
    const row = this.#rows.at(this.#rows.indexAt(position - this.start));
    return row instanceof Filling ? undefined : row;
  }

  isShown(sid: Sid): boolean {
    const row = this.#rows.find(sid);
    return row !== undefined && this.#elements.isShown(row);
  }

  /** The element of a row, whether it is in the document or not. */
  element(sid: Sid): ElementSet | undefined {
    const row = this.#rows.find(sid);
    return row && this.#elements.get(row);
  }

  /** Where a row begins in the scrolled area. The rows around it are measured first, so that it is still there when the reader arrives. */
  positionOf(sid: Sid): number {
    const index = this.indexOf(sid);
    const [from, to] = this.#around(this.#rows.startOf(index), AHEAD);
    if (this.#hasOutdated(from, to)) this.hold(() => this.#visit(from, to));
    return this.start + this.#rows.startOf(index);
  }

  // Changes

  /** Adds items beyond the first or the last row; the first of them comes next to it. Those it has already are left out. */
  add(all: readonly Item[], atFront: boolean): void {
    const { sizeOf } = this.#source;
    const items = this.#rows.unknown(all);
    const built = items.slice(0, items.length > BUILT_AT_ONCE ? SAMPLE : undefined);
    // Far from the reader nothing is measured: that waits until they come.
    const isFar = atFront ? this.#first > 0 : this.#end < this.#rows.length;
    const join = (some: readonly Item[]) =>
      this.#rows.insert(atFront ? 0 : this.#rows.length, atFront ? some.toReversed() : some, sizeOf);
    this.hold(() => {
      for (const item of built) this.#elements.get(item);
      join(built);
      if (atFront && !isFar) this.#visit(0, built.length, this.#before.nextSibling);
      else if (!isFar) this.#visit(this.#rows.length - built.length, this.#rows.length, this.#after);
      join(items.slice(built.length));
    });
  }

  remove(sid: Sid): void {
    const row = this.#rows.find(sid);
    if (row) this.hold(() => this.#drop(row), row);
  }

  /**
   * Makes a row the first or the last one. An element may fill its old place, which then shrinks as that does;
   * the result takes it away.
   */
  move(sid: Sid, toFront: boolean, $filling?: ElementSet): () => void {
    const row = this.#rows.find(sid);
    if (!row) return () => undefined;
    const filling = $filling && new Filling();
    if (filling) this.#elements.fill(filling, $filling);
    this.#elements.outdate(row);
    this.hold(() => this.#rows.move(row, toFront, filling), row);
    return () => filling && this.hold(() => this.#drop(filling), filling);
  }

  /** A row may have changed its size. In the document that is noticed anyway, though not where only margins change. */
  remeasure(sid: Sid): void {
    const row = this.#rows.find(sid);
    if (!row) return;
    this.#elements.outdate(row);
    this.hold(() => undefined);
  }

  /** Changes something in the list and leaves what the reader looks at where it is. */
  hold(change: () => void, except?: Row<Item>): void {
    if (this.#isChanging) {
      change();
      return;
    }
    const wasEmpty = this.#rows.length === 0;
    if (wasEmpty && !this.#source.reversed) this.place.lookLater();
    else this.place.look();
    const held = this.place.held(except);
    this.#isChanging = true;
    try {
      change();
      this.#arrange(...this.#near(this.place.expected(held)));
    } finally {
      this.#isChanging = false;
    }
    if (wasEmpty && this.#source.reversed) this.#view.moveTo(this.#view.farthest);
    this.place.putBack(held);
    this.#settleSoon();
  }

  /** The list has been scrolled: rows that come near the view come into the document, unless a finger is on them. */
  follow(): void {
    const { position, start } = this.place.look();
    if (this.place.touchedAt !== undefined) return;
    this.#settleSoon();
    const [from, to] = this.#around(position - start, NEAR);
    if (from < this.#first || to > this.#end) this.#bring(...this.#near(position - start));
  }

  /** What else pushes the rows when it changes its size. */
  watch(element: Element): void {
    this.#observer.observe(element);
  }

  clear(): void {
    this.#elements.clear();
    this.#rows.clear();
    this.#arrange(0, 0);
  }

  destroy(): void {
    stopTimer(this.#settling);
    this.#observer.disconnect();
    this.clear();
  }

  // Which rows are in the document

  /** The rows in a view that begins at a position, counted from the first row, and in so many views around it. */
  #around(position: number, views: number, more = 0): [from: number, to: number] {
    if (this.#rows.length === 0) return [0, 0];
    if (this.#source.margin === Infinity) return [0, this.#rows.length];
    const { size } = this.place.scene;
    const margin = Math.min(views, this.#source.margin) * size;
    const from = Math.max(0, this.#rows.indexAt(position - margin) - more);
    return [from, this.#rows.indexAt(position + size + margin) + 1];
  }

  /** Those that are needed now, and what is there already as far as it may stay. */
  #near(position: number): [from: number, to: number] {
    const [from, to] = this.#around(position, AHEAD);
    const [first, end] = this.#around(position, this.#source.margin);
    const isApart = this.#end < from || this.#first > to;
    return isApart
      ? [from, to]
      : [Math.min(from, Math.max(first, this.#first)), Math.max(to, Math.min(end, this.#end))];
  }

  #settleSoon(): void {
    stopTimer(this.#settling);
    this.#settling = startTimeout(() => this.#settle(), STANDS_STILL, true);
  }

  #settle(): void {
    if (this.place.touchedAt !== undefined) return;
    const { position, start } = this.place.look();
    const [first, end] = this.#around(position - start, this.#source.margin, this.#source.marginRows);
    let [from, to] = this.#around(position - start, AHEAD);
    while (from > first && !this.#hasOutdated(from - 1, from)) from -= 1;
    while (to < end && !this.#hasOutdated(to, to + 1)) to += 1;
    if (from !== this.#first || to !== this.#end) this.#bring(from, to);
  }

  #bring(from: number, to: number): void {
    if (!this.#hasOutdated(from, to)) {
      this.#arrange(from, to);
      return;
    }
    const held = this.place.held();
    this.#arrange(from, to);
    this.place.putBackByRows(held);
  }

  #arrange(from: number, to: number): void {
    const rows = this.#rows.slice(from, to);
    this.#elements.show(rows, this.#before);
    [this.#first, this.#end] = [from, to];
    this.#fillIn(); // before anything is measured: a list that is too short for a moment loses its position
    this.#elements.welcome(rows);
    if (this.#measure(from, to)) this.#fillIn();
  }

  #visit(from: number, to: number, next?: Node | null): void {
    if (this.#source.sizeOf) return;
    this.#elements.visit(this.#rows.slice(from, to), next);
    this.#measure(from, to);
  }

  #drop(row: Row<Item>): void {
    this.#elements.remove(row);
    this.#rows.remove(row);
  }

  /** The elements before and after the rows stand for those that are not there. */
  #fillIn(): void {
    const { size } = this.#view.axis;
    this.#before.style[size] = `${this.#rows.startOf(this.#first)}px`;
    this.#after.style[size] = `${this.#rows.total - this.#rows.startOf(this.#end)}px`;
  }

  // Sizes

  #hasOutdated(from: number, to: number): boolean {
    const { width } = this.place.scene;
    return this.#rows.slice(from, to).some((row) => this.#elements.isOutdated(row, width));
  }

  /** Measures those rows that have not been measured at the present width, and tells whether there were any. */
  #measure(from: number, to: number): boolean {
    const { width } = this.place.scene;
    if (!this.place.isDisplayed) return false; // not displayed: what is measured now would be wrong later
    let found = false;
    this.#rows.slice(from, to).forEach((row, index) => {
      if (!this.#elements.isOutdated(row, width)) return;
      found = true;
      this.#rows.resize(from + index, this.#elements.measure(row, width));
    });
    return found;
  }

  #onResized(entries: ResizeObserverEntry[]): void {
    if (this.#isChanging) return;
    const wasDisplayed = this.place.isDisplayed;
    if (this.#view.size === 0) {
      this.place.look(); // notes that it is hidden now
      return;
    }
    const { size, start } = this.place.scene;
    const { total } = this;
    const held = this.place.held(); // as it was before
    const sizes = new Map(entries.map(({ target, borderBoxSize: [box] }) => [target, box?.blockSize ?? 0]));
    const width = this.#view.element.clientWidth;
    this.#rows.slice(this.#first, this.#end).forEach((row, index) => {
      if (!this.#elements.hasResized(row, sizes)) return;
      this.#rows.resize(this.#first + index, this.#elements.measure(row, width));
    });
    this.#fillIn();
    this.place.putBack(held);
    if (!wasDisplayed || this.#view.size > size) this.follow(); // there is room for more
    const { scene } = this.place;
    if (wasDisplayed && this.total === total && scene.size === size && scene.start === start) return;
    this.#settleSoon();
    this.#source.onResized?.();
  }
}
