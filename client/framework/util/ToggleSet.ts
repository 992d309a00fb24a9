/** Distinct values, in the order in which they were switched on. */
export class ToggleSet<Value> {
  readonly #members = new Set<Value>();

  toggle(value: Value): void {
    if (!this.#members.delete(value)) this.#members.add(value);
  }

  has(value: Value): boolean {
    return this.#members.has(value);
  }

  getAll(): Value[] {
    return [...this.#members];
  }
}
