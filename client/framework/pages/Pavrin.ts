import { helpDesk, pageMenu } from '../bars.ts';
import { showConfirm } from '../dialogs/showConfirm.ts';
import { $, $new, type Elements } from '../dom/ElementSet.ts';
import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { OverlayController } from '../overlays/OverlayController.ts';
import { PipeController } from '../pipe/PipeController.ts';
import { getPageStart } from '../start/features.ts';
import { user } from '../start/user.ts';
import { formatHeaderText } from '../texts/headerText.ts';
import { Lumt } from '../texts/Lumt.ts';
import { getOfflineLumt } from '../texts/offlineTexts.ts';
import { parseFJOR } from './fjorTagFactory.ts';
import { HistorySteps, placeInHistory } from './HistorySteps.ts';
import { type LoadedFile, type LoadFailure, loadInto, supersede } from './loadInto.ts';
import { Page } from './Page.ts';
import type { PageLoader } from './PageLoader.ts';
import { isOwnPageFile, parseCss } from './pageAddresses.ts';
import { requireCSS, requireJS } from './resources.ts';
import { showFailure } from './showFailure.ts';

const OWN_WALL = 'walls/wallm.fjor';
const INDEX_PAGE = /(^|\/)(index|app)\.html$/i;

/**
 * The page loader: shows one content page at a time, as the address bar names it, fetches page files and
 * fragments, and knows the pipe and the two pages that everything else belongs to. There is exactly one, `pavrin`.
 */
export class Pavrin implements PageLoader {
  #pipe: PipeController | undefined;
  #hostName: string | undefined;
  /** Servers are addressed like the page itself, but for the phone app, whose page is a file. */
  #protocol = window.location.protocol.toLowerCase() === 'file:' ? 'http:' : '';
  #preferHttps = false;
  #nextPageId = 2;
  #page = new Page(1, this); // serves the landing page, log-in and sign-up
  readonly #globalPage = new Page(0, this);
  /** Expanded page files by path: each is fetched once. */
  readonly #cache = new Map<string, { content: string; title: string | null }>();
  #shuttingDown = false;
  #askBeforeLeaving: (() => boolean) | null = null;
  /** Where this start began, as the device remembers it. */
  #startPage = OWN_WALL;
  /** Of the page that is shown, or is on its way. */
  #address = window.location.href;
  readonly #steps = new HistorySteps();

