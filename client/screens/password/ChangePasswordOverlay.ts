/*
 * Lets a player change the password in a centred dialog with an old and a new field. Typing
 * decides whether the save button shows; submitting checks the new password locally first and asks
 * the server only if that passes. Refusals come back to the field they concern, and success closes
 * the dialog.
 */
import { DimmingMode } from '../../../contract/codes/interface.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { showAlert } from '../../framework/dialogs/showAlert.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { insertInertMarkup } from '../../framework/dom/insertInertMarkup.ts';
import { CenteredOverlay } from '../../framework/overlays/CenteredOverlay.ts';
import { part, template } from '../../framework/pages/template.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { checkPassword } from '../landingpage/checkPassword.ts';
import { OneRequest } from './OneRequest.ts';

export const getChangePasswordOverlayTemplate$ = template('.change-password');

type FieldName = 'old' | 'new';

/** Changes the password of somebody who knows the old one. */
export class ChangePasswordOverlay {
  readonly #$dialog = getChangePasswordOverlayTemplate$();
  readonly #overlay = new CenteredOverlay(this.#$dialog, DimmingMode.ALL);
  /**
   * Hidden from the start, since both fields are empty; `visibility` keeps its place in the
   * layout.
   */
  readonly #$save = part(this.#$dialog, '.change-password-save').css('visibility', 'hidden');
  readonly #request = new OneRequest(() => this.#$save);

  constructor() {
    for (const name of ['old', 'new'] as const) {
      this.#field(name).on('input', () => {
        // Clearing an error leaves the button alone, so the lines after this decide about it.
        this.#showError(name, '');
        const isFilled = this.#field('old').val() !== '' && this.#field('new').val() !== '';
        this.#$save.css('visibility', isFilled ? 'visible' : 'hidden');
      });
    }
    part(this.#$dialog, 'form').on('submit', (event) => {
      event.preventDefault();
      this.#submit();
    });
    part(this.#$dialog, '.change-password-close').on('click', () => this.closeOverlay());
  }

  openOverlay(): void {
    this.#overlay.open();
  }

  closeOverlay(): void {
    this.#overlay.closeOnlyThis();
  }

  #field(name: FieldName): ElementSet {
    return part(this.#$dialog, `.change-password-${name}`);
  }

  #showError(name: FieldName, words: string): void {
    insertInertMarkup(part(this.#$dialog, `.change-password-${name}-error`), words);
    this.#field(name).attr('aria-invalid', words ? 'true' : null);
    // After an error the button stays away until something is typed and both fields are filled.
    if (words) this.#$save.css('visibility', 'hidden');
  }

  #submit(): void {
    for (const name of ['old', 'new'] as const) this.#showError(name, '');
    const newpassword = this.#field('new').val();
    // `checkPassword` yields the id of a text when a rule is broken, and something falsy
    // otherwise.
    const broken = checkPassword(newpassword, ClientContext.get().getAccountName(), true);
    if (broken) {
      this.#showError('new', Lumt.get(broken));
      return;
    }
    this.#request.ask(
      'account.change.password',
      { password: this.#field('old').val(), newpassword },
      () => {
        this.closeOverlay();
        showAlert(Lumt.get(1469));
      },
      ({ oldpass, newpass }) => {
        // One error at a time: if both come, the old password's is shown.
        if (oldpass) this.#showError('old', oldpass);
        else if (newpass) this.#showError('new', newpass);
      },
    );
  }
}
