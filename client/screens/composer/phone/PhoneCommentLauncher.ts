import { type ContentAreaControllerBtn, WallContext } from '../../../../contract/codes/walls.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { Composer, OnPost } from '../Composer.ts';
import { ContentDraft } from '../ContentDraft.ts';
import type { ContentRecord } from '../ContentRecord.ts';
import { PhoneComposer } from './PhoneComposer.ts';

/** Writes comments on phones: below the post there is no field, they have the whole screen. */
export class PhoneCommentLauncher implements Composer {
  readonly #postId: number;
  readonly #onPost: OnPost;
  readonly #draft: ContentDraft;
  #composer: PhoneComposer | undefined;
  #published: { content: ContentRecord; from: PhoneComposer | undefined } | undefined;
  #isPosting = false;

  constructor(postId: number, onPost: OnPost) {
    this.#postId = postId;
    this.#onPost = onPost;
    this.#draft = new ContentDraft(postId);
  }

  openCommentOverlay(pressed: ContentAreaControllerBtn): void {
    if (this.#composer) return;
    this.#composer = new PhoneComposer({
      wall: WallContext.NONE,
      prompt: Lumt.get(1029),
      profileId: 0,
      pressed,
      postId: this.#postId,
      onPost: (content) => this.#post(content),
      onClose: () => {
        this.#composer = undefined;
      },
      onLateMedium: (medium) => this.#draft.addMedium(medium),
    });
    this.#composer.togglePosting(this.#isPosting);
  }

  togglePosting(isPosting: boolean): void {
    this.#isPosting = isPosting;
    this.#composer?.togglePosting(isPosting);
  }

  reset(): void {
    this.togglePosting(false);
    const { content, from } = this.#published ?? {};
    this.#published = undefined;
    const isGone = !content || this.#draft.clearIfStill(content);
    if (this.#composer && this.#composer === from) this.#composer.close();
    else if (isGone) this.#composer?.reset();
  }

  #post(content: ContentRecord): void {
    if (this.#isPosting) return;
    this.#published = { content, from: this.#composer };
    this.togglePosting(true);
    this.#onPost(structuredClone(content), this);
  }
}
