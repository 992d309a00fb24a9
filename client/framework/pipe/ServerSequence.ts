/** A number that has not come while so many later ones did will not come: what was lost is sent again under another. */
const MOST_AHEAD = 1000;

/** Knows which numbered packets of the server have been handled, so that a repeat is handled once. */
export class ServerSequence {
  #highest = 0;
  /** Numbers seen above `#all`, and the number up to which all have been seen. */
  readonly #seen = new Set<number>();
  #all = 0;

  get highest(): number {
    return this.#highest;
  }

  /** Up to this number nothing is missing. */
  get complete(): number {
    return this.#all;
  }

  /**
   * Whether a packet is new. A WebSocket keeps the order, so whatever lies behind the highest number is a repeat.
   * Answers of several HTTP requests overtake each other: there only a number seen before is one.
   */
  accept(sequence: number, inOrder: boolean): boolean {
    const isNew = inOrder ? sequence > this.#highest : sequence > this.#all && !this.#seen.has(sequence);
    if (!isNew) return false;
    this.#highest = Math.max(this.#highest, sequence);
    if (inOrder) {
      this.#all = sequence;
      return true;
    }
    this.#seen.add(sequence);
    while (this.#seen.delete(this.#all + 1) || this.#seen.size > MOST_AHEAD) this.#all++;
    return true;
  }
}
