import type { HostElement } from '../../../contract/landingpage.ts';
import { slot } from '../slot.ts';

/** The first screen, which also shows how start-up and login go on. */
export interface StartScreen {
  showHostSelectPage(
    onSelected: (host: HostElement) => void,
    onNetworkError: (reason: number) => void,
    hostList?: HostElement[],
  ): void;
  showPage(): void;
  hidePage(): void;
  showLoadingBar(): void;
  initLoadingBarText(): void;
  resetLoadingScreenBar(): void;
  reverseLoadingScreenBar(): void;
  updateLoadingScreen(percent: number): void;
  updateLoadingScreenError(message: string, title: string, button: string, buttonAction?: string): void;
  showGocode(gocode: string): void;
}

/** There from when the start has shown something. */
export const startScreen = slot<StartScreen>();
