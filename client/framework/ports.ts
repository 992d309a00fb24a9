import type { AvatarGender } from '../../contract/codes/items.ts';
import type { HostElement } from '../../contract/realm.ts';
import type { ElementSet } from './dom/ElementSet.ts';
import type { OverlayNeighbours } from './overlays/neighbours.ts';

/**
 * What the framework needs of features. `client/main.ts`, the only file that knows every feature,
 * fills these in before the start; what is marked optional belongs to features that may not be there.
 */
export interface Ports {
  landingPage: LandingPage;
  /** Long-lived services, made anew for each call: those started once the pipe is up, and those after login. */
  preLoginSystems(): BootSystem[];
  postLoginSystems(): BootSystem[];
  /** What the scripts of page files start, by the name they call. */
  pages: Record<string, PageStart>;
  /** The bar above every page, started after the systems. */
  topbar?: Initialised;
  mainMenu?: { isInitialised(): boolean; fadeIn(force: boolean): void; resetOtherMyWall(): void };
  overlays?: { closeAll(): void };
  /** Helps somebody who has forgotten their password. */
  passwordRecovery?: { openOverlay(onOpen: () => void, defaultName: string): void };
  showConfirm?(
    text: string,
    title: string,
    confirm: string,
    cancel: string,
    onConfirm: () => void,
    onCancel?: () => void,
  ): void;
  /** Where buttons of the server lead, besides pages. */
  linkTargets: LinkTargets;
  accounts?: {
    /** Answers nothing for an unknown id, and not at all when the request fails. */
    getAccount(accountId: number, onAccount: (account?: KnownAccount) => void): void;
  };
  /** Paints an account's avatar into an element, in the guides' size, and keeps it current until `closeView`. */
  showGuide?(account: KnownAccount, place: ElementSet): { closeView(): void };
  /** The bars and layers that overlays must get on with. */
  overlayNeighbours: OverlayNeighbours;
  /** Makes the hashtags in texts clickable, once for the whole document. */
  hashtagify?(body: HTMLElement): void;
}

type Initialise = (onSuccess: () => void, onError: (text?: string) => void) => void;

export interface Initialised {
  /** Builds the class's single instance and answers exactly once. */
  init: Initialise;
}

/** A class to start, and its name for messages. */
export type BootSystem = [system: Initialised, name: string];

export interface PageStart {
  /** Background class of the content root; `$GENDER$` in it becomes GIRL or BOY. */
  background?: string;
  start(): void;
}

export interface KnownAccount {
  getAccountId(): number;
  getName(): string;
  getGender(): AvatarGender;
  isCommercialCharacter(): boolean;
}

export interface LinkTargets {
  /** The chat with one player: a screen on phones, an overlay elsewhere. */
  openOneToOne?(account: KnownAccount): void;
  openWallPost?(postId: number | string): void;
  /** The store, at a section, and with `openInfo` with that section's information. */
  openStore?(section: number | undefined, openInfo: boolean): void;
  showLevelReward?(levelRewardId: number): void;
  openNameChange?(): void;
}

/** The first screen, which also shows how start-up and login go on. */
export interface LandingPage {
  initLandingPage(onLoaded: () => void): void;
  get(): {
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
    initSignupButtons(allowSignup: boolean, allowSignupErrorText?: string, host?: HostElement): void;
    showSignupAndLoginField(): void;
    showSleepingPage(message?: string): void;
  };
}

export const ports = {
  pages: {},
  linkTargets: {},
  overlayNeighbours: {},
  preLoginSystems: () => [],
  postLoginSystems: () => [],
} as unknown as Ports;
