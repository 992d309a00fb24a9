import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { pavrin } from '../pavrin.ts';
import { settings } from '../start/settings.ts';
import { keep } from '../util/keep.ts';

const ALLOWED = 'ok_to_register';

export interface PushEvent {
  event?: string;
  registrationId?: string;
  foreground?: boolean;
  coldstart?: boolean;
  msg?: string;
}

declare global {
  interface Window {
    /** Called by the phone's push service under these names. */
    onNotificationGCM?: (event?: PushEvent) => void;
    onNotificationAPN?: (event?: unknown) => void;
  }
}

const ignore = (): true => true;

/**
 * Registers the phone for push notices and keeps its tokens for the server: on Android at every start,
 * on iOS only once the player has agreed. The notices themselves do nothing in the client.
 */
export class PushNotificationWrapper {
  static #instance: PushNotificationWrapper | undefined;

  #onReady: () => void;
  #gcmToken: string | undefined;
  #iosToken: string | undefined;

  static init(onReady: () => void): void {
    PushNotificationWrapper.#instance = new PushNotificationWrapper(onReady);
  }

  static get(): PushNotificationWrapper {
    if (!PushNotificationWrapper.#instance) throw new Error('PushNotificationWrapper has not been initialized');
    return PushNotificationWrapper.#instance;
  }

  private constructor(onReady: () => void) {
    this.#onReady = onReady;
    window.onNotificationGCM = (event) => this.onNotificationGCM(event);
    window.onNotificationAPN = (event) => this.onNotificationAPN(event);
    if (!window.deviceBridge?.push) return; // start-up goes on after the plugin's time-out
    if (BrowserSupport.get().isAndroid()) this.#registerAndroid();
    else if (localStorage.getItem(ALLOWED) !== null) this.#registerIos();
    else onReady();
  }

  getIOSPushToken(): string | undefined {
    return this.#iosToken;
  }

  getGCMPushToken(): string | undefined {
    return this.#gcmToken;
  }

  /** From now on an iOS phone registers by itself at every start. */
  setOkToRegisterAtStartup(): void {
    keep(localStorage, ALLOWED, 1);
  }

  /** The player has just agreed. */
  registerNow(): void {
    const support = BrowserSupport.get();
    if (!support.isDeviceApp() || !support.isIos()) return;
    pavrin.getPage().pipeRequest('account.apn.shown', {}, ignore, ignore);
    this.setOkToRegisterAtStartup();
    this.#onReady = () => {
      if (this.#iosToken) {
        pavrin.getPage().pipeRequest('account.apn.update', { push_token: this.#iosToken }, ignore, ignore);
      }
    };
    this.#registerIos();
  }

  onNotificationGCM(event?: PushEvent): void {
    if (event?.event === 'registered' && event.registrationId) this.#gcmToken = event.registrationId;
    if (!event?.event || event.event === 'registered') this.#onReady();
    else console.log(`Push notice: ${event.event}`, event);
  }

  onNotificationAPN(event: unknown): void {
    console.log('Push notice', event);
  }

  #registerAndroid(): void {
    const options = { senderID: settings.pushSenderId, ecb: 'onNotificationGCM' };
    this.#register((result) => this.onNotificationGCM(result as PushEvent | undefined), options);
  }

  #registerIos(): void {
    const options = { badge: 'true', sound: 'true', alert: 'true', ecb: 'onNotificationAPN' };
    this.#register((result) => {
      // A result with a bracket is an echoed call, not a token.
      if (typeof result === 'string' && result && !result.includes('(')) this.#iosToken = result;
      this.#onReady();
    }, options);
  }

  #register(onSuccess: (result: unknown) => void, options: Record<string, string>): void {
    const failed = (reason: unknown) => {
      console.log('Push registration failed: ', reason);
      this.#onReady();
    };
    try {
      window.deviceBridge?.push?.register(onSuccess, failed, options);
    } catch (error) {
      console.log('Push registration failed: ', error);
    }
  }
}
