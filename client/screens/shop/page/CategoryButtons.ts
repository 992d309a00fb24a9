import type { AvatarItemCategory } from '../../../../contract/codes/items.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { scrollSideways } from '../../../framework/lists/scrollSideways.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { AvatarItemCategoryLevelRewardIds } from '../../../players/levels/AvatarItemCategoryLevelRewardIds.ts';
import type { LevelRewardDecorateView } from '../../../players/levels/LevelRewardDecorateView.ts';
import { LevelRewardController } from '../../../players/levels/LevelRewardController.ts';
import { CATEGORIES } from './categories.ts';

interface CategoryButton {
  category: AvatarItemCategory;
  $element: ElementSet;
  $counter: ElementSet;
}

interface Options {
  categories: readonly AvatarItemCategory[];
  /** Those that open with a level: a padlock tells with which. */
  locked: readonly AvatarItemCategory[];
  /** Somebody wants to see this one, and may. */
  onPress: (category: AvatarItemCategory) => void;
}

/** A row with a button for each category, one of which is chosen. */
export class CategoryButtons {
  readonly #buttons: CategoryButton[];
  readonly #padlocks: LevelRewardDecorateView[] = [];
  readonly #endScrolling: () => void;

  constructor($row: ElementSet, { categories, locked, onPress }: Options) {
    this.#buttons = categories.map((category) => {
      const [name, icon] = CATEGORIES[category];
      const $element = $new('button', 'category').attr('aria-label', Lumt.get(name)).appendTo($row);
      const $counter = $new('span', 'counter hidden');
      $element.append([...$new('i', `icon icon-${icon}`), ...$counter]);
      const reward = locked.includes(category) ? AvatarItemCategoryLevelRewardIds[category] : undefined;
      if (reward) this.#padlocks.push(LevelRewardController.get().decorateElementView($element, reward));
      $element.on('click', () => {
        if (!reward || !LevelRewardController.get().eatsClick($element, reward)) onPress(category);
      });
      return { category, $element, $counter };
    });
    this.#endScrolling = scrollSideways($row);
  }

  #find(category: AvatarItemCategory): CategoryButton | undefined {
    return this.#buttons.find((button) => button.category === category);
  }

  select(category: AvatarItemCategory): void {
    for (const button of this.#buttons) button.$element.attr('aria-pressed', String(button.category === category));
    this.#find(category)?.$element.get()?.scrollIntoView({ block: 'nearest', inline: 'nearest' });
  }

  /** Whoever presses one of these sees something. */
  getOpenCategories(): AvatarItemCategory[] {
    return this.#buttons
      .filter(({ $element }) => !$element.hasClass('hidden') && !$element.hasClass('levelreward-locked'))
      .map(({ category }) => category);
  }

  setHidden(category: AvatarItemCategory, isHidden: boolean): void {
    this.#find(category)?.$element.toggleClass('hidden', isHidden);
  }

  getCounter(category: AvatarItemCategory): string {
    return this.#find(category)?.$counter.text() ?? '';
  }

  /** A number, or a sign that something is new; nothing takes it away. */
  setCounter(category: AvatarItemCategory, count: number | string): void {
    this.#find(category)
      ?.$counter.text(count || '')
      .toggleClass('hidden', !count);
  }

  destroy(): void {
    this.#endScrolling();
    for (const padlock of this.#padlocks.splice(0)) padlock.closeView();
  }
}
