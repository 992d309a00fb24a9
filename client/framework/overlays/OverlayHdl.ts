import { OpenMode } from '../../../contract/codes/interface.ts';

/** Closes what a handle stands for. */
interface Stack {
  isOpen(overlayHdl: OverlayHdl): boolean;
  closeOverlay(overlayHdl: OverlayHdl): void;
  closeAllAbove(overlayHdl: OverlayHdl, includingHdl: boolean): void;
}

interface Open {
  readonly parameters: { openMode: OpenMode; dimmerClickDisabled: boolean };
  completeOpening(): void;
}

/** What the owner of an open overlay keeps of it. */
export class OverlayHdl {
  readonly #stack: Stack;
  readonly #overlay: Open;

  constructor(stack: Stack, overlay: Open) {
    this.#stack = stack;
    this.#overlay = overlay;
  }

  /** False as soon as it starts to close; `onClose` comes after that. */
  isOpen(): boolean {
    return this.#stack.isOpen(this);
  }

  /** Tells that the owner's own opening has ended. Only for overlays with `OpenMode.CUSTOM`. */
  notifyCustomOpenCompleted(): void {
    if (this.#overlay.parameters.openMode !== OpenMode.CUSTOM) {
      throw new Error('notifyCustomOpenCompleted() should only be called with enums.OpenMode = CUSTOM');
    }
    this.#overlay.completeOpening();
  }

  /** Decides anew whether a press on the dimmed ground closes the overlay. */
  setDimmerClickDisabled(isDisabled: boolean): void {
    this.#overlay.parameters.dimmerClickDisabled = isDisabled;
  }

  /** Closes this overlay and all above it. When it has closed already, every overlay closes. */
  close(): void {
    this.#stack.closeAllAbove(this, true);
  }

  /** Closes this overlay alone, if it is still open. */
  closeOnlyThis(): void {
    this.#stack.closeOverlay(this);
  }
}
