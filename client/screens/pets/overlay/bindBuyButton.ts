import { LevelRewardId } from '../../../../contract/codes/levelRewards.ts';
import { part } from '../../../framework/pages/template.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { EventUtil } from '../../../framework/util/EventUtil.ts';
import type { Question } from '../../../players/accounts/purchase.ts';
import { LevelRewardController } from '../../../players/levels/LevelRewardController.ts';
import type { ShownPet } from './PetRole.ts';
import { priceOf } from './showPrice.ts';

const { REWARD_FENBYGARDEN } = LevelRewardId;

/** What is asked before the money goes. */
export function askFor({ diamonds, sapphires }: { diamonds: number; sapphires: number }): Question {
  const text = sapphires
    ? Lumt.get(2413).replace('$SAPPHIRES$', String(sapphires))
    : Lumt.get(1911).replace('$DIAMONDS$', String(diamonds));
  return { text, title: 1910, yes: 1054, no: 1035 };
}

/** Button and picture buy the pet. Until `onEnd` is called, further presses do nothing. */
export function bindBuyButton({ pet, $element }: ShownPet, buy: (onEnd: () => void, question: Question) => void): void {
  const rewards = LevelRewardController.get();
  const $button = part($element, '.pet-overlay-item-adopt-button').removeClass('invisible');
  if (!rewards.hasLevelReward(REWARD_FENBYGARDEN)) rewards.decorateElement($button, REWARD_FENBYGARDEN);
  const question = askFor(priceOf(pet));
  let isBuying = false;
  const press = () => {
    if (isBuying || EventUtil.clickSpam() || rewards.eatsClick($button, REWARD_FENBYGARDEN)) return;
    isBuying = true;
    buy(() => (isBuying = false), question);
  };
  $button.on('click', press);
  part($element, '.pet-overlay-item-pet-image').on('click', press);
}
