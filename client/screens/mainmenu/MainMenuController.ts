/*
 * Runs the main menu and joins its helpers: the cloud opens and closes, the marks show the current
 * place, the shortcuts wait beside it and the flights bring rewards in. A press either opens the
 * cloud or closes it and navigates, after a question where the shop basket calls for one.
 * `#current` remembers the menu page and decides which marks return after closing. Two flags
 * govern visibility: whether the menu is faded out, and whether it must stay so until the page
 * closes. `init` has to run before `get`.
 */
import { NewbieWelcomePage } from '../../../contract/codes/accounts.ts';
import { MainMenuPage } from '../../../contract/codes/chat.ts';
import type { Account } from '../../players/accounts/Account.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { pageMenu } from '../../framework/bars.ts';
import { showConfirm } from '../../framework/dialogs/showConfirm.ts';
import { $, type Elements } from '../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { part } from '../../framework/pages/template.ts';
import { startTimeout } from '../../framework/pages/timers.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { keep } from '../../framework/util/keep.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { newbieGuide } from '../newbie/slot.ts';
import { topbar } from '../topbar/slot.ts';
import { mustWarnOfBasket } from './leaveShop.ts';
import { keyOf, menuButtons, type MenuKey, menuKeys } from './menuButtons.ts';
import { MenuMarks } from './MenuMarks.ts';
import { MenuShortcuts } from './MenuShortcuts.ts';
import { RewardFlights } from './RewardFlights.ts';
import { mainMenu, type MainMenu } from './slot.ts';
import { WoolCloud } from './WoolCloud.ts';

const GLOBAL_WALL = '/walls/wallg.fjor';
/** Whose place it is shows again when the cloud has closed, after so many ms. */
const MARKS_RETURN = 700;

/** The way to every page: a tuft of wool with the current place on it. The first press opens the cloud, the second goes. */
export class MainMenuController implements MainMenu {
  static #instance: MainMenuController | undefined;

  readonly #$menu = $('#mainmenu');
  /**
   * `#$menu` must stay the first field, as the initialisers below it use it. The cloud gets a
   * callback so that closing from its side also brings the marks back.
   */
  readonly #cloud = new WoolCloud(this.#$menu, part(this.#$menu, '.mainmenu-cloud'), () => this.closeMenu());
  readonly #marks = new MenuMarks(this.#$menu);
  readonly #shortcuts = new MenuShortcuts(this.#$menu);
  readonly #flights = new RewardFlights(this);
  #current: MainMenuPage | null = null;
  #isFadedOut = false;
  #staysOut = false;

  /** Binds the menu of the frame that stands now. */
  static init(onSuccess: () => void): void {
    // A later call replaces the instance and both slots together, so all three point to the same
    // menu.
    const menu = new MainMenuController();
    MainMenuController.#instance = mainMenu.current = pageMenu.current = menu;
    onSuccess();
  }

  static isInitialised(): boolean {
    return MainMenuController.#instance !== undefined;
  }

