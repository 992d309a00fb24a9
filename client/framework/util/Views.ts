import type { Elements } from '../dom/ElementSet.ts';

/** Shows a record and is told of every change, until it is removed. */
export interface View<Kind> {
  updateView(kind: Kind): void;
  /** The view's element when it is no longer in the page, else null. */
  $getInactiveView(): Elements;
}

/** The views of one record. */
export class Views<Kind> {
  readonly #views: View<Kind>[] = [];

  add(view: View<Kind>): void {
    this.#views.push(view);
  }

  remove(view: View<Kind>): void {
    const at = this.#views.indexOf(view);
    if (at >= 0) this.#views.splice(at, 1);
  }

  isEmpty(): boolean {
    return this.#views.length === 0;
  }

  update(kind: Kind): void {
    for (const view of this.#views.slice()) view.updateView(kind);
  }

  /** For developers: who has forgotten to remove a view? */
  $checkIntegrity(owner: string): void {
    for (const view of this.#views) {
      const inactive = view.$getInactiveView();
      if (inactive) console.log(`${owner} has an inactive view: `, view.constructor.name, inactive);
    }
  }
}
