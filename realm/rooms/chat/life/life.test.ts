/*
 * Plays whole scenes on a fresh realm: clients connect over a port, `live` lets the realm's own
 * players act for a while, and what they did is read from answers and pushed messages. Chance
 * decides who comes, walks and speaks, so the first three tests let enough time pass and check
 * that something happened, not when or by whom. The last one looks at the phrases alone, without a
 * realm.
 */
import { expect, test } from 'vitest';
import { ChatMessageType } from '../../../../contract/codes/chat.ts';
import { RoomChatMessageType, RoomChatPrivacyType, RoomUpdateType } from '../../../../contract/codes/items.ts';
import { deleteAccount } from '../../../createaccount/deletedAccounts.ts';
import { freshRealm } from '../../../testing/freshRealm.ts';
import { live } from '../../../testing/live.ts';
import { TestClient } from '../../../testing/TestClient.ts';
import { isStopped } from '../../../words/words.ts';
import * as talks from './talks.ts';

const { TEXT } = RoomChatMessageType;
const here = { x: 5, y: 5, angle: 0 };

// A public chat opens with its host and sends in up to three more, so somebody who looks in after
// two seconds meets company. The sad sentence is then the last thing heard from a person and takes
// the place of the joining as what gets answered. Comfort phrases come only as such an answer, so
// finding one proves that the guests listened.
test('whoever has just come finds a public chat, whose guests talk, walk and answer', async () => {
  const { port, realm } = await freshRealm();
  const fox = await TestClient.play(port);
  live(realm, 2);
  const { a: host = 0, b: rid = 0 } = await fox.ask('room.chat.random', { c: 0 });
  const before = await fox.ask('room.get', { rid, aid: host });
  expect(before.session?.guests.length).toBeGreaterThan(2);
  await fox.ask('room.chat.join', { rid, ...here });
  await fox.ask('room.chat.send', { rid, msg: 'I am so sad', o: false });
  live(realm, 60);
  const said = () => fox.pushes('room.chat.receive').filter(({ msg: { a, t } }) => t === TEXT && a !== fox.player);
  await fox.until(() => said().find(({ msg: { m = '' } }) => talks.COMFORT_ALOUD.includes(m)));
  const happened = fox.pushes('room.chat.update').map(({ type }) => type);
  expect(happened).toContain(RoomUpdateType.AVATAR_MOVED);
});

// The last 60 seconds have no expectation: they pass if nothing throws. Joining was the last thing
// heard from the deleted player, and the talk must drop that answer once they are no longer a
// guest.
test('an account that is deleted leaves its chats, and the others go on talking', async () => {
  const { port, realm } = await freshRealm();
  const [fox, owl] = [await TestClient.play(port), await TestClient.play(port, 'Pocket Owl')];
  live(realm, 2);
  const { a: host = 0, b: rid = 0 } = await fox.ask('room.chat.random', { c: 0 });
  await owl.ask('room.get', { rid, aid: host });
  await fox.ask('room.chat.join', { rid, ...here });
  live(realm, 1);
  realm.act((turn) => deleteAccount(turn, fox.player));
  const { session } = await owl.ask('room.get', { rid, aid: host });
  expect(session?.guests.map(({ a }) => a)).not.toContain(fox.player);
  live(realm, 60);
});

test('friends come into the chat of a person within two minutes', async () => {
  const { port, realm } = await freshRealm();
  const fern = await TestClient.play(port, 'Fern Whistle');
  // With both ids null the answer is the caller's own room.
  const rid = (await fern.ask('room.get', { rid: null, aid: null })).room?.id ?? 0;
  await fern.ask('room.chat.create', { rid, type: RoomChatPrivacyType.FRIENDS, ...here });
  // A host who is alone gets the first friend once more than 100 seconds have passed, whatever
  // chance says, so 120 are enough.
  live(realm, 120);
  await fern.until(() => fern.pushes('room.chat.update').find(({ guests = [] }) => guests.length > 1));

  const { friends } = await fern.ask('friendbar.list.get', {});
  const host = friends.find(({ account }) => account.name === 'Acorn Pilot')?.account.accountId ?? 0;
  const secret = realm.store.row<{ words: string }>(
    'select words from messages where sender = ? and receiver = ? and type = ?',
    host,
    fern.player,
    ChatMessageType.TEXT,
  );
  // Takes the first four digits in a row from the message. Without a message this is NaN, and
  // joining fails.
  const pin = Number(/\d{4}/.exec(secret?.words ?? '')?.[0]);
  const door = await fern.ask('room.get', { rid: null, aid: host });
  // Before the code is given the door shows how the chat is closed, but not what was said in it.
  expect([door.session?.priv, door.log]).toEqual([RoomChatPrivacyType.PINCODE, undefined]);
  expect(await fern.ask('room.chat.join', { rid: door.room?.id ?? 0, pin, ...here })).not.toHaveProperty('errorText');
});

test('guests say what everybody may write, and no more than fits over a head', () => {
  // Three levels are needed for the answers in ABOUT_ROOMS, which lie in a list inside a pair
  // inside a list. The patterns beside them are no strings and drop out.
  const lines = Object.values(talks)
    .flat(3)
    .filter((line) => typeof line === 'string');
  expect(lines.filter((line) => line.length > 50 || isStopped(line))).toEqual([]);
});
