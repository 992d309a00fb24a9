/*
 * Plays the first evening of a new player, minute by minute on the realm's own clock. In each
 * round time passes, friend requests are accepted, what is unread is marked as read, and the level
 * is asked for.
 */
import { expect, test } from 'vitest';
import { ChatMessageType } from '../../contract/codes/chat.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { live } from '../testing/live.ts';
import { TestClient } from '../testing/TestClient.ts';

test('whoever says yes to those who ask, and reads what they send, reaches level 5 in an evening, one by one', async () => {
  const { port, realm } = await freshRealm();
  const mira = await TestClient.connect(port);
  await mira.ask('account.create.submit', {
    name: 'Mira Moon',
    password: 'paperkite7',
    gender: 1,
    aiids: [15, 39, 48, 54],
    poseId: 3,
  });
  const levels = [1];
  // Stops at level 5; the limit of 120 rounds lets a player who is stuck fail below instead of
  // looping on.
  for (let minute = 0; minute < 120 && levels.at(-1) !== 5; minute++) {
    live(realm, 60);
    const { unread } = await mira.ask('friendbar.list.get', {});
    for (const { id, type, fromAccountId } of unread) {
      if (type === ChatMessageType.FRIEND_REQUEST) {
        const yes = { requestId: fromAccountId, accepted: true, msgId: Number(id) };
        await mira.ask('friendship.request.respond', yes);
      }
      await mira.ask('one2one.chatMsg.markAllRead', { fromAccountId });
    }
    const { level } = await mira.ask('account.levelup.request', {});
    // Notes changes only, so a skipped level would show as a gap, such as 1, 2, 4.
    if (level !== levels.at(-1)) levels.push(level);
  }
  expect(levels).toEqual([1, 2, 3, 4, 5]);
});
