/*
 * Plays groups through requests to a fresh realm, with three clients: fox, owl and fish. `group`
 * sets up the realm and a group with the fox alone, who owns it, and each test fills it through
 * `edit`. What the clients are told is read from their collected pushes; since those come on their
 * own, tests wait with `until` for a late one before comparing lists. A few checks look into the
 * store directly.
 */
import { expect, test } from 'vitest';
import { ChatMessageType } from '../../contract/codes/chat.ts';
import type { GroupChange } from '../../contract/one2one.ts';
import { text } from '../framework/text.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { TestClient } from '../testing/TestClient.ts';

const hello = {
  type: ChatMessageType.TEXT,
  text: 'Hello',
  contentId: null,
  contentId2: null,
  videoKey: null,
  contentString: null,
  clientDiamondPrice: 0,
  clientSapphirePrice: 0,
  toAccountId: 0,
};
const changes = (client: TestClient): GroupChange[] => client.pushes('friendbar.chatgroup.change');
/**
 * A `modify` push counts by the action inside its update, so one list shows everything that came,
 * in order.
 */
const actions = (client: TestClient) =>
  changes(client).map((change) => (change.action === 'modify' ? change.update.action : change.action));

async function group() {
  const { port, realm } = await freshRealm();
  const [fox, owl, fish] = [
    await TestClient.play(port),
    await TestClient.play(port, 'Pocket Owl'),
    await TestClient.play(port, 'Paper Fish'),
  ];
  const { group: made } = await fox.ask('chat.chatgroup.create', {});
  const edit = (client: TestClient, joining: number[], kicked: number[] = []) =>
    client.ask('chat.chatgroup.memberedit', { groupId: made.id, joining, kicked });
  return { realm, fox, owl, fish, groupId: made.id, edit };
}

test('members hear of each change, the one who makes it too; who joins gets the group and who goes loses it', async () => {
  const { fox, owl, fish, groupId, edit } = await group();
  // The owl is named twice, yet joins once: the fox hears a single `accountAdded` for this call.
  await edit(fox, [owl.player, owl.player]);
  await edit(fox, [fish.player]);
  await fox.ask('chat.chatgroup.rename', { groupId, name: '<b>Soup</b> and more' });
  await edit(fox, [], [fish.player]);
  // Waits for the last push each list has to hold, the third for the fish and the fourth for the
  // owl.
  await fish.until(() => actions(fish)[2]);
  await owl.until(() => actions(owl)[3]);
  // No `add` for the fox, who got the group by the answer.
  expect(actions(fox)).toEqual(['accountAdded', 'accountAdded', 'groupRenamed', 'accountRemoved']);
  expect(actions(owl)).toEqual(['add', 'accountAdded', 'groupRenamed', 'accountRemoved']);
  // Removed alone, the fish hears `remove` but no `accountRemoved`.
  expect(actions(fish)).toEqual(['add', 'groupRenamed', 'remove']);
  expect(changes(owl)[0]).toMatchObject({ chatGroupJso: { accountIds: [fox.player, owl.player] } });
  expect(changes(fish)[1]).toMatchObject({ update: { name: '<b>Soup</b> and' } });
});

test('a group in which nobody has written yet stays where it came, on top, also after a reload', async () => {
  const { fox, owl, groupId, edit } = await group();
  await edit(fox, [owl.player]);
  for (const member of [fox, owl]) {
    // Joining counts towards `lastMessageReceived`, so the new group ranks above those whose
    // messages are some hours old.
    expect((await member.ask('friendbar.list.get', {})).chatgroups[0]?.id).toBe(groupId);
  }
});

test('whoever was removed while writing hears why, and the chat stays open with their words', async () => {
  const { fox, owl, fish, groupId, edit } = await group();
  await edit(fox, [owl.player, fish.player]);
  const words = { ...hello, chatGroupId: groupId };
  expect(await fish.ask('one2many.chatmsg.send', words)).toMatchObject({ action: 'msg.sent.success' });
  await edit(fox, [], [fish.player]);
  const refused = await fish.ask('one2many.chatmsg.send', words);
  expect(refused).toMatchObject({ isCustom: true, errorText: text(6260) });
  expect(refused).not.toMatchObject({ errorType: 'blocked' }); // that closes the chat
  // A round trip of the owl's own, so that pushes on their way can arrive before they are counted.
  // One is expected: for the accepted message, not for the refused one.
  await owl.ask('account.points.check', {});
  expect(owl.pushes('friendbar.messages.newMessage')).toHaveLength(1);
});

