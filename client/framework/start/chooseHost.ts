import { AppReloadReason } from '../../../contract/codes/startUp.ts';
import type { HostElement, HostList } from '../../../contract/landingpage.ts';
import { serverOrigin } from '../addresses.ts';
import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { formatAjaxError, httpJson } from '../http.ts';
import { keep } from '../util/keep.ts';
import { build } from './build.ts';
import { SELECT_HOST, wantsToPickHost } from './hostWish.ts';
import { settings } from './settings.ts';
import { startScreen } from './startScreen.ts';

const HOST = 'hostElement';
const FAILED_STARTS = 'connectFailCount';
export const NO_AUTO_SELECT = 'noautoselecthost';

const TIMEOUT = 30_000;
/** Number of failed starts after which the player may choose another community. */
const DOUBTFUL = 5;

/** A plain browser talks to the server that it was loaded from. */
const OWN_HOST: HostElement = { hostName: '', img: 'img/flags/tesku.jpg', text: 'localhost' };

function readStoredHost(): HostElement | undefined {
  const stored = localStorage.getItem(HOST);
  if (!stored) return undefined;
  try {
    const host = JSON.parse(stored) as HostElement | null;
    if (host?.hostName) return host;
    localStorage.removeItem(HOST);
  } catch {
    console.log(`Unable to parse hostElement: ${stored}`);
  }
  return undefined;
}

export const forgetHost = (): void => localStorage.removeItem(HOST);

/** The pipe is up: this community works. */
export const forgetFailedStarts = (): void => localStorage.removeItem(FAILED_STARTS);

function countStart(): number {
  const count = (Number.parseInt(localStorage.getItem(FAILED_STARTS) ?? '', 10) || 0) + 1;
  keep(localStorage, FAILED_STARTS, count);
  return count;
}

/** Takes a community for this run and the next ones. */
export function keepHost(host: HostElement): void {
  keep(localStorage, HOST, JSON.stringify(host));
  sessionStorage.removeItem(NO_AUTO_SELECT);
}

/** Finds the game server: by itself where it can, else the player picks one. */
export function chooseHost(onChosen: (host: HostElement) => void, onNetworkError: (reason: number) => void): void {
  const choose = (host: HostElement) => {
    keepHost(host);
    onChosen(host);
  };
  const support = BrowserSupport.get();
  if (!support.isDeviceApp() && !support.isBrowserClient() && !wantsToPickHost()) {
    choose(OWN_HOST);
    return;
  }
  sessionStorage.removeItem(SELECT_HOST);
  const stored = readStoredHost();
  const starts = countStart();
  if (stored && starts < DOUBTFUL) {
    choose(stored);
    return;
  }
  askForHosts(
    serverOrigin(settings.rootServer),
    (list) => {
      const host = pickHost(list, navigator.language, sessionStorage.getItem(NO_AUTO_SELECT) === null);
      if (host) choose(host);
      else startScreen.current?.showHostSelectPage(choose, onNetworkError, list.hostList);
    },
    () => onNetworkError(AppReloadReason.CONNECTION_GET_HOSTLIST_ERROR),
  );
}

/** Asks a root server which communities there are. One that knows none is as good as none. */
export function askForHosts(origin: string, onSuccess: (list: HostList) => void, onError: () => void): void {
  const address = `${origin}/hostlist`;
  console.log(`Getting hostList via: ${address}`);
  const failed = (text: string) => {
    console.log(text);
    onError();
  };
  httpJson(
    address,
    { method: 'POST', timeout: TIMEOUT },
    (answer) => {
      const list = answer as HostList | null;
      if (Array.isArray(list?.hostList) && list.hostList.length > 0) onSuccess(list);
      else failed('The host list is empty');
    },
    (failure) => failed(formatAjaxError(failure, address)),
  );
}

/** The community that speaks the device's language, else the one that the list names for everybody else. */
export function pickHost(list: HostList, deviceLanguage: string, takeOnly: boolean): HostElement | undefined {
  const { hostList, c } = list;
  if (takeOnly && hostList.length === 1) return hostList[0];
  const language = deviceLanguage.toLowerCase();
  let fallback: HostElement | undefined;
  for (const host of hostList) {
    if (build.isDebugTarget && host.hostName.includes('test')) return host;
    if (host.c && language) {
      if (language.includes(host.c)) return host;
    } else if (c === 'en') {
      fallback ??= host;
    }
  }
  // Some root servers name the host for everybody else by their answer's own fields.
  return fallback && isHost(list) ? list : fallback;
}

const isHost = (list: object): list is HostElement & HostList => 'hostName' in list && Boolean(list.hostName);
