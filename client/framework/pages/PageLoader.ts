import type { Elements } from '../dom/ElementSet.ts';
import type { Pipe } from '../pipe/Pipe.ts';
import type { Page } from './Page.ts';

/** The page loader as everybody reaches it, through `pavrin`. It knows all the rest, so nobody needs to know it. */
export interface PageLoader {
  getPage(): Page;
  /** Lives for the whole run. */
  getGlobalPage(): Page;
  onPageReady(fn: () => void): void;
  /** What the script of a page file calls: sets the page's background and starts its controllers. */
  startPage(name: string): void;
  /** The same for a fragment, which is part of the page that is there already. */
  startFragment(name: string): void;

  pipeConnect(hostName: string, onConnected: () => void): void;
  getPipeController(): Pipe | undefined;
  getHostName(): string | undefined;
  setPreferHttps(): void;
  getPreferHttps(): boolean;
  getHttpProtocol(): string;
  /** What stands before a path on the game server, such as "/upload". */
  getHostUrlPrefix(): string;

  /** Shows another content page, and closes all overlays. Where the player would lose what they are writing, they are asked first. */
  navigateTo(url: string, title?: string): void;
  /** The same for other ways off the page. */
  leavePage(leave: () => void): void;
  /** Registers who knows whether leaving the page would lose something, or with null nobody. */
  setLeaveProfilePageCallback(fn: (() => boolean) | null): void;
  getLeaveProfilePageCallback(): (() => boolean) | null;
  /** Shows the page that the address names, or at the root the given one. */
  loadCurrentState(startPage?: string): void;
  /** Loads a fragment into an element; its script runs with the current page. */
  loadHTML(
    url: string,
    target: Elements,
    onSuccess?: () => void,
    onError?: () => void,
    keepLoadingClass?: boolean,
  ): void;
  requireJS(paths: string | string[], onSuccess?: () => void, onError?: () => void): void;
  requireCSS(paths: string | string[]): void;
  /** The background behind the page; without a class it is the sky. */
  setBackgroundCssClass(classOrNull: string | null): void;

  isShuttingDown(): boolean;
  /** Ends everything that pages own. There is no way back but a reload. */
  shutDown(): void;
  /** The server ends its service: its text stays on the screen. */
  shutDownWithEndMsg(lumtId: number): void;
}
