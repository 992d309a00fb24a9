import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { scrollSideways } from '../../../framework/lists/scrollSideways.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { FilterGroup } from '../../market/openFilters.ts';

/** A part of what a list holds. */
export type Category<Value extends number = number> = FilterGroup & { value: Value };

/** A row with a button for each category, one of which is chosen. */
export class CategoryBar<Value extends number> {
  readonly #$row: ElementSet;
  readonly #buttons: ReadonlyMap<Value, ElementSet>;
  readonly #endScrolling: () => void;

  constructor($row: ElementSet, categories: readonly Category<Value>[], onPress: (category: Value) => void) {
    this.#$row = $row;
    this.#buttons = new Map(
      categories.map(({ value, icon, name }) => {
        const $button = $new('button', 'category').attr('aria-label', Lumt.get(name)).appendTo($row);
        $button.append([...$new('i', `icon icon-${icon}`), ...$new('span', 'counter hidden')]);
        return [value, $button.on('click', () => onPress(value))];
      }),
    );
    this.#endScrolling = scrollSideways($row);
  }

  getButton(category: Value): ElementSet | undefined {
    return this.#buttons.get(category);
  }

  /** Marks it and brings it into sight. */
  select(category: Value): void {
    for (const [value, $button] of this.#buttons) $button.attr('aria-pressed', String(value === category));
    const [row, button] = [this.#$row.get(), this.#buttons.get(category)?.get()];
    if (!row || !button) return;
    // The row may lie below the screen, from where it slides in: only itself is to scroll.
    const { left, right } = row.getBoundingClientRect();
    const { left: start, right: end } = button.getBoundingClientRect();
    if (start < left || end > right) row.scrollLeft += (start + end - left - right) / 2;
  }

  setHidden(category: Value, isHidden: boolean): void {
    this.#buttons.get(category)?.toggleClass('hidden', isHidden);
  }

  getCounter(category: Value): string {
    return this.#buttons.get(category)?.find('.counter').text() ?? '';
  }

  /** A number, or a sign that something is new; nothing takes it away. */
  setCounter(category: Value, count: number | string): void {
    this.#buttons
      .get(category)
      ?.find('.counter')
      .text(count || '')
      .toggleClass('hidden', !count);
  }

  destroy(): void {
    this.#endScrolling();
  }
}
