/*
 * Paints an account's avatar on a canvas and keeps it up to date from two sides: the animator
 * hands over new faces, and the account reports changes through `updateView`. The latest face is
 * kept between the two, so a change of clothes is painted with the expression of the moment. The
 * constructor registers with the account and starts the animator, so whoever makes a figure has to
 * call `closeView` when done with it.
 */
import { AccountViewUpdateType } from '../../../contract/codes/accounts.ts';
import type { Account, AccountView } from '../../players/accounts/Account.ts';
import { AccountNameView } from '../../players/accounts/AccountNameView.ts';
import { AvatarFaceAnimator } from '../../players/avatars/AvatarFaceAnimator.ts';
import { AvatarPaintCanvas } from '../../players/avatars/AvatarPaintCanvas.ts';
import type { AvatarPaintTarget } from '../../players/avatars/AvatarPaintTarget.ts';
import type { Face } from '../../players/avatars/PaintParams.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { pressable } from '../../framework/dom/pressable.ts';
import { part } from '../../framework/pages/template.ts';

const NAME_WIDTH = 118;

/** Somebody who stands beside the chat and blinks, in what they wear now, with their name below. */
export class ChatFigure implements AccountView {
  readonly #account: Account;
  readonly #painter: AvatarPaintCanvas;
  readonly #animator: AvatarFaceAnimator;
  readonly #name: AccountNameView;
  readonly #$canvas: ElementSet;
  readonly #target: AvatarPaintTarget;
  readonly #$place: ElementSet;
  /**
   * Empty until the animator hands over a face, so that the first draw has something to paint
   * with.
   */
  #face: Face = {};

  constructor($place: ElementSet, account: Account, target: AvatarPaintTarget, onPress: () => void) {
    const $canvas = part($place, '.one2one-avatarCanvas');
    this.#account = account;
    this.#$canvas = $canvas;
    this.#target = target;
    this.#$place = $place;
    this.#painter = new AvatarPaintCanvas(target, $canvas.get() as HTMLCanvasElement);
    // Needs the painter, which is therefore made before the animator.
    this.#animator = new AvatarFaceAnimator(account.getAvatar(), (face) => {
      this.#face = face;
      this.#painter.paint(face);
    });
    this.#name = new AccountNameView(account, {
      disableOnClick: true,
      addView: true,
      maxNameWidth: NAME_WIDTH,
      showOnlineStatus: true,
    });
    part($place, '.one2one-avatarName').append(this.#name.getNameDomElement$());
    pressable($canvas, account.getName(), onPress);
    account.addView(this);
    this.#draw();
    this.#animator.start();
  }

  updateView(kind: AccountViewUpdateType): void {
    // A new level does not change the drawn figure; other kinds of update redraw it.
    if (kind !== AccountViewUpdateType.LEVEL_UPDATE) this.#draw();
  }

  /**
   * Gives the canvas once it has left the page, and null as long as it is still in it.
   */
  $getInactiveView(): ElementSet | null {
    return this.#$canvas.isInDom() ? null : this.#$canvas;
  }

  /**
   * Undoes what the constructor began: the blinking, the name's own view and the registration with
   * the account.
   */
  closeView(): void {
    this.#animator.stop();
    this.#name.closeView();
    this.#account.removeView(this);
  }

  #draw(): void {
    this.#target.insertOptionalPetClickBox(this.#account, this.#$place);
    // Animator and painter each get the avatar as it is now, before anything is painted, so that
    // later faces and the picture belong to the same clothes.
    this.#animator.avatarUpdated(this.#account.getAvatar());
    this.#painter.setAvatar(this.#account.getAvatar());
    this.#painter.paint(this.#face);
  }
}
