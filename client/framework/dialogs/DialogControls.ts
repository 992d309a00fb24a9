import type { ElementSet } from '../dom/ElementSet.ts';
import type { CenteredOverlay } from '../overlays/CenteredOverlay.ts';
import { Lumt } from '../texts/Lumt.ts';
import type { TextId } from '../texts/TextId.ts';

export interface DialogButton {
  /** A text, or the id of one; without words there is no button. */
  label?: TextId | string | undefined;
  /** Runs once the dialog is on its way out. */
  onClick?: (() => void) | undefined;
  extraClass?: string | undefined;
}

/** A text as it stands, or the text of an id. */
export const textOf = (text: number | string): string => (typeof text === 'number' ? Lumt.get(text) : text);

/**
 * The buttons of one dialog. Together they act once: while a dialog fades out, a second press would reach
 * whatever lies beneath it.
 */
export class DialogControls {
  readonly #overlay: CenteredOverlay;
  #used = false;

  constructor(overlay: CenteredOverlay) {
    this.#overlay = overlay;
  }

  /** Words and action of one button; what the template has for it goes where nothing is asked for. */
  setButton(element: ElementSet, { label = '', onClick, extraClass = '' }: DialogButton = {}): void {
    const words = textOf(label);
    if (!words) {
      element.remove();
      return;
    }
    element.text(words).addClass(extraClass);
    if (onClick) this.setAction(element, onClick);
  }

  /** Closes this dialog and what lies above it, and then acts. */
  setAction(element: ElementSet, action: () => void = () => undefined): void {
    element.on('click', () => {
      if (this.#used) return;
      this.#used = true;
      this.#overlay.closeAllAboveIncludingThis();
      action();
    });
  }
}
