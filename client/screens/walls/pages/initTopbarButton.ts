/*
 * Sends a click on a button to a wall, after dealing with an open menu and the newbie guide, and
 * stores that wall's address for the account.
 */
import type { NewbieWelcomePage } from '../../../../contract/codes/accounts.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { keep } from '../../../framework/util/keep.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import { BrowserSupport } from '../../../framework/environment/BrowserSupport.ts';
import { mainMenu } from '../../mainmenu/slot.ts';
import { newbieGuide } from '../../newbie/slot.ts';

/** Makes a button lead to a wall, which the next start and the main menu then open. */
export function initTopbarButton($button: ElementSet, pageUrl: string, welcomePage: NewbieWelcomePage): void {
  $button.on('click', (press) => {
    press.stopPropagation();
    if (mainMenu.current?.isMenuOpen()) {
      // Also keeps handlers added later to this same button from running; the way to the wall
      // still goes on below.
      press.stopImmediatePropagation();
      mainMenu.current.closeMenu();
    }
    const guide = newbieGuide.current;
    // A bit test: flags 6 with page 2 give 2, so the guide's first page goes; with page 1 they
    // give 0.
    if (guide && (guide.getPageSeenFlags() & welcomePage) !== 0) guide.removeFirstPage();
    rememberWall(pageUrl);
    pavrin.navigateTo(pageUrl);
  });
}

function rememberWall(pageUrl: string): void {
  if (!BrowserSupport.get().supportsLocalStorage()) return;
  for (const name of ['lastVisitedPage', 'lastVisitedWall']) {
    // The key is made with the account id, so that accounts sharing a browser keep their own
    // walls.
    keep(localStorage, RealmUtil.get().getLocalStorageKey(name, ClientContext.get().getAccountId()), pageUrl);
  }
}
