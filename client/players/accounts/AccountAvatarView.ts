/*
 * Shows an account's avatar as the CSS background of an element that the caller supplies. The view
 * is registered with the account first, then clicks are set up, then comes the first drawing;
 * avatar and data updates draw again. The picture arrives through a callback, perhaps after the
 * avatar has changed, so a drawing remembers the avatar it was started for.
 */
import { AccountViewUpdateType } from '../../../contract/codes/accounts.ts';
import { AvatarPaintController } from '../avatars/AvatarPaintController.ts';
import type { AvatarPaintTarget } from '../avatars/AvatarPaintTarget.ts';
import type { PaintParams } from '../avatars/PaintParams.ts';
import { $, type Elements } from '../../framework/dom/ElementSet.ts';
import { cssAddress } from '../../framework/dom/safeText.ts';
import type { Account, AccountView } from './Account.ts';
import { chatOnClick } from './chatOnClick.ts';

/** An account's figure as the background of an element. */
export class AccountAvatarView implements AccountView {
  readonly #account: Account;
  readonly #target: AvatarPaintTarget;
  readonly #$placeholder: Elements;
  readonly #params: PaintParams | undefined;
  readonly #isClickable: boolean;

  constructor(
    account: Account,
    paintTarget: AvatarPaintTarget,
    placeholder: Elements,
    disableClick = false,
    params?: PaintParams,
  ) {
    this.#account = account;
    this.#target = paintTarget;
    this.#$placeholder = placeholder;
    this.#params = params;
    account.addView(this);
    // Has to be set before the first drawing, which reads it to decide on the pet's click box.
    this.#isClickable = !disableClick;
    if (!disableClick) chatOnClick(placeholder, account);
    this.#draw();
  }

  updateView(kind: AccountViewUpdateType): void {
    if (kind === AccountViewUpdateType.AVATAR_UPDATE || kind === AccountViewUpdateType.DATA_UPDATE) this.#draw();
  }

  $getInactiveView(): Elements {
    return $(this.#$placeholder).isInDom() ? null : this.#$placeholder;
  }

  closeView(): void {
    this.#account.removeView(this);
  }

  #draw(): void {
    if (this.#isClickable) this.#target.insertOptionalPetClickBox(this.#account, this.#$placeholder);
    // If A is being painted when an update brings B, the callback for A finds B in the account and
    // leaves the background alone. Objects are compared here, not their contents.
    const avatar = this.#account.getAvatar();
    const show = (picture: string) => {
      // A look whose clothes load slowly may come after the next one.
      if (avatar === this.#account.getAvatar()) $(this.#$placeholder).css('background-image', cssAddress(picture));
    };
    AvatarPaintController.get().paintAvatar(this.#target, avatar, show, this.#params);
  }
}