  constructor() {
    window.addEventListener('popstate', () => this.#onHistoryMove());
    // The browser asks in its own words. Our own reloads don't wait for an answer.
    window.addEventListener('beforeunload', (event) => {
      if (!this.#shuttingDown && this.#askBeforeLeaving?.()) event.preventDefault();
    });
    window.addEventListener('hashchange', () => console.log(`Hash change: ${window.location.hash}`));
    const { dialogs } = window.deviceBridge ?? {};
    if (window.isDeviceApp && dialogs) {
      window.alert = (message?: unknown) => dialogs.alert(String(message), () => undefined, Lumt.get(1059));
    }
  }

  getPage(): Page {
    return this.#page;
  }

  getGlobalPage(): Page {
    return this.#globalPage;
  }

  onPageReady(fn: () => void): void {
    this.#page.onPageReady(fn);
  }

  startPage(name: string): void {
    const page = getPageStart(name);
    this.setBackgroundCssClass(page.background ?? null);
    this.onPageReady(() => page.start());
  }

  startFragment(name: string): void {
    getPageStart(name).start();
  }

  // The game server

  pipeConnect(hostName: string, onConnected: () => void): void {
    if (this.#pipe) throw new Error('Trying to call pavrin.pipeConnect when already connected');
    this.#pipe = new PipeController(hostName, onConnected);
    this.#hostName = hostName;
  }

  getPipeController(): PipeController | undefined {
    return this.#pipe;
  }

  getHostName(): string | undefined {
    return this.#hostName;
  }

  setPreferHttps(): void {
    if (this.#protocol !== 'http:') return;
    this.#protocol = 'https:';
    this.#preferHttps = true;
  }

  getPreferHttps(): boolean {
    return this.#preferHttps;
  }

  getHttpProtocol(): string {
    return this.#protocol;
  }

  getHostUrlPrefix(): string {
    return this.#hostName ? `${this.#protocol}//${this.#hostName}` : '';
  }

  // Going to a page

  navigateTo(url: string, title?: string): void {
    if (BrowserSupport.get().isIos()) window.deviceBridge?.keyboard?.hide?.();
    helpDesk.current?.hide();
    pageMenu.current?.fadeIn(true);
    this.leavePage(() => {
      if (OverlayController.isInitialised()) OverlayController.get().closeAll();
      this.#pushState(url, title);
    });
  }

  leavePage(leave: () => void): void {
    if (!this.#asksFirst(leave)) leave();
  }

  #asksFirst(leave: () => void): boolean {
    if (!this.#askBeforeLeaving?.()) return false;
    const question = Lumt.get(2502).replaceAll('\n', '<br>');
    showConfirm(question, Lumt.get(2056), Lumt.get(1056), Lumt.get(1035), () => {
      this.#askBeforeLeaving = null;
      leave();
    });
    return true;
  }

  #pushState(url: string, title = 'Tesku'): void {
    window.history.pushState({ place: placeInHistory() + 1 }, title, `?${url}`);
    this.loadCurrentState();
  }

  #onHistoryMove(): void {
    const steps = this.#steps.follow();
    const { href } = window.location;
    if (steps === undefined || (steps === 0 && href === this.#address)) return;
    const onlyFragment = href !== this.#address && withoutFragment(href) === withoutFragment(this.#address);
    // Before the log-in there is no place for pages yet.
    if (onlyFragment || $('#contentarea').length === 0) this.#settle();
    else if (steps !== 0 && this.#keepsPage(steps)) this.#steps.takeBack();
    // Overlays stay: somebody may be writing in one, or has to answer it.
    else if (!this.#showAddress()) this.#pushState(OWN_WALL);
  }

  /** "Back" first closes what acts on the page, and whoever would leave something behind is asked. */
  #keepsPage(steps: number): boolean {
    if (steps < 0 && OverlayController.isInitialised() && OverlayController.get().closeTopOnBack()) return true;
    const leave = () => window.history.go(steps);
    return this.#asksFirst(leave) || (pageMenu.current?.asksFirst(leave) ?? false);
  }

  #settle(): void {
    this.#address = window.location.href;
    this.#steps.settle();
  }

  setLeaveProfilePageCallback(fn: (() => boolean) | null): void {
    this.#askBeforeLeaving = fn;
  }

  getLeaveProfilePageCallback(): (() => boolean) | null {
    return this.#askBeforeLeaving;
  }

  loadCurrentState(startPage = OWN_WALL): void {
    if (this.#showAddress()) return;
    this.#startPage = startPage;
    this.navigateTo(startPage);
  }

  /** False where the address names none of our pages. */
  #showAddress(): boolean {
    const { origin, href } = window.location;
    this.#settle();
    const relative = withoutFragment(href).slice(origin === 'null' ? 0 : origin.length);
    const queryAt = relative.indexOf('?');
    const path = queryAt < 0 ? relative : (relative.slice(queryAt + 1).split('&')[0] ?? '');
    if (path === '/' || path === '' || INDEX_PAGE.test(path)) return false;
    if (queryAt < 0) {
      console.log(`Unknown relative url: ${relative}`);
    } else if (isOwnPageFile(path)) {
      this.#show(path);
    } else {
      console.log(`Not a page of ours: ${path}`);
      return false;
    }
    return true;
  }

  #show(path: string): void {
    const cached = this.#cache.get(path);
    const area = $('#contentarea');
    if (cached !== undefined) {
      supersede(area);
      nameTab(cached.title);
      this.#enter(cached.content);
      return;
    }
    loadInto(
      area,
      path,
      'content',
      ({ text, title }: LoadedFile) => {
        nameTab(title);
        this.#enter(() => {
          const expanded = parseFJOR(text);
          this.#cache.set(path, { content: expanded, title });
          return expanded;
        });
      },
      ({ status }: LoadFailure) => {
        if (status === 404 && path === this.#startPage && path !== OWN_WALL) {
          window.history.replaceState(window.history.state, '', `?${OWN_WALL}`);
          this.loadCurrentState();
          return;
        }
        // Without an answer there is no number to tell.
        const [words, label] = status ? [`${status} `, 'retry'] : [getOfflineLumt(1097), getOfflineLumt(1214)];
        showFailure(words, label, () => this.loadCurrentState());
        this.setBackgroundCssClass(null);
      },
    );
  }

  /** Leaves the current page, and inserts the content of the next one, whose script then runs with it current. */
  #enter(content: string | (() => string)): void {
    this.#page.doUnload();
    this.#page = new Page(this.#nextPageId++, this);
    $('#contentarea')
      .removeClass('pavrin_loading')
      .html(typeof content === 'string' ? content : content());
    // A double click on the way out marks words, and the mark would spread over the new page.
    const marked = getSelection();
    if (marked && !marked.isCollapsed) marked.removeAllRanges();
    this.#page.doReady();
  }

  // Fragments and resources

  loadHTML(
    url: string,
    target: Elements,
    onSuccess?: () => void,
    onError?: () => void,
    keepLoadingClass = false,
  ): void {
    const place = $(target);
    if (place.length === 0) {
      const warning = `Warning: trying to load ${url} into ${typeof target === 'string' ? target : 'nothing'}`;
      console.log(warning);
      if (onError) onError();
      else window.alert(warning);
      return;
    }
    const loaded = () => {
      if (!keepLoadingClass) place.removeClass('pavrin_loading pavrin_initializing');
    };
    loadInto(
      place,
      url,
      'html',
      ({ text }) => {
        loaded();
        place.html(parseFJOR(text));
        onSuccess?.();
      },
      ({ status, statusText, errorText, latest }) => {
        if (latest) {
          loaded();
          place.empty().append($new('div', '', [status, statusText, errorText].join(', ')));
        }
        onError?.();
      },
    );
  }

  requireJS(paths: string | string[], onSuccess?: () => void, onError?: () => void): void {
    requireJS(this.#page, paths, onSuccess, onError);
  }

  requireCSS(paths: string | string[]): void {
    requireCSS(paths);
  }

  parseFJOR = parseFJOR;
  parseCss = parseCss;

  setBackgroundCssClass(classOrNull: string | null): void {
    const root = document.getElementById('pavrin_content');
    if (!root) return;
    root.className = `clmark ${classOrNull?.replace('$GENDER$', user.current?.gender ?? 'GIRL') ?? 'pavrin_bg_sky'}`;
    root.removeAttribute('style');
  }

  // The end

  isShuttingDown(): boolean {
    return this.#shuttingDown;
  }

  shutDown(): void {
    this.#shuttingDown = true;
    this.#page.doUnload();
    this.#globalPage.doUnload();
  }

  shutDownWithEndMsg(lumtId: number): void {
    this.shutDown();
    const notice = $('#pipe-status');
    notice.find('span').html(formatHeaderText(Lumt.get(lumtId)) ?? '');
    notice.find('.loading').hide(); // nothing is on its way any more
    notice.css('cursor', 'auto').addClass('show');
  }
}

const nameTab = (title: string | null): void => {
  if (title) document.title = `Tesku - ${title}`;
};

const withoutFragment = (address: string): string => address.split('#')[0] ?? '';
