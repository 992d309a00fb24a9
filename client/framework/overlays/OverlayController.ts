import type { DimmingMode } from '../../../contract/codes/interface.ts';
import { DEVICE_EVENTS } from '../device/bridge.ts';
import { $, type Elements } from '../dom/ElementSet.ts';
import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { unloadActiveVideoIfAny } from './activeVideo.ts';
import { Bars } from './Bars.ts';
import { keepTabInside } from './focus.ts';
import { Overlay, type OverlayStack } from './Overlay.ts';
import type { OverlayHdl } from './OverlayHdl.ts';
import type { OverlayParameters } from './OverlayParameters.ts';

export type { OverlayHdl, OverlayParameters };

/**
 * The one stack of overlays: every dialog, picker, bubble and full-screen view opens through it. It outlives pages;
 * `navigateTo` closes all overlays, the browser's back and forward those that act on the page.
 */
export class OverlayController implements OverlayStack {
  static #instance: OverlayController | undefined;

  readonly $content = $('#pavrin_content');
  readonly $layer = $('#overlayContainer');
  readonly bars = new Bars(this.$layer);
  readonly #listening = new AbortController();
  /** The top one last. */
  #stack: Overlay[] = [];

  /** Starts with an empty stack; what an earlier one had open closes. */
  static init(onSuccess?: () => void): void {
    const earlier = OverlayController.#instance;
    earlier?.reset();
    if (earlier) earlier.#listening.abort();
    OverlayController.#instance = new OverlayController();
    onSuccess?.();
  }

  static get(): OverlayController {
    if (!OverlayController.#instance) throw new Error('OverlayController.get was called before init');
    return OverlayController.#instance;
  }

  static isInitialised(): boolean {
    return OverlayController.#instance !== undefined;
  }

  private constructor() {
    const { signal } = this.#listening;
    document.addEventListener('keydown', (event) => this.#onKey(event), { signal });
    const support = BrowserSupport.get();
    if (!support.isDeviceApp() || !support.isAndroid()) return;
    const onBack = (event: Event) => {
      event.preventDefault(); // it would leave the app
      this.closeTop();
    };
    document.addEventListener(DEVICE_EVENTS.backButton, onBack, { signal });
  }

  /** Opens an element as the top overlay. */
  openOverlay($overlayContainer: Elements, dimmingMode: DimmingMode, params: OverlayParameters = {}): OverlayHdl {
    const overlay = new Overlay(this, $overlayContainer, dimmingMode, params);
    unloadActiveVideoIfAny();
    this.#stack.push(overlay);
    overlay.open();
    return overlay.hdl;
  }

  /** Whether some overlay covers the page. */
  isDimmingAll(): boolean {
    return this.#stack.some((overlay) => overlay.isDimmingModeAll());
  }

  /** Whether the menu has gone for an overlay, and comes back when that closes. */
  doesOverlaysHideMainMenu(): boolean {
    return this.#stack.some((overlay) => overlay.hasDimmer());
  }

  /** False when there is none to close. */
  closeTop(): boolean {
    const top = this.#stack.pop();
    top?.close();
    return top !== undefined;
  }

  /** False where "Back" is to change the page. */
  closeTopOnBack(): boolean {
    return this.getTop()?.parameters.closesOnBack ? this.closeTop() : false;
  }

  /** Closes the lowest overlay that covers the page, and all above it. */
  closeUntilNoDimmingAll(): void {
    const lowest = this.#stack.find((overlay) => overlay.isDimmingModeAll());
    if (lowest) this.closeAllAbove(lowest.hdl, true);
  }

  /** Closes all overlays above the given one, and with `includingHdl` that one; when it is not open any more, all there are. */
  closeAllAbove(overlayHdl: OverlayHdl, includingHdl: boolean): void {
    if (!this.#find(overlayHdl)) this.closeAll();
    // Whoever hears that an overlay closes may close this one as well: then those beneath it stay.
    while (this.#find(overlayHdl) && this.getTop()?.hdl !== overlayHdl) this.closeTop();
    if (includingHdl) this.closeOverlay(overlayHdl);
  }

  /** Closes one overlay; those above it stay. */
  closeOverlay(overlayHdl: OverlayHdl): void {
    const overlay = this.#find(overlayHdl);
    if (!overlay) return;
    this.#takeOut(overlay);
    overlay.close();
  }

  isOpen(overlayHdl: OverlayHdl): boolean {
    return this.#find(overlayHdl) !== undefined;
  }

  closeAll(): void {
    while (this.closeTop());
  }

  reset(): void {
    this.closeAll();
  }

  /** The emoji keyboard has come up or gone: the overlay on top makes room for it. */
  smileyKeyboardMoved(isOpen: boolean): void {
    const parameters = this.getTop()?.parameters;
    if (isOpen) parameters?.onSmileyKeyboardOpen();
    else parameters?.onSmileyKeyboardClose();
  }

  moveToFront(overlayHdl: OverlayHdl): void {
    const before = this.getTop();
    if (before?.hdl === overlayHdl) return;
    const overlay = this.#find(overlayHdl);
    if (!overlay) return;
    overlay.bringToFront();
    this.#takeOut(overlay);
    before?.onOverlayNotTop();
    this.#stack.push(overlay);
    overlay.onOverlayTop();
  }

  // For the overlays on it

  getTop(): Overlay | undefined {
    return this.#stack.at(-1);
  }

  getLength(): number {
    return this.#stack.length;
  }

  announceTop(overlay: Overlay): void {
    if (overlay !== this.getTop()) return; // another one has opened over it meanwhile
    for (const other of this.#stack) if (other !== overlay && other.isTopOverlay()) other.onOverlayNotTop();
    overlay.onOverlayTop();
  }

  #find(overlayHdl: OverlayHdl): Overlay | undefined {
    return this.#stack.find(({ hdl }) => hdl === overlayHdl);
  }

  #takeOut(overlay: Overlay): void {
    this.#stack = this.#stack.filter((other) => other !== overlay);
  }

  /** Escape closes what a press beside it or on its close button would close, and the tab key stays in the dialog. */
  #onKey(event: KeyboardEvent): void {
    const top = this.getTop();
    if (!top || event.defaultPrevented || event.isComposing) return;
    const dialog = top.$container.get();
    if (event.key === 'Tab' && dialog && top.isDimmingModeAll()) keepTabInside(event, dialog);
    if (event.key !== 'Escape' || event.repeat) return;
    const $closeButton = top.$container.find('.close, .close-disc');
    const hasCloseButton = $closeButton.length > 0 && $closeButton.css('display') !== 'none';
    if (!top.isDimmingModeAll() || !top.parameters.dimmerClickDisabled || hasCloseButton) this.closeTop();
  }
}
