/*
 * Keeps the lit button and the places of others being visited, and draws both on the menu. A visit
 * outlives its marks: opening the menu or going elsewhere takes the marks off, while the entry
 * stays until `leave`, so that `show` can put them back. The marks register as a view of the
 * visited account and so follow a change of name. There is one name tag for both places.
 */
import type { MainMenuPage } from '../../../contract/codes/chat.ts';
import { AvatarGender } from '../../../contract/codes/items.ts';
import type { Account, AccountView } from '../../players/accounts/Account.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import type { Elements, ElementSet } from '../../framework/dom/ElementSet.ts';
import { part } from '../../framework/pages/template.ts';
import { getAdminAssetUrl } from '../../players/image/imageUrls.ts';
import { menuButtons, type MenuKey } from './menuButtons.ts';

type Place = 'wallm' | 'room';

/** Which place is lit, and whose it is: on somebody else's wall the closed menu carries their name. */
export class MenuMarks implements AccountView {
  readonly #$menu: ElementSet;
  readonly #$nameTag: ElementSet;
  #lit: MenuKey | undefined;
  readonly #visited = new Map<Place, Account>();

  constructor($menu: ElementSet) {
    this.#$menu = $menu;
    this.#$nameTag = part($menu, '.mainmenu-nametag');
    this.#dressWallButton();
  }

  light(key: MenuKey | undefined): void {
    if (this.#lit) this.#mark(this.#lit, false);
    this.#lit = key;
    // Takes the marks off the other visited places without forgetting them: going from a visited
    // wall to the shop hides the name, yet `isVisiting` stays true.
    for (const place of this.#visited.keys()) if (place !== key) this.#unmark(place);
    if (key) this.#mark(key, true);
  }

  visit(place: Place, account: Account, showNameTag: boolean): void {
    // Leaves the earlier account first, so a repeated visit doesn't register this view twice and a
    // new one doesn't keep following the old name.
    this.#visited.get(place)?.removeView(this);
    this.#visited.set(place, account);
    account.addView(this);
    this.#setLit(place, true);
    this.#button(place).addClass('nametag');
    const icon = place === 'wallm' ? account.getMainMenuProfileIcon() : null;
    if (place === 'wallm') this.#dressWallButton(account, icon ? getAdminAssetUrl(icon) : undefined);
    // A wall whose owner has a profile icon shows that instead of the name. For a room `icon` is
    // null, so `showNameTag` alone decides.
    this.#$nameTag
      .text(account.getName())
      .toggleClass('roomguest', place === 'room')
      .toggleClass('hidden', !showNameTag || icon !== null);
  }

  /** Somebody may be called otherwise while one visits them. */
  updateView(): void {
    for (const [place, account] of this.#visited) {
      // The class tells whether the marks are up; without them the shared tag is left alone.
      if (this.#button(place).hasClass('nametag')) this.#$nameTag.text(account.getName());
    }
  }

  $getInactiveView(): Elements {
    return this.#$menu.isInDom() ? null : this.#$menu;
  }

  isVisiting(place: Place): boolean {
    return this.#visited.has(place);
  }

  leave(place: Place): void {
    this.#visited.get(place)?.removeView(this);
    this.#visited.delete(place);
    this.#unmark(place);
    // Lights the button again if this is still the current place, since `hide` may have put it
    // out.
    this.#setLit(place, this.#lit === place);
  }

  /** The open menu shows the player's own places. */
  hide(): void {
    for (const place of this.#visited.keys()) {
      this.#unmark(place);
      this.#setLit(place, false);
    }
  }

  show(current: MainMenuPage | null): void {
    for (const [place, account] of this.#visited) {
      // `visit` sets a key that the map already has, which is why calling it inside this loop adds
      // no further round.
      if (menuButtons[place].page === current && account.getName()) this.visit(place, account, true);
    }
  }

  #unmark(place: Place): void {
    this.#$nameTag.addClass('hidden').removeClass('roomguest');
    this.#button(place).removeClass('nametag');
    if (place === 'wallm') this.#dressWallButton();
  }

  #mark(key: MenuKey, isCurrent: boolean): void {
    const $wrapper = this.#$menu.find(`.mainmenu-item-wrapper-${key}`);
    // Marks the wrapper as well as the button; visiting and hiding change the button alone.
    $wrapper.toggleClass('mainmenu-item-wrapper-selected', isCurrent).attr('aria-current', isCurrent ? 'page' : null);
    this.#setLit(key, isCurrent);
  }

  #setLit(key: MenuKey, isLit: boolean): void {
    this.#button(key)
      .toggleClass(`mainmenu-${key}-selected`, isLit)
      .attr('aria-current', isLit ? 'page' : null);
  }

  /** The picture in the frame is that of whose wall it leads to. */
  #dressWallButton(account: Account = ClientContext.get().getAccount(), address?: string): void {
    // Without arguments the button goes back to the player's own account, and the empty value
    // removes the picture set for a visit.
    this.#button('wallm')
      .toggleClass('no-gender', account.isHiddenGender())
      .toggleClass('boy', account.getGender() === AvatarGender.BOY)
      .css('background-image', address ? `url("${address}")` : '');
  }

  #button(key: MenuKey): ElementSet {
    return this.#$menu.find(`.mainmenu-${key}`);
  }
}
