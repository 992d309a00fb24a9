import { LevelRewardId } from '../../../contract/codes/levelRewards.ts';
import { LevelRewardController } from '../../players/levels/LevelRewardController.ts';

/** Tells when words become free, or emoji alone again, until the function that it returns is called. */
export function followTypingRestriction(update: () => void): () => void {
  const id = LevelRewardId.TESKU_LITE_LOCKED;
  const view = { update, getLevelRewardId: () => id };
  LevelRewardController.get().addView(id, view);
  return () => LevelRewardController.get().removeView(view);
}
