/*
 * Shows a dialog for choosing a community and then connects to the chosen one. The constructor
 * puts the panel up at once, with a spinner, and either uses the list it was given or asks a
 * server for one. Both ways lead to `#onHostListReady`, which shows a button for each host or
 * takes a lone host by itself. An answer may arrive after the panel was closed, so the methods
 * that handle it first look whether the panel is still in the document.
 */
import { AppReloadReason } from '../../../contract/codes/startUp.ts';
import type { HostElement } from '../../../contract/landingpage.ts';
import { serverOrigin } from '../../framework/addresses.ts';
import { $, $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { plainText } from '../../framework/dom/plainText.ts';
import { cssAddress } from '../../framework/dom/safeText.ts';
import { BrowserSupport, withoutPageValues } from '../../framework/environment/BrowserSupport.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { focusBack, focusInto, keepTabInside } from '../../framework/overlays/focus.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { prelogin } from '../../framework/start/Boot.ts';
import { build } from '../../framework/start/build.ts';
import { askForHosts, keepHost, NO_AUTO_SELECT } from '../../framework/start/chooseHost.ts';
import { reload } from '../../framework/start/reload.ts';
import { settings } from '../../framework/start/settings.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { getOfflineLumt } from '../../framework/texts/offlineTexts.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { flagAddress } from './flagAddress.ts';

const HEIGHT = 568;

/** The list of communities. It lies above the landing page, outside the stack of overlays, which may not exist yet. */
export class HostPicker {
  readonly #$container = $('#overlayContainer');
  readonly #$panel: ElementSet;
  readonly #$list = $new('div', 'landingpage-host-select-list');
  readonly #$spinner = $new('div', 'loading');
  readonly #onNetworkError: (reason: number) => void;
  /**
   * Field initialisers run before the constructor's body, so this is the element that had the
   * focus before the panel took it.
   */
  readonly #focusedBefore = document.activeElement;

  constructor(onNetworkError: (reason: number) => void, hostList?: HostElement[]) {
    this.#onNetworkError = onNetworkError;
    const title = $new('h2', 'landingpage-host-select-title largeText', getOfflineLumt(1476));
    const content = $new('div', 'framed-body').append(title).append(this.#$spinner).append(this.#$list);
    this.#$panel = $new('div', 'framed landingpage-host-select').attr('role', 'dialog');
    for (const part of [$new('div', 'framed-ribbon'), content, $new('div', 'framed-ribbon')]) this.#$panel.append(part);
    this.#$panel.attr('aria-label', getOfflineLumt(1476));
    // Centres the panel, reckoned as 568 high: a window of 768 gives a top of 100, and one of 500
    // gives 0 instead of -34.
    if (!LayoutTarget.w320.isActive()) this.#$panel.css('top', Math.max(0, (window.innerHeight - HEIGHT) / 2));
    // Before the first choice there is nothing to go back to.
    if (RealmUtil.isInitialised()) {
      const close = $new('button', 'close-disc').attr('aria-label', Lumt.get(2315));
      this.#$panel.append(close.on('click', () => this.closeOverlay()));
    }
    this.#$panel.on('keydown', (event) => this.#onKey(event as KeyboardEvent));
    this.#$container.append(this.#$panel).css('z-index', 210);
    // Has to follow the insertion, since an element outside the document cannot take the focus.
    this.#$panel.each(focusInto);
    if (hostList) this.#onHostListReady(hostList);
    else this.#getHostList();
  }

  closeOverlay(): void {
    // Makes a second call harmless, for example when `showHostSelectPage` closes a picker that is
    // closed already.
    if (!this.#$panel.isInDom()) return;
    // Gives the focus back while the panel is still there; removing a focused element would drop
    // the focus.
    this.#$panel.each((panel) => focusBack(panel, this.#focusedBefore, undefined));
    this.#$panel.remove();
    // Takes the z-index off that the constructor has set, and with it any other inline style of
    // the container.
    this.#$container.attr('style', null);
  }

  #onKey(event: KeyboardEvent): void {
    // Escape obeys the same condition as the close button: before a first choice the dialog stays.
    if (event.key === 'Tab') this.#$panel.each((panel) => keepTabInside(event, panel));
    else if (event.key === 'Escape' && RealmUtil.isInitialised()) this.closeOverlay();
  }

  #getHostList(): void {
    const own =
      !BrowserSupport.get().isDeviceApp() && withoutPageValues(window.location.href).includes('localhostlist');
    const secure = serverOrigin(own ? '' : settings.rootServer);
    const ask = (origin: string, onError: () => void) =>
      askForHosts(origin, ({ hostList }) => this.#onHostListReady(hostList), onError);
    // The second request starts only when the first has failed, and `#noList` runs when both have.
    // An origin that does not begin with `https:` is asked twice unchanged.
    ask(secure, () => ask(secure.replace(/^https:/, 'http:'), () => this.#noList()));
  }

  #noList(): void {
    if (!this.#$panel.isInDom()) return;
    // A debug build keeps the panel open with an empty list, where others close it and report the
    // error.
    if (build.isDebugTarget) {
      this.#onHostListReady([]);
      return;
    }
    this.closeOverlay();
    this.#onNetworkError(AppReloadReason.CONNECTION_GET_HOSTLIST_ERROR);
  }

  #onHostListReady(hostList: HostElement[]): void {
    if (!this.#$panel.isInDom()) return; // closed while it waited for the list
    const [only] = hostList;
    // `getItem` gives null only when the entry is missing, so an entry with any value keeps a lone
    // host from being chosen by itself. An empty list leaves `only` undefined and ends in a panel
    // without hosts.
    if (only && hostList.length === 1 && sessionStorage.getItem(NO_AUTO_SELECT) === null) {
      this.#choose(only);
      return;
    }
    this.#$spinner.remove();
    for (const host of hostList) this.#$list.append(this.#cell(host));
  }

  #cell(host: HostElement): ElementSet {
    const name = $new('span', 'landingpage-host-select-name', plainText(host.text));
    const flag = $new('span', 'landingpage-host-select-flag').css('background-image', cssAddress(flagAddress(host)));
    // The trim removes the space that is left over when the host has no class.
    return $new('button', `landingpage-host-select-host ${host.class ?? ''}`.trim())
      .append(name)
      .append(flag)
      .on('click', () => this.#choose(host));
  }

  #choose(host: HostElement): void {
    this.closeOverlay();
    // Comes before both branches, as nothing after a reload can be relied on to run. With a pipe
    // in place the client starts afresh; otherwise it goes on to `prelogin` with this host.
    keepHost(host);
    if (pavrin.getPipeController()) {
      console.log('pipe connection already established');
      reload();
    } else {
      console.log('connecting to server ', host);
      prelogin(host);
    }
  }
}
