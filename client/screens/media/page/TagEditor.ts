/*
 * Lets the player edit a short list of words as chips. Typed text is split, shortened and added by
 * #add, a chip's button takes its word away, and both end in #changed, which redraws the chips and
 * tells the owner. The owner then fetches the words with getTags.
 */
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';

const MOST_TAGS = 5;
const LONGEST_TAG = 20;
/** What stands between words, and never in a tag. */
const SEPARATORS = /[#<>,.;¤"']+/g;

/** Adds words to a film, and takes them away. */
export class TagEditor {
  readonly #onChange: () => void;
  readonly #$field = $new('input', 'field').attr('autocomplete', 'off').attr('aria-label', Lumt.get(3517));
  readonly #$chips = $new('div', 'chips');
  #tags: string[];
  readonly $element: ElementSet;

  constructor(tags: readonly string[], onChange: () => void) {
    // Makes a copy, so edits don't reach the caller's array until the caller stores them. Words
    // beyond the fifth are left out.
    this.#tags = tags.slice(0, MOST_TAGS);
    this.#onChange = onChange;
    const $add = $new('button', 'button button-icon').append($new('i', 'glyph glyph-plus')).attr('type', 'submit');
    const $form = $new('form', 'write-row')
      .append(this.#$field)
      .append($add.attr('aria-label', Lumt.get(3517)))
      .on('submit', (event) => {
        event.preventDefault();
        this.#add();
      });
    this.$element = $new('div').append($form).append(this.#$chips);
    this.#show();
  }

  getTags(): string[] {
    // A copy again, so that nobody outside can change the list without a redraw.
    return [...this.#tags];
  }

  #add(): void {
    // "#cat,dog cat" becomes " cat dog cat" and then cat, dog, cat; the second cat is dropped
    // below.
    const typed = this.#$field.val().replace(SEPARATORS, ' ').split(' ').filter(Boolean);
    // Cut before the comparison, so two long words with the same first 20 characters count as one.
    const words = typed.map((word) => word.slice(0, LONGEST_TAG));
    this.#$field.val('');
    if (words.length === 0) return;
    for (const word of words) {
      if (!this.#tags.includes(word) && this.#tags.length < MOST_TAGS) this.#tags.push(word);
    }
    this.#changed();
  }

  #changed(): void {
    this.#show();
    this.#onChange();
  }

  #show(): void {
    this.#$chips.empty();
    for (const tag of this.#tags) {
      const $remove = $new('button').attr('aria-label', `${Lumt.get(1015)}: ${tag}`);
      $remove.on('click', () => {
        this.#tags = this.#tags.filter((other) => other !== tag);
        this.#changed();
      });
      this.#$chips.append($new('span', 'chip', tag).append($remove));
    }
  }
}
