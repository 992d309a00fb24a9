/*
 * Connects two buttons of the page with the look book: one opens it, the other starts a new look
 * from the current outfit. Both go through the same binding, which lets the level reward lock
 * swallow a click and collects the lock views, so the owner has to call destroy to close them.
 */
import { LevelRewardId } from '../../../../contract/codes/levelRewards.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { part } from '../../../framework/pages/template.ts';
import type { WardrobeItemData } from '../../../players/items/WardrobeItemData.ts';
import type { LevelRewardDecorateView } from '../../../players/levels/LevelRewardDecorateView.ts';
import { LevelRewardController } from '../../../players/levels/LevelRewardController.ts';
import { LookBookController } from '../../lookbook/LookBookController.ts';
import type { AvatarView } from './AvatarView.ts';

const { REWARD_LOOKBOOK } = LevelRewardId;

/** What stands before the mirror comes into the look book; both open with a level. */
export class LookButtons {
  readonly #locks: LevelRewardDecorateView[] = [];

  constructor($page: ElementSet, avatar: AvatarView, getOutfit: () => { poseId: number; items: WardrobeItemData[] }) {
    const $book = this.#bind($page, 'lookBookBtn', () => LookBookController.openLookBook());
    this.#bind($page, 'saveLookBtn', () => {
      // Outfit and figure are fetched at the press, so the look has what is worn at that moment.
      const { poseId, items } = getOutfit();
      LookBookController.openCreateLookPage({
        avatar: avatar.getAvatarData(),
        poseId,
        uiids: items.map((item) => item.getUniqueItemId()),
        room: $page.find('.roomCanvas').get() as HTMLCanvasElement | undefined,
        $figure: avatar.$element,
        $book,
      });
    });
  }

  destroy(): void {
    for (const lock of this.#locks) lock.closeView();
  }

  #bind($page: ElementSet, name: string, open: () => void): ElementSet {
    const rewards = LevelRewardController.get();
    const $button = part($page, `.dressUp-view-mainArea-${name}`).on('click', () => {
      // While eatsClick returns true the press ends here and the page isn't opened. The handler
      // may use $button, since it runs only after the constant has been set.
      if (!rewards.eatsClick($button, REWARD_LOOKBOOK)) open();
    });
    this.#locks.push(rewards.decorateElementView($button, REWARD_LOOKBOOK));
    return $button;
  }
}
