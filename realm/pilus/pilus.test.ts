/*
 * Plays a sender and a receiver against a realm to pin down when Pilus bring points and what
 * ending a rest costs. Each test gets its own realm and clients from players(), notes the
 * balances, acts, and compares the differences, so the starting amounts don't matter. Time passes
 * by moving the realm's clock ahead.
 */
import { expect, test } from 'vitest';
import { deleteAccount } from '../createaccount/deletedAccounts.ts';
import { text } from '../framework/text.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { TestClient } from '../testing/TestClient.ts';
import { PILU_TYPES, senderPoints } from './types.ts';

const [first] = PILU_TYPES;
/**
 * The first type rests 1800 seconds, costs 10 diamonds and brings 10 points, of which the sender's
 * share is 4. The zeros only satisfy the type checker.
 */
const { cooldown = 0, cooldownCost = 0, points = 0 } = first ?? {};

async function players() {
  const { port, realm } = await freshRealm();
  const [fox, owl] = [await TestClient.play(port), await TestClient.play(port, 'Pocket Owl')];
  // Whatever already waits from the fox is read now, so it can't blur the points counted later.
  await owl.ask('one2one.chatMsg.markAllRead', { fromAccountId: fox.player });
  const has = async (client: TestClient) => (await client.ask('account.points.check', {})).points;
  const diamonds = () => realm.store.numbers('select diamonds from accounts where id = ?', fox.player)[0] ?? 0;
  const send = () => fox.ask('pilus.send.pilu', { piluTypeId: 1, recepient: owl.player });
  return { realm, fox, owl, has, diamonds, send };
}

test('a Pilu goes out once, its points to the sender at once and to the receiver when it is read', async () => {
  const { fox, owl, has, send } = await players();
  const [foxHad, owlHad] = [await has(fox), await has(owl)];
  // Both go out without waiting: the second meets the trip that the first has stored, and its
  // refusal carries the same time.
  const answers = await Promise.all([send(), send()]);
  expect(answers[1]).toMatchObject({ errorText: text(6000), lastUsedTimestamp: answers[0].lastUsedTimestamp });
  expect((await has(fox)) - foxHad).toBe(first && senderPoints(first));
  expect((await has(owl)) - owlHad).toBe(0);
  await owl.ask('one2one.chatMsg.markAllRead', { fromAccountId: fox.player });
  // Reading again must not pay a second time.
  await owl.ask('one2one.chatMsg.markAllRead', { fromAccountId: fox.player });
  expect((await has(owl)) - owlHad).toBe(points);
});

test('the points of a Pilu count even if its sender is no more', async () => {
  const { realm, fox, owl, has, send } = await players();
  const had = await has(owl);
  await send();
  realm.act((turn) => deleteAccount(turn, fox.player));
  expect((await has(owl)) - had).toBe(points);
});

// The share is how much of the full rest has passed. At 0.5, 900 of 1800 seconds are left, so 10
// diamonds sink to 5. At 0.75 the price is 3, yet 10 is still taken, as it doesn't exceed the full
// cost.
test.each([
  ['the price that the dialog showed', 0.5, Math.ceil(cooldownCost / 2), true],
  ['one that has sunk while the child was looking', 0.75, cooldownCost, true],
  ['too little', 0.25, 1, false],
  ['more than any button shows', 0.25, cooldownCost + 1, false],
  ['nothing, as it is over', 1, cooldownCost, false],
])('a rest is bought out for %s', async (_what, share, price, success) => {
  const { realm, fox, diamonds, send } = await players();
  await send();
  realm.clock.ahead += cooldown * 1000 * share;
  const had = diamonds();
  const wake = () => fox.ask('pilus.buyout.pilu', { piluTypeId: 1, price });
  const no = { success: false, reason: text(5944) };
  // The first call deletes the trip, so the second finds the creature awake and is refused: the
  // child pays once.
  expect(await Promise.all([wake(), wake()])).toMatchObject([success ? { success, lastUsedTimestamp: 0 } : no, no]);
  expect(had - diamonds()).toBe(success ? price : 0);
  // Holds in every case: an awake creature starts a new trip, and one still resting is refused
  // with the time of its old trip.
  expect((await send()).lastUsedTimestamp).toBeGreaterThan(0);
});

test('a chat buys the rest out and sends the Pilu, both or neither', async () => {
  const { fox, owl, diamonds, send } = await players();
  await send();
  const had = diamonds();
  const nothing = { text: null, contentId: 1, contentId2: null, videoKey: null, contentString: null };
  const pilu = { ...nothing, type: 14, piluTypeId: 1, clientSapphirePrice: 0 } as const;
  const price = { clientDiamondPrice: cooldownCost };
  // The block makes the message fail, which must leave the diamonds untouched although the price
  // was right.
  await owl.ask('friendship.account.block', { accountId: fox.player });
  expect(await fox.ask('one2one.chatmsg.send', { ...pilu, ...price, toAccountId: owl.player })).toMatchObject({
    errorType: 'blocked',
  });
  expect(diamonds()).toBe(had);
  await owl.ask('friendship.account.unblock', { accountId: fox.player });
  expect(await fox.ask('one2one.chatmsg.send', { ...pilu, ...price, toAccountId: owl.player })).toMatchObject({
    contentId: 1,
  });
  expect(had - diamonds()).toBe(cooldownCost);
});
