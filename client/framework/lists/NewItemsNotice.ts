import { $new, type ElementSet } from '../dom/ElementSet.ts';
import { Lumt } from '../texts/Lumt.ts';

const ONE_NEW = 1123;
const SEVERAL_NEW = 1124;

/** Says over a list how many new items wait beyond its head; pressed, it brings them. */
export class NewItemsNotice {
  readonly #$list: ElementSet;
  readonly #$container = $new('div', 'scrollToNewContainer whiteText mediumText boldText').attr('role', 'status');
  readonly #$button = $new('button', 'scrollToNewContainer-button button button-small');
  readonly #$words = $new('span');

  /** It lies at the end of the list where the newest item is. */
  constructor($list: ElementSet, newestIsLast: boolean, onPressed: () => void) {
    this.#$list = $list;
    this.#$button.append([...$new('i', `glyph glyph-${newestIsLast ? 'down' : 'up'}`), ...this.#$words]);
    this.#$button.on('click', onPressed);
    $list.after(this.#$container.toggleClass('below', newestIsLast));
  }

  show(count: number): void {
    const words = count === 1 ? Lumt.get(ONE_NEW) : Lumt.get(SEVERAL_NEW).replace('$COUNT$', String(count));
    this.#place();
    this.#$words.text(words);
    this.#$container.append(this.#$button);
  }

  hide(): void {
    this.#$button.remove();
  }

  destroy(): void {
    this.#$container.remove();
  }

  /** The list may have come into the page only after it was made, or stand elsewhere now. */
  #place(): void {
    const list = this.#$list.get();
    if (!list) return;
    const { offsetTop: top, offsetLeft: left, offsetWidth: width, offsetHeight: height } = list;
    this.#$container.css({ top, left, width, height });
    if (list.nextElementSibling !== this.#$container.get()) this.#$list.after(this.#$container);
  }
}
