import { $new, type ElementSet } from '../dom/ElementSet.ts';
import { attempt } from '../util/attempt.ts';
import type { Axis } from './axis.ts';
import { measure } from './measure.ts';
import { Filling, type Row } from './RowSequence.ts';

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
}

interface BuiltRow {
  $element: ElementSet;
  /** How wide the list was when the row was measured; 0 when it may have changed since, or was never in the document. */
  measuredAt: number;
  /** Its size then, from border to border. */
  box: number;
  hasEntered: boolean;
}

/** Computed styles have fewer digits than what an observer tells. */
const TOLERANCE = 0.01;

/** The elements of rows that have been built: in the document or kept for when the reader comes back. */
export class RowElements<Item> {
  readonly #content: HTMLElement;
  readonly #axis: Axis;
  readonly #source: RowsSource<Item>;
  readonly #observer: ResizeObserver;
  readonly #built = new Map<Row<Item>, BuiltRow>();
  readonly #shown = new Set<Row<Item>>();

  /** The observer hears when a row in the document changes its size. */
  constructor(content: HTMLElement, axis: Axis, source: RowsSource<Item>, observer: ResizeObserver) {
    this.#content = content;
    this.#axis = axis;
    this.#source = source;
    this.#observer = observer;
  }

  get(row: Row<Item>): ElementSet {
    return this.#build(row).$element;
  }

  fill(filling: Filling, $element: ElementSet): void {
    this.#built.set(filling, { $element, measuredAt: 0, box: 0, hasEntered: true });
  }

  isShown(row: Row<Item>): boolean {
    return this.#shown.has(row);
  }

  /** Has these rows in the document between two elements, in this order, and no others. */
  show(rows: readonly Row<Item>[], before: Element): void {
    const staying = new Set(rows);
    for (const row of this.#shown) if (!staying.has(row)) this.#hide(row);
    let next = before.nextSibling;
    for (const row of rows) {
      const element = this.get(row).get();
      if (!element) continue;
      if (element === next) next = next.nextSibling;
      else this.#content.insertBefore(element, next);
    }
  }

  /** Has rows in the document for a moment, to measure them: before an element, which spares those that stay a move, or at the end. */
  visit(rows: readonly Row<Item>[], next: Node | null = null): void {
    const coming = rows.filter((row) => !this.#shown.has(row));
    const all = new DocumentFragment();
    all.append(...coming.flatMap((row) => [...this.get(row)]));
    this.#content.insertBefore(all, next);
    this.welcome(coming);
  }

  /** Tells those that have just come into the document. */
  welcome(rows: readonly Row<Item>[]): void {
    for (const row of rows) {
      if (this.#shown.has(row)) continue;
      const built = this.#build(row);
      const { $element, hasEntered } = built;
      this.#shown.add(row);
      if (!this.#source.sizeOf) for (const element of $element) this.#observer.observe(element);
      if (row instanceof Filling) continue;
      built.hasEntered = true;
      if (!hasEntered) attempt(() => this.#source.onEntered?.(row, $element));
      attempt(() => this.#source.onShown?.(row, $element));
    }
  }

  /** The row goes for good. */
  remove(row: Row<Item>): void {
    this.#takeOut(row);
    this.#built.delete(row);
  }

  /** The row may have another size now. */
  outdate(row: Row<Item>): void {
    const built = this.#built.get(row);
    if (built) built.measuredAt = 0;
  }

  isOutdated(row: Row<Item>, width: number): boolean {
    return !this.#source.sizeOf && this.#built.get(row)?.measuredAt !== width;
  }

  measure(row: Row<Item>, width: number): number {
    const built = this.#build(row);
    built.measuredAt = width;
    const element = built.$element.get();
    const { box, outer } = element ? measure(element, this.#axis) : { box: 0, outer: 0 };
    built.box = box;
    return outer;
  }

  /** Whether a row has another size than when it was measured. The observer also tells of those that have not. */
  hasResized(row: Row<Item>, sizes: ReadonlyMap<Element, number>): boolean {
    const built = this.#built.get(row);
    const size = built && sizes.get(built.$element.get() as Element);
    return size !== undefined && Math.abs(size - (built?.box ?? 0)) > TOLERANCE;
  }

  clear(): void {
    for (const row of this.#shown) this.#takeOut(row);
    this.#built.clear();
  }

  #build(row: Row<Item>): BuiltRow {
    const known = this.#built.get(row);
    if (known) return known;
    const item = row as Item;
    // An item that can't be shown leaves its place empty: the others still count.
    const $element =
      attempt(() => this.#source.decorate(item)) ?? $new('div').css(this.#axis.size, this.#source.sizeOf?.(item) ?? 0);
    const built = { $element, measuredAt: 0, box: 0, hasEntered: false };
    this.#built.set(row, built);
    return built;
  }

  #hide(row: Row<Item>): void {
    if (!(row instanceof Filling)) attempt(() => this.#source.onHide?.(row, this.get(row)));
    this.#takeOut(row);
  }

  #takeOut(row: Row<Item>): void {
    const $element = this.#built.get(row)?.$element;
    this.#shown.delete(row);
    for (const element of $element ?? []) this.#observer.unobserve(element);
    $element?.remove();
  }
}
