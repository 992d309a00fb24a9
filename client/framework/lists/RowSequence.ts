import { Extents } from './Extents.ts';

/** Names an item within its list. A number and its decimal text are the same. */
export type Sid = number | string;

/** Fills the gap of a row that has moved away. */
export class Filling {}

export type Row<Item> = Item | Filling;

/** What rows are taken for before any has been measured. */
const FIRST_GUESS = 100;

/** Numbers stay numbers: a list may have thousands of them. */
const keyOf = (sid: Sid): Sid => (typeof sid === 'string' && String(Number(sid)) === sid ? Number(sid) : sid);

/** Whether numbers only rise or only fall: then none comes twice, which is cheap to see in thousands. */
function areInOrder(items: readonly { readonly sid: Sid }[]): boolean {
  const [first, second] = items;
  const sign = first && second && first.sid > second.sid ? -1 : 1;
  return items.every(({ sid }, index) => {
    const before = items[index - 1]?.sid ?? -sign * Infinity;
    return typeof sid === 'number' && typeof before === 'number' && (sid - before) * sign > 0;
  });
}

/** The rows of a list in their order, and where each begins. Knows nothing of the document. */
export class RowSequence<Item extends { readonly sid: Sid }> {
  #rows: Row<Item>[] = [];
  /** Made when somebody first looks for a row: until then thousands of items cost nothing. */
  #index: Map<Sid, Item> | undefined;
  #fillings = 0;
  readonly #extents = new Extents();

  /** Fillings count too. */
  get length(): number {
    return this.#rows.length;
  }

  get itemCount(): number {
    return this.#rows.length - this.#fillings;
  }

  get total(): number {
    return this.#extents.total;
  }

  /** In list order. */
  items(): Item[] {
    return this.#rows.filter((row) => !(row instanceof Filling)) as Item[];
  }

  find(sid: Sid): Item | undefined {
    return this.#bySid.get(keyOf(sid));
  }

  /** Those of the items that are not here yet, each once. */
  unknown(items: readonly Item[]): Item[] {
    if (this.length === 0 && areInOrder(items)) return [...items];
    const known = this.length > 0 ? this.#bySid : undefined;
    const sids = new Set<Sid>();
    return items.filter(({ sid }) => {
      const key = keyOf(sid);
      return !known?.has(key) && sids.size < sids.add(key).size;
    });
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

  /** Without a size for each, items are taken to be as large as the others are on average. */
  insert(index: number, items: readonly Item[], sizeOf?: (item: Item) => number): void {
    const guess = this.length > 0 ? Math.round(this.total / this.length) : FIRST_GUESS;
    this.#rows = this.#rows.slice(0, index).concat(items, this.#rows.slice(index));
    this.#extents.insert(index, sizeOf ? items.map(sizeOf) : Array<number>(items.length).fill(guess));
    if (this.#index) for (const item of items) this.#index.set(keyOf(item.sid), item);
  }

  resize(index: number, size: number): void {
    this.#extents.resize(index, size);
  }

  remove(row: Row<Item>): void {
    const index = this.indexOf(row);
    if (index < 0) return;
    this.#rows.splice(index, 1);
    this.#extents.remove(index);
    if (row instanceof Filling) this.#fillings -= 1;
    else this.#index?.delete(keyOf(row.sid));
  }

  /** Makes a row the first or the last one. Something else may fill its old place. */
  move(row: Row<Item>, toFront: boolean, filling?: Filling): void {
    const index = this.indexOf(row);
    const size = this.endOf(index) - this.startOf(index);
    if (filling) {
      this.#rows[index] = filling;
      this.#fillings += 1;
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
    this.#index = undefined;
    this.#fillings = 0;
    this.#extents.clear();
  }

  get #bySid(): Map<Sid, Item> {
    this.#index ??= new Map(this.items().map((item) => [keyOf(item.sid), item]));
    return this.#index;
  }
}
