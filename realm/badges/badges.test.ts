/*
 * Tests that counting towards a badge tells the player of each new grade once, and that grades add
 * to the count for GOT_BADGES.
 */
import { expect, test } from 'vitest';
import { Achievements } from '../../contract/codes/accounts.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { TestClient } from '../testing/TestClient.ts';
import { badgeCounts, badgesOf, countForBadge } from './badges.ts';

const { SENT_PILUS, ADDED_A_FRIEND, GOT_BADGES } = Achievements;

test('a badge comes once for each grade, and each grade counts as a badge', async () => {
  const { port, realm } = await freshRealm();
  const fox = await TestClient.play(port);
  // Both tables are emptied so that the sums below start from nothing.
  realm.store.run('delete from badges');
  realm.store.run('delete from badge_counts');
  const count = (badge: Achievements, amount?: number) =>
    realm.act((turn) => countForBadge(turn, fox.player, badge, amount));
  count(ADDED_A_FRIEND);
  count(ADDED_A_FRIEND);
  count(SENT_PILUS, 9);
  count(SENT_PILUS);
  // From 10 to 510 in one step skips the news of grade 2: a single push names grade 3.
  count(SENT_PILUS, 500);
  await fox.until(() => fox.pushes('badges.unlocked')[2]);
  const told = fox.pushes('badges.unlocked').map(({ badges }) => badges.map(([id, grade]) => [id, grade]));
  expect(told).toEqual([[[ADDED_A_FRIEND, 1]], [[SENT_PILUS, 1]], [[SENT_PILUS, 3]]]);
  // The 4 is one grade for the friend and three for SENT_PILUS; six more make 10.
  expect(badgeCounts(realm.store, fox.player)).toEqual({ a31: 2, a61: 510, a68: 4 });
  count(GOT_BADGES, 6);
  expect(badgesOf(realm.store, fox.player).map(([id, grade]) => [id, grade])).toContainEqual([GOT_BADGES, 1]);
});
