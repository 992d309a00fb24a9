import { LevelRewardType, type LevelRecord, type LevelRewardRecord } from '../../contract/accounts.ts';
import { LevelRewardId as Reward } from '../../contract/codes/levelRewards.ts';
import { GUIDES } from '../accounts/guides.ts';
import type { ClipId } from '../videoplayer/clips.ts';

const HIGHEST_LEVEL = 100;

/** Reward ids of the creatures; the first brings creature 1, the second creature 2 and so on. */
const PILUS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 55, 56, 57];

/**
 * What a level brings besides diamonds. Where it is more than one thing, the guide speaks of the first, and the last
 * lies in the basket. The levels that are not here bring more diamonds.
 */
const REWARDS: Record<number, number | number[]> = {
  2: Reward.REWARD_PILU1,
  3: [Reward.REWARD_KIVOS, Reward.REWARD_LOOKBOOK],
  4: Reward.REWARD_FENBYGARDEN,
  5: Reward.REWARD_DAILY_GIFT,
  6: Reward.REWARD_FENBY_TREAT,
  7: 2,
  8: Reward.REWARD_SHOP_CATEGORY_EYE_MAKEUP,
  9: Reward.REWARD_SELECT_ACCOUNT_COLOR,
  10: Reward.REWARD_SAPPHIRES_3,
  11: Reward.REWARD_BUY_GIFTS,
  12: [3, Reward.REWARD_USE_ROOMCHAT],
  15: Reward.REWARD_SHOP_CATEGORY_GLASSES,
  16: 4,
  17: Reward.REWARD_SECOND_FENBY_GAME,
  18: Reward.REWARD_REDUCED_PILU_COOLDOWN_TIME_1,
  21: 5,
  23: Reward.REWARD_SELECT_ACCOUNT_PATTERN,
  24: Reward.REWARD_SHOP_CATEGORY_JEWELRY,
  25: Reward.REWARD_LOOKBOOK_QUICK_DRESSUP,
  26: 6,
  27: Reward.REWARD_POLL_WALLPOST,
  29: Reward.REWARD_LOOKBOOK_PAGES_1,
  31: 7,
  32: Reward.REWARD_SHOP_CATEGORY_POSES,
  34: Reward.REWARD_LOOK_BACKGROUNDS_1,
  35: Reward.REWARD_REDUCED_PILU_COOLDOWN_TIME_2,
  36: 8,
  40: Reward.REWARD_SAPPHIRES_5,
  41: 9,
  42: Reward.REWARD_FENBY_EXTRA_TREATS,
  43: Reward.REWARD_SHOP_CATEGORY_TATOOS,
  44: Reward.REWARD_REDUCED_PILU_COOLDOWN_TIME_3,
  45: Reward.REWARD_UPLOAD_VIDEO,
  46: 10,
  48: Reward.REWARD_LOOKBOOK_PAGES_2,
  49: Reward.REWARD_SHOP_CATEGORY_EYE_CONTACTS,
  50: Reward.REWARD_SAPPHIRES_8,
  51: 11,
  52: Reward.REWARD_LOOK_BACKGROUNDS_2,
  53: Reward.REWARD_REDUCED_PILU_COOLDOWN_TIME_4,
  54: Reward.REWARD_SHOP_CATEGORY_PIERCING,
  56: 12,
  58: Reward.REWARD_LOOKBOOK_PAGES_3,
  60: Reward.REWARD_SAPPHIRES_10,
  62: Reward.REWARD_REDUCED_PILU_COOLDOWN_TIME_5,
  65: 55,
  68: Reward.REWARD_CUSTOM_LOOK_BACKGROUNDS,
  72: Reward.REWARD_FASTER_VIDEO_APPROVAL,
  75: 56,
  80: Reward.REWARD_REDUCED_PILU_COOLDOWN_TIME_6,
  90: 57,
};

/** What levels brought once and everybody has by now: chats still tell of it. */
const FORMER_REWARDS: Record<number, number> = {
  28: Reward.REWARD_SHOP_CATEGORY_JACKETS,
  37: Reward.REWARD_FENBY_CATEGORY_RODENT,
  39: Reward.REWARD_SHOP_CATEGORY_BELTS_SCARFS,
  47: Reward.REWARD_FENBY_CATEGORY_MARINE,
};

/** What a reward carries: how many sapphires, or how much of a creature's rest remains, in per cent. */
const AMOUNTS: Record<number, number> = {
  [Reward.REWARD_SAPPHIRES_3]: 3,
  [Reward.REWARD_SAPPHIRES_5]: 5,
  [Reward.REWARD_SAPPHIRES_8]: 8,
  [Reward.REWARD_SAPPHIRES_10]: 10,
  [Reward.REWARD_REDUCED_PILU_COOLDOWN_TIME_1]: 85,
  [Reward.REWARD_REDUCED_PILU_COOLDOWN_TIME_2]: 75,
  [Reward.REWARD_REDUCED_PILU_COOLDOWN_TIME_3]: 65,
  [Reward.REWARD_REDUCED_PILU_COOLDOWN_TIME_4]: 50,
  [Reward.REWARD_REDUCED_PILU_COOLDOWN_TIME_5]: 35,
  [Reward.REWARD_REDUCED_PILU_COOLDOWN_TIME_6]: 20,
};

/** A film says more than words about these. */
const CLIPS: Record<number, ClipId> = {
  [Reward.REWARD_SHOP_CATEGORY_POSES]: 'clip--dance',
  [Reward.REWARD_UPLOAD_VIDEO]: 'clip--kites',
};

