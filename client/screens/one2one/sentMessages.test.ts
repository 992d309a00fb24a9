/*
 * Checks the recovery of unanswered messages: it fills local storage as an earlier run would have
 * left it, answers the history request through a fake socket, and looks at the chat's field and at
 * what storage still holds.
 */
import { expect, it } from 'vitest';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { logIn } from '../../testing/logIn.ts';
import { BegunWords } from './BegunWords.ts';
import { returnLostWords } from './sentMessages.ts';

it('of what an earlier run has sent, only what the chat lacks is given back', async () => {
  const player = await logIn();
  const at = RealmUtil.get().getServerTimeSecs();
  const [me, owl] = [player.getAccountId(), 5];
  const left = (text: string, id = owl) => ({ words: { to: { id, isGroup: false }, text }, at });
  const key = RealmUtil.get().getLocalStorageKey('sent_messages', me);
  localStorage.setItem(key, JSON.stringify([left('Hi'), left('Hi'), left('Kites?'), left('Boo', 6)]));

  returnLostWords({ id: owl, isGroup: false }, { chatSystemHandle: 'one2one' });
  const message = (text: string, fromAccountId: number, created = at) => ({ text, fromAccountId, created });
  // The owl's "Kites?" isn't the player's own, and the player's is an hour too old, so neither
  // counts. One "Hi" matches one of two: "Hi Kites?" is left.
  const messages = [message('Kites?', owl), message('Hi', me), message('Kites?', me, at - 3600)];
  FakeSocket.last.answer('one2one.chatmsg.get', { blocked: 0, deleted: 0, messages });
  expect(BegunWords.of({ id: owl, isGroup: false }).text).toBe('Hi Kites?');
  expect(JSON.parse(localStorage.getItem(key) ?? '')).toEqual([left('Boo', 6)]);
});
