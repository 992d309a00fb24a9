import { expect, test } from 'vitest';
import { ChatMessageType } from '../../contract/codes/chat.ts';
import type { GroupChange } from '../../contract/one2one.ts';
import { text } from '../framework/text.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { TestClient } from '../testing/TestClient.ts';

const changes = (client: TestClient): GroupChange[] => client.pushes('friendbar.chatgroup.change');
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
  await edit(fox, [owl.player, owl.player]);
  await edit(fox, [fish.player]);
  await fox.ask('chat.chatgroup.rename', { groupId, name: '<b>Soup</b> and more' });
  await edit(fox, [], [fish.player]);
  await fish.until(() => actions(fish)[2]);
  await owl.until(() => actions(owl)[3]);
  expect(actions(fox)).toEqual(['accountAdded', 'accountAdded', 'groupRenamed', 'accountRemoved']);
  expect(actions(owl)).toEqual(['add', 'accountAdded', 'groupRenamed', 'accountRemoved']);
  expect(actions(fish)).toEqual(['add', 'groupRenamed', 'remove']);
  expect(changes(owl)[0]).toMatchObject({ chatGroupJso: { accountIds: [fox.player, owl.player] } });
  expect(changes(fish)[1]).toMatchObject({ update: { name: '<b>Soup</b> and' } });
});

test('a group in which nobody has written yet stays where it came, on top, also after a reload', async () => {
  const { fox, owl, groupId, edit } = await group();
  await edit(fox, [owl.player]);
  for (const member of [fox, owl]) {
    expect((await member.ask('friendbar.list.get', {})).chatgroups[0]?.id).toBe(groupId);
  }
});

test('whoever was removed while writing hears why, and the chat stays open with their words', async () => {
  const { fox, owl, fish, groupId, edit } = await group();
  await edit(fox, [owl.player, fish.player]);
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
    chatGroupId: groupId,
  };
  expect(await fish.ask('one2many.chatmsg.send', hello)).toMatchObject({ action: 'msg.sent.success' });
  await edit(fox, [], [fish.player]);
  const refused = await fish.ask('one2many.chatmsg.send', hello);
  expect(refused).toMatchObject({ isCustom: true, errorText: text(6260) });
  expect(refused).not.toMatchObject({ errorType: 'blocked' }); // that closes the chat
  await owl.ask('account.points.check', {});
  expect(owl.pushes('friendbar.messages.newMessage')).toHaveLength(1);
});

test('who may do what', async () => {
  const { realm, fox, owl, fish, groupId, edit } = await group();
  const idOf = (name: string) => realm.store.numbers('select id from accounts where name = ?', name);
  await edit(fox, [owl.player, fish.player, ...['Marel', 'Button Museum', 'Star Noodle'].flatMap(idOf)]);
  const members = () =>
    realm.store.numbers('select player from group_members where chat_group = ? order by place', groupId);
  expect(members()).toEqual([fox.player, owl.player, fish.player]);
  for (const refused of [
    await edit(owl, [], [fish.player]),
    await owl.ask('chat.chatgroup.rename', { groupId, name: 'Mine' }),
    await owl.ask('chat.chatgroup.remove', { groupId }),
    await fox.ask('chat.chatgroup.rename', { groupId, name: 'call 0171 2345678' }),
  ]) {
    expect(refused).toMatchObject({ isCustom: true });
  }
  await fox.ask('chat.chatgroup.leave', { groupId });
  expect(await owl.ask('chat.chatgroup.rename', { groupId, name: 'Mine' })).toEqual({});
  const asked = { recepientId: groupId, index: 0, amount: 7, reinit: true };
  expect(await fox.ask('one2many.chatmsg.get', asked)).toEqual({ blocked: true, deleted: false, messages: [] });
  await owl.ask('chat.chatgroup.leave', { groupId });
  await fish.ask('chat.chatgroup.leave', { groupId });
  expect(realm.store.row('select 1 from chat_groups where id = ?', groupId)).toBeUndefined();
});
