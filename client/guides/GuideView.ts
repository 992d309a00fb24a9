/*
 * Fetches an account, paints its avatar on the given canvas and lets the face move. The account
 * comes through a callback, so the two private fields settle what closing has to do before and
 * after it arrives.
 */
import { AccountDataStore } from '../accounts/AccountDataStore.ts';
import { AvatarFaceAnimator } from '../avatars/AvatarFaceAnimator.ts';
import { AvatarPaintCanvas } from '../avatars/AvatarPaintCanvas.ts';
import { AvatarPaintTarget } from '../avatars/AvatarPaintTarget.ts';
import { $, type Elements } from '../framework/dom/ElementSet.ts';

/** A guide, painted large, who looks around and blinks until the view is closed. */
export class GuideView {
  #stop: (() => void) | undefined;
  #isClosed = false;

  constructor(accountId: number, canvas: Elements) {
    AccountDataStore.get().getAccount(accountId, (account) => {
      // Closed before the account came: an animation started now would never be stopped.
      if (!account || this.#isClosed) return;
      const avatar = account.getAvatar();
      const painter = new AvatarPaintCanvas(AvatarPaintTarget.IMG800x932, $(canvas).get() as HTMLCanvasElement);
      painter.setAvatar(avatar);
      painter.paint();
      const face = new AvatarFaceAnimator(avatar, (params) => painter.paint(params));
      face.start();
      this.#stop = () => face.stop();
    });
  }

  closeView(): void {
    this.#isClosed = true;
    this.#stop?.();
  }
}
