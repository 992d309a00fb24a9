import type { ElementSet } from '../dom/ElementSet.ts';
import { outerSize } from './outerSize.ts';
import { ReadingPlace } from './ReadingPlace.ts';
import { NEVER, OUTDATED, type Row, RowSequence, type Sid } from './RowSequence.ts';
import type { Viewport } from './Viewport.ts';

export interface RowsSource<Item> {
  /** Builds the element of an item; asked once for each. */
  decorate(item: Item): ElementSet;
  /** How large an item is along the list. Without this, rows are measured. */
  sizeOf?: (item: Item) => number;
  /** The element is in the document for the first time. */
  onEntered?(item: Item, $row: ElementSet): void;
  onShown?(item: Item, $row: ElementSet): void;
  /** The element is about to leave the document; it may come back. */
  onHide?(item: Item, $row: ElementSet): void;
  /** Rows, what stands before them or the view have another size. */
  onResized?(): void;
  /** So many views before and after the one in view stay in the document; with Infinity all rows do. */
  margin: number;
  /** So many more rows stay at the front. */
  marginRows?: number;
  /** The newest row is the last one, and the reader looks at the end. */
  reversed?: boolean;
}

/** A page up to this long is built and measured as it comes; of a longer one the rest when it comes near the view. */
const BUILT_AT_ONCE = 200;

/**
 * The rows of a list, of which only those around the view are in the document: an element before them and one after
 * them are as large as all the others. Whatever comes, goes or changes its size, what the reader looks at stays in place.
 */
export class WindowedRows<Item extends { readonly sid: Sid }> {
  readonly #view: Viewport;
  readonly #content: HTMLElement;
  readonly #source: RowsSource<Item>;
  readonly #before = document.createElement('div');
  readonly #after = document.createElement('div');
  readonly #observer = new ResizeObserver((entries) => this.#onResized(entries));

  readonly #rows = new RowSequence<Item>();
  /** The rows in the document: from `#first` up to, but without, `#end`. */
  readonly #shown = new Set<Row<Item>>();
  #first = 0;
  #end = 0;
  #changing = false;

  readonly place: ReadingPlace<Item>;

  constructor(view: Viewport, content: HTMLElement, source: RowsSource<Item>) {
    this.#view = view;
    this.#content = content;
    this.#source = source;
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

  /** Nothing before the rows in the document is left out. */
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
    return this.#rows.at(this.#rows.indexAt(position - this.start))?.item;
  }

  isShown(sid: Sid): boolean {
    const row = this.#rows.find(sid);
    return row !== undefined && this.#shown.has(row);
  }

  /** The element of a row, whether it is in the document or not. */
  element(sid: Sid): ElementSet | undefined {
    const row = this.#rows.find(sid);
    return row && this.#elementOf(row);
  }

