/*
 * Shows the figure above a row of tabs, with one shelf of clothes open at a time. The tabs and the
 * preview work on the same Outfit, so putting something on in a shelf repaints the figure without
 * a call from here. All shelves share one area, which is why the old one is hidden before the new
 * one shows.
 */
import { AvatarItemCategory } from '../../../contract/codes/items.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { part } from '../../framework/pages/template.ts';
import { NewbieAvatarView } from './NewbieAvatarView.ts';
import { NewbieItemsTab } from './NewbieItemsTab.ts';
import type { Outfit } from './Outfit.ts';

/** The new figure on its rug, and below it six shelves of things to wear. */
export class DressUpPage {
  readonly #$page: ElementSet;
  readonly #$buttons: ElementSet;
  readonly #tabs: NewbieItemsTab[];
  readonly #preview: NewbieAvatarView;
  #current: NewbieItemsTab | undefined;

  constructor($page: ElementSet, outfit: Outfit) {
    this.#$page = $page;
    this.#$buttons = $page.find('.tab');
    const $area = part($page, '.createaccount-shelves');
    this.#tabs = this.#$buttons.elements.map((button, i) => {
      button.addEventListener('click', () => this.#select(i));
      // The markup names the category in data-layer, and the order of the buttons is that of the
      // tabs.
      const category = AvatarItemCategory[button.dataset['layer'] as keyof typeof AvatarItemCategory];
      return new NewbieItemsTab(category, button.getAttribute('aria-label') ?? '', outfit, $area);
    });
    this.#preview = new NewbieAvatarView(outfit, part($page, '.createaccount-stand'));
  }

  show(): void {
    this.#$page.show();
    this.#preview.show();
    this.#select(0);
  }

  hide(): void {
    this.#preview.hide();
    this.#$page.hide();
  }

  onGenderChanged(): void {
    // Otherwise #select(0) could take the emptied first shelf for the open one and return without
    // filling it.
    this.#current = undefined;
    for (const tab of this.#tabs) tab.reset();
  }

  destroy(): void {
    this.onGenderChanged();
    this.#preview.destroy();
  }

  #select(at: number): void {
    const tab = this.#tabs[at];
    // A second click on the open tab leaves the shelf as it is.
    if (tab === this.#current) return;
    this.#$buttons.each((button, i) => button.setAttribute('aria-selected', String(i === at)));
    this.#current?.hide();
    this.#current = tab;
    tab?.show();
  }
}
