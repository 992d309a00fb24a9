import { AppReloadReason, StorageKeyType } from '../../../contract/codes/startUp.ts';
import type { Answer, Refusal } from '../../../contract/messages.ts';
import type { HostElement } from '../../../contract/landingpage.ts';
import { SimpleTextOverlay } from '../../framework/dialogs/SimpleTextOverlay.ts';
import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { startTimeout } from '../../framework/pages/timers.ts';
import { build } from '../../framework/start/build.ts';
import { loadRest } from '../../framework/start/features.ts';
import { refusalText, updateLoadingScreenError } from '../../framework/start/loadingScreen.ts';
import { reloadAppWithReason } from '../../framework/start/reload.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { StorageController } from '../../framework/util/StorageController.ts';
import { whenNobodyWrites } from '../../framework/util/writing.ts';
import { LandingPageController } from './LandingPageController.ts';
import { afterLogin } from './login.ts';
import { readNewName } from './newName.ts';

/** Until the clouds with the first buttons have come to rest a phone has enough to do, in ms. */
const SLIDE = 1100;

/** The client has started: may this device log in by itself? Else the player chooses between log-in and sign-up. */
export function enter(host: HostElement): void {
  listenToServer();
  StorageController.init(() => warnOfZoom(() => checkLanding(host)));
}

/** Orders that count before anybody has logged in. */
function listenToServer(): void {
  const globalPage = pavrin.getGlobalPage();
  globalPage.addPipeListener('system.serverOpen', () => reloadAppWithReason(AppReloadReason.SYSTEM_SERVER_OPEN));
  globalPage.addPipeListener('system.serverClosed', () => reloadAppWithReason(AppReloadReason.SYSTEM_SERVER_CLOSED));
  globalPage.addPipeListener('system.message', (_handle, { systemMessage }) =>
    afterLogin(({ showSystemMessage }) => whenNobodyWrites(() => showSystemMessage(systemMessage))),
  );
}

function warnOfZoom(onClose: () => void): void {
  const warning = build.isDebugTarget ? undefined : BrowserSupport.get().getUserZoomedInLumt();
  if (warning === undefined) onClose();
  else SimpleTextOverlay.openOverlay({ header: Lumt.get(1755), body: Lumt.get(warning), onClose });
}

let isWorldComing = false;

/** Once: a key that no longer counts leads to the choice after all. What goes wrong now is told to whoever logs in. */
function fetchWorld(): void {
  if (isWorldComing) return;
  isWorldComing = true;
  loadRest().catch((error: unknown) => console.error(error));
}

/** Asks whether the key of an earlier visit still logs this device in. */
function checkLanding(host: HostElement): void {
  const autologinKey = StorageController.fetchAutosavedData(StorageKeyType.AUTOLOGIN);
  if (autologinKey) fetchWorld();
  pavrin.getPage().pipeRequest(
    'landingpage.check',
    { autologinKey },
    (_handle, answer) => {
      const { clientData } = answer;
      if (clientData) {
        afterLogin(({ reverseLoadingScreenBar, keepClientData, postlogin }) => {
          reverseLoadingScreenBar();
          keepClientData(clientData);
          if (answer.isSleeping) showSleepingPage(answer);
          else postlogin();
        });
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
  LandingPageController.get().showSleepingPage(sleepPageMessage);
}

function showChoice({ allowSignup, allowSignupErrorText }: Answer<'landingpage.check'>, host: HostElement): void {
  RealmUtil.get().triggerGeneralTrackingPixels(false);
  const landingPage = LandingPageController.get();
  landingPage.initSignupButtons(allowSignup ?? false, allowSignupErrorText, host);
  landingPage.showSignupAndLoginField();
  if (readNewName()) landingPage.openLogIn();
  startTimeout(fetchWorld, SLIDE, true); // while this page is read
}
