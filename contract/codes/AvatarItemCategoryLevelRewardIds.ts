import { AvatarItemCategory } from './items.ts';
import { LevelRewardId } from './levelRewards.ts';

/** The reward that opens a category of the shop; categories that are not here are open from the start. */
export const AvatarItemCategoryLevelRewardIds: Partial<Record<AvatarItemCategory, LevelRewardId>> = {
  [AvatarItemCategory.EYE_MAKEUP]: LevelRewardId.REWARD_SHOP_CATEGORY_EYE_MAKEUP,
  [AvatarItemCategory.JEWELRY]: LevelRewardId.REWARD_SHOP_CATEGORY_JEWELRY,
  [AvatarItemCategory.POSES]: LevelRewardId.REWARD_SHOP_CATEGORY_POSES,
  [AvatarItemCategory.TATOOS]: LevelRewardId.REWARD_SHOP_CATEGORY_TATOOS,
  [AvatarItemCategory.GLASSES]: LevelRewardId.REWARD_SHOP_CATEGORY_GLASSES,
  [AvatarItemCategory.PIERCING]: LevelRewardId.REWARD_SHOP_CATEGORY_PIERCING,
  [AvatarItemCategory.EYE_CONTACTS]: LevelRewardId.REWARD_SHOP_CATEGORY_EYE_CONTACTS,
};
