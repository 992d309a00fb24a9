import { ContentCreateContext } from '../../../contract/codes/walls.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import type { OnPost } from './Composer.ts';
import { ContentAreaController, type ContentAreaHandler } from './ContentAreaController.ts';
import { ContentDraft } from './ContentDraft.ts';
import { PostButton } from './PostButton.ts';
import { getCreateCommentFieldHTML$ } from './templates.ts';

const ROWS = 8;

/** Where a comment is written, below an opened post. */
export class CommentField implements ContentAreaHandler {
  readonly #$element = getCreateCommentFieldHTML$();
  readonly #onResize: (() => void) | undefined;
  readonly #postButton: PostButton;
  readonly #core: ContentAreaController;
  #isOver = false;

  constructor(postId: number, onPost: OnPost, onResize?: () => void) {
    this.#onResize = onResize;
    this.#postButton = new PostButton(this.#$element, () => this.#post(onPost), ContentDraft.of(postId));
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

  destroy(): void {
    if (this.#isOver) return;
    this.#isOver = true;
    this.#postButton.destroy();
    this.#core.destroy();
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

  /** Whoever sends by the keyboard writes on in the field: the button that had the focus is gone. */
  #post(onPost: OnPost): void {
    const isByKeyboard = Boolean(document.activeElement?.matches(':focus-visible'));
    this.#core.post(onPost, () => {
      if (isByKeyboard && !this.#isOver) this.#core.focusOnText();
    });
  }
}
