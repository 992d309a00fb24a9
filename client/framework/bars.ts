import { slot } from './slot.ts';

/** The bar above every page, as overlays see it. */
export interface PageBar {
  hideUnderDim(): void;
  showOverDim(): void;
  showFriendbarButtons(): void;
  hideFriendbarButtons(): void;
  isFloatingTopBarAlwaysOpen(): boolean;
  setFloatingTopBarAlwaysOpen(isAlwaysOpen: boolean): void;
  /**
   * Phones: rolls the second row down. Calls back once it is down, but not when it was down before; the call comes even
   * if the row is rolled up again meanwhile, or if the end of its transition is never reported.
   */
  openFloatingTopbar(onOpen?: () => void): unknown;
  closeFloatingTopbar(): void;
}

/** The two rows of the phones' bar, in px. */
export interface PhoneBar {
  getStaticBarHeight(): number;
  getDynamicBarHeight(): number;
}

/** The menu that floats over every page. */
export interface PageMenu {
  isFadedOut(): boolean;
  fadeOut(noTransition: boolean): void;
  /** With `force` whatever has faded it out. */
  fadeIn(force?: boolean): void;
}

/** The window of the help desk, which a script from outside brings. */
export interface HelpDesk {
  hide(): void;
}

export const pageBar = slot<PageBar>();
export const phoneBar = slot<PhoneBar>();
export const pageMenu = slot<PageMenu>();
export const helpDesk = slot<HelpDesk>();
