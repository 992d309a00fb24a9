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
  }

  hide(): void {
    this.#$notice.empty();
  }
}
