/*
 * Sends, reads and deletes private messages through connected clients, each test in a fresh realm.
 * It covers who hears of a message, how pages stay in step while new messages arrive, what a flood
 * does to the list of unread ones, and which kinds of message may go to whom. Small helpers build
 * the requests and reduce the answers to their words, so that the tests can compare plain lists.
 */
import { expect, test } from 'vitest';
import { ChatMessageType } from '../../contract/codes/chat.ts';
import type { SendMsg } from '../../contract/one2one.ts';
import { text } from '../framework/text.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { TestClient } from '../testing/TestClient.ts';
import { keepMessage } from './messages.ts';

const { TEXT, LOOK, FRIEND_REQUEST, GIFT, PILU } = ChatMessageType;

/**
 * Fills every field with an empty value, so a test names only what matters to it. The given fields
 * come last and win over these.
 */
const message = (toAccountId: number, fields: Partial<SendMsg>): SendMsg => ({
  type: TEXT,
  text: null,
  contentId: null,
  contentId2: null,
  videoKey: null,
  clientDiamondPrice: 0,
  clientSapphirePrice: 0,
  contentString: null,
  toAccountId,
  ...fields,
});

const say = (client: TestClient, to: number, words: string) =>
  client.ask('one2one.chatmsg.send', message(to, { text: words }));
/**
 * Gives the words of one page, newest first. The index says how many messages the client already
 * has; `reinit` starts the paging afresh, and without it the pages go on from the earlier start.
 */
const read = async (client: TestClient, partner: number, index = 0, reinit = true, amount = 3) => {
  const asked = { recepientId: partner, index, amount, reinit };
  return (await client.ask('one2one.chatmsg.get', asked)).messages.map(({ text: words }) => words);
};

test('a message reaches the friend and the other client of the writer, never the one that sent it', async () => {
  const { port } = await freshRealm();
  const [fox, owl] = [await TestClient.play(port), await TestClient.play(port, 'Pocket Owl')];
  // The words arrive exactly as written, markup included: unlike names in notifications, they are
  // not escaped on the way.
  const words = '<b>x</b> & <img src=x onerror=alert(1)>';
  const { msgId, action } = await say(fox, owl.player, words);
  expect(action).toBe('msg.sent.success');
  const { message: heard } = await owl.until(() => owl.pushes('friendbar.messages.newMessage')[0]);
  expect(heard).toMatchObject({ id: msgId, text: words, fromAccountId: fox.player, status: 0 });
  // One more round trip gives a stray push time to arrive before the list is expected to be empty.
  await fox.ask('account.points.check', {});
  expect(fox.pushes('friendbar.messages.newMessage')).toEqual([]);
});

test('older messages come page by page, none twice and none missing', async () => {
  const { port, realm } = await freshRealm();
  const [fox, owl] = [await TestClient.play(port), await TestClient.play(port, 'Pocket Owl')];
  // Messages from before would fall into the pages counted here.
  realm.store.run('delete from messages');
  for (const words of ['1', '2', '3', '4']) await say(fox, owl.player, words);
  expect(await read(fox, owl.player)).toEqual(['4', '3', '2']);
  await say(owl, fox.player, '5');
  // The 5 came after the paging had started and must not shift it: 4, 3 and 2 were read, so only 1
  // is left. Counted from the newest message, index 3 would bring the 2 again.
  expect(await read(fox, owl.player, 3, false)).toEqual(['1']);
  expect(await read(fox, owl.player)).toEqual(['5', '4', '3']);

  // The client of the owl has shown both unread ones already, but not what it sent from elsewhere in between.
  await owl.ask('one2one.chatMsg.markAllRead', { fromAccountId: fox.player });
  await say(fox, owl.player, '6');
  await say(owl, fox.player, '7');
  await say(fox, owl.player, '8');
  // The two already shown are 8 and 6, the unread ones from the fox. The page leaves out just
  // these, so the 7 that the owl wrote in between still comes. Skipping the newest two would lose
  // the 7 and repeat the 6.
  expect(await read(owl, fox.player, 2)).toEqual(['7', '5', '4']);
  // Two shown and three read make five: the rest follows without a gap.
  expect(await read(owl, fox.player, 5, false)).toEqual(['3', '2', '1']);
});

