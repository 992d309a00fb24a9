import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';

/** Tells above the posts of a wall, and wherever the reader is, how many have come meanwhile. */
export class NewPostsNotice {
  readonly #$notice = $new('div', 'new-post-notification-container hw-accelerate').attr('role', 'status');
  readonly #$button = $new('button', 'skyButton');

  constructor(onPress: () => void) {
    this.#$button.on('click', onPress);
  }

  getElement$(): ElementSet {
    return this.#$notice;
  }

  show(count: number): void {
    const words = count === 1 ? Lumt.get(1123) : Lumt.get(1124).replace('$COUNT$', String(count));
    const $words = $new('span', '', words);
    this.#$button.empty().append($new('i', 'glyph glyph-up')).append($words);
    this.#$notice.append(this.#$button);
    this.place();
  }

  /** A draft makes the field so high that its buttons stand where the notice would lie: it moves up to the field's head. */
  place(): void {
    if (!this.#$button.isInDom()) return;
    const $head = this.#$notice.parent().children('.static');
    const draft = $head.find('.has-draft').get()?.getBoundingClientRect();
    const isOnDraft = draft !== undefined && draft.bottom > 0;
    const { bottom = 0 } = $head.get()?.getBoundingClientRect() ?? {};
    this.#$notice.css('--rise', isOnDraft ? `${bottom - draft.top}px` : '').toggleClass('on-draft', isOnDraft);
  }

  hide(): void {
    this.#$notice.empty();
  }
}
