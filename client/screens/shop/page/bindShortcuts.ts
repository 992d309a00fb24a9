import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { part } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { hasPage } from '../../../framework/start/features.ts';

/** Whoever has just come by the menu means the page, and not what lies over it. */
const SHORTCUTS_AFTER = 1500;

const SHORTCUTS = {
  shop: '/shop/shop.fjor',
  wardrobe: '/shop/wardrobe.fjor',
  room: '/rooms/room.fjor',
};

/** The pages where something can be done with what the player looks at here. */
export function bindShortcuts($page: ElementSet): void {
  for (const [page, address] of Object.entries(SHORTCUTS)) {
    const $button = part($page, `.${page}nav`).toggleClass('hidden', !hasPage(page));
    startTimeout(() => $button.on('click', () => pavrin.navigateTo(address)), SHORTCUTS_AFTER);
  }
}
