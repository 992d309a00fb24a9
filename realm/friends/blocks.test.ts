/*
 * Plays two clients against a fresh realm to check what blocking does to both sides. The first
 * test follows the pushes through a friendship, two blocks and their removal, the second tries the
 * ways to reach somebody who has blocked the player, and the last checks which accounts can be
 * blocked at all.
 */
import { expect, test } from 'vitest';
import { text } from '../framework/text.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { TestClient } from '../testing/TestClient.ts';

/**
 * Boils each push down to relation, mask and the partner's name, in the order of arrival, so that
 * a whole history can be compared at once.
 */
const relations = (client: TestClient) =>
  client
    .pushes('friendbar.friends.relationChange')
    .map(({ accountRelation, blockMask, account }) => [accountRelation, blockMask, account.name]);

test('a friendship begins with a message and ends on both sides; each knows who has blocked whom', async () => {
  const { port } = await freshRealm();
  const [fox, noodle] = [await TestClient.play(port), await TestClient.play(port, 'Star Noodle')];
  await fox.ask('friendship.request.send', { receiverId: noodle.player });
  // A request goes by the id of whoever sent it, so the fox's player id serves as requestId.
  await noodle.ask('friendship.request.respond', { requestId: fox.player, accepted: true, msgId: 0 });
  await fox.ask('friendship.relation.break', { accountId: noodle.player });
  await fox.ask('friendship.account.block', { accountId: noodle.player });
  await noodle.ask('friendship.account.block', { accountId: fox.player });
  await fox.ask('friendship.account.unblock', { accountId: noodle.player });
  await noodle.ask('friendship.account.unblock', { accountId: fox.player });
  // Six pushes are due: for the yes, the break, two blocks and two unblocks. The request itself
  // causes none, and the first block causes just one, as no friendship is left to end by then.
  await fox.until(() => relations(fox)[5]);
  expect(relations(fox)).toEqual(
    [
      [1, 0],
      [0, 0],
      [2, 2],
      [2, 3],
      [2, 1],
      [0, 0],
    ].map((one) => [...one, 'Star Noodle']),
  );
  // The same history from the other side: bits 1 and 2 swap places, because each mask is made for
  // the player who receives it. Where the fox reads 2 for having blocked, the noodle reads 1 for
  // having been blocked.
  expect(relations(noodle)).toEqual(
    [
      [1, 0],
      [0, 0],
      [2, 1],
      [2, 3],
      [2, 2],
      [0, 0],
    ].map((one) => [...one, 'Teal Fox']),
  );
  // The client's friend list grows by the message, so the message has to arrive before the
  // relation change. Swapping sendMessage and tellRelation in beginFriendship would fail here.
  const told = noodle.received.map(({ _ }) => _.h).filter((name) => /newMessage|relationChange/.test(name));
  expect(told.slice(0, 3)).toEqual([
    'friendbar.messages.newMessage', // the request
    'friendbar.messages.newMessage', // the yes, also to who has said it
    'friendbar.friends.relationChange',
  ]);
});

test('after a block nothing gets through', async () => {
  const { port, realm } = await freshRealm();
  const [fox, owl] = [await TestClient.play(port), await TestClient.play(port, 'Pocket Owl')];
  await owl.ask('friendship.account.block', { accountId: fox.player });
  const nothing = { contentId: null, contentId2: null, videoKey: null, contentString: null };
  const message = { ...nothing, type: 0, text: 'Hi', clientDiamondPrice: 0, clientSapphirePrice: 0 } as const;
  expect(await fox.ask('one2one.chatmsg.send', { ...message, toAccountId: owl.player })).toMatchObject({
    errorType: 'blocked',
  });
  expect(await fox.ask('pilus.send.pilu', { piluTypeId: 1, recepient: owl.player })).toMatchObject({
    errorType: 'blocked',
  });
  // The mask is checked from both directions, so the fox is refused although only the owl has
  // blocked.
  expect(await fox.ask('friendship.request.send', { receiverId: owl.player })).toMatchObject({ isCustom: true });
  const asked = { recepientId: owl.player, index: 0, amount: 7, reinit: true };
  expect(await fox.ask('one2one.chatmsg.get', asked)).toMatchObject({ blocked: true, messages: [] });
  const find = async (client: TestClient, search: string) =>
    (await client.ask('friendbar.account.search', { index: 0, amount: 20, search })).accounts.length;
  expect([await find(fox, 'owl'), await find(owl, 'teal')]).toEqual([0, 1]); // or nobody could be unblocked
  // An error in the answer isn't enough: the refused pilu must not have left a row behind either.
  expect(realm.store.row('select 1 from pilu_trips where player = ?', fox.player)).toBeUndefined();
});

const refused = expect.objectContaining({ errorText: text(6905) }) as object;
// An empty answer means that the block went through; guides and moderators are turned down with
// the text above.
test.each([
  ['Team Bobbin', {}],
  ['Mod Pincushion', refused],
  ['Marel', refused],
])('%s can be blocked, or the player hears why not', async (name, answer) => {
  const { port, realm } = await freshRealm();
  const fox = await TestClient.play(port);
  const [accountId = 0] = realm.store.numbers('select id from accounts where name = ?', name);
  expect(await fox.ask('friendship.account.block', { accountId })).toEqual(answer);
});
