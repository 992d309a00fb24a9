import { $, $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { type Filters, openFilters } from '../../../players/market/openFilters.ts';

/** Stands above the offers of other players while they are listed, and chooses among them. */
export class FilterButton {
  readonly #$button: ElementSet;

  constructor(filters: Filters) {
    this.#$button = $new('button', 'shopSettingsBtn button button-icon button-reward hidden')
      .attr('aria-label', Lumt.get(3459))
      .append($new('i', 'icon icon-filter'))
      .on('click', () => openFilters(filters))
      .appendTo($('.room-menu-extras'));
  }

  toggle(isShown: boolean): void {
    this.#$button.toggleClass('hidden', !isShown);
  }

  destroy(): void {
    this.#$button.remove();
  }
}
