import type { ClientDataRecord } from '../../../contract/accounts.ts';
import { AppReloadReason } from '../../../contract/codes/startUp.ts';
import type { SystemMessage } from '../../../contract/landingpage.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { ClientData } from '../../players/accounts/ClientData.ts';
import { PushNotificationWrapper } from '../../framework/device/PushNotificationWrapper.ts';
import { showAlert } from '../../framework/dialogs/showAlert.ts';
import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { loadRest, systemsOf } from '../../framework/start/features.ts';
import { updateLoadingScreenError } from '../../framework/start/loadingScreen.ts';
import { framePage } from '../../framework/start/framePage.ts';
import { loadSystems, startSystemsAtLast } from '../../framework/start/loadSystems.ts';
import { startQuietWork } from '../../framework/start/quietly.ts';
import { reloadAppWithReason, saveReloadAppReason } from '../../framework/start/reload.ts';
import { startPageHasOpened } from '../../framework/start/startPage.ts';
import { startScreen } from '../../framework/start/startScreen.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { handleLoggedInElsewhere, handleLoggedOut } from '../../framework/util/ErrorUtils.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { SpecialCharOverlay } from '../../players/guides/SpecialCharOverlay.ts';
import { showLineIsDown, tellWhatIsMissing } from './login.ts';

// From the accepted log-in to the start page. It knows the whole player, so it is no part of the first script.

/** The loading bar runs backwards after an automatic log-in. */
let backwards = false;

export function reverseLoadingScreenBar(): void {
  backwards = true;
  startScreen.current?.reverseLoadingScreenBar();
}

/** The server has accepted the player, by password or at the end of sign-up. */
export function enterWorld(clientData: ClientDataRecord): void {
  startScreen.current?.resetLoadingScreenBar();
  startScreen.current?.showPage();
  startScreen.current?.showLoadingBar();
  keepClientData(clientData);
  postlogin();
}

export function keepClientData(record: ClientDataRecord): void {
  const clientData = new ClientData(record);
  ClientContext.get().setClientData(clientData);
  if (BrowserSupport.get().isDeviceApp() && clientData.hasDeviceShownAPNConfirm()) {
    PushNotificationWrapper.get().setOkToRegisterAtStartup();
  }
}

/** From the accepted log-in to the start page. */
export function postlogin(): void {
  const globalPage = pavrin.getGlobalPage();
  globalPage.addPipeListener('app.kick', (_handle, { message, messageBoxTitle }) => kick(message, messageBoxTitle));
  globalPage.addPipeListener('pipe.loggedInElsewhere', () => handleLoggedInElsewhere());
  globalPage.addPipeListener('pipe.loggedOut', () => handleLoggedOut());
  pavrin.loadHTML(`/framework/${framePage()}.fjor`, '#frame', waitForRest, showLineIsDown);
  RealmUtil.get().triggerGeneralTrackingPixels(true);
}

/** The other features are on their way since the first page was shown. */
function waitForRest(): void {
  loadRest().then(startSystems, (error: unknown) => tellWhatIsMissing(error));
}

function startSystems(): void {
  loadSystems(systemsOf('afterLogin'), {
    onProgress: (fraction) => {
      const percent = backwards ? 100 - fraction * 100 : fraction * 100;
      startScreen.current?.updateLoadingScreen(Math.round(percent));
    },
    onAllSuccess: startLastSystems,
    onError: (text) => updateLoadingScreenError(text),
  });
}

/** The top bar counts by what the others have fetched. */
function startLastSystems(): void {
  startSystemsAtLast(systemsOf('atLast'), openStartPage, (name) =>
    updateLoadingScreenError(`Error during ${name}.init`),
  );
}

function openStartPage(): void {
  pavrin.getPipeController()?.setNormalTimeoutLimits();
  pavrin.setBackgroundCssClass(null); // on a slow line the sky is there before the page
  pavrin.loadCurrentState(chooseStartPage());
  startScreen.current?.hidePage();
  startPageHasOpened();
  startQuietWork();
  const message = ClientContext.get().getClientData()?.getSystemMessage();
  if (message) showSystemMessage(message);
}

/** The page that this account visited last; without one, the own wall. */
function chooseStartPage(): string | undefined {
  const realm = RealmUtil.get();
  const accountId = ClientContext.get().getClientData()?.getAccountId();
  const lastPage = localStorage.getItem(realm.getLocalStorageKey('lastVisitedPage', accountId));
  if (!lastPage || /\/\?\/\w/.test(window.location.href)) return undefined; // the address names a page itself
  return realm.isForceGlobalWallStartpage() ? 'walls/wallg.fjor' : lastPage;
}

/** The guide tells what the server wants everybody to know. */
export function showSystemMessage({ text, mobile_text, lumt, mobile_lumt }: SystemMessage): void {
  const phone = LayoutTarget.w320.isActive();
  const words = text ? (phone && mobile_text) || text : Lumt.get((phone && mobile_lumt) || (lumt ?? 0));
  SpecialCharOverlay.openOverlay(RealmUtil.get().getMarelAccountId(), words);
}

function kick(message?: string, title?: string): void {
  const reason = AppReloadReason.USER_KICKED;
  if (!message) {
    reloadAppWithReason(reason);
    return;
  }
  showAlert(message, title, undefined, () => {
    const { deviceBridge } = window;
    if (BrowserSupport.get().isAndroid() && deviceBridge?.exitApp) {
      saveReloadAppReason(reason);
      deviceBridge.exitApp();
    } else {
      reloadAppWithReason(reason);
    }
  });
}
