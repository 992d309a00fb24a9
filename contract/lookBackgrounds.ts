import { LevelRewardId } from './codes/levelRewards.ts';

/** Of the pictures behind looks that players choose from, by number, in the order in which they leaf through them. */
interface Shelf {
  backgrounds: readonly number[];
  /** What has to be earned for them. */
  reward?: LevelRewardId;
}

export const LOOK_BACKGROUNDS: readonly Shelf[] = [
  { backgrounds: [25, 5, 3, 4, 1, 2] },
  { backgrounds: [26, 11, 12, 13, 14], reward: LevelRewardId.REWARD_LOOK_BACKGROUNDS_1 },
  { backgrounds: [27, 28, 21, 22, 23, 24], reward: LevelRewardId.REWARD_LOOK_BACKGROUNDS_2 },
];

/** Christmas, New Year and Halloween: the realm says when they are there. */
export const SEASONAL_BACKGROUNDS: readonly number[] = [6, 7, 34];

/** What only players of one realm have. */
export const REALM_BACKGROUNDS: Readonly<Record<string, number>> = { pl: 44 };

/** In place of a background's number: the room behind the wardrobe, which comes with the look as a picture. */
export const ROOM_BACKGROUND = -1000;

/** In px: so much of the room is seen behind the figure. */
export const ROOM_DETAIL = { width: 428, height: 498 };
