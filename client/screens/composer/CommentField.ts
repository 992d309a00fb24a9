import { ContentCreateContext } from '../../../contract/codes/walls.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import type { Composer, OnPost } from './Composer.ts';
import { ContentAreaController, type ContentAreaHandler } from './ContentAreaController.ts';
import { ContentDraft } from './ContentDraft.ts';
import type { ContentRecord } from './ContentRecord.ts';
import { PostButton } from './PostButton.ts';
import { getCreateCommentFieldHTML$ } from './templates.ts';

const ROWS = 8;

/** Where a comment is written, below an opened post. */
export class CommentField implements Composer, ContentAreaHandler {
  readonly #$element = getCreateCommentFieldHTML$();
  readonly #draft: ContentDraft;
  readonly #onResize: (() => void) | undefined;
  readonly #postButton: PostButton;
  readonly #core: ContentAreaController;
  #published: ContentRecord | undefined;
  #isPosting = false;
  /** Whoever sends by the keyboard writes on in the field: the button that had the focus is gone. */
  #isByKeyboard = false;
  #isOver = false;

  constructor(postId: number, onPost: OnPost, onResize?: () => void) {
    this.#draft = new ContentDraft(postId);
    this.#onResize = onResize;
    this.#postButton = new PostButton(this.#$element, () => {
      if (this.#isPosting) return;
      this.#isByKeyboard = Boolean(document.activeElement?.matches(':focus-visible'));
      this.#published = this.#core.getContent();
      this.togglePosting(true);
      onPost(structuredClone(this.#published), this);
    });
    const prompt = Lumt.get(1029);
    this.#core = new ContentAreaController(this.#$element, this, { postId, maxTextRows: ROWS, prompt });
  }

  getHtml$(): ElementSet {
    return this.#$element;
  }

  focusOnText(): void {
    this.#core.focusOnText();
  }

  /** Gives the field the height of its text, once it can be measured, and when its width has changed. */
  fit(): void {
    this.#core.fit();
  }

  isPosting(): boolean {
    return this.#isPosting;
  }

  togglePosting(isPosting: boolean): void {
    this.#isPosting = isPosting;
    this.#postButton.togglePosting(isPosting);
  }

  /** The post may have been closed meanwhile: then only the draft is left. */
  reset(): void {
    this.togglePosting(false);
    if (!this.#isOver) {
      this.#core.reset();
      if (this.#isByKeyboard) this.#core.focusOnText();
    } else if (this.#published) this.#draft.clearIfStill(this.#published);
    this.#published = undefined;
  }

  destroy(): void {
    if (this.#isOver) return;
    this.#isOver = true;
    this.#core.leave((medium) => this.#draft.addMedium(medium));
    this.#$element.remove();
  }

  togglePostBtn(isPostable: boolean): void {
    this.#postButton.toggle(isPostable);
  }

  getCreateContext(): ContentCreateContext {
    return ContentCreateContext.WALLCOMMENT;
  }

  resized(): void {
    this.#onResize?.();
  }
}