test('whoever is flooded by one friend still gets in, and sees what the others wrote', async () => {
  const { port, realm } = await freshRealm();
  const [fox, owl, fish] = [await TestClient.play(port), await TestClient.play(port, 'Pocket Owl'), 'Paper Fish'];
  const [from = 0] = realm.store.numbers('select id from accounts where name = ?', fish);
  realm.store.run('delete from messages');
  // Older than the whole flood and from another friend, so a limit on the list as a whole would
  // push it out.
  keepMessage(realm.store, 1, { from, to: fox.player, type: TEXT, text: 'Cake?' });
  for (let i = 0; i < 300; i++)
    keepMessage(realm.store, 2, { from: owl.player, to: fox.player, type: TEXT, text: `${i}` });
  const { unread } = await fox.ask('friendbar.list.get', {});
  // One friend fills at most 200 places: 299 down to 100. The message of the other friend still
  // follows.
  expect(unread.map(({ text: words }) => words)).toEqual([
    ...Array.from({ length: 200 }, (_, i) => `${299 - i}`),
    'Cake?',
  ]);
  // Those 200 count as shown, so reading goes on at 99.
  expect(await read(fox, owl.player, 200)).toEqual(['99', '98', '97']);
});

test('a deleted message keeps its place, and nobody gets its words again', async () => {
  const { port } = await freshRealm();
  const [fox, owl] = [await TestClient.play(port), await TestClient.play(port, 'Pocket Owl')];
  const { msgId } = await say(fox, owl.player, 'Secret');
  const own = { recepientId: owl.player, msgId, type: TEXT };
  // The owl received the message but did not write it, so it may not delete it.
  expect(await owl.ask('one2one.chatmsg.delete', { ...own, recepientId: fox.player })).toMatchObject({
    isCustom: true,
  });
  expect(await fox.ask('one2one.chatmsg.delete', own)).toEqual({});
  const asked = { recepientId: fox.player, index: 0, amount: 1, reinit: true };
  const { messages } = await owl.ask('one2one.chatmsg.get', asked);
  // The entry stays with its id and type, so places in the pages do not shift. Its words are gone,
  // and the time of deletion is set.
  expect(messages).toMatchObject([{ id: msgId, type: TEXT, text: '' }]);
  expect(messages[0]?.deletedTs).toBeGreaterThan(0);
});

// Each row names the case, the receiver, the fields that differ from a plain message, and the part
// of the answer that counts. The same fields can end differently by receiver: "Hello" reaches a
// friend or a museum, but neither a stranger nor a guide, while a request may go to a stranger.
test.each([
  ['words', 'Pocket Owl', { text: 'Hello' }, { action: 'msg.sent.success' }],
  ['words with a number', 'Pocket Owl', { text: '0171 / 234 56 78' }, { aiblocked2: true, errorText: text(5931) }],
  [
    'a look',
    'Pocket Owl',
    { type: LOOK, contentString: '{"avatarString":"ATADABAPAA"}' },
    { action: 'msg.sent.success' },
  ],
  ['a broken look', 'Pocket Owl', { type: LOOK, contentString: '{' }, { errorText: text(5946) }],
  ['a gift that no shop has', 'Pocket Owl', { type: GIFT, contentId: 4 }, { errorText: text(1598) }],
  ['money', 'Pocket Owl', { type: ChatMessageType.PAYOUT_CURRENCY_DIAMONDS }, { errorText: text(5946) }],
  ['words to a stranger', 'Star Noodle', { text: 'Hello' }, { errorText: text(5946) }],
  ['a request to a stranger', 'Star Noodle', { type: FRIEND_REQUEST }, { action: 'msg.sent.success' }],
  ['a creature to a stranger', 'Star Noodle', { type: PILU, piluTypeId: 1 }, { contentId: 1 }],
  ['a creature that is not there', 'Pocket Owl', { type: PILU, piluTypeId: 9 }, { lastUsedTimestamp: 0 }],
  ['words to a museum', 'Button Museum', { text: 'Hello' }, { action: 'msg.sent.success' }],
  ['words to a guide', 'Marel', { text: 'Hello' }, { errorText: text(5946) }],
])('%s', async (_what, name, fields, answer) => {
  const { port, realm } = await freshRealm();
  const fox = await TestClient.play(port);
  // The receiver does not log in here, so the id comes from the store.
  const to = realm.store.row<{ id: number }>('select id from accounts where name = ?', name)?.id ?? 0;
  expect(await fox.ask('one2one.chatmsg.send', message(to, fields))).toMatchObject(answer);
});
