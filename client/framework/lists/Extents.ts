/** The sizes of things that stand in a row, and so where each begins. Knows nothing of the screen. */
export class Extents {
  #sizes: number[] = [];
  /** Where each begins, and at last where all end. Sums are made when somebody asks: up to `#summed` they hold. */
  #starts: number[] = [0];
  #summed = 0;

  get length(): number {
    return this.#sizes.length;
  }

  get total(): number {
    return this.startOf(this.length);
  }

  sizeOf(index: number): number {
    return this.#sizes[index] ?? 0;
  }

  /** Where the thing at `index` begins, which is where the one before it ends. */
  startOf(index: number): number {
    const wanted = Math.max(0, Math.min(index, this.length));
    for (; this.#summed < wanted; this.#summed++) {
      this.#starts[this.#summed + 1] = (this.#starts[this.#summed] ?? 0) + this.sizeOf(this.#summed);
    }
    return this.#starts[wanted] ?? 0;
  }

  /** Which thing lies at a position: the last one that begins there or before it, else the first. */
  indexAt(position: number): number {
    let [from, to] = [0, this.length];
    while (to - from > 1) {
      const middle = (from + to) >> 1;
      if (position >= this.startOf(middle)) from = middle;
      else to = middle;
    }
    return from;
  }

  insert(index: number, sizes: readonly number[]): void {
    this.#sizes = this.#sizes.slice(0, index).concat(sizes, this.#sizes.slice(index));
    this.#outdate(index);
  }

  remove(index: number): void {
    this.#sizes.splice(index, 1);
    this.#outdate(index);
  }

  resize(index: number, size: number): void {
    if (size === this.sizeOf(index)) return;
    this.#sizes[index] = size;
    this.#outdate(index);
  }

  clear(): void {
    this.#sizes = [];
    this.#outdate(0);
  }

  /** What lies before `index` still begins where it did. */
  #outdate(index: number): void {
    this.#summed = Math.min(this.#summed, index);
  }
}
