/*
 * Binds one account to one canvas. The constructor asks the data store for the account; once it is
 * there, the view paints its avatar, starts an animator that repaints the canvas with the faces it
 * hands over, and registers with the account. Updates then pass a new avatar to both painter and
 * animator, until closing stops the animator and ends the registration.
 */
import { AccountViewUpdateType } from '../../../contract/codes/accounts.ts';
import type { Account, AccountView } from '../accounts/Account.ts';
import { AccountDataStore } from '../accounts/AccountDataStore.ts';
import { AvatarFaceAnimator } from '../avatars/AvatarFaceAnimator.ts';
import { AvatarPaintCanvas } from '../avatars/AvatarPaintCanvas.ts';
import { AvatarPaintTarget } from '../avatars/AvatarPaintTarget.ts';
import { $, type Elements } from '../../framework/dom/ElementSet.ts';

/** A guide, or whoever else speaks, painted large: looks around and blinks until the view is closed. */
export class GuideView implements AccountView {
  readonly #$canvas: Elements;
  readonly #painter: AvatarPaintCanvas;
  #account: Account | undefined;
  #face: AvatarFaceAnimator | undefined;
  #isClosed = false;

  constructor(accountId: number, canvas: Elements, target = AvatarPaintTarget.IMG800x932) {
    this.#$canvas = canvas;
    this.#painter = new AvatarPaintCanvas(target, $(canvas).get() as HTMLCanvasElement);
    AccountDataStore.get().getAccount(accountId, (account) => {
      // The account may come after the view was closed: an animator started then would never be
      // stopped.
      if (account && !this.#isClosed) this.#show(account);
    });
  }

  updateView(kind: AccountViewUpdateType): void {
    if (kind !== AccountViewUpdateType.AVATAR_UPDATE && kind !== AccountViewUpdateType.DATA_UPDATE) return;
    const avatar = this.#account?.getAvatar();
    if (!avatar) return;
    this.#painter.setAvatar(avatar);
    this.#face?.avatarUpdated(avatar); // paints at its next step
  }

  /**
   * Null while the canvas is in the page, otherwise the canvas itself.
   */
  $getInactiveView(): Elements {
    return $(this.#$canvas).isInDom() ? null : this.#$canvas;
  }

  closeView(): void {
    this.#isClosed = true;
    this.#face?.stop();
    this.#account?.removeView(this);
  }

  #show(account: Account): void {
    this.#account = account;
    const avatar = account.getAvatar();
    this.#painter.setAvatar(avatar).paint();
    this.#face = new AvatarFaceAnimator(avatar, (face) => this.#painter.paint(face));
    this.#face.start();
    account.addView(this);
  }
}
