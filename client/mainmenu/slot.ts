import type { PageMenu } from '../framework/bars.ts';
import { slot } from '../framework/slot.ts';

export interface MainMenu extends PageMenu {
  /** Forgets whose wall was visited. */
  resetOtherMyWall(): void;
}

export const mainMenu = slot<MainMenu>();
