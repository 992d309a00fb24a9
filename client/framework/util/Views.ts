import type { Elements } from '../dom/ElementSet.ts';

/** All who show something, and are told when it changes, until they are removed. */
export class ViewList<OneView> {
  readonly #views: OneView[] = [];

  add(view: OneView): void {
    this.#views.push(view);
  }

  remove(view: OneView): void {
    const at = this.#views.indexOf(view);
    if (at >= 0) this.#views.splice(at, 1);
  }

  clear(): void {
    this.#views.length = 0;
  }

  isEmpty(): boolean {
    return this.#views.length === 0;
  }

  /** Those who come or go meanwhile change nothing. */
  tell(action: (view: OneView) => void): void {
    for (const view of this.#views.slice()) action(view);
  }
}

/** Shows something of what the player owns, and is told what has come, gone and moved, until it is removed. */
export interface OwnView<Thing> {
  thingCame?(thing: Thing): void;
  thingGone?(thing: Thing): void;
  /** It stands in another room now, or in none. */
  thingMoved?(thing: Thing): void;
}

/** Shows a record and is told of every change, until it is removed. */
export interface View<Kind> {
  updateView(kind: Kind): void;
  /** The view's element when it is no longer in the page, else null. */
  $getInactiveView(): Elements;
}

/** The views of one record. */
export class Views<Kind> extends ViewList<View<Kind>> {
  update(kind: Kind): void {
    this.tell((view) => view.updateView(kind));
  }

  /** For developers: who has forgotten to remove a view? */
  $checkIntegrity(owner: string): void {
    this.tell((view) => {
      const inactive = view.$getInactiveView();
      if (inactive) console.log(`${owner} has an inactive view: `, view.constructor.name, inactive);
    });
  }
}
