/*
 * The adopt button and the pet's picture share one press handler, and the busy mark on the button
 * serves as the lock for both. It is set before the purchase starts and goes when the purchase
 * calls back.
 */
import { LevelRewardId } from '../../../../contract/codes/levelRewards.ts';
import { part } from '../../../framework/pages/template.ts';
import { EventUtil } from '../../../framework/util/EventUtil.ts';
import { LevelRewardController } from '../../../players/levels/LevelRewardController.ts';
import type { PetInCard } from './PetRole.ts';

const { REWARD_FENBYGARDEN } = LevelRewardId;

/** Button and picture buy the pet. Until `onEnd` is called, further presses do nothing. */
export function bindBuyButton({ $element }: PetInCard, buy: (onEnd: () => void) => void): void {
  const rewards = LevelRewardController.get();
  const $button = part($element, '.pet-overlay-item-adopt-button').removeClass('invisible');
  if (!rewards.hasLevelReward(REWARD_FENBYGARDEN)) rewards.decorateElement($button, REWARD_FENBYGARDEN);
  const press = () => {
    // The lock is tested first, so a press during a purchase goes no further than this mark.
    if ($button.attr('aria-busy') || EventUtil.clickSpam() || rewards.eatsClick($button, REWARD_FENBYGARDEN)) return;
    $button.attr('aria-busy', 'true');
    buy(() => $button.attr('aria-busy', null));
  };
  $button.on('click', press);
  part($element, '.pet-overlay-item-pet-image').on('click', press);
}
