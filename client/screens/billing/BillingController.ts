import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { late } from '../../framework/start/late.ts';
import { Extras, getStoreType } from './Extras.ts';
import { billing, type Billing } from './slot.ts';

/** In ms: another press meanwhile is the same one. */
const PAUSE = 1000;

const openExtras = late(
  () => import('./extras/ExtrasOverlay.ts'),
  ({ ExtrasOverlay }, extras: Extras, section: number, openInfo: boolean) =>
    new ExtrasOverlay(extras).open(section, openInfo),
);

/** Extras, to which the diamonds in the top bar lead: the fan shop, six items a week, a free one for films, and codes. */
export class BillingController implements Billing {
  static #instance: BillingController | undefined;

  #extras: Extras | undefined;
  #lastOpened = -Infinity;

  static init(onSuccess: () => void, onError: () => void): void {
    const controller = new BillingController();
    BillingController.#instance = billing.current = controller;
    pavrin.getGlobalPage().pipeRequest(
      'billing.getServerData2',
      { storeType: getStoreType() },
      (_handle, record) => {
        controller.#extras = new Extras(record);
        onSuccess();
      },
      () => onError(),
    );
  }

  static get(): BillingController {
    if (!BillingController.#instance) throw new Error('BillingController called before it was initialized');
    return BillingController.#instance;
  }

  open(section = 0, openInfo = false): void {
    const now = performance.now();
    if (!this.#extras || now - this.#lastOpened < PAUSE) return;
    this.#lastOpened = now;
    OverlayController.get().closeAll();
    openExtras(this.#extras, section, openInfo);
  }
}
