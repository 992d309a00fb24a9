import type { ElementSet } from '../../framework/dom/ElementSet.ts';

/** The button that posts. It is there only while there is something to post, and works once at a time. */
export class PostButton {
  readonly #$button: ElementSet;
  /** What must not change while it is on its way. */
  readonly #$content: ElementSet;

  constructor($container: ElementSet, onPress: () => void) {
    this.#$button = $container.find('.createField-postBtn').on('click', (press) => {
      press.stopPropagation();
      onPress();
    });
    this.#$content = $container.find('.create-content-area, .post-create-media, .post-create-poll');
  }

  toggle(isShown: boolean): void {
    this.#$button.css('visibility', isShown ? '' : 'hidden'); // it keeps its place
  }

  togglePosting(isPosting: boolean): void {
    this.#$button.attr('aria-busy', String(isPosting));
    this.#$content.attr('inert', isPosting ? '' : null);
  }
}
