/*
 * Checks what level-ups pay and what they leave behind, against a realm with a real store. The
 * first test puts an account on a level lower than its points are worth, lifts it and compares the
 * client's data before and after. The second holds the reward table against the client's codes,
 * the levels and the texts. The third runs catchUp twice over an account that lacks rewards, and
 * expects level, diamonds and chat messages to come once.
 */
import { expect, test } from 'vitest';
import { LevelRewardId } from '../../contract/codes/levelRewards.ts';
import { readLevelRewardBits } from '../../contract/levelRewardBits.ts';
import texts from '../../texts/en.json' with { type: 'json' };
import { clientData } from '../landingpage/clientData.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { LEVEL_REWARDS, LEVELS, rewardsUpTo } from './levels.ts';
import { catchUp, levelUp } from './levelUp.ts';

const PLAYER = 4;

/**
 * Level 1 is at index 0 and pays nothing; level 3 pays 25 + 5 * 3 = 40. Beyond the table it is 0.
 */
const gained = (level: number) => LEVELS[level - 1]?.currencyGained ?? 0;

// The last reward of a level decides: new means single diamonds, owned or missing means double,
// and sapphires come on top of single diamonds even if owned. From 9 to 12 with 37 owned that is
// 75 + 2 * 80 + 85 = 320 diamonds.
test.each([
  { title: 'a new feature: diamonds once', from: 2, to: 3, owned: [], diamonds: gained(3), sapphires: 0 },
  {
    title: 'a reward owned before: diamonds twice',
    from: 2,
    to: 3,
    owned: [38],
    diamonds: 2 * gained(3),
    sapphires: 0,
  },
  { title: 'diamonds only: twice', from: 18, to: 19, owned: [], diamonds: 2 * gained(19), sapphires: 0 },
  { title: 'sapphires', from: 9, to: 10, owned: [], diamonds: gained(10), sapphires: 3 },
  { title: 'sapphires once more', from: 9, to: 10, owned: [46], diamonds: gained(10), sapphires: 3 },
  {
    title: 'several levels at once',
    from: 9,
    to: 12,
    owned: [37],
    diamonds: gained(10) + 2 * gained(11) + gained(12),
    sapphires: 3,
  },
  { title: 'no level', from: 9, to: 9, owned: [], diamonds: 0, sapphires: 0 },
])('the baskets of a level-up pay $title', async ({ from, to, owned, diamonds, sapphires }) => {
  const { realm } = await freshRealm();
  // One point above the threshold, still short of the next level: for level 12 it is 2801, and
  // level 13 needs 4000.
  const points = (LEVELS[to - 1]?.requiredPoints ?? 0) + 1;
  realm.store.run('update accounts set level = ?, points = ? where id = ?', from, points, PLAYER);
  // Rewards that the fresh realm has handed out would turn single diamonds into double ones.
  realm.store.run('delete from owned_rewards');
  for (const reward of owned) realm.store.insert('owned_rewards', { player: PLAYER, reward });

  const before = realm.act((turn) => clientData(turn, PLAYER));
  expect(realm.act((turn) => levelUp(turn, PLAYER))).toEqual({ level: to, points });
  // The second call finds the level already reached and must pay nothing, or the sums below would
  // be too high.
  expect(realm.act((turn) => levelUp(turn, PLAYER))).toEqual({ level: to, points });
  const after = realm.act((turn) => clientData(turn, PLAYER));

  expect(after.currency - before.currency).toBe(diamonds);
  expect(after.sapphires - before.sapphires).toBe(sapphires);
  // Index `from` holds the level after `from`, so 9 to 12 takes levels 10, 11 and 12.
  const given = LEVELS.slice(from, to).flatMap(({ levelRewardIds = [] }) => levelRewardIds);
  expect(readLevelRewardBits(after.levelRewardBits)).toEqual(new Set([...owned, ...given].sort((a, b) => a - b)));
});

test('every reward that the client knows, and every one that a level gives, has a record and its texts', () => {
  const records = new Map(LEVEL_REWARDS.map((reward) => [reward.id, reward]));
  const wanted = [...Object.values(LevelRewardId), ...LEVELS.flatMap(({ levelRewardIds = [] }) => levelRewardIds)];
  expect(wanted.filter((id) => !records.has(id))).toEqual([]);
  const closed = LEVEL_REWARDS.filter(({ id, isEarned }) => isEarned && !rewardsUpTo(100).includes(id));
  expect(closed).toEqual([]); // no level would ever open them
  const ids = LEVEL_REWARDS.flatMap((reward) => [reward.descriptionLumt, reward.levelUpLumt, reward.chatMsgLumt]);
  expect(ids.filter((id) => !Object.hasOwn(texts, id))).toEqual([]);
});

test('in a store from before everybody gets the level that their points are worth by now, and what it brings, once', async () => {
  const { realm } = await freshRealm();
  const { store } = realm;
  const lateRewards = [LevelRewardId.REWARD_SELECT_ACCOUNT_COLOR, LevelRewardId.REWARD_USE_ROOMCHAT];
  store.run('update accounts set level = 12, points = 6600 where id = ?', PLAYER);
  store.run(`delete from owned_rewards where player = ? and reward in (${lateRewards.join()})`, PLAYER);
  const state = () => realm.act((turn) => clientData(turn, PLAYER));
  const news = () => store.numbers('select id from messages where receiver = ? and type = 17', PLAYER).length;
  const [before, told] = [state(), news()];
  for (let times = 0; times < 2; times++) catchUp(store, realm.clock.seconds());
  const after = state();
  expect(after.account.level).toBe(14);
  expect([...readLevelRewardBits(after.levelRewardBits)]).toEqual(expect.arrayContaining(lateRewards));
  expect(after.currency - before.currency).toBe(2 * gained(13) + 2 * gained(14));
  expect(news() - told).toBe(lateRewards.length);
});
