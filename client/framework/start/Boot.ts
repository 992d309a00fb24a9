import { AppReloadReason, StorageKeyType } from '../../../contract/codes/startUp.ts';
import type { Answer, Refusal } from '../../../contract/messages.ts';
import type { HostElement } from '../../../contract/realm.ts';
import { AudioClip } from '../audio/AudioClip.ts';
import { showNetworkErrorAlert } from '../dialogs/showAlert.ts';
import { SimpleTextOverlay } from '../dialogs/SimpleTextOverlay.ts';
import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { Pavrin } from '../pages/Pavrin.ts';
import { installPavrin, pavrin } from '../pavrin.ts';
import { ports } from '../ports.ts';
import { Lumt } from '../texts/Lumt.ts';
import { getOfflineLumt } from '../texts/offlineTexts.ts';
import { ErrorUtils } from '../util/ErrorUtils.ts';
import { keep } from '../util/keep.ts';
import { RealmUtil } from '../util/RealmUtil.ts';
import { StorageController } from '../util/StorageController.ts';
import { initAttribution } from './attribution.ts';
import { build } from './build.ts';
import { cdnWrapUrl } from './cdnWrapUrl.ts';
import { chooseHost, forgetFailedStarts, forgetHost, NO_AUTO_SELECT, SELECT_HOST } from './chooseHost.ts';
import { ClientContext } from './ClientContext.ts';
import { connectToServer } from './connectToServer.ts';
import { loadSystems } from './loadSystems.ts';
import { refusalText, showConnectError, showMissingScreen, updateLoadingScreenError } from './loadingScreen.ts';
import {
  doLogin,
  keepClientData,
  login,
  logout,
  postlogin,
  reverseLoadingScreenBar,
  showSystemMessage,
} from './login.ts';
import { markStart, reload, reloadAppWithReason } from './reload.ts';
import { addCallbackOnOpeningStartpage } from './startPage.ts';

/**
 * Carries the client from its entry to the log-in: outer frame and landing page, game server, session, texts,
 * pipe, templates, long-lived services, and the question whether this device may log in by itself.
 * Whatever fails on the way is told on the loading screen, whose button starts again.
 */
export const Boot = {
  start,
  prelogin,
  reSelectHost,
  reload,
  login,
  doLogin,
  postlogin,
  logout,
  addCallbackOnOpeningStartpage,
  getOfflineLumt,
  cdnWrapUrl,
  showNetworkErrorAlert,
  updateLoadingScreenError,
};

function start(): void {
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
  if (support.isIpad()) document.documentElement.style.height = '1024px';
  const showLandingPage = () => {
    ports.hashtagify?.(document.body);
    ports.landingPage.initLandingPage(() => {
      window.deviceBridge?.splashScreen?.hide();
      chooseHost(prelogin, showConnectError);
    }, showMissingScreen);
  };
  pavrin.loadHTML('/framework/outerframe.fjor', '#pavrin_content', showLandingPage, showMissingScreen);
}

function handleUncaught({ message, filename, lineno, colno }: ErrorEvent): void {
  // No error: the browser tells the rest a frame later. And what fails while the client ends concerns nobody.
  if (message.startsWith('ResizeObserver loop') || pavrin.isShuttingDown()) return;
  const place = filename && `\n${filename.replace(window.location.origin, '')}:${lineno}${colno ? `:${colno}` : ''}`;
  ErrorUtils.handleError(message + place);
}

function prelogin(host: HostElement): void {
  AudioClip.AUDIOCLIP_JINGLE.play();
  ports.landingPage.get().showLoadingBar();
  connectToServer(
    ClientContext.get().getServerHostName(),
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
  loadSystems(ports.preLoginSystems(), {
    onProgress: (fraction) => ports.landingPage.get().updateLoadingScreen(Math.round(fraction * 100)),
    onAllSuccess: () => {
      listenToServer();
      StorageController.init(() => warnOfZoom(() => checkLanding(host)));
    },
    onError: (text) => updateLoadingScreenError(text),
  });
}

/** Orders that count before anybody has logged in. */
function listenToServer(): void {
  const globalPage = pavrin.getGlobalPage();
  globalPage.addPipeListener('system.serverOpen', () => reloadAppWithReason(AppReloadReason.SYSTEM_SERVER_OPEN));
  globalPage.addPipeListener('system.serverClosed', () => reloadAppWithReason(AppReloadReason.SYSTEM_SERVER_CLOSED));
  globalPage.addPipeListener('system.message', (_handle, { systemMessage }) => showSystemMessage(systemMessage));
}

function warnOfZoom(onClose: () => void): void {
  const warning = build.isDebugTarget ? undefined : BrowserSupport.get().getUserZoomedInLumt();
  if (warning === undefined) onClose();
  else SimpleTextOverlay.openOverlay({ header: Lumt.get(1755), body: Lumt.get(warning), onClose });
}

/** Asks whether the key of an earlier visit still logs this device in. */
function checkLanding(host: HostElement): void {
  const autologinKey = StorageController.fetchAutosavedData(StorageKeyType.AUTOLOGIN);
  pavrin.getPage().pipeRequest(
    'landingpage.check',
    { autologinKey },
    (_handle, answer) => {
      if (answer.clientData) {
        reverseLoadingScreenBar();
        keepClientData(answer.clientData);
        if (answer.isSleeping) showSleepingPage(answer);
        else postlogin();
      } else if (answer.isSleeping) showSleepingPage(answer);
      else showChoice(answer, host);
    },
    (_handle, refusal) => handleRefusal(refusal),
  );
}

function handleRefusal(refusal: Refusal<'landingpage.check'>): void {
  if (refusal.isSleeping) showSleepingPage(refusal);
  else updateLoadingScreenError(refusalText(refusal), refusal.titleText, refusal.buttonText);
}

function showSleepingPage({ sleepPageMessage }: { sleepPageMessage?: string }): void {
  RealmUtil.get().triggerGeneralTrackingPixels(false);
  ports.landingPage.get().showSleepingPage(sleepPageMessage);
}

function showChoice({ allowSignup, allowSignupErrorText }: Answer<'landingpage.check'>, host: HostElement): void {
  RealmUtil.get().triggerGeneralTrackingPixels(false);
  const landingPage = ports.landingPage.get();
  landingPage.initSignupButtons(allowSignup ?? false, allowSignupErrorText, host);
  landingPage.showSignupAndLoginField();
}

/** The player wants to pick a community again. */
function reSelectHost(): void {
  forgetHost();
  if (!BrowserSupport.get().isDeviceApp()) keep(sessionStorage, SELECT_HOST, 'true');
  keep(sessionStorage, NO_AUTO_SELECT, 'true');
  const nothing = () => undefined;
  ports.landingPage.get().showHostSelectPage(nothing, () => showNetworkErrorAlert(nothing));
}
