import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { part } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { hasPage } from '../../../framework/start/features.ts';

/** Until then they are not there: whoever has just come by the menu means the page, and not what lies over it. */
const SHORTCUTS_AFTER = 1500;

const SHORTCUTS = {
  shop: '/shop/shop.fjor',
  wardrobe: '/shop/wardrobe.fjor',
  room: '/rooms/room.fjor',
};

/** The pages where something can be done with what the player looks at here. */
export function bindShortcuts($page: ElementSet): void {
  for (const [page, address] of Object.entries(SHORTCUTS)) {
    const $button = part($page, `.${page}nav`).addClass('hidden');
    const show = () => $button.removeClass('hidden').on('click', () => pavrin.navigateTo(address));
    if (hasPage(page)) startTimeout(show, SHORTCUTS_AFTER);
  }
}
