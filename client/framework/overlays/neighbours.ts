import type { ElementSet } from '../dom/ElementSet.ts';

/** A class with a single instance, which `get` gives from the moment `isInitialised` says so. */
interface Single<Instance> {
  isInitialised(): boolean;
  get(): Instance;
}

/** The bars and layers around overlays. Each may be missing: before the log-in there are none. */
export interface OverlayNeighbours {
  topbar?: Single<Topbar>;
  /** The top bar of the phone layout: one row that stays, one that rolls down. */
  phoneTopbar?: { get(): { getStaticBarHeight(): number; getDynamicBarHeight(): number } };
  mainMenu?: Single<MainMenu>;
  emojiKeyboard?: { get(): EmojiKeyboard };
  /** Has the bird that flies over everything; whoever catches it closes no overlay. */
  anivents?: Single<{ getCurrentAnivent$(): ElementSet | null }>;
}

export interface Topbar {
  hideUnderDim(): void;
  showOverDim(): void;
  showFriendbarButtons(): void;
  hideFriendbarButtons(): void;
  isFloatingTopBarAlwaysOpen(): boolean;
  setFloatingTopBarAlwaysOpen(isAlwaysOpen: boolean): void;
  openFloatingTopbar(): void;
  closeFloatingTopbar(): void;
}

export interface MainMenu {
  isFadedOut(): boolean;
  fadeOut(noTransition: boolean): void;
  fadeIn(): void;
}

export interface EmojiKeyboard {
  subscribeToOpenEvent(callback: () => void): void;
  subscribeToCloseEvent(callback: () => void): void;
}
