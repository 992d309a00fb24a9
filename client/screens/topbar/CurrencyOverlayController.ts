/*
 * Keeps at most one overlay about the currencies for the single shared controller. Opening it
 * again while it has a handle moves it to the front, and closing it clears the field, so that the
 * next call builds a new one.
 */
import { DimmingMode } from '../../../contract/codes/interface.ts';
import { CenteredOverlay } from '../../framework/overlays/CenteredOverlay.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { part, template } from '../../framework/pages/template.ts';

export const getCurrencyOverlayTemplate$ = template('.currency-overlay-container-wrapper');

/** Tells what diamonds and sapphires are. */
export class CurrencyOverlayController {
  static #instance: CurrencyOverlayController | undefined;

  #overlay: CenteredOverlay | undefined;

  static get(): CurrencyOverlayController {
    CurrencyOverlayController.#instance ??= new CurrencyOverlayController();
    return CurrencyOverlayController.#instance;
  }

  open(): void {
    const hdl = this.#overlay?.getHdl();
    if (hdl) {
      OverlayController.get().moveToFront(hdl);
      return;
    }
    const $content = getCurrencyOverlayTemplate$();
    // Without this reset, later calls would still ask the closed overlay for its handle.
    const onClose = () => (this.#overlay = undefined);
    const overlay = new CenteredOverlay($content, DimmingMode.ALL, { onClose });
    // Overlays that lie above this one close with it.
    part($content, '.currencyOverlayCloseBtn').on('click', () => overlay.closeAllAboveIncludingThis());
    this.#overlay = overlay;
    overlay.open();
  }
}
