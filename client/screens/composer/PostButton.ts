import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import type { ContentDraft } from './ContentDraft.ts';

/** The button that posts. It is there only while there is something to post, and works once at a time. */
export class PostButton {
  readonly #$button: ElementSet;
  readonly #unfollow: (() => void) | undefined;

  /** With a draft it waits for whatever of that is on its way. */
  constructor($container: ElementSet, onPress: () => void, draft?: ContentDraft) {
    this.#$button = $container.find('.createField-postBtn').on('click', (press) => {
      press.stopPropagation();
      onPress();
    });
    const follow = () => draft && this.togglePosting(draft.isPosting());
    follow();
    this.#unfollow = draft?.follow(follow);
  }

  toggle(isShown: boolean): void {
    this.#$button.css('visibility', isShown ? '' : 'hidden'); // it keeps its place
  }

  togglePosting(isPosting: boolean): void {
    this.#$button.attr('aria-busy', String(isPosting));
  }

  destroy(): void {
    this.#unfollow?.();
  }
}
