/*
 * Turns a reward into a fresh element for the page, together with the address of the image behind
 * it. The reward's type decides which builder runs, with one reward picked out by its id
 * beforehand. Each builder returns the bare address, and wraps it with cssAddress only where it
 * writes a style itself. For clothes the element is returned with an empty place that the avatar
 * painter fills through a callback.
 */
import { LevelRewardType } from '../../../contract/accounts.ts';
import { LevelRewardId } from '../../../contract/codes/levelRewards.ts';
import { ClientContext } from '../accounts/ClientContext.ts';
import { AvatarPaintController } from '../avatars/AvatarPaintController.ts';
import { AvatarPaintTarget } from '../avatars/AvatarPaintTarget.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { cssAddress } from '../../framework/dom/safeText.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import type { LevelReward } from './LevelReward.ts';

interface RewardPicture {
  element: ElementSet;
  /** Of the picture that the style sheet shows in the element. */
  address: string;
}

/**
 * For this type the first content id is no id but the number of sapphires: 3 is shown as "+3".
 */
function sapphires(reward: LevelReward): RewardPicture {
  const amount = $new('div', 'levelreward-amount largeText boldText whiteText', `+${reward.getContentId1()}`);
  const element = $new('div', 'levelreward-image-feature levelreward-sapphires noUnlockedWiggle').append(amount);
  return { element, address: '/topbar/img/sapphire.png' };
}

/**
 * Diamonds borrow the picture of the top bar and set no --picture. Other rewards have an image
 * named after their id, so 33 gives /levelrewards/img/reward_33.png, which the style sheet gets
 * through --picture.
 */
function feature(id: number): RewardPicture {
  const isDiamonds = id === LevelRewardId.REWARD_DIAMONDS;
  const address = isDiamonds ? '/topbar/img/diamond.png' : `/levelrewards/img/reward_${id}.png`;
  const element = $new('div', `levelreward-image-feature levelreward-${id} noUnlockedWiggle`);
  if (!isDiamonds) element.css('--picture', cssAddress(address));
  return { element, address };
}

/**
 * All types share one sprite sheet, so the address is the same for each and only the class tells
 * them apart. A reward without a type id falls back to pilutype0.
 */
function pilu(typeId = 0): RewardPicture {
  const creature = $new('div', `pilu pilutype${typeId}`);
  const element = $new('div', 'levelreward-image-pilu noUnlockedWiggle').append(creature);
  return { element, address: '/pilus/img/v64_pilu_spritesheet.png' };
}

/** Clothes hang in a frame, worn by somebody of the player's own gender. */
function avatarItem(reward: LevelReward): RewardPicture {
  const item = $new('div');
  const itemId = reward.getAvatarItemIdForGender(ClientContext.get().getClientData()?.getGender());
  // If there is no item for this gender, nothing is painted and the frame stays empty.
  if (itemId !== undefined) {
    const { DRESSUP_ITEM_LEVEL_REWARD, DRESSUP_ITEM_LEVEL_REWARD_W320 } = AvatarPaintTarget;
    const target = LayoutTarget.w320.isActive() ? DRESSUP_ITEM_LEVEL_REWARD_W320 : DRESSUP_ITEM_LEVEL_REWARD;
    AvatarPaintController.get().paintItem(target, itemId, (address) =>
      item.css('background-image', cssAddress(address)),
    );
  }
  const element = $new('div', 'levelreward-image-item noUnlockedWiggle').append(item);
  // This address is the same for every item and does not include the clothes, which are painted on
  // the inner element.
  return { element, address: '/levelrewards/img/reward_1xx.png' };
}

export function createLevelRewardPicture(reward: LevelReward): RewardPicture | null {
  // This has to come before the switch, which would otherwise choose by type; this one reward is
  // drawn with the image of its own id.
  if (reward.getId() === LevelRewardId.REWARD_PILU1) return feature(reward.getId());
  switch (reward.getType()) {
    case LevelRewardType.SAPPHIRES:
      return sapphires(reward);
    case LevelRewardType.FEATURE:
      return feature(reward.getId());
    case LevelRewardType.PILU:
      return pilu(reward.getPiluId());
    case LevelRewardType.AVATAR_ITEM:
      // Some things that one owns are none to wear, such as the patterns of the profile.
      return reward.getContentId1() === undefined ? feature(reward.getId()) : avatarItem(reward);
    // A type without a picture yields null, so callers have to be ready for that.
    default:
      return null;
  }
}