  /** Where a row begins in the scrolled area. The rows around it are measured first, so that it is still there when the reader arrives. */
  positionOf(sid: Sid): number {
    const index = this.indexOf(sid);
    const [from, to] = this.#around(this.#rows.startOf(index));
    if (this.#hasOutdated(from, to)) this.hold(() => this.#visit(from, to));
    return this.start + this.#rows.startOf(index);
  }

  /** Adds items beyond the first or the last row; the first of them comes next to it. */
  add(items: readonly Item[], atFront: boolean): void {
    const rows = items.map((item): Row<Item> => ({ item, measuredAt: NEVER }));
    this.hold(() => {
      const built = rows.slice(0, BUILT_AT_ONCE);
      for (const row of built) this.#elementOf(row);
      this.#join(built, atFront);
      if (atFront) this.#visit(0, built.length);
      else this.#visit(this.#rows.length - built.length, this.#rows.length);
      this.#join(rows.slice(BUILT_AT_ONCE), atFront);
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
    const filling: Row<Item> | undefined = $filling && { item: undefined, $element: $filling, measuredAt: OUTDATED };
    if (row) {
      row.measuredAt = OUTDATED;
      this.hold(() => this.#rows.move(row, toFront, filling), row);
    }
    return () => filling && this.hold(() => this.#drop(filling), filling);
  }

  /** A row may have changed its size. In the document that is noticed anyway, though not where only margins change. */
  remeasure(sid: Sid): void {
    const row = this.#rows.find(sid);
    if (!row) return;
    row.measuredAt = Math.min(row.measuredAt, OUTDATED);
    this.hold(() => undefined);
  }

  /** Changes something in the list and leaves what the reader looks at where it is. */
  hold(change: () => void, except?: Row<Item>): void {
    if (this.#changing) {
      change();
      return;
    }
    this.place.look();
    const held = this.place.held(except);
    const wasEmpty = this.#rows.length === 0;
    this.#changing = true;
    try {
      change();
      this.#arrange(...this.#around(this.place.expected(held)));
    } finally {
      this.#changing = false;
    }
    if (wasEmpty && this.#source.reversed) this.#view.moveTo(this.#view.farthest);
    this.place.putBack(held);
  }

  /** The list has been scrolled: the rows around the view come into the document, others leave it. */
  follow(): void {
    const { position, start } = this.place.look();
    const [from, to] = this.#around(position - start);
    if (from === this.#first && to === this.#end) return;
    if (this.#hasOutdated(from, to)) this.hold(() => undefined);
    else this.#arrange(from, to);
  }

  /** What else pushes the rows when it changes its size. */
  watch(element: Element): void {
    this.#observer.observe(element);
  }

  clear(): void {
    for (const row of this.#shown) this.#takeOut(row);
    this.#rows.clear();
    this.#arrange(0, 0);
  }

  destroy(): void {
    this.#observer.disconnect();
    this.#rows.clear();
    this.#shown.clear();
  }

  // The document

  #elementOf(row: Row<Item>): ElementSet {
    row.$element ??= this.#source.decorate(row.item as Item);
    return row.$element;
  }

  #join(rows: Row<Item>[], atFront: boolean): void {
    const { sizeOf } = this.#source;
    this.#rows.insert(atFront ? 0 : this.#rows.length, atFront ? rows.toReversed() : rows, sizeOf);
  }

  #drop(row: Row<Item>): void {
    this.#takeOut(row);
    this.#rows.remove(row);
  }

  /** The rows to have in the document when the view begins at a position, counted from the first row. */
  #around(position: number): [from: number, to: number] {
    if (this.#rows.length === 0) return [0, 0];
    if (this.#source.margin === Infinity) return [0, this.#rows.length];
    const { size } = this.place.scene;
    const margin = this.#source.margin * size;
    const from = this.#rows.indexAt(position - margin) - (this.#source.marginRows ?? 0);
    return [Math.max(0, from), this.#rows.indexAt(position + size + margin) + 1];
  }

  /** Has rows in the document for a moment: they are measured, and leave it with the next arranging if they are out of sight. */
  #visit(from: number, to: number): void {
    if (this.#source.sizeOf) return;
    const coming = this.#rows.slice(from, to).filter((row) => !this.#shown.has(row));
    this.#content.append(...coming.flatMap((row) => [...this.#elementOf(row)]));
    for (const row of coming) this.#noteShown(row);
    this.#measure(from, to);
  }

  /** Makes the document hold exactly these rows. */
  #arrange(from: number, to: number): void {
    const wanted = this.#rows.slice(from, to);
    const staying = new Set(wanted);
    for (const row of this.#shown) {
      if (staying.has(row)) continue;
      if (row.item) this.#source.onHide?.(row.item, this.#elementOf(row));
      this.#takeOut(row);
    }
    let next = this.#before.nextSibling;
    const entering: Row<Item>[] = [];
    for (const row of wanted) {
      const element = this.#elementOf(row).get() ?? null;
      if (element === next) next = next?.nextSibling ?? null;
      else if (element) this.#content.insertBefore(element, next);
      if (!this.#shown.has(row)) entering.push(row);
    }
    [this.#first, this.#end] = [from, to];
    this.#fillIn(); // before anything is measured: a list that is too short for a moment loses its position
    for (const row of entering) this.#noteShown(row);
    if (this.#measure(from, to)) this.#fillIn();
  }

  #noteShown(row: Row<Item>): void {
    const $element = this.#elementOf(row);
    this.#shown.add(row);
    if (!this.#source.sizeOf) for (const element of $element) this.#observer.observe(element);
    if (!row.item) return;
    if (row.measuredAt === NEVER) {
      row.measuredAt = OUTDATED;
      this.#source.onEntered?.(row.item, $element);
    }
    this.#source.onShown?.(row.item, $element);
  }

  #takeOut(row: Row<Item>): void {
    this.#shown.delete(row);
    for (const element of row.$element ?? []) this.#observer.unobserve(element);
    row.$element?.remove();
  }

  /** The elements before and after the rows stand for those that are not there. */
  #fillIn(): void {
    const { size } = this.#view.axis;
    this.#before.style[size] = `${this.#rows.startOf(this.#first)}px`;
    this.#after.style[size] = `${this.#rows.total - this.#rows.startOf(this.#end)}px`;
  }

  // Sizes

  #hasOutdated(from: number, to: number): boolean {
    const width = this.#content.clientWidth;
    return !this.#source.sizeOf && this.#rows.slice(from, to).some(({ measuredAt }) => measuredAt !== width);
  }

  /** Measures those rows that have not been measured at the present width, and tells whether there were any. */
  #measure(from: number, to: number): boolean {
    if (!this.#hasOutdated(from, to)) return false;
    const width = this.#content.clientWidth;
    if (width === 0) return false; // not displayed: what is measured now would be wrong later
    this.#rows.slice(from, to).forEach((row, index) => {
      if (row.measuredAt !== width) this.#measureRow(row, from + index, width);
    });
    return true;
  }

  #measureRow(row: Row<Item>, index: number, width: number): void {
    row.measuredAt = width;
    const element = row.$element?.get();
    if (element) this.#rows.resize(index, outerSize(element, this.#view.axis));
  }

  #onResized(entries: ResizeObserverEntry[]): void {
    if (this.#view.size === 0 || this.#changing) return;
    const { size, start } = this.place.scene;
    const { total } = this;
    const held = this.place.held(); // as it was before
    const resized = new Set(entries.map(({ target }) => target));
    const width = this.#content.clientWidth;
    this.#rows.slice(this.#first, this.#end).forEach((row, index) => {
      const element = row.$element?.get();
      if (element && resized.has(element)) this.#measureRow(row, this.#first + index, width);
    });
    this.#fillIn();
    this.place.putBack(held);
    const { scene } = this.place;
    if (this.total !== total || scene.size !== size || scene.start !== start) this.#source.onResized?.();
  }
}
