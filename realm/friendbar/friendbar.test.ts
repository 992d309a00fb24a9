/*
 * Plays the friend bar through real connections to a fresh realm: unread messages and their marks,
 * the pages of the cafe, and diamonds sent in a message. Clients ask as a player would, while the
 * tests reach into the store and the clock of the realm to set the scene. The order within each
 * test matters, since each step builds on the marks and messages that the steps before have left.
 */
import { expect, test } from 'vitest';
import { ChatMessageType } from '../../contract/codes/chat.ts';
import { sendMessage } from '../one2one/sendMessage.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { TestClient } from '../testing/TestClient.ts';

test('what was unseen is unread once its tab was looked at, and gone once it was read', async () => {
  const { port, realm } = await freshRealm();
  // Everything the realm starts with counts as read, in private messages by their status and in
  // groups by the newest id. Only the three messages sent below can then be unread.
  realm.store.run('update messages set status = 2');
  realm.store.run('update group_members set read_up_to = (select max(id) from messages)');
  const fox = await TestClient.play(port);
  const { friends, chatgroups } = await fox.ask('friendbar.list.get', {});
  const owl = friends.find(({ account }) => account.name === 'Pocket Owl')?.account.accountId ?? 0;
  const [stranger = 0] = realm.store.numbers("select id from accounts where name = 'Star Noodle'");
  const group = chatgroups[0]?.id ?? 0;
  // Asks anew each time and keeps just the sender, or the word for a group, and the status. In the
  // lists below 0 is unseen and 1 is seen but not read.
  const unread = async () => {
    const waiting = (await fox.ask('friendbar.list.get', {})).unread;
    return waiting.map(({ fromAccountId, chatGroupId, status }) => [chatGroupId ? 'group' : fromAccountId, status]);
  };
  // One message from a friend, one from somebody who is no friend, one in a group. The newest
  // comes first in the answers, so the expected lists run the other way round.
  realm.act((turn) => {
    sendMessage(turn, { from: owl, to: fox.player, type: ChatMessageType.TEXT, text: 'Hi' });
    sendMessage(turn, { from: stranger, to: fox.player, type: ChatMessageType.PILU, contentId: 1, piluPoints: 5 });
    sendMessage(turn, { from: owl, to: 0, group, type: ChatMessageType.TEXT, text: 'Hi all' });
  });
  const at = (timestamp: number) => ({ timestamp });
  const now = realm.clock.seconds();
  // A mark from a minute before the messages covers none of them, so all three keep status 0.
  await fox.ask('friendbar.markSeen.friends', at(now - 60));
  expect(await unread()).toEqual([
    ['group', 0],
    [stranger, 0],
    [owl, 0],
  ]);
  // A second ahead of the clock, so that what was sent within the current second is covered too.
  // The friends' tab covers the owl and the group, but not the stranger.
  await fox.ask('friendbar.markSeen.friends', at(now + 1));
  expect(await unread()).toEqual([
    ['group', 1],
    [stranger, 0],
    [owl, 1],
  ]);
  await fox.ask('friendbar.markSeen.cafe', at(now + 1));
  expect(await unread()).toEqual([
    ['group', 1],
    [stranger, 1],
    [owl, 1],
  ]);
  // Private messages are read by sender, those of a group by fetching them. The stranger's message
  // has only been seen, so it alone remains.
  await fox.ask('one2one.chatMsg.markAllRead', { fromAccountId: owl });
  await fox.ask('one2many.chatmsg.get', { recepientId: group, index: 1, amount: 7, reinit: true });
  expect(await unread()).toEqual([[stranger, 1]]);
});

test('Marel is in everybody’s list; the cafe holds all others, online ones first, each once', async () => {
  const { port, realm } = await freshRealm();
  const fox = await TestClient.play(port);
  const noodle = await TestClient.play(port, 'Star Noodle');
  const { friends } = await fox.ask('friendbar.list.get', {});
  expect(friends.map(({ account }) => account.name)).toContain('Marel');
  realm.store.run('update messages set status = 2'); // nobody waits for an answer
  const pages = [];
  // Between the pages a random account wakes up, which would change the order if it were worked
  // out again. The later pages must go on with the order kept for this session at index 0. The
  // loop reads 60 places at most, so the count at the end holds only while the cafe has no more
  // people than that.
  for (let index = 0; index < 60; index += 10) {
    pages.push(...(await fox.ask('friendbar.cafe.get', { index, amount: 10 })).accounts);
    realm.awake.add(realm.store.numbers('select id from accounts order by random() limit 1')[0] ?? 0);
  }
  const names = pages.map(({ name }) => name);
  // With nobody waiting for an answer, those online rank 0 and all others -1.
  expect(pages[0]?.accountId).toBe(noodle.player);
  expect(new Set(names).size).toBe(names.length);
  const everybody = realm.store.numbers('select id from accounts').length;
  expect(names.length).toBe(everybody - 3 - (friends.length - 1) - 1); // guides, friends without Marel, the fox
});

test('who has asked for friendship and gone is the first in the cafe', async () => {
  const { port, realm } = await freshRealm();
  const fox = await TestClient.play(port);
  const { accounts } = await fox.ask('friendbar.cafe.get', { index: 0, amount: 100 });
  const last = accounts.at(-1)?.accountId ?? 0;
  // The last one in the cafe gets a message with status 0 and so rises above everybody who is
  // merely online. The cafe orders those who wait by the id of their message, not by `sent`.
  realm.store.insert('messages', { sender: last, receiver: fox.player, type: 4, sent: 2e9, status: 0 });
  // Index 0 makes the cafe work out its order afresh; a later page would still follow the old one.
  const again = await fox.ask('friendbar.cafe.get', { index: 0, amount: 1 });
  expect(again.accounts[0]?.accountId).toBe(last);
});

test('diamonds in a message belong to the player at once, and the client adds them when it is read', async () => {
  const { port, realm } = await freshRealm();
  const fox = await TestClient.play(port);
  // A new log-in each time, as the currency is taken from what the log-in tells the client.
  const shown = async () => {
    const loginPassword = 'wool and tin';
    const client = await TestClient.connect(port);
    const { clientData } = await client.ask('landingpage.login', { loginName: 'Teal Fox', loginPassword });
    return { client, currency: clientData.currency };
  };
  // Whatever this sender had waiting is read beforehand, so that the differences below come from
  // the new message alone.
  await fox.ask('one2one.chatMsg.markAllRead', { fromAccountId: 1 });
  const before = await shown();
  realm.act((turn) =>
    sendMessage(turn, { from: 1, to: fox.player, type: ChatMessageType.PAYOUT_CURRENCY_DIAMONDS, payoutCurrency: 70 }),
  );
  // While the message is unread, the log-in leaves its 70 diamonds out, hence the difference of 0.
  const unread = await shown();
  // Read twice on purpose: the second time must add nothing, so the difference is 70 and not 140.
  await unread.client.ask('one2one.chatMsg.markAllRead', { fromAccountId: 1 });
  await unread.client.ask('one2one.chatMsg.markAllRead', { fromAccountId: 1 });
  expect([unread.currency - before.currency, (await shown()).currency - before.currency]).toEqual([0, 70]);
  // The client adds the diamonds by itself on reading, so no push may announce them as well.
  expect(before.client.pushes('receive.currency')).toEqual([]);
});
