/*
 * Ties the inputs of a dialog to the array `wishes`, which belongs to the caller. The constructor
 * sets boxes, orders and groups from that array, and each change is written back into it by its
 * place. Writing only notes that something has changed; the caller hears of it once, through
 * `onChanged`, when the overlay closes.
 */
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { FixedSizeOverlay } from '../../../framework/overlays/FixedSizeOverlay.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { FilterGroup, Filters } from '../openFilters.ts';

const getFiltersTemplate$ = template('.shopFilterOverlay');

/** What a shop shows of other players' offers, and in which order. A change counts at once, and is told when the dialog has closed. */
export class FilterOverlay {
  readonly #filters: Filters;
  readonly #$content = getFiltersTemplate$();
  #hasChanged = false;

  constructor(filters: Filters) {
    this.#filters = filters;
    const { groups = [], onChanged } = filters;
    // The place of a box in the template is its index in `wishes`, which `filterOffers` reads as
    // diamonds, sapphires, owned. Boxes in another order would switch the wrong wish.
    this.#$content.find('[type=checkbox]').each((box, place) => this.#bindWish(box as HTMLInputElement, place));
    this.#$content.find('[type=radio]').each((choice) => this.#bindOrder(choice as HTMLInputElement));
    part(this.#$content, '.shopFilter-groups')
      .toggleClass('hidden', groups.length === 0)
      .append(groups.flatMap((group) => [...this.#makeGroup(group)]));

    const overlay = new FixedSizeOverlay(this.#$content, {
      closesOnBack: true,
      onClose: () => {
        if (this.#hasChanged) onChanged();
      },
    });
    part(this.#$content, '.shopFilter-close').on('click', () => overlay.closeOnlyThis());
    overlay.open();
  }

  #bindWish(box: HTMLInputElement, place: number): void {
    const { wishes } = this.#filters;
    box.checked = wishes[place] === true;
    box.addEventListener('change', () => this.#set(place, box.checked));
  }

  #bindOrder(choice: HTMLInputElement): void {
    // Orders count from 1: the radio with value 4 belongs to `orders[3]`, the highest price first.
    choice.checked = this.#filters.wishes[3] === Number(choice.value);
    choice.addEventListener('change', () => this.#set(3, Number(choice.value)));
  }

  #makeGroup({ value, icon, name }: FilterGroup): ElementSet {
    const $group = $new('button')
      .attr('aria-label', Lumt.get(name))
      .append($new('i', `icon icon-${icon}`));
    $group.attr('aria-pressed', String(this.#filters.wishes[4] === value));
    return $group.on('click', () => {
      // Pressing the chosen group again must not count as a change, or the list would be built
      // anew for nothing.
      if (this.#filters.wishes[4] === value) return;
      this.#set(4, value);
      part(this.#$content, '.shopFilter-groups').children().attr('aria-pressed', 'false');
      $group.attr('aria-pressed', 'true');
    });
  }

  #set(place: number, wish: boolean | number): void {
    Object.assign(this.#filters.wishes, { [place]: wish });
    // It stays true even if a box is pressed twice and stands as before.
    this.#hasChanged = true;
  }
}
