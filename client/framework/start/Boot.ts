import type { HostElement } from '../../../contract/landingpage.ts';
import { AudioClip } from '../audio/AudioClip.ts';
import { showNetworkErrorAlert } from '../dialogs/showAlert.ts';
import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { Pavrin } from '../pages/Pavrin.ts';
import { installPavrin, pavrin } from '../pavrin.ts';
import { getOfflineLumt } from '../texts/offlineTexts.ts';
import { handleError } from '../util/ErrorUtils.ts';
import { keep } from '../util/keep.ts';
import { initAttribution } from './attribution.ts';
import { chooseHost, forgetFailedStarts, forgetHost, NO_AUTO_SELECT } from './chooseHost.ts';
import { connectToServer } from './connectToServer.ts';
import { systemsOf } from './features.ts';
import { showConnectError, showMissingScreen, updateLoadingScreenError } from './loadingScreen.ts';
import { SELECT_HOST } from './hostWish.ts';
import { loadSystems } from './loadSystems.ts';
import { markStart } from './reload.ts';
import { startScreen } from './startScreen.ts';
import { keepHeightOfIpad } from './viewport.ts';

/** What the start leads through; the machine itself has no screens. */
export interface Entrance {
  /** Brings the first screen, which puts itself into `startScreen`. */
  showFirstScreen(onLoaded: () => void, onError: () => void): void;
  /** Runs a command that the server sends with a new session. */
  runCommand(command: unknown): void;
  /** Texts, pipe, templates and long-lived services are there: somebody can log in. */
  enter(host: HostElement): void;
}

let entrance: Entrance;

/**
 * Carries the client from its entry to the log-in: outer frame and first screen, game server, session, texts, pipe,
 * templates and long-lived services. Whatever fails on the way is told on the loading screen, whose button starts again.
 */
export function start(through: Entrance): void {
  entrance = through;
  const support = BrowserSupport.get();
  if (!support.isMobileDevice() && !support.isBrowserSupported()) {
    window.alert(getOfflineLumt(1676));
    return;
  }
  if (!support.supportsLocalStorage()) {
    window.alert('Web storage not supported by your browser');
    return;
  }
  markStart();
  installPavrin(new Pavrin());
  window.addEventListener('error', handleUncaught);
  keepHeightOfIpad();
  const showFirstScreen = () => {
    entrance.showFirstScreen(() => {
      window.deviceBridge?.splashScreen?.hide();
      chooseHost(prelogin, showConnectError);
    }, showMissingScreen);
  };
  pavrin.loadHTML('/framework/outerframe.fjor', '#pavrin_content', showFirstScreen, showMissingScreen);
}

function handleUncaught({ message, filename, lineno, colno }: ErrorEvent): void {
  // No error: the browser tells the rest a frame later. And what fails while the client ends concerns nobody.
  if (message.startsWith('ResizeObserver loop') || pavrin.isShuttingDown()) return;
  const place = filename && `\n${filename.replace(window.location.origin, '')}:${lineno}${colno ? `:${colno}` : ''}`;
  handleError(message + place);
}

export function prelogin(host: HostElement): void {
  AudioClip.AUDIOCLIP_JINGLE.play();
  startScreen.current?.showLoadingBar();
  connectToServer(
    host.hostName || window.location.host,
    (command) => entrance.runCommand(command),
    () => {
      forgetFailedStarts();
      initAttribution();
      // Texts stand in the templates, so they come after the text table.
      const failed = () => updateLoadingScreenError('Loading templates error');
      pavrin.loadHTML('/templates/overlayTemplates.fjor', '#overlayTemplates', undefined, failed);
      pavrin.loadHTML('/templates/templates.fjor', '#templates', () => startSystems(host), failed);
    },
    showConnectError,
  );
}

function startSystems(host: HostElement): void {
  loadSystems(systemsOf('beforeLogin'), {
    onProgress: (fraction) => startScreen.current?.updateLoadingScreen(Math.round(fraction * 100)),
    onAllSuccess: () => {
      entrance.enter(host);
    },
    onError: (text) => updateLoadingScreenError(text),
  });
}

/** The player wants to pick a community again. */
export function reSelectHost(): void {
  forgetHost();
  if (!BrowserSupport.get().isDeviceApp()) keep(sessionStorage, SELECT_HOST, 'true');
  keep(sessionStorage, NO_AUTO_SELECT, 'true');
  const nothing = () => undefined;
  startScreen.current?.showHostSelectPage(nothing, () => showNetworkErrorAlert(nothing));
}