test('between two of whom one has blocked the other no words pass, wherever a group shows', async () => {
  const { fox, owl, fish, groupId, edit } = await group();
  await edit(fox, [owl.player, fish.player]);
  const write = (client: TestClient, text: string) =>
    client.ask('one2many.chatmsg.send', { ...hello, chatGroupId: groupId, text });
  // The names this client was told for the group, in order. Pushes without a name or about other
  // groups drop out.
  const names = (client: TestClient) =>
    changes(client)
      .filter((change) => change.groupId === groupId)
      .flatMap((change) => (change.action === 'modify' && 'name' in change.update ? change.update.name : []));
  const seen = async (client: TestClient) => {
    const { chatgroups, unread } = await client.ask('friendbar.list.get', {});
    const waiting = unread.filter(({ chatGroupId }) => chatGroupId === groupId).map(({ text: words }) => words);
    const asked = { recepientId: groupId, index: 0, amount: 9, reinit: true };
    const { messages } = await client.ask('one2many.chatmsg.get', asked);
    return { name: chatgroups.find(({ id }) => id === groupId)?.name, waiting, read: messages.map((one) => one.text) };
  };

  await write(fox, 'Old');
  // The fox has named the group, so the block changes its name for the owl, which is
  // `names(owl)[0]`. The rename below brings `names(owl)[1]`, again the standard name and not the
  // fox's words.
  await fox.ask('friendship.account.block', { accountId: owl.player });
  await write(fox, 'I am at home');
  await write(owl, 'I see you');
  await write(fish, 'Cake!');
  await fox.ask('chat.chatgroup.rename', { groupId, name: 'Silly owls' });
  await owl.until(() => names(owl)[1]);
  // The owl loses even 'Old', written before the block, and keeps its own words. The fish has no
  // block with anybody here and reads all four, newest first.
  expect(await seen(owl)).toEqual({ name: text(1536), waiting: ['Cake!'], read: ['Cake!', 'I see you'] });
  expect(await seen(fox)).toEqual({ name: 'Silly owls', waiting: ['Cake!'], read: ['Cake!', 'I am at home', 'Old'] });
  expect((await seen(fish)).read).toEqual(['Cake!', 'I see you', 'I am at home', 'Old']);
  const heard = (client: TestClient) =>
    client.pushes('friendbar.messages.newMessage').map(({ message }) => message.text);
  expect([heard(fox), heard(owl)]).toEqual([['Cake!'], ['Old', 'Cake!']]);

  await edit(fox, [], [fish.player]);
  // With the fish gone, the one other member is behind the block, so nobody would read this and it
  // is refused.
  expect(await write(owl, 'Only us two')).toMatchObject({ errorText: text(5946) });
  await fox.ask('friendship.account.unblock', { accountId: owl.player });
  await owl.until(() => names(owl)[2]);
  // 'Old' is back, while 'I am at home' stays closed to the owl because it was written during the
  // block.
  expect([names(owl).at(-1), (await seen(owl)).read]).toEqual(['Silly owls', ['Cake!', 'I see you', 'Old']]);
  expect(await write(owl, 'Hello')).toMatchObject({ action: 'msg.sent.success' });
});

test('who may do what', async () => {
  const { realm, fox, owl, fish, groupId, edit } = await group();
  const idOf = (name: string) => realm.store.numbers('select id from accounts where name = ?', name);
  // The last three are passed over without a refusal, so three members remain.
  await edit(fox, [owl.player, fish.player, ...['Marel', 'Button Museum', 'Star Noodle'].flatMap(idOf)]);
  const members = () =>
    realm.store.numbers('select player from group_members where chat_group = ? order by place', groupId);
  expect(members()).toEqual([fox.player, owl.player, fish.player]);
  // The first three fail because the owl isn't the owner, the fourth because of the words in the
  // name.
  for (const refused of [
    await edit(owl, [], [fish.player]),
    await owl.ask('chat.chatgroup.rename', { groupId, name: 'Mine' }),
    await owl.ask('chat.chatgroup.remove', { groupId }),
    await fox.ask('chat.chatgroup.rename', { groupId, name: 'call 0171 2345678' }),
  ]) {
    expect(refused).toMatchObject({ isCustom: true });
  }
  // The owl joined next after the fox and now owns the group, so the rename refused above goes
  // through.
  await fox.ask('chat.chatgroup.leave', { groupId });
  expect(await owl.ask('chat.chatgroup.rename', { groupId, name: 'Mine' })).toEqual({});
  const asked = { recepientId: groupId, index: 0, amount: 7, reinit: true };
  // Who is no longer a member gets an empty history marked `blocked`, not a refusal.
  expect(await fox.ask('one2many.chatmsg.get', asked)).toEqual({ blocked: true, deleted: false, messages: [] });
  await owl.ask('chat.chatgroup.leave', { groupId });
  await fish.ask('chat.chatgroup.leave', { groupId });
  expect(realm.store.row('select 1 from chat_groups where id = ?', groupId)).toBeUndefined();
});
