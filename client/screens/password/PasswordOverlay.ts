/*
 * Asks for the password in a dialog, has the server check it, and only then passes it to the
 * `onOk` of whoever asked. That callback does the real work and closes the dialog, or reports a
 * further refusal through `showInputError`. What opening sets up, the guide and the hidden page on
 * phones, is undone in the overlay's `onClose` handler.
 */
import { DimmingMode } from '../../../contract/codes/interface.ts';
import { UserTrackingType } from '../../../contract/codes/startUp.ts';
import { AvatarPaintTarget } from '../../players/avatars/AvatarPaintTarget.ts';
import { $, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { insertInertMarkup } from '../../framework/dom/insertInertMarkup.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { CenteredOverlay } from '../../framework/overlays/CenteredOverlay.ts';
import { part, template } from '../../framework/pages/template.ts';
import { formatHeaderText } from '../../framework/texts/headerText.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import type { TextId } from '../../framework/texts/TextId.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { UserTrackingUtil } from '../../framework/util/UserTrackingUtil.ts';
import { GuideView } from '../../players/guides/GuideView.ts';
import { OneRequest } from './OneRequest.ts';

export const getPasswordOverlayTemplate$ = template('.password-dialog');

interface PasswordQuestion {
  header: TextId;
  words: TextId;
  button: TextId;
  /** Gets the password that the server has found right; it closes the dialog when it is done. */
  onOk: (password: string) => void;
}

/** Drummel, the police guide, asks for the password before something that can't be undone. */
export class PasswordOverlay {
  readonly #question: PasswordQuestion;
  readonly $button: ElementSet;
  readonly #$dialog = getPasswordOverlayTemplate$();
  readonly #$field: ElementSet;
  readonly #overlay: CenteredOverlay;
  /**
   * A function, because `$button` is assigned only later, in the constructor; it is read when a
   * request starts.
   */
  readonly #request = new OneRequest(() => this.$button);
  #guide: GuideView | undefined;

  constructor(question: PasswordQuestion) {
    // Has to come before `#track`, which reads the question's words.
    this.#question = question;
    this.#$field = part(this.#$dialog, '.password-field');
    this.$button = part(this.#$dialog, '.password-submit').text(Lumt.get(question.button));
    insertInertMarkup(part(this.#$dialog, '.password-header'), formatHeaderText(Lumt.get(question.header)) ?? '');
    insertInertMarkup(part(this.#$dialog, '.password-words'), Lumt.get(question.words));
    this.#overlay = new CenteredOverlay(this.#$dialog, DimmingMode.ALL, { onClose: () => this.#end() });
    this.#showButton();
    this.#$field.on('input', () => {
      this.showInputError('');
      this.#showButton();
    });
    part(this.#$dialog, 'form').on('submit', (event) => {
      event.preventDefault();
      // An empty field sends nothing, even if the form is submitted while the button is hidden.
      if (this.#$field.val()) this.#check(this.#$field.val());
    });
    part(this.#$dialog, '.password-close').on('click', () => this.closeOverlay());
    this.#track(UserTrackingType.PASSWORD_OVERLAY_OPENED);
  }

  openOverlay(): void {
    const police = RealmUtil.get().getPoliceAccountId();
    const target = AvatarPaintTarget[LayoutTarget.w320.isActive() ? 'IMG366x427' : 'IMG700x818'];
    // Without a positive id there is no guide, and `#guide` stays undefined, which `#end` allows
    // for.
    if (police > 0) this.#guide = new GuideView(police, part(this.#$dialog, '.password-guide'), target);
    this.#showPage(false);
    this.#overlay.open();
  }

  closeOverlay(): void {
    this.#overlay.closeOnlyThis();
  }

  /** Says at the field what is wrong; without words it takes that back. */
  showInputError(words: string): void {
    // Empty words stay an empty string, so no empty `span` is left behind when the error is taken
    // back.
    insertInertMarkup(part(this.#$dialog, '.password-error'), words && `<span>${words}</span>`);
    this.#$field.attr('aria-invalid', words ? 'true' : null);
  }

  #showButton(): void {
    this.$button.css('visibility', this.#$field.val() ? 'visible' : 'hidden');
  }

  #check(password: string): void {
    this.#request.ask(
      'account.check.password',
      { password },
      () => {
        this.#track(UserTrackingType.PASSWORD_OVERLAY_SUCCESS);
        // The check is already over here and the button no longer busy, so `onOk` may start a
        // request of its own that marks the same button again, as the account deletion does.
        this.#question.onOk(password);
      },
      ({ isCustom, errorText }) => isCustom && this.showInputError(errorText ?? ''),
    );
  }

  #end(): void {
    this.#guide?.closeView();
    this.#showPage(true);
    this.#track(UserTrackingType.PASSWORD_OVERLAY_CLOSED);
  }

  /** On phones the keyboard leaves no room for anything else. */
  #showPage(isShown: boolean): void {
    // The empty value removes the inline style, so the stylesheet decides again. Other layouts are
    // never touched, neither on opening nor on closing.
    if (LayoutTarget.w320.isActive()) $('#contentarea').css('visibility', isShown ? '' : 'hidden');
  }

  #track(type: UserTrackingType): void {
    // The id of the words goes along to tell the questions apart: for the deletion of an account
    // it is 1522.
    UserTrackingUtil.doTrack(type, this.#question.words);
  }
}
