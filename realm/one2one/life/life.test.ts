/*
 * Plays one client against a fresh realm and checks what the realm's own players write to it. Both
 * tests let the realm live for some seconds, wait until the pushes they need have reached the
 * client, then compare them.
 */
import { expect, test } from 'vitest';
import { ChatMessageType } from '../../../contract/codes/chat.ts';
import { freshRealm } from '../../testing/freshRealm.ts';
import { live } from '../../testing/live.ts';
import { TestClient } from '../../testing/TestClient.ts';

test('within three minutes a friend writes, and somebody else asks to be friends', async () => {
  const { port, realm } = await freshRealm();
  const fox = await TestClient.play(port);
  const { friends } = await fox.ask('friendbar.list.get', {});
  const isFriend = new Set(friends.map(({ account }) => account.accountId));
  live(realm, 180);
  const { TEXT, FRIEND_REQUEST } = ChatMessageType;
  // Reduces a push to its type and whether the sender was a friend at the start, as names and
  // phrases are drawn by chance.
  const news = () =>
    fox.pushes('friendbar.messages.newMessage').map(({ message: { type, fromAccountId } }) => {
      return [type, isFriend.has(fromAccountId)];
    });
  // The second push is undefined until it arrives, which keeps the wait going; the comparison then
  // covers order and number too.
  await fox.until(() => news()[1]);
  expect(news()).toEqual([
    [TEXT, true],
    [FRIEND_REQUEST, false],
  ]);
});

test('friends answer once, a creature with a creature; a group answers too', async () => {
  const { port, realm } = await freshRealm();
  const fox = await TestClient.play(port);
  live(realm, 5);
  const { friends, chatgroups } = await fox.ask('friendbar.list.get', {});
  const owl = friends.find(({ account }) => account.name === 'Pocket Owl')?.account.accountId ?? 0;
  const fort = chatgroups.find(({ name }) => name === 'Pillow fort');
  const nothing = { contentId: null, contentId2: null, videoKey: null, contentString: null, text: null };
  const message = { ...nothing, clientDiamondPrice: 0, clientSapphirePrice: 0, toAccountId: owl };
  const { TEXT, PILU } = ChatMessageType;
  // Group messages are left out, since the owl may also be the one who speaks in the group.
  const answers = (type: number) =>
    fox
      .pushes('friendbar.messages.newMessage')
      .filter(({ message: m }) => m.fromAccountId === owl && !m.chatGroupId && m.type === type).length;
  const toGroup = { ...message, type: TEXT, toAccountId: 0, chatGroupId: fort?.id ?? 0, text: 'Again on Sunday?' };
  // Sleeping players don't answer, so with nobody awake both messages are sent before an answer
  // can come.
  realm.awake.clear();
  await fox.ask('one2one.chatmsg.send', { ...message, type: PILU, piluTypeId: 1 });
  await fox.ask('one2many.chatmsg.send', toGroup);
  for (let minute = 0; minute < 2; minute++) {
    for (const member of fort?.accountIds ?? []) if (member !== fox.player) realm.awake.add(member);
    // 55 seconds is past the 50 after which isTimeToAnswer no longer depends on chance. The second
    // round gives a second group member time, as that wait starts anew from the first answer.
    live(realm, 55);
  }
  await fox.until(() => (answers(PILU) ? true : undefined));
  expect(answers(PILU)).toBe(1);
  const inGroup = fox.pushes('friendbar.messages.newMessage').filter(({ message: m }) => m.chatGroupId === fort?.id);
  expect([1, 2]).toContain(inGroup.length);
});
