/*
 * Tests the interests through clients of a fresh realm, and reaches into its store or its awake
 * players to set up what a client can't. The tests cover an emptied choice, the spread of
 * interests over the realm's own players, and the order and paging of suggestions. Steps within a
 * test build on each other.
 */
import { expect, test } from 'vitest';
import { freshRealm } from '../testing/freshRealm.ts';
import { TestClient } from '../testing/TestClient.ts';

test('a choice is remembered, also when nothing is left of it', async () => {
  const { port, realm } = await freshRealm();
  const fox = await TestClient.play(port);
  // Both tables are emptied: with the player's row left in interest_choices, the first answer
  // would be an empty list instead of {}.
  realm.store.exec('delete from account_interests; delete from interest_choices');
  const own = () => fox.ask('interests.get.account', { accountId: 0 });
  expect(await own()).toEqual({});
  await fox.ask('interests.set.account', { interest: 'Kites' });
  expect(await own()).toEqual({ accountinterests: ['Kites'] });
  await fox.ask('interests.delete.account', { interest: 'Kites' });
  expect(await own()).toEqual({ accountinterests: [] });
  expect(await fox.ask('interests.get.account', { accountId: 2 })).toMatchObject({ isCustom: true });
});

test('whatever a child likes, somebody here likes it, too', async () => {
  const { port, realm } = await freshRealm();
  const { interests } = await (await TestClient.connect(port)).ask('interests.get.all', {});
  const liked = realm.store.rows<{ interest: string }>('select interest from account_interests');
  // Own players take six of the less common interests each, place 0 the first six and place 1 the
  // next six, so a longer list can need more players.
  expect(interests.filter((interest) => !liked.some((one) => one.interest === interest))).toEqual([]);
});

test('whoever shares most comes first, and among equals who is there; only what both like is told', async () => {
  const { port, realm } = await freshRealm();
  const fox = await TestClient.play(port);
  const suggest = async (index: number, amount: number) => {
    const page = await fox.ask('interests.friend.suggestions', { index, amount });
    return page.friendsuggestions.map(({ accountId: id }) => ({ id, shared: page.accountinterestmap[id] ?? [] }));
  };
  const all = await suggest(0, 100);
  const counts = all.map(({ shared }) => shared.length);
  expect(counts).toEqual(counts.toSorted((one, other) => other - one));
  expect(counts[0]).toBeGreaterThan(3);
  expect(counts.at(-1)).toBeGreaterThan(0);
  const { accountinterests: own = [] } = await fox.ask('interests.get.account', { accountId: 0 });
  expect(all.flatMap(({ shared }) => shared).filter((interest) => !own.includes(interest))).toEqual([]);

  const last = all.findLast(({ shared }) => shared.length === counts[0])?.id ?? 0;
  realm.awake.add(last);
  const first = await suggest(0, 1);
  expect(first[0]?.id).toBe(last);
  realm.awake.delete(last); // who goes meanwhile comes neither twice nor never
  // Index 1 goes on with the list that index 0 left for this session, where this player still
  // holds place 0. A new list would put them back among the rest.
  expect((await suggest(1, 100)).map(({ id }) => id)).not.toContain(last);

  await fox.ask('friendship.account.block', { accountId: last });
  // Index 0 makes a new list, and only there does the block take effect.
  expect((await suggest(0, 100)).map(({ id }) => id)).not.toContain(last);
});