/** Toben hands these over, Marel the others: their words speak of needle and thread, of hems and buttons. */
const FROM_TOBEN = new Set([
  3, 4, 6, 9, 10, 12, 17, 19, 25, 29, 32, 34, 35, 37, 39, 41, 43, 45, 48, 49, 51, 53, 55, 65,
]);

/** Text ids of a reward: its name and description, what the guide says at the level-up, the chat message about it. */
const TEXTS = { description: 5000, levelUp: 5200, chat: 5400 };
const DIAMONDS_ONLY_SPEECH = 2153;
const TESKU_LITE_EXPLAINED = 2926;

/** Features that wait for their level. All others are open to everybody, and their reward is only news of them. */
const EARNED = new Set<number>([
  Reward.REWARD_SHOP_CATEGORY_EYE_MAKEUP,
  Reward.REWARD_SHOP_CATEGORY_JEWELRY,
  Reward.REWARD_SHOP_CATEGORY_POSES,
  Reward.REWARD_SHOP_CATEGORY_TATOOS,
  Reward.REWARD_SHOP_CATEGORY_GLASSES,
  Reward.REWARD_SHOP_CATEGORY_PIERCING,
  Reward.REWARD_SHOP_CATEGORY_EYE_CONTACTS,
  Reward.REWARD_KIVOS,
  Reward.REWARD_FENBYGARDEN,
  Reward.REWARD_DAILY_GIFT,
  Reward.REWARD_SECOND_FENBY_GAME,
  Reward.REWARD_SELECT_ACCOUNT_COLOR,
  Reward.REWARD_BUY_GIFTS,
  Reward.REWARD_LOOKBOOK,
  Reward.REWARD_FENBY_TREAT,
  Reward.REWARD_LOOKBOOK_QUICK_DRESSUP,
  Reward.REWARD_USE_ROOMCHAT,
  Reward.REWARD_SELECT_ACCOUNT_PATTERN,
  Reward.REWARD_LOOK_BACKGROUNDS_1,
  Reward.REWARD_LOOK_BACKGROUNDS_2,
  Reward.REWARD_CUSTOM_LOOK_BACKGROUNDS,
  Reward.REWARD_POLL_WALLPOST,
  Reward.REWARD_UPLOAD_VIDEO,
]);

const SAPPHIRES = new Set<number>([
  Reward.REWARD_SAPPHIRES_3,
  Reward.REWARD_SAPPHIRES_5,
  Reward.REWARD_SAPPHIRES_8,
  Reward.REWARD_SAPPHIRES_10,
]);

function typeOf(id: number): LevelRewardType {
  if (PILUS.includes(id)) return LevelRewardType.PILU;
  return SAPPHIRES.has(id) ? LevelRewardType.SAPPHIRES : LevelRewardType.FEATURE;
}

function reward(id: number, givenAtLevel: number): LevelRewardRecord {
  const amount = PILUS.includes(id) ? PILUS.indexOf(id) + 1 : AMOUNTS[id];
  const clip = CLIPS[id];
  return {
    id,
    type: typeOf(id),
    descriptionLumt: TEXTS.description + id,
    levelUpAcc: FROM_TOBEN.has(id) ? GUIDES.toben : GUIDES.marel,
    levelUpLumt: TEXTS.levelUp + id,
    chatMsgLumt: TEXTS.chat + id,
    givenAtLevel,
    ...(EARNED.has(id) && { isEarned: true }),
    ...(amount !== undefined && { contentId1: amount }),
    ...(clip && { youtubeId: clip, youtubeIdMobile: clip }),
  };
}

/** All rewards. Two of them no level gives: the diamonds that every level has, and the lock of the lite accounts. */
export const LEVEL_REWARDS: LevelRewardRecord[] = [
  { ...reward(Reward.REWARD_DIAMONDS, 1), levelUpLumt: DIAMONDS_ONLY_SPEECH, chatMsgLumt: DIAMONDS_ONLY_SPEECH },
  ...[REWARDS, FORMER_REWARDS].flatMap((table) =>
    Object.entries(table).flatMap(([level, ids]) => [ids].flat().map((id) => reward(id, Number(level)))),
  ),
  {
    ...reward(Reward.TESKU_LITE_LOCKED, 1),
    type: LevelRewardType.TESKU_LITE,
    descriptionLumt: TESKU_LITE_EXPLAINED,
    levelUpLumt: TESKU_LITE_EXPLAINED,
    chatMsgLumt: TESKU_LITE_EXPLAINED,
  },
];

/** Points for the first levels: some evenings of play. From then on each level takes a little more than the one before. */
const FIRST_LEVELS = [
  0, 20, 45, 75, 110, 170, 290, 500, 820, 1300, 1950, 2800, 4000, 5500, 7300, 9300, 11_500, 13_900, 16_400,
];

export const LEVELS: LevelRecord[] = Array.from({ length: HIGHEST_LEVEL }, (_level, index) => {
  const level = index + 1;
  return {
    level,
    requiredPoints: FIRST_LEVELS[index] ?? 50 * index * level,
    currencyGained: index && 25 + 5 * level,
    levelRewardIds: index ? [REWARDS[level] ?? Reward.REWARD_DIAMONDS].flat() : [],
  };
});

/** The level that so many points are worth. */
export function levelByPoints(points: number): number {
  return LEVELS.findLast(({ requiredPoints }) => points >= requiredPoints)?.level ?? 1;
}

/** The rewards of whoever has come this far. */
export function rewardsUpTo(level: number): number[] {
  return [...new Set(LEVELS.slice(0, level).flatMap(({ levelRewardIds = [] }) => levelRewardIds))];
}
