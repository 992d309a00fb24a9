import { DimmingMode } from '../../../../contract/codes/interface.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { CenteredOverlay } from '../../../framework/overlays/CenteredOverlay.ts';
import { DynamicHeightOverlay } from '../../../framework/overlays/DynamicHeightOverlay.ts';
import { OverlayController, type OverlayHdl } from '../../../framework/overlays/OverlayController.ts';

interface Settings {
  /** What lies below stays: somebody chooses a look for it. */
  keepsOthers?: boolean;
  onOpened?: () => void;
  onClosed: () => void;
}

/** The place that look books and new looks share: one of them is open at a time. */
export class BookOverlay {
  static #open: OverlayHdl | null = null;

  readonly #keepsOthers: boolean;
  readonly #hdl: OverlayHdl | null;

  /** Whether one is open already, which now lies in front. */
  static isTaken(): boolean {
    const open = BookOverlay.#open;
    if (!open || !OverlayController.get().isOpen(open)) return false;
    OverlayController.get().moveToFront(open);
    return true;
  }

  constructor($content: ElementSet, { keepsOthers = false, onOpened, onClosed }: Settings) {
    this.#keepsOthers = keepsOthers;
    const Kind = LayoutTarget.w320.isActive() ? DynamicHeightOverlay : CenteredOverlay;
    const overlay = new Kind($content, DimmingMode.ALL, {
      keepTopbarAlwaysOpen: true,
      shouldCenterBelowTopBar: true,
      closesOnBack: true,
      onOpenTransitionCompleted: onOpened,
      onClose: onClosed,
    });
    overlay.open();
    this.#hdl = BookOverlay.#open = overlay.getHdl();
  }

  close(): void {
    if (!this.#hdl || !OverlayController.get().isOpen(this.#hdl)) return;
    if (this.#keepsOthers) this.#hdl.closeOnlyThis();
    else OverlayController.get().closeUntilNoDimmingAll();
  }
}
