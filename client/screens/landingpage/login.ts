import type { ClientDataRecord } from '../../../contract/accounts.ts';
import { AppReloadReason, StorageKeyType } from '../../../contract/codes/startUp.ts';
import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';
import type { OnError } from '../../framework/pages/Page.ts';
import { PageHistory } from '../../framework/pages/PageHistory.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { ServiceError } from '../../framework/start/features.ts';
import { updateLoadingScreenError } from '../../framework/start/loadingScreen.ts';
import { reloadAppWithReason } from '../../framework/start/reload.ts';
import { getOfflineLumt } from '../../framework/texts/offlineTexts.ts';
import { attempt } from '../../framework/util/attempt.ts';
import { FeatureUsageTracker } from '../../framework/util/FeatureUsageTracker.ts';
import { StorageController } from '../../framework/util/StorageController.ts';

/** Does something with what follows the log-in: a script of its own, which is on its way while the player reads the first page. */
export function afterLogin(action: (world: typeof import('./postlogin.ts')) => void): void {
  import('./postlogin.ts').then(
    (world) => attempt(() => action(world)),
    (error: unknown) => {
      console.error(error);
      showLineIsDown();
    },
  );
}

export const showLineIsDown = (): void => updateLoadingScreenError(getOfflineLumt(1097));

/** Something that follows the first page is missing. Where a service is the reason only a new start helps. */
export function tellWhatIsMissing(error: unknown, tellOfLine = showLineIsDown): void {
  console.error(error);
  if (error instanceof ServiceError) updateLoadingScreenError(error.message);
  else tellOfLine();
}

let isAccepted = false;

/** The server has accepted the player, by password or at the end of sign-up. */
export function doLogin(clientData: ClientDataRecord, autologinKey?: string): void {
  isAccepted = true;
  PageHistory.endVisit();
  keepLoginKey(autologinKey);
  afterLogin(({ enterWorld }) => enterWorld(clientData));
}

/** From now on this device logs in by itself. */
export function keepLoginKey(key: string | undefined): void {
  if (!key || BrowserSupport.get().isBrowserClient()) return;
  StorageController.saveJSONToStorage(StorageController.getStorageKey(StorageKeyType.AUTOLOGIN), key);
}

export function login(loginName: string, loginPassword: string, onError: OnError<'landingpage.login'>): void {
  pavrin.getPage().pipeRequest(
    'landingpage.login',
    { loginName, loginPassword },
    (_handle, { clientData, autologinKey }) => {
      if (!isAccepted) {
        doLogin(clientData, autologinKey);
        return;
      }
      // On a slow line somebody went back and tried again, and both have worked: the server goes by the later one.
      keepLoginKey(autologinKey);
      reloadAppWithReason(AppReloadReason.LOGGED_IN_ELSEWHERE);
    },
    onError,
  );
}

/** The key that logs this device in is revoked; the server's answer then starts the client again. */
export function logout(): void {
  if (FeatureUsageTracker.isInitialized()) {
    FeatureUsageTracker.get().flushToServer();
    FeatureUsageTracker.get().disableFUT();
  }
  const autologinkey = StorageController.fetchAutosavedData(StorageKeyType.AUTOLOGIN);
  StorageController.clearSaveData(StorageController.getStorageKey(StorageKeyType.AUTOLOGIN));
  pavrin.getPage().pipeRequest(
    'landingpage.logout',
    { autologinkey },
    () => undefined,
    (_handle, { errorText }) => {
      console.log(`Logout failed: ${errorText}`);
      return true;
    },
  );
}
