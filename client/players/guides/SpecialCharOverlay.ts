import { DimmingMode } from '../../../contract/codes/interface.ts';
import { AvatarGender } from '../../../contract/codes/items.ts';
import type { Account } from '../accounts/Account.ts';
import { AccountDataStore } from '../accounts/AccountDataStore.ts';
import { AvatarPaintTarget } from '../avatars/AvatarPaintTarget.ts';
import { type DialogButton, DialogControls, textOf } from '../../framework/dialogs/DialogControls.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { insertInertMarkup } from '../../framework/dom/insertInertMarkup.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { CenteredOverlay } from '../../framework/overlays/CenteredOverlay.ts';
import { part, template } from '../../framework/pages/template.ts';
import { formatHeaderText } from '../../framework/texts/headerText.ts';
import type { TextId } from '../../framework/texts/TextId.ts';
import { GuideView } from './GuideView.ts';

export const getSpecialCharOverlayTemplate$ = template('.special-char-overlay-container');

export interface SpecialCharOptions {
  /** The main button. */
  right?: DialogButton | undefined;
  left?: DialogButton | undefined;
  /** Runs when the dialog has closed, whatever closed it. */
  onClose?: (() => void) | undefined;
}

/** Somebody speaks, as a rule one of the guides: their figure stands in a window above a caption. */
export class SpecialCharOverlay {
  readonly #$dialog = getSpecialCharOverlayTemplate$();
  readonly #overlay: CenteredOverlay;
  #figure: GuideView | undefined;
  #closed = false;

  /**
   * The text is one of ours, the id of one, or an element that takes the caption's place.
   * Without an account, which only phones allow, nobody is shown.
   */
  constructor(
    accountId: number,
    text: TextId | string | ElementSet,
    { right, left, onClose }: SpecialCharOptions = {},
  ) {
    this.#overlay = new CenteredOverlay(this.#$dialog, DimmingMode.ALL, {
      onClose: () => {
        this.#closed = true;
        this.#figure?.closeView();
        onClose?.();
      },
    });
    const controls = new DialogControls(this.#overlay);
    controls.setButtons(this.#$dialog.find('.dialog-buttons'), right, left);
    controls.setAction(this.#part('closebtn'));
    if (typeof text === 'object') this.#part('text-center').after(text).remove();
    else insertInertMarkup(this.#part('text'), formatHeaderText(textOf(text)) ?? '');

    if (!accountId && LayoutTarget.w320.isActive()) this.#$dialog.addClass('flat');
    else AccountDataStore.get().getAccount(accountId, (account) => this.#show(account));
  }

  /** A new dialog, open at once. */
  static openOverlay(accountId: number, text: TextId | string | ElementSet, options?: SpecialCharOptions): void {
    new SpecialCharOverlay(accountId, text, options).open();
  }

  open(): void {
    this.#overlay.open();
  }

  #part(name: string): ElementSet {
    return part(this.#$dialog, `.special-char-overlay-${name}`);
  }

  #show(account: Account | null): void {
    if (!account || this.#closed) return;
    const target = AvatarPaintTarget[LayoutTarget.w320.isActive() ? 'IMG456x532' : 'IMG672x784'];
    this.#figure = new GuideView(account.getAccountId(), this.#part('avatar'), target);
    const look = account.isCommercialCharacter() ? 'commercial' : account.getGender() === AvatarGender.BOY && 'boy';
    if (look) this.#$dialog.find('.special-char-overlay-bg-top, .special-char-overlay-bg-repeater').addClass(look);
  }
}
