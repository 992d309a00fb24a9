/*
 * Paints an account's avatar on a canvas and repaints it for every step of the face animation. The
 * account comes through a callback, perhaps after the view was closed, so both sides share a
 * closed flag and a stop function.
 */
import { AccountDataStore } from '../accounts/AccountDataStore.ts';
import type { Elements } from '../dom/ElementSet.ts';
import { ports } from '../ports.ts';

/** A guide, painted large, who looks around and blinks until the view is closed. */
export class GuideView {
  #stop: (() => void) | undefined;
  #isClosed = false;

  constructor(accountId: number, canvas: Elements) {
    AccountDataStore.get().getAccount(accountId, (account) => {
      const { avatars } = ports;
      // An animator started after closing would never be stopped.
      if (!account || !avatars || this.#isClosed) return;
      const avatar = account.getAvatar();
      const painter = avatars.createCanvas(avatars.targets.IMG800x932, canvas);
      painter.setAvatar(avatar);
      painter.paint();
      const face = avatars.createFaceAnimator(avatar, (params) => painter.paint(params));
      face.start();
      this.#stop = () => face.stop();
    });
  }

  closeView(): void {
    this.#isClosed = true;
    this.#stop?.();
  }
}
