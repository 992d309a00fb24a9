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

/** What closes a dialog. One press counts: an overlay that is closing takes no more. */
export class DialogControls {
  readonly #overlay: CenteredOverlay;

  constructor(overlay: CenteredOverlay) {
    this.#overlay = overlay;
  }

  /** Fills the template's row of buttons, and takes out what is not asked for. */
  setButtons(row: ElementSet, right?: DialogButton, left?: DialogButton): void {
    this.#setButton(row.find('.button-main'), right);
    this.#setButton(row.find('.button-quiet'), left);
    if (row.children().length === 0) row.remove();
  }

  /** Closes this dialog and what lies above it, and then acts. */
  setAction(element: ElementSet, action: () => void = () => undefined): void {
    element.on('click', () => {
      this.#overlay.closeAllAboveIncludingThis();
      action();
    });
  }

  #setButton(element: ElementSet, { label = '', onClick, extraClass = '' }: DialogButton = {}): void {
    const words = textOf(label);
    if (!words) {
      element.remove();
      return;
    }
    element.text(words).addClass(extraClass);
    if (onClick) this.setAction(element, onClick);
  }
}
