import { LevelRewardId } from '../../../contract/codes/levelRewards.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import type { TextId } from '../../framework/texts/TextId.ts';
import { LevelRewardController } from '../../players/levels/LevelRewardController.ts';

/** A button that starts a flow: a picture over its word. */
export function choiceButton(name: string, icon: string, label: TextId): ElementSet {
  return $new('button', `imageFlow-btn ${name} button button-quiet button-tall`)
    .append($new('i', `icon icon-${icon}`))
    .append($new('span', 'mediaFlow-label', Lumt.get(label)));
}

/** Closes a button in Tesku Lite; a press then leads to the consent gate. */
export function closeInLite($button: ElementSet): ElementSet {
  LevelRewardController.get().decorateElement($button, LevelRewardId.TESKU_LITE_LOCKED);
  return $button;
}

export const isClosedInLite = ($button: ElementSet): boolean =>
  LevelRewardController.get().eatsClick($button, LevelRewardId.TESKU_LITE_LOCKED);
