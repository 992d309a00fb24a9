import { LevelRewardId } from '../../../contract/codes/levelRewards.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import type { Level } from './Level.ts';
import type { LevelReward } from './LevelReward.ts';

/** What a guide says when a level is reached, and who it is. */
export interface Speech {
  lumt: number;
  guideId: number;
}

const girl = (lumt: number): Speech => ({ lumt, guideId: RealmUtil.get().getMarelAccountId() });
const boy = (lumt: number): Speech => ({ lumt, guideId: RealmUtil.get().getTobenAccountId() });

/** Levels that bring diamonds alone. */
function speechOfDiamonds(level: number): Speech {
  switch (level) {
    case 20:
    case 38:
      return boy(1947);
    case 22:
      return girl(2159);
    case 30:
      return boy(2081);
    case 33:
      return boy(2161);
    default:
      return girl(2153);
  }
}

/** The words to a reward; one that the player had before is spoken of as diamonds, which come in its place. */
export function chooseSpeech(level: Level, reward: LevelReward | undefined, isNew: boolean): Speech {
  if (!reward) return girl(1278);
  if (reward.getId() === LevelRewardId.REWARD_DIAMONDS) return speechOfDiamonds(level.getLevelNumber());
  const lumt = isNew ? reward.getLevelUpLumt() : Math.random() < 0.5 ? 2085 : 2089;
  return { lumt, guideId: reward.getLevelUpAccountId() };
}
