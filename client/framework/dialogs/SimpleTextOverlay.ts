import { DimmingMode } from '../../../contract/codes/interface.ts';
import { insertInertMarkup } from '../dom/insertInertMarkup.ts';
import { LayoutTarget } from '../environment/LayoutTarget.ts';
import { CenteredOverlay } from '../overlays/CenteredOverlay.ts';
import { template } from '../pages/template.ts';
import { formatHeaderText } from '../texts/headerText.ts';
import type { TextId } from '../texts/TextId.ts';
import { type DialogButton, DialogControls, textOf } from './DialogControls.ts';

export const getSimpleTextOverlayTemplate$ = template('.simpleText-overlay-container');

export interface SimpleText {
  /** A text or the id of one. Header and body are markup: words of players go in through `filterHTML`. */
  header?: TextId | string | undefined;
  body: TextId | string;
  /** The main button. */
  right?: DialogButton | undefined;
  left?: DialogButton | undefined;
  /** Runs when the dialog has closed, whatever closed it. */
  onClose?: (() => void) | undefined;
  /** Only the buttons close the dialog. */
  disableNormalClose?: boolean;
  /** See `OverlayParameters`. */
  closesOnBack?: boolean;
}

/** A dialog with a header, some text and up to two buttons. */
export class SimpleTextOverlay {
  readonly #overlay: CenteredOverlay;

  constructor({
    header = '',
    body,
    right,
    left,
    onClose,
    disableNormalClose = false,
    closesOnBack = false,
  }: SimpleText) {
    const dialog = getSimpleTextOverlayTemplate$();
    this.#overlay = new CenteredOverlay(dialog, DimmingMode.ALL, {
      onClose: () => onClose?.(),
      dimmerClickDisabled: disableNormalClose,
      closesOnBack,
    });
    const controls = new DialogControls(this.#overlay);

    const title = formatHeaderText(textOf(header));
    const line = dialog.find('.simpleText-overlay-header');
    if (title) insertInertMarkup(line, title);
    else line.hide();
    insertInertMarkup(dialog.find('.simpleText-content'), textOf(body));

    const buttons = dialog.find('.simpleText-button-container');
    if (LayoutTarget.w320.isActive()) buttons.find('.largeText').removeClass('largeText').addClass('mediumText');
    controls.setButtons(buttons, right, left);

    const close = dialog.find('.simpleText-overlay-closebtn');
    if (disableNormalClose) close.hide();
    else controls.setAction(close);
  }

  /** A new dialog, open at once. */
  static openOverlay(text: SimpleText): void {
    new SimpleTextOverlay(text).open();
  }

  open(): void {
    this.#overlay.open();
  }
}
