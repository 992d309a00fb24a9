/*
 * Lays out pets in a row that scrolls sideways, or a line of text if there are none. Filling it
 * replaces everything: the old views are taken down, a view is built for each pet, and the row
 * starts again at its left edge. The views are kept beside their elements, since marks are redrawn
 * through them and each has to be taken down by itself.
 */
import type { PetItemViewType } from '../../../../contract/codes/pets.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { HORIZONTAL } from '../../../framework/lists/axis.ts';
import { ScrollBar } from '../../../framework/lists/ScrollBar.ts';
import { scrollSideways } from '../../../framework/lists/scrollSideways.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { PetItemView } from '../../pets/cell/PetItemView.ts';
import type { PetItemData } from '../../pets/PetItemData.ts';
import type { PetMenu } from '../../pets/PetMenu.ts';

/** Pets side by side. */
export class PetRow {
  readonly #menu: PetMenu;
  readonly #$row = $new('div', 'room-pet-list-wrapper');
  readonly #$pets = $new('div', 'room-menu-pet-list');
  readonly #endScrolling: () => void;
  readonly #scrollBar: ScrollBar | undefined;
  #views: PetItemView[] = [];

  constructor($place: ElementSet, menu: PetMenu) {
    this.#menu = menu;
    this.#$row.append(this.#$pets).appendTo($place);
    this.#endScrolling = scrollSideways(this.#$row);
    // There may be no scroll bar, which is why destroy() calls it with a question mark.
    this.#scrollBar = ScrollBar.forMouse(this.#$row.get() as HTMLElement, HORIZONTAL);
  }

  /** In place of those that are there. */
  show(pets: readonly PetItemData[], viewType: PetItemViewType): void {
    this.empty();
    if (pets.length === 0) this.#$pets.append($new('p', 'room-menu-empty', Lumt.get(6556)));
    this.#views = pets.map((pet) => new PetItemView(pet, viewType, this.#menu));
    this.#$pets.append(this.#views.flatMap((view) => [...view.getHtml$()]));
    const row = this.#$row.get();
    if (row) row.scrollLeft = 0;
  }

  /** Marks it while it stands in a room. */
  showPlace(pet: PetItemData): void {
    // Looks for the very same object, not for an equal id; a pet without a view here is passed
    // over.
    this.#views.find((view) => view.pet === pet)?.showMarks();
  }

  /** An offer is gone. */
  remove(petId: number | string): void {
    // Works on the elements alone, by their sid attribute. The view stays in #views until empty()
    // takes it down.
    this.#$pets.children(`[sid="${petId}"]`).remove();
  }

  /** Until others have come. */
  empty(): void {
    // splice(0) hands over the views and clears the list in one step, so calling empty() twice
    // removes no view twice.
    for (const view of this.#views.splice(0)) view.removeView();
    this.#$pets.empty();
  }

  destroy(): void {
    this.empty();
    this.#scrollBar?.destroy();
    this.#endScrolling();
  }
}
