/*
 * Turns categories into a row of buttons and puts a padlock on those that a level opens. A press
 * on such a button goes to the level rewards first, and `onPress` hears of it only if they do not
 * eat the click. The padlocks live as long as the row and are closed with it.
 */
import { AvatarItemCategoryLevelRewardIds } from '../../../../contract/codes/AvatarItemCategoryLevelRewardIds.ts';
import type { AvatarItemCategory } from '../../../../contract/codes/items.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { CategoryBar } from '../../../players/items/buttons/CategoryBar.ts';
import type { LevelRewardDecorateView } from '../../../players/levels/LevelRewardDecorateView.ts';
import { LevelRewardController } from '../../../players/levels/LevelRewardController.ts';
import { CATEGORIES } from './categories.ts';

interface Options {
  categories: readonly AvatarItemCategory[];
  /** Those that open with a level: a padlock tells with which. */
  locked: readonly AvatarItemCategory[];
  /** Somebody wants to see this one, and may. */
  onPress: (category: AvatarItemCategory) => void;
}

/** Categories of clothes, some of which a level has to open. */
export class CategoryButtons extends CategoryBar<AvatarItemCategory> {
  readonly #categories: readonly AvatarItemCategory[];
  readonly #padlocks: LevelRewardDecorateView[] = [];

  constructor($row: ElementSet, { categories, locked, onPress }: Options) {
    const named = categories.map((value) => {
      const [name, icon] = CATEGORIES[value];
      return { value, name, icon };
    });
    // Undefined means that no level stands in the way, and the button then gets neither padlock
    // nor check.
    const rewardOf = (category: AvatarItemCategory) =>
      locked.includes(category) ? AvatarItemCategoryLevelRewardIds[category] : undefined;
    // The callback needs `this`, which exists only once `super` has returned, so it must not run
    // while the bar is being built.
    super($row, named, (category) => {
      const reward = rewardOf(category);
      if (!reward || !LevelRewardController.get().eatsClick(this.getButton(category), reward)) onPress(category);
    });
    this.#categories = categories;
    for (const category of categories) {
      const reward = rewardOf(category);
      if (!reward) continue;
      this.#padlocks.push(LevelRewardController.get().decorateElementView(this.getButton(category), reward));
    }
  }

  /** Whoever presses one of these sees something. */
  getOpenCategories(): AvatarItemCategory[] {
    // Reads the classes at the moment of the call, so the answer can change once a padlock is
    // gone.
    return this.#categories.filter((category) => !this.getButton(category)?.is('.hidden, .levelreward-locked'));
  }

  override destroy(): void {
    super.destroy();
    // `splice(0)` empties the list while handing it over, so a second call closes no padlock
    // twice.
    for (const padlock of this.#padlocks.splice(0)) padlock.closeView();
  }
}
