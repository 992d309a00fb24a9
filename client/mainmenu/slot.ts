import type { MainMenuPage } from '../../contract/codes/chat.ts';
import type { Account } from '../accounts/Account.ts';
import type { PageMenu } from '../framework/bars.ts';
import { slot } from '../framework/slot.ts';

export interface MainMenu extends PageMenu {
  /** Marks a page as the current one; every main page says so when it opens. */
  setPage(page: MainMenuPage): void;
  /** Null before any page was marked. */
  getPage(): MainMenuPage | null;
  isMenuOpen(): boolean;
  closeMenu(): void;
  /** The button of the own wall shows whose wall is visited. */
  setOtherMyWall(account: Account, showNameTag: boolean): void;
  getOtherWallIsSet(): boolean;
  resetOtherMyWall(): void;
}

export const mainMenu = slot<MainMenu>();
