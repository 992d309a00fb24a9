import type { LevelRewardId } from '../../../../contract/codes/levelRewards.ts';
import { LOOK_BACKGROUNDS, REALM_BACKGROUNDS, SEASONAL_BACKGROUNDS } from '../../../../contract/lookBackgrounds.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import { LevelRewardController } from '../../../players/levels/LevelRewardController.ts';

export interface Background {
  id: number;
  /** What the player has yet to earn for it. */
  lock?: LevelRewardId;
}

/** All that can stand behind a look now: first what belongs to the season. */
export function listBackgrounds(): Background[] {
  const realm = RealmUtil.get();
  const seasonal = realm.getSeasonalLookBgs().map((id) => Number.parseInt(id, 10));
  const ofRealm = REALM_BACKGROUNDS[realm.getRealmNameLowerCase()];
  const special = [...seasonal.filter((id) => SEASONAL_BACKGROUNDS.includes(id)), ...(ofRealm ? [ofRealm] : [])];
  return [
    ...special.map((id) => ({ id })),
    ...LOOK_BACKGROUNDS.flatMap(({ backgrounds, reward }) => {
      const isOpen = reward === undefined || LevelRewardController.get().hasLevelReward(reward);
      return backgrounds.map((id) => (isOpen ? { id } : { id, lock: reward }));
    }),
  ];
}
