import type { HostElement } from '../../contract/realm.ts';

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
  mainMenu?: { isInitialised(): boolean; fadeIn(force: boolean): void };
  overlays?: { closeAll(): void };
  showConfirm?(
    text: string,
    title: string,
    confirm: string,
    cancel: string,
    onConfirm: () => void,
    onCancel?: () => void,
  ): void;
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

export const ports = { pages: {}, preLoginSystems: () => [], postLoginSystems: () => [] } as unknown as Ports;
