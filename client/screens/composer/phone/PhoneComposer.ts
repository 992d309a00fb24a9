/*
 * Joins the fields, the controller of their content and the post button into one composer and puts
 * it on the screen. The controller gets this object as its handler and uses it to switch the
 * button and to ask for the kind of content. A press on the button goes the other way, to `post`
 * of the controller.
 */
import { ContentCreateContext, WallContext } from '../../../../contract/codes/walls.ts';
import { ContentAreaController, type ContentAreaHandler } from '../ContentAreaController.ts';
import { ContentDraft } from '../ContentDraft.ts';
import { PostButton } from '../PostButton.ts';
import { goTo, type PostOverlayOptions } from '../PostOverlay.ts';
import { getCreateCommentFieldHTML$, getCreatePostFieldHTML$ } from '../templates.ts';
import { wallHead } from '../wallHead.ts';
import { openOnScreen } from './openOnScreen.ts';

export interface PhoneComposerOptions extends PostOverlayOptions {
  /** The post that is commented on; 0 for a new post. */
  postId?: number;
}

const ROWS = 7;

/** A composer that fills the screen of a phone below the top bar, for posts and for comments. */
export class PhoneComposer implements ContentAreaHandler {
  readonly #isComment: boolean;
  readonly #core: ContentAreaController;
  readonly #postButton: PostButton;

  constructor({ wall, prompt, profileId, pressed, onPost, onClose, postId = 0 }: PhoneComposerOptions) {
    // The id alone decides: 0 takes the markup for posts and WALLPOST, while 35 takes the markup
    // for comments and WALLCOMMENT.
    this.#isComment = postId !== 0;
    const $fields = this.#isComment ? getCreateCommentFieldHTML$() : getCreatePostFieldHTML$();
    if (wall !== WallContext.NONE) wallHead($fields, wall);
    // Made before the controller, so that `togglePostBtn` has a button from the first call on.
    // `#core` and `close` are read only at a press, when both exist.
    this.#postButton = new PostButton($fields, () => this.#core.post(onPost, close), ContentDraft.of(postId));
    this.#core = new ContentAreaController($fields, this, { postId, maxTextRows: ROWS, prompt, profileId });
    const close = openOnScreen($fields, {
      onOpened: () => goTo(this.#core, pressed),
      onClosing: onClose,
      onClosed: () => {
        this.#postButton.destroy();
        this.#core.destroy();
      },
    });
  }

  togglePostBtn(isPostable: boolean): void {
    this.#postButton.toggle(isPostable);
  }

  getCreateContext(): ContentCreateContext {
    return this.#isComment ? ContentCreateContext.WALLCOMMENT : ContentCreateContext.WALLPOST;
  }
}
