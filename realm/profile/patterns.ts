/*
 * Decides whether a player may have a background pattern: its number must be in PATTERNS, and the
 * player must own the level reward that covers it.
 */
import { FREE_PATTERNS, PATTERNS } from '../../contract/backgroundPatterns.ts';
import { LevelRewardId } from '../../contract/codes/levelRewards.ts';
import { ownedRewards } from '../levels/levelUp.ts';
import type { Store } from '../store.ts';

const { REWARD_SELECT_ACCOUNT_COLOR, REWARD_SELECT_ACCOUNT_PATTERN } = LevelRewardId;

/** Plain colours come with one level, the patterns with a later one. */
export function mayChoose(store: Store, player: number, pattern: number): boolean {
  // A number in neither list gets the reward for patterns here; it is the test against PATTERNS
  // that refuses it, whatever the player owns.
  const reward = FREE_PATTERNS.includes(pattern) ? REWARD_SELECT_ACCOUNT_COLOR : REWARD_SELECT_ACCOUNT_PATTERN;
  return PATTERNS.includes(pattern) && ownedRewards(store, player).includes(reward);
}
