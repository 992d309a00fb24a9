/** A number counts as equal to the text that writes it: ids come as either. */
const equal = (one: unknown, other: unknown): boolean =>
  one === other ||
  (((typeof one === 'number' && typeof other === 'string') || (typeof one === 'string' && typeof other === 'number')) &&
    String(one) === String(other));

/** A list that finds its elements by value. Nobody may change it while `each` walks it. */
export class ArrayList<Element> {
  #elements: Element[];

  /** Holds a copy of a sequence, or the one given value; what counts as false gives an empty list. */
  constructor(content?: readonly Element[] | Element | null) {
    if (Array.isArray(content)) this.#elements = [...(content as readonly Element[])];
    else this.#elements = content ? [content as Element] : [];
  }

  static createFromArray<Element>(elements: readonly Element[]): ArrayList<Element> {
    return new ArrayList<Element>(elements);
  }

  add(element: Element): void {
    this.#elements.push(element);
  }

  addAll(elements: readonly Element[]): void {
    for (const element of elements) this.#elements.push(element);
  }

  addWithoutDuplicate(element: Element): boolean {
    if (this.contains(element)) return false;
    this.#elements.push(element);
    return true;
  }

  addAllWithoutDuplicate(elements: readonly Element[]): void {
    for (const element of elements) this.addWithoutDuplicate(element);
  }

  prepend(element: Element): void {
    this.#elements.unshift(element);
  }

  /** Takes out the first equal element; false when there is none. */
  remove(element: Element | number | string): boolean {
    const at = this.indexOf(element);
    if (at >= 0) this.#elements.splice(at, 1);
    return at >= 0;
  }

  contains(element: Element | number | string): boolean {
    return this.indexOf(element) >= 0;
  }

  indexOf(element: Element | number | string): number {
    return this.#elements.findIndex((one) => equal(one, element));
  }

  reset(): void {
    this.#elements = [];
  }

  /** Walks the list until `action` returns something that counts as true, and returns that; else null. */
  each<Result>(action: (element: Element, index: number) => Result): Result | null {
    for (const [index, element] of this.#elements.entries()) {
      const result = action(element, index);
      if (result) return result;
    }
    return null;
  }

  /** The list's own array, not a copy. */
  getArray(): Element[] {
    return this.#elements;
  }

  size(): number {
    return this.#elements.length;
  }

  isEmpty(): boolean {
    return this.#elements.length === 0;
  }
}
