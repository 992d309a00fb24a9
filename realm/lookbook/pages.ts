import { LevelRewardId } from '../../contract/codes/levelRewards.ts';
import { ownedRewards } from '../levels/levelUp.ts';
import type { Store } from '../store.ts';

const FIRST_PAGES = 3;
/** Each of these brings as many more. */
const MORE_PAGES: number[] = [
  LevelRewardId.REWARD_LOOKBOOK_PAGES_1,
  LevelRewardId.REWARD_LOOKBOOK_PAGES_2,
  LevelRewardId.REWARD_LOOKBOOK_PAGES_3,
];

/** How many looks a player's book has room for. */
export const pagesOf = (store: Store, player: number): number =>
  FIRST_PAGES * (1 + ownedRewards(store, player).filter((reward) => MORE_PAGES.includes(reward)).length);
