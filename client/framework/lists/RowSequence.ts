import type { ElementSet } from '../dom/ElementSet.ts';
import { Extents } from './Extents.ts';

/** Names an item within its list. A number and its decimal text are the same. */
export type Sid = number | string;

export interface Row<Item> {
  /** None for what fills the gap of a row that has moved away. */
  item: Item | undefined;
  $element?: ElementSet;
  /** How wide the list was when the row was measured, or one of the following. */
  measuredAt: number;
}

/** The row was never in the document. */
export const NEVER = -1;
/** The row may have changed since it was measured. */
export const OUTDATED = 0;

/** What rows are taken for before any has been measured. */
const FIRST_GUESS = 100;

/** The rows of a list in their order, and where each begins. Knows nothing of the document. */
export class RowSequence<Item extends { readonly sid: Sid }> {
  #rows: Row<Item>[] = [];
  readonly #bySid = new Map<string, Row<Item>>();
  readonly #extents = new Extents();

  /** Fillings count too. */
  get length(): number {
    return this.#rows.length;
  }

  get itemCount(): number {
    return this.#bySid.size;
  }

  get total(): number {
    return this.#extents.total;
  }

  /** In list order. */
  items(): Item[] {
    return this.#rows.flatMap(({ item }) => item ?? []);
  }

  find(sid: Sid): Row<Item> | undefined {
    return this.#bySid.get(String(sid));
  }

  at(index: number): Row<Item> | undefined {
    return this.#rows[index];
  }

  slice(from: number, to: number): Row<Item>[] {
    return this.#rows.slice(from, to);
  }

  /** -1 for a row that is not here, or not any more. */
  indexOf(row: Row<Item>): number {
    return this.#rows.indexOf(row);
  }

  indexAt(position: number): number {
    return this.#extents.indexAt(position);
  }

  startOf(index: number): number {
    return this.#extents.startOf(index);
  }

  endOf(index: number): number {
    return this.#extents.startOf(index + 1);
  }

  /** Without a size for each, rows are taken to be as large as the others are on average. */
  insert(index: number, rows: readonly Row<Item>[], sizeOf?: (item: Item) => number): void {
    const guess = this.length > 0 ? this.total / this.length : FIRST_GUESS;
    const sizes = rows.map(({ item }) => (item && sizeOf ? sizeOf(item) : guess));
    this.#rows = [...this.#rows.slice(0, index), ...rows, ...this.#rows.slice(index)];
    this.#extents.insert(index, sizes);
    for (const row of rows) if (row.item) this.#bySid.set(String(row.item.sid), row);
  }

  resize(index: number, size: number): void {
    this.#extents.resize(index, size);
  }

  remove(row: Row<Item>): void {
    const index = this.indexOf(row);
    if (index < 0) return;
    this.#rows.splice(index, 1);
    this.#extents.remove(index);
    if (row.item) this.#bySid.delete(String(row.item.sid));
  }

  /** Makes a row the first or the last one. Something else may fill its old place. */
  move(row: Row<Item>, toFront: boolean, filling?: Row<Item>): void {
    const index = this.indexOf(row);
    const size = this.endOf(index) - this.startOf(index);
    if (filling) {
      this.#rows[index] = filling;
    } else {
      this.#rows.splice(index, 1);
      this.#extents.remove(index);
    }
    const goal = toFront ? 0 : this.length;
    this.#rows.splice(goal, 0, row);
    this.#extents.insert(goal, [size]);
  }

  clear(): void {
    this.#rows = [];
    this.#bySid.clear();
    this.#extents.clear();
  }
}
