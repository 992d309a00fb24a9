import { ContentCreateContext, WallContext } from '../../../../contract/codes/walls.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { FullScreenMobileOverlay } from '../../../framework/overlays/FullScreenMobileOverlay.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { ContentAreaController, type ContentAreaHandler } from '../ContentAreaController.ts';
import { ContentDraft } from '../ContentDraft.ts';
import { PostButton } from '../PostButton.ts';
import { goTo, type PostOverlayOptions } from '../PostOverlay.ts';
import { getCreateCommentFieldHTML$, getCreatePostFieldHTML$ } from '../templates.ts';
import { wallHead } from '../wallHead.ts';

export interface PhoneComposerOptions extends PostOverlayOptions {
  /** The post that is commented on; 0 for a new post. */
  postId?: number;
}

const ROWS = 7;

/** A composer that fills the screen of a phone below the top bar, for posts and for comments. */
export class PhoneComposer implements ContentAreaHandler {
  readonly #isComment: boolean;
  readonly #$element: ElementSet;
  readonly #core: ContentAreaController;
  readonly #postButton: PostButton;
  readonly #overlay: FullScreenMobileOverlay;

  constructor({ wall, prompt, profileId, pressed, onPost, onClose, postId = 0 }: PhoneComposerOptions) {
    this.#isComment = postId !== 0;
    const $fields = this.#isComment ? getCreateCommentFieldHTML$() : getCreatePostFieldHTML$();
    const $close = $new('button', 'close-disc').attr('aria-label', Lumt.get(2315));
    this.#$element = $new('div', 'phone-composer').append($fields.append($close.on('click', () => this.close())));
    if (wall !== WallContext.NONE) wallHead(this.#$element, wall);
    this.#postButton = new PostButton(
      this.#$element,
      () => this.#core.post(onPost, () => this.close()),
      ContentDraft.of(postId),
    );
    this.#core = new ContentAreaController(this.#$element, this, { postId, maxTextRows: ROWS, prompt, profileId });
    this.#overlay = new FullScreenMobileOverlay(this.#$element, {
      onOpenTransitionCompleted: () => goTo(this.#core, pressed),
      onClosing: onClose,
      onClose: () => {
        this.#postButton.destroy();
        this.#core.destroy();
      },
    });
    this.#overlay.open();
  }

  close(): void {
    this.#overlay.getHdl()?.closeOnlyThis();
  }

  togglePostBtn(isPostable: boolean): void {
    this.#postButton.toggle(isPostable);
  }

  getCreateContext(): ContentCreateContext {
    return this.#isComment ? ContentCreateContext.WALLCOMMENT : ContentCreateContext.WALLPOST;
  }
}
