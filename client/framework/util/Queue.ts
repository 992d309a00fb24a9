/** First in, first out. What has left stays in the array until it is half of it, so that nothing shifts each time. */
export class Queue<Item> {
  #items: Item[] = [];
  #offset = 0;

  enqueue(item: Item): void {
    this.#items.push(item);
  }

  /** The item leaves next. */
  addToQueueFront(item: Item): void {
    if (this.#offset > 0) this.#items[--this.#offset] = item;
    else this.#items.unshift(item);
  }

  dequeue(): Item | null {
    if (this.isEmpty()) return null;
    const item = this.#items[this.#offset++] as Item;
    if (this.#offset * 2 >= this.#items.length) {
      this.#items = this.#items.slice(this.#offset);
      this.#offset = 0;
    }
    return item;
  }

  peek(): Item | null {
    return this.isEmpty() ? null : (this.#items[this.#offset] as Item);
  }

  getLength(): number {
    return this.#items.length - this.#offset;
  }

  isEmpty(): boolean {
    return this.getLength() === 0;
  }

  forEach(action: (item: Item) => void): void {
    for (const item of this.#items.slice(this.#offset)) action(item);
  }
}
