import { ClientContext } from '../accounts/ClientContext.ts';
import { PushNotificationWrapper } from '../../framework/device/PushNotificationWrapper.ts';
import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';
import { keep } from '../../framework/util/keep.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { SpecialCharOverlay } from './SpecialCharOverlay.ts';

const KEY = 'has_apn_overlay_been_shown';

/**
 * On iOS the phone asks about notices only once, for good. So a guide asks before it: after the first real chat
 * message on this device, and whenever the player wants to from the profile.
 */
export class APNOverlayController {
  static #instance: APNOverlayController | undefined;

  /** Stands in for the device's mark where nothing can be stored. */
  #shown = false;

  static get(): APNOverlayController {
    APNOverlayController.#instance ??= new APNOverlayController();
    return APNOverlayController.#instance;
  }

  shouldShowConfirmOverlayFromChat(): boolean {
    const support = BrowserSupport.get();
    const agreed = ClientContext.get().getClientData()?.hasDeviceShownAPNConfirm() ?? false;
    return support.isDeviceApp() && support.isIos() && !agreed && !this.#wasShown();
  }

  markHasShownOverlayFromChat(): void {
    this.#shown = true;
    if (BrowserSupport.get().supportsLocalStorage()) keep(localStorage, KEY, 1);
  }

  openConfirmOverlay(): void {
    SpecialCharOverlay.openOverlay(RealmUtil.get().getMarelAccountId(), 1391, {
      right: {
        label: 1073,
        onClick() {
          PushNotificationWrapper.get().registerNow();
          ClientContext.get().getClientData()?.setHasDeviceShownAPNConfirm(true);
        },
      },
      left: { label: 1074, onClick: () => undefined, extraClass: 'blueButton' },
    });
  }

  /** For whoever has agreed already. */
  openDescriptionOverlay(): void {
    SpecialCharOverlay.openOverlay(RealmUtil.get().getMarelAccountId(), 1415, {
      right: { label: 1056, onClick: () => undefined },
    });
  }

  #wasShown(): boolean {
    return this.#shown || (BrowserSupport.get().supportsLocalStorage() && localStorage.getItem(KEY) !== null);
  }
}
