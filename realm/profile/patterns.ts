import { FREE_PATTERNS, PATTERNS } from '../../contract/backgroundPatterns.ts';
import { LevelRewardId } from '../../contract/codes/levelRewards.ts';
import { ownedRewards } from '../levels/levelUp.ts';
import type { Store } from '../store.ts';

/** Plain colours are free, the patterns come with a level. */
export function mayChoose(store: Store, player: number, pattern: number): boolean {
  if (FREE_PATTERNS.includes(pattern)) return true;
  return (
    PATTERNS.includes(pattern) && ownedRewards(store, player).includes(LevelRewardId.REWARD_SELECT_ACCOUNT_PATTERN)
  );
}
