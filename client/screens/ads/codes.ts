/**
 * Numbers the kinds of reward, usable as values and as a type.
 */
export const RewardType = {
  DIAMONDS: 1,
  POINTS: 2,
} as const;
export type RewardType = (typeof RewardType)[keyof typeof RewardType];
