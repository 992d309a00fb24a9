/*
 * Shows categories as a row of buttons that scrolls sideways. A press is only reported through
 * `onPress`; nothing is marked until the owner calls `choose`. The map from value to button, built
 * once, serves all later changes.
 */
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { scrollSideways } from '../../../framework/lists/scrollSideways.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { Category } from './categories.ts';

/** A row of categories, of which one is chosen. */
export class CategoryBar<Value extends number> {
  readonly #$row = $new('div', 'categories');
  readonly #buttons: ReadonlyMap<Value, ElementSet>;
  readonly #endScrolling: () => void;

  constructor($place: ElementSet, categories: readonly Category<Value>[], onPress: (category: Value) => void) {
    this.#buttons = new Map(
      categories.map(({ value, icon, name }) => {
        const $button = $new('button', 'category').attr('aria-label', Lumt.get(name));
        $button.append($new('i', `icon icon-${icon}`)).on('click', () => onPress(value));
        return [value, $button];
      }),
    );
    this.#$row.append([...this.#buttons.values()].flatMap(($button) => [...$button])).appendTo($place);
    this.#endScrolling = scrollSideways(this.#$row);
  }

  /** Marks it and brings it into view. */
  choose(category: Value): void {
    // Goes through all buttons, so the mark leaves the former category in the same pass.
    for (const [value, $button] of this.#buttons) $button.attr('aria-pressed', String(value === category));
    const [row, button] = [this.#$row.get(), this.#buttons.get(category)?.get()];
    if (!row || !button) return;
    const { offsetLeft: start, offsetWidth: width } = button;
    const isInView = start >= row.scrollLeft && start + width <= row.scrollLeft + row.clientWidth;
    // Puts the button in the middle of the row. With a row 300 wide and a button 60 wide at 400,
    // this gives 400 - 120 = 280, so the button shows from 120 to 180.
    if (!isInView) row.scrollLeft = start - (row.clientWidth - width) / 2;
  }

  /** Hangs a counter or a sign on a category; an empty one takes it off. */
  mark(category: Value, sign: number | string): void {
    // The old counter goes first, so repeated calls do not pile up signs. The number 0 counts as
    // empty.
    const $button = this.#buttons.get(category);
    $button?.find('.counter').remove();
    if (sign) $button?.append($new('span', 'counter', String(sign)));
  }

  /** Others have nothing to show. */
  showOnly(isShown: (category: Value) => boolean): void {
    for (const [value, $button] of this.#buttons) $button.toggleClass('hidden', !isShown(value));
  }

  /**
   * Ends the scrolling only; the row stays in its place.
   */
  destroy(): void {
    this.#endScrolling();
  }
}
