import { LevelRewardId } from '../../../contract/codes/levelRewards.ts';
import { LevelRewardController } from '../../players/levels/LevelRewardController.ts';
import type { PiluType } from './PiluType.ts';

/** The best one first. What each leaves of the rest, in percent, is its content. */
const SHORTER_RESTS = [
  LevelRewardId.REWARD_REDUCED_PILU_COOLDOWN_TIME_6,
  LevelRewardId.REWARD_REDUCED_PILU_COOLDOWN_TIME_5,
  LevelRewardId.REWARD_REDUCED_PILU_COOLDOWN_TIME_4,
  LevelRewardId.REWARD_REDUCED_PILU_COOLDOWN_TIME_3,
  LevelRewardId.REWARD_REDUCED_PILU_COOLDOWN_TIME_2,
  LevelRewardId.REWARD_REDUCED_PILU_COOLDOWN_TIME_1,
];

/** Seconds for which a new creature of this type will rest. Asks what levels have given: features as such are everybody's. */
export function getModifiedCooldownTime(type: PiluType): number {
  const rewards = LevelRewardController.get();
  const best = SHORTER_RESTS.find((id) => rewards.hasLevelRewardIgnoreTeskuplus(id));
  const percentage = (best && rewards.getLevelReward(best)?.getContentId1()) ?? 100;
  return (type.getCooldown() * percentage) / 100;
}
