/*
 * Keeps a canvas painted with the current avatar of an account. The constructor registers the view
 * with the account and paints once; later avatar and data updates lead back to the same drawing
 * step, which reads the avatar anew, until closeView takes the view off the account.
 */
import { AccountViewUpdateType } from '../../../contract/codes/accounts.ts';
import { AvatarPaintCanvas } from '../avatars/AvatarPaintCanvas.ts';
import type { AvatarPaintTarget } from '../avatars/AvatarPaintTarget.ts';
import type { PaintParams } from '../avatars/PaintParams.ts';
import { $, type Elements } from '../../framework/dom/ElementSet.ts';
import type { Account, AccountView } from './Account.ts';
import { chatOnClick } from './chatOnClick.ts';

/** An account's figure in a canvas, which may be painted anew as often as its face moves. */
export class AccountAvatarCanvasView implements AccountView {
  readonly #account: Account;
  readonly #$canvas: Elements;
  readonly #painter: AvatarPaintCanvas;
  readonly #params: PaintParams | undefined;

  constructor(account: Account, paintTarget: AvatarPaintTarget, canvas: Elements, params?: PaintParams) {
    this.#account = account;
    this.#$canvas = canvas;
    this.#params = params;
    // The painter wants the bare element, so the set passed in has to hold a canvas; the cast does
    // not check that.
    this.#painter = new AvatarPaintCanvas(paintTarget, $(canvas).get() as HTMLCanvasElement);
    account.addView(this);
    chatOnClick(canvas, account);
    this.#draw();
  }

  updateView(kind: AccountViewUpdateType): void {
    // A change of level or online state leaves the figure as it is and costs no painting.
    if (kind === AccountViewUpdateType.AVATAR_UPDATE || kind === AccountViewUpdateType.DATA_UPDATE) this.#draw();
  }

  $getInactiveView(): Elements {
    return $(this.#$canvas).isInDom() ? null : this.#$canvas;
  }

  closeView(): void {
    this.#account.removeView(this);
  }

  #draw(): void {
    this.#painter.setAvatar(this.#account.getAvatar());
    this.#painter.paint(this.#params);
  }
}
