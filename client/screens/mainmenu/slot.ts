import type { MainMenuPage } from '../../../contract/codes/chat.ts';
import type { Account } from '../../players/accounts/Account.ts';
import type { PageMenu } from '../../framework/bars.ts';
import type { Elements } from '../../framework/dom/ElementSet.ts';
import { slot } from '../../framework/slot.ts';

export interface MainMenu extends PageMenu {
  /** Marks a page as the current one; every main page says so when it opens. */
  setPage(page: MainMenuPage): void;
  /** Null before any page was marked. */
  getPage(): MainMenuPage | null;
  isMenuOpen(): boolean;
  closeMenu(): void;
  /** With `staysOut` only `fadeIn(true)` brings the menu back, or the end of the page. */
  fadeOut(noTransition?: boolean, staysOut?: boolean): void;

  /** The button of the own wall shows whose wall is visited. */
  setOtherMyWall(account: Account, showNameTag: boolean): void;
  getOtherWallIsSet(): boolean;
  resetOtherMyWall(): void;
  /** The same for rooms. */
  setOtherRoom(account: Account, showNameTag: boolean): void;
  getOtherRoomIsSet(): boolean;
  resetOtherRoom(): void;

  /** Whether a daily egg waits. Where none does, the prize calendar takes its place. */
  setEggVisible(isVisible: boolean): void;
  hideRoomChatBtn(): void;
  /** Something new to wear flies into the shop, something for the room or a pet into the room. */
  flyCoatHanger(from?: Elements): void;
  flyRoom(from?: Elements): void;
}

export const mainMenu = slot<MainMenu>();
