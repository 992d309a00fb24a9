/*
 * Opens a full-screen composer for comments on one post and lets just one be open at a time. The
 * flag is set before the composer is made and cleared by its `onClose`, so a second press in
 * between does nothing.
 */
import { type ContentAreaControllerBtn, WallContext } from '../../../../contract/codes/walls.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { OnPost } from '../Composer.ts';
import { PhoneComposer } from './PhoneComposer.ts';

/** Writes comments on phones: below the post there is no field, they have the whole screen. */
export class PhoneCommentLauncher {
  readonly #postId: number;
  readonly #onPost: OnPost;
  #isOpen = false;

  constructor(postId: number, onPost: OnPost) {
    this.#postId = postId;
    this.#onPost = onPost;
  }

  openCommentOverlay(pressed: ContentAreaControllerBtn): void {
    if (this.#isOpen) return;
    this.#isOpen = true;
    new PhoneComposer({
      wall: WallContext.NONE,
      prompt: Lumt.get(1029),
      profileId: 0,
      pressed,
      postId: this.#postId,
      onPost: this.#onPost,
      onClose: () => {
        this.#isOpen = false;
      },
    });
  }
}
