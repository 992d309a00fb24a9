/*
 * Asks the phone's advertising service once, during construction, for the identifier and the
 * tracking limit, and keeps both for the getters. A missing service, an error and a good answer
 * all end in `onReady`, so that start-up can go on; without a good answer the identifier stays
 * undefined and the limit false.
 */
import { BrowserSupport } from '../environment/BrowserSupport.ts';

/** Knows the advertising identifier of an iOS phone; other phones have none for us. */
export class AdvertisingIdentifierController {
  static #instance: AdvertisingIdentifierController | undefined;

  #asid: string | undefined;
  #limitedAdTracking = false;

  static init(onReady: () => void): void {
    AdvertisingIdentifierController.#instance = new AdvertisingIdentifierController(onReady);
  }

  static get(): AdvertisingIdentifierController {
    const instance = AdvertisingIdentifierController.#instance;
    if (!instance) throw new Error('Tried to retrieve AsidManager before it was initialised');
    return instance;
  }

  private constructor(onReady: () => void) {
    const { advertising } = window.deviceBridge ?? {};
    if (!BrowserSupport.get().isIos() || !advertising) {
      onReady();
      return;
    }
    const failed = (reason: unknown) => {
      console.log('Error retrieving ASID: ', reason);
      onReady();
    };
    advertising.getAsid((answer) => {
      try {
        const { asid, limitedAdTracking } = JSON.parse(answer) as { asid: string; limitedAdTracking: boolean };
        this.#asid = asid;
        this.#limitedAdTracking = limitedAdTracking;
      } catch (error) {
        failed(error);
        return;
      }
      // Stands outside the `try`: an error thrown by `onReady` itself would otherwise land in the
      // `catch` and call it a second time.
      onReady();
    }, failed);
  }

  getAsid(): string | undefined {
    return this.#asid;
  }

  isAdTrackingLimited(): boolean {
    return this.#limitedAdTracking;
  }
}
