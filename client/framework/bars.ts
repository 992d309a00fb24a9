import { slot } from './slot.ts';

/** The bar above every page, as overlays see it. */
export interface PageBar {
  hideUnderDim(): void;
  showOverDim(): void;
  showFriendbarButtons(): void;
  hideFriendbarButtons(): void;
  /** What the page wants; it counts again when nothing lies over it any more. */
  setFloatingTopBarAlwaysOpen(isAlwaysOpen: boolean): void;
  /** Phones: rolls the second row up or down as the overlay on top wants it, or without one the page. */
  rollFloatingTopbar(isDownForOverlay: boolean | undefined): void;
  /**
   * Phones: rolls the second row down. Calls back once it is down, but not when it was down before; the call comes even
   * if the row is rolled up again meanwhile, or if the end of its transition is never reported.
   */
  openFloatingTopbar(onOpen?: () => void): unknown;
  closeFloatingTopbar(): void;
  floatingTopbarIsOpen(): boolean;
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
  /** Whether the player is asked before they leave the page; `leave` runs if they say yes. */
  asksFirst(leave: () => void): boolean;
}

/** The window of the help desk, which a script from outside brings. */
export interface HelpDesk {
  hide(): void;
  show(): void;
  /** Unfolds the window; hidden it stays out of sight. */
  open(): void;
  /** Forgets what was written in it. */
  reset(): void;
  setLocale(language: string): void;
  /** Which articles it offers first. */
  setSuggestions(words: string): void;
  /** Where the player comes from, as the help desk's staff sees it. */
  setPage(title: string, address: string): void;
  /** In place of an earlier listener. */
  onClose(action: () => void): void;
  /** What it shows; nothing while it loads. */
  getDocument(): Document | null;
}

export const pageBar = slot<PageBar>();
export const phoneBar = slot<PhoneBar>();
export const pageMenu = slot<PageMenu>();
export const helpDesk = slot<HelpDesk>();