  static get(): MainMenuController {
    if (!MainMenuController.#instance) throw new Error('MainMenuController called before initialised.');
    return MainMenuController.#instance;
  }

  private constructor() {
    if (!RealmUtil.get().teskuVideoEnabled()) {
      this.#$menu.addClass('noYT');
      part(this.#$menu, '.mainmenu-item-wrapper-media').remove(); // the others move up
    }
    for (const key of menuKeys) {
      const $button = this.#$menu.find(`.mainmenu-${key}`);
      $button.on('click', (event, button) => this.#press(event, key, button.dataset['pageurl'] ?? ''));
      // Whether a button is open is read once, here; a button that opens later stays disabled
      // until a menu is built again.
      $button.attr('disabled', menuButtons[key].isOpen() ? null : '');
    }
  }

  // The buttons

  #press(event: Event, key: MenuKey, url: string): void {
    event.stopPropagation(); // beside the menu it would close the cloud
    topbar.current?.closeFloatingTopbar();
    if (this.#isFadedOut) this.fadeIn(true);
    const guide = newbieGuide.current;
    const isOnFirstWall = guide !== undefined && (guide.getPageSeenFlags() & NewbieWelcomePage.WALLM) !== 0;
    // While the cloud is still moving a press counts as one for opening, so a quick double press
    // does not navigate.
    if (this.#cloud.isOpen() && !this.#cloud.isMoving()) {
      this.closeMenu();
      // Pressing one's own place ends the visit to somebody else's, so the button leads home with
      // the player's own marks.
      if (key === 'wallm') this.resetOtherMyWall();
      if (key === 'room') this.resetOtherRoom();
      if (isOnFirstWall) guide.removeFirstPage();
      this.#leaveFor(key, url);
    } else {
      if (isOnFirstWall && key !== 'wallm') guide.removeFirstPage();
      this.#openMenu();
    }
  }

  /**
   * Returns true when it has put the question, and the caller must then not navigate itself:
   * `leave` is handed to the dialog. False means that the way is clear.
   */
  asksFirst(leave: () => void): boolean {
    if (!mustWarnOfBasket(this.#current)) return false;
    showConfirm(Lumt.get(1184).replaceAll('\n', '<br>'), '', Lumt.get(1073), Lumt.get(1035), leave);
    return true;
  }

  #leaveFor(key: MenuKey, url: string): void {
    if (this.asksFirst(() => pavrin.navigateTo(url))) return;
    const keyFor = (name: string) => RealmUtil.get().getLocalStorageKey(name, ClientContext.get().getAccountId());
    // This button returns to the wall that was last visited, kept per realm and account; without
    // one it goes to the global wall.
    const goal = key === 'wallf' ? (localStorage.getItem(keyFor('lastVisitedWall')) ?? GLOBAL_WALL) : url;
    pavrin.navigateTo(goal);
    keep(localStorage, keyFor('lastVisitedPage'), goal);
  }

  // The cloud

  isMenuOpen(): boolean {
    return this.#cloud.isOpen();
  }

  #openMenu(): void {
    // The marks go only if the cloud really opened; otherwise they would vanish from a menu that
    // stays closed.
    if (this.#cloud.open()) this.#marks.hide();
  }

  closeMenu(): void {
    if (!this.#cloud.close()) return;
    startTimeout(() => {
      // The player may have opened the cloud again within the 700 ms, and then the marks must stay
      // hidden.
      if (!this.#cloud.isOpen()) this.#marks.show(this.#current);
    }, MARKS_RETURN);
  }

  // The current page

  setPage(page: MainMenuPage): void {
    const key = keyOf(page);
    this.#marks.light(key);
    // A page without a button puts the light out but leaves `#current` as it was, so `getPage`
    // still names the last page that has one.
    if (key) this.#current = menuButtons[key].page;
  }

  getPage(): MainMenuPage | null {
    return this.#current;
  }

  // Somebody else's place

  setOtherMyWall(account: Account, showNameTag: boolean): void {
    this.#marks.visit('wallm', account, showNameTag);
  }

  getOtherWallIsSet(): boolean {
    return this.#marks.isVisiting('wallm');
  }

  resetOtherMyWall(): void {
    // Unlike the room below, a visited wall is forgotten only while the wall is the current page.
    if (this.#current === MainMenuPage.WALLM) this.#marks.leave('wallm');
  }

  setOtherRoom(account: Account, showNameTag: boolean): void {
    // The page comes first, because lighting another place removes the name tag that `visit` puts
    // up next.
    this.setPage(MainMenuPage.ROOM);
    this.#marks.visit('room', account, showNameTag);
  }

  getOtherRoomIsSet(): boolean {
    return this.#marks.isVisiting('room');
  }

  resetOtherRoom(): void {
    this.#marks.leave('room');
  }

  // Making room

  isFadedOut(): boolean {
    return this.#isFadedOut;
  }

  fadeOut(noTransition = false, staysOut = false): void {
    // Staying out outranks a flight; an ordinary fade-out is dropped while something is under way,
    // and `RewardFlights` catches up on it at the landing if overlays still hide the menu.
    if (staysOut) this.#stayOut();
    else if (this.#flights.areUnderWay()) return; // something flies into the menu
    this.#isFadedOut = true;
    this.#$menu.addClass('hidden').toggleClass('at-once', noTransition);
  }

  /** Whoever has come to another page by "Back" would have no way on. */
  #stayOut(): void {
    // Keeps a repeated call from adding a second close function to the same page.
    if (this.#staysOut) return;
    this.#staysOut = true;
    pavrin.getPage().addOnCloseFunction(() => {
      this.#staysOut = false;
      // The flag is cleared first, or `fadeIn` would return without effect. An overlay that hides
      // the menu keeps it hidden even now.
      if (!OverlayController.get().doesOverlaysHideMainMenu()) this.fadeIn();
    });
  }

  /**
   * Without `force` this does nothing while the menu has to stay out. A press on a button forces
   * it, which also ends that state.
   */
  fadeIn(force = false): void {
    if (force) this.#staysOut = false;
    if (this.#staysOut) return;
    this.#isFadedOut = false;
    this.#$menu.removeClass('hidden at-once');
  }

  // Shortcuts

  setEggVisible(isVisible: boolean): void {
    this.#shortcuts.setEggVisible(isVisible);
  }

  hideRoomChatBtn(): void {
    this.#shortcuts.hideRoomChatBtn();
  }

  flyCoatHanger(from?: Elements): void {
    this.#flights.fly('shop', from);
  }

  flyRoom(from?: Elements): void {
    this.#flights.fly('room', from);
  }
}
