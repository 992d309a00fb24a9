import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../../framework/environment/BrowserSupport.ts';
import { FixedSizeOverlay } from '../../../framework/overlays/FixedSizeOverlay.ts';
import type { FramedHdl } from '../../../framework/overlays/FramedOverlay.ts';

/** The frame of the friend finder, whose pages take turns. Once it has closed, late answers show nothing. */
export class FinderDialog {
  readonly #canClose: boolean;
  #hdl: FramedHdl | undefined;
  #isClosed = false;
  readonly #endings: (() => void)[] = [];

  /** Without `canClose` only an answer ends it, but for pages that say otherwise. */
  constructor(canClose = true) {
    this.#canClose = canClose;
  }

  isClosed(): boolean {
    return this.#isClosed;
  }

  show($page: ElementSet, canClose = this.#canClose): void {
    if (this.#isClosed) return;
    if (this.#hdl) {
      this.#hdl.setNewOverlayContent($page, !canClose);
      return;
    }
    this.#hdl = new FixedSizeOverlay($page, { dimmerClickDisabled: !canClose, onClose: () => this.#end() }).open();
  }

  close(): void {
    this.#hdl?.closeOnlyThis();
  }

  setButton($button?: ElementSet): void {
    this.#hdl?.setButtons($button);
  }

  showInputError($field: ElementSet, message: string): void {
    this.#hdl?.showInputError($field, message);
  }

  /** Ends something together with the dialog. */
  onClose(action: () => void): void {
    this.#endings.push(action);
  }

  #end(): void {
    this.#isClosed = true;
    if (BrowserSupport.get().isIos()) window.deviceBridge?.keyboard?.hideFormAccessoryBar?.(true);
    for (const action of this.#endings.splice(0)) action();
  }
}
