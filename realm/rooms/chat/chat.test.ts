/*
 * Plays whole conversations over real connections: each test starts its own realm, with Pocket Owl
 * at home and others looking into that room. Requests go through the clients, and what others hear
 * is read from the pushes each client has gathered, so tests wait with until before they compare.
 * The beat that sends guests away is run by hand through realm.act, and hours needn't pass because
 * the realm's clock can be set ahead. Some tests lean on what a fresh realm already knows: Teal
 * Fox is Owl's friend, and Lemon Sock may not use chats yet.
 */
import { expect, test } from 'vitest';
import { RoomChatMessageType, RoomChatPrivacyType, RoomUpdateType } from '../../../contract/codes/items.ts';
import { text } from '../../framework/text.ts';
import { freshRealm } from '../../testing/freshRealm.ts';
import { TestClient } from '../../testing/TestClient.ts';
import { watchChats } from './watchChats.ts';

const { PUBLIC, FRIENDS, PINCODE } = RoomChatPrivacyType;
const { TEXT, JOINED_CHAT, ROOM_UPDATED, IDLE_KICKED } = RoomChatMessageType;
const { SESSION_CREATED, ACCOUNT_LEFT_CHAT, CHAT_ENDED } = RoomUpdateType;
const here = { x: 5, y: 5, angle: 0 };

/** Somebody who has a room open: the own one, without an id. */
async function lookInto(port: number, name: string, room: number | null = null) {
  const client = await TestClient.play(port, name);
  const rid = (await client.ask('room.get', { rid: room, aid: null })).room?.id ?? 0;
  // A line with words is shown by its words, one without by its type, so a join and a greeting
  // read as [JOINED_CHAT, 'Hi'].
  const said = () => client.pushes('room.chat.receive').map(({ msg: { t, m } }) => m ?? t);
  const talk = (msg: string) => client.ask('room.chat.send', { rid, msg, o: false });
  // The pin is left out altogether when there is none, but a pin of 0 is still sent.
  const join = (pin?: number) => client.ask('room.chat.join', { rid, ...here, ...(pin !== undefined && { pin }) });
  return { client, rid, said, talk, join };
}
type Visitor = Awaited<ReturnType<typeof lookInto>>;

/** Pocket Owl, at home in a saved room, and others who look into it. */
async function atOwls<Names extends string[]>(...names: Names) {
  const { port, realm } = await freshRealm();
  const owl = await lookInto(port, 'Pocket Owl');
  const enter = (name: string) => lookInto(port, name, owl.rid);
  // While Owl's chat is running, the same request changes its terms instead of opening a second
  // one. Tests call this again to switch privacy.
  const start = (type: RoomChatPrivacyType, pin?: number) =>
    owl.client.ask('room.chat.create', { rid: owl.rid, type, ...(pin !== undefined && { pin }), ...here });
  const others: Visitor[] = [];
  // One after another, so that the visitors stand in the order of their names.
  for (const name of names) others.push(await enter(name));
  // The cast gives the array the length of the names, so a test can take it apart by place without
  // checking for undefined.
  return { realm, owl, start, others: others as { [Place in keyof Names]: Visitor }, enter };
}

test('a public chat is heard by all who look in, one for friends by its guests alone', async () => {
  const { owl, start, others, enter } = await atOwls('Teal Fox', 'Zigzag');
  const [fox, zigzag] = others;
  await start(PUBLIC);
  // Only the first update wraps its data in session; later ones spread the same fields into the
  // message itself.
  const { session } = await fox.client.until(() => fox.client.pushes('room.chat.update')[0]);
  expect(session).toEqual({ priv: PUBLIC, guests: [{ a: owl.client.player, xya: [5, 5, 0] }], guestsR: [] });
  await fox.join();
  await fox.talk(' <b>Hi</b> ');
  await zigzag.client.until(() => zigzag.said()[1]);
  // The spaces around the words are gone, but the tags come through as they were typed.
  expect([owl.said(), fox.said(), zigzag.said()]).toEqual(Array(3).fill([JOINED_CHAT, '<b>Hi</b>']));

  await start(FRIENDS);
  await fox.talk('Now we are alone');
  // Fox has by now the join, the greeting, the change of terms and the new words, hence index 3.
  await fox.client.until(() => fox.said()[3]);
  // An answered question in between gives a stray line time to arrive. Zigzag should still have
  // two: the new terms apply before their own line is written, so even that goes to guests alone.
  await zigzag.client.ask('room.get', { rid: owl.rid, aid: null });
  expect(zigzag.said()).toHaveLength(2);
  const late = await enter('Sunday Hat');
  const seen = await late.client.ask('room.get', { rid: owl.rid, aid: null });
  // An outsider may see who is there, Owl and Fox, but gets no log at all.
  expect([seen.session?.guests.length, seen.log]).toEqual([2, undefined]);
  expect((await owl.client.ask('room.get', { rid: owl.rid, aid: null })).log?.at(-1)).toMatchObject({ t: TEXT });

  await start(PUBLIC);
  const { log = [] } = await late.client.ask('room.get', { rid: owl.rid, aid: null });
  // Leaving FRIENDS empties the log before the new terms are written into it, so no words from the
  // closed chat turn up here.
  expect(log.filter(({ t }) => t === TEXT)).toEqual([]);
});

test('who isn’t a friend has to leave a chat that is for friends now, and whoever is blocked by the host any chat', async () => {
  const { realm, owl, start, others } = await atOwls('Teal Fox', 'Zigzag');
  const [fox, zigzag] = others;
  await start(PUBLIC);
  await fox.join();
  await zigzag.join();
  await start(FRIENDS);
  // New terms send nobody away by themselves; guests who no longer fit go when the beat runs.
  realm.act(watchChats);
  // The same text answers a chat that is over and one the asker is no guest of.
  expect(await zigzag.talk('Still here')).toMatchObject({ errorText: text(5937) });
  expect(await fox.talk('Still here')).toEqual({});
  await start(PUBLIC);
  // Fox is a friend and the chat is public again, so the block alone decides here.
  await owl.client.ask('friendship.account.block', { accountId: fox.client.player });
  realm.act(watchChats);
  expect(await fox.talk('Still here')).toMatchObject({ errorText: text(5937) });
});

test('whoever logs out leaves at once; one who has lost their line may come back', async () => {
  const { realm, owl, start, others } = await atOwls('Teal Fox', 'Zigzag');
  const [fox, zigzag] = others;
  await start(PUBLIC);
  await fox.join();
  await zigzag.join();
  // Cutting the line is no logout: Zigzag is still a guest after the beat.
  zigzag.client.cut();
  await fox.client.ask('landingpage.logout', { autologinkey: null });
  realm.act(watchChats);
  const { session } = await owl.client.ask('room.get', { rid: owl.rid, aid: null });
  // Guests are listed in the order they came, so taking Fox out leaves Owl before Zigzag.
  expect(session?.guests.map(({ a }) => a)).toEqual([owl.client.player, zigzag.client.player]);
});

test('whoever blocks another guest reads no more of them, and they no more of whoever has blocked them', async () => {
  const { owl, start, others } = await atOwls('Teal Fox', 'Zigzag');
  const [fox, zigzag] = others;
  await start(PUBLIC);
  for (const guest of others) await guest.join();
  // One block works in both directions: from here on neither of the two gets the other's words,
  // though both stay guests.
  await fox.client.ask('friendship.account.block', { accountId: zigzag.client.player });
  await zigzag.talk('Do you hear me?');
  await fox.talk('How quiet it is');
  await owl.talk('Cake!');
  // Owl's line reaches both and is said last, so once it is there the earlier ones can be
  // compared.
  for (const { client, said } of others) await client.until(() => said().find((line) => line === 'Cake!'));
  const words = ({ said }: Visitor) => said().filter((line) => typeof line === 'string');
  expect(words(owl)).toEqual(['Do you hear me?', 'How quiet it is', 'Cake!']);
  expect([words(fox), words(zigzag)]).toEqual([
    ['How quiet it is', 'Cake!'],
    ['Do you hear me?', 'Cake!'],
  ]);
  const { log = [] } = await fox.client.ask('room.get', { rid: owl.rid, aid: null });
  // The log is sifted for its reader as well. Lines without words, such as the joins, fall out
  // through the empty default.
  expect(log.flatMap(({ m = [] }) => m)).toEqual(['How quiet it is', 'Cake!']);
});

test('who may not join is told why, and nobody guesses a code', async () => {
  const { owl, start, others } = await atOwls('Teal Fox', 'Lemon Sock', 'Fern Whistle');
  const [fox, sock, fern] = others;
  // No chat is running yet, so the search for it fails before any question of who may join.
  expect(await fox.join()).toMatchObject({ errorText: text(5937) });
  await start(FRIENDS);
  expect(await fern.join()).toMatchObject({ errorText: text(6570) });
  // Sock fails at the reward, which is asked for before friendship, and so gets the plain refusal
  // without a reason of its own.
  expect(await sock.join()).toMatchObject({ isCustom: true });
  await start(PINCODE, 42);
  // The codes 0 to 9 are all wrong and use up the ten tries.
  for (let tries = 0; tries < 10; tries++) expect(await fern.join(tries)).toMatchObject({ errorText: text(5935) });
  // Even the right code is refused now, since the used-up tries are looked at before the code is
  // compared.
  expect(await fern.join(42)).toMatchObject({ errorText: text(5941) });
  // Tries are counted for each player, so Fern's don't keep Fox out.
  expect(await fox.join(42)).not.toHaveProperty('errorText');
  await fox.client.ask('room.chat.leave', { rid: owl.rid });
  expect(await fox.talk('Hello?')).toMatchObject({ errorText: text(5937) });
  await owl.client.ask('friendship.account.block', { accountId: fox.client.player });
  // A block is found before the code is looked at, so knowing it doesn't help.
  expect(await fox.join(42)).toMatchObject({ errorText: text(6571) });
});

test('words that are stopped reach nobody, and bring the rules with the next line', async () => {
  const { owl, start, others } = await atOwls('Teal Fox');
  await start(PUBLIC);
  expect(await owl.talk('Call me: 0171 2345678')).toMatchObject({ showNono: true, errorText: text(5931) });
  // Owl's stopped line left a mark on the guest; the first line that passes answers with pong and
  // wipes it, so the next one has none.
  expect(await owl.talk('OK')).toMatchObject({ pong: true });
  expect(await owl.talk('So cosy!')).not.toHaveProperty('pong');
  // 51 letters pass the outer limit of 500 but not the one for ordinary players.
  expect(await owl.talk('a'.repeat(51))).toMatchObject({ isCustom: true });
  await others[0].client.until(() => others[0].said()[1]);
  // Neither the stopped line nor the long one got as far as the log or a listener.
  expect(others[0].said()).toEqual(['OK', 'So cosy!']);
});

test('who turns to another page stays a guest, and the menu counts; who does nothing leaves, and the last one ends it', async () => {
  const { realm, owl, start, others } = await atOwls('Teal Fox');
  const [fox] = others;
  await start(PUBLIC);
  await fox.join();
  const menu = () => fox.client.pushes('room.chat.mainmenu.update');
  // Fox no longer follows the room but is still a guest, and so gets news through the menu button
  // instead.
  await fox.client.ask('page.unload.subscriptions', {});
  await fox.client.until(() => menu().find(({ g }) => g === 2));
  await owl.talk('Where did you go?');
  // The mark i comes only with new words; a change in the number of guests sends the button
  // without it.
  expect(await fox.client.until(() => menu().find(({ i }) => i))).toMatchObject({ id: owl.rid, g: 2 });
  await owl.client.ask('room.save', { rid: owl.rid, data: '{"i":[],"p":[],"d":[14,14,8]}' });
  await owl.client.until(() => owl.said().find((line) => line === ROOM_UPDATED));

  // Owl speaks after 590 seconds, which renews the last deed. At the beat, 605 seconds have passed
  // since Fox did anything, but only 15 for Owl.
  realm.clock.ahead += 590_000;
  await owl.talk('Hm');
  realm.clock.ahead += 15_000;
  realm.act(watchChats);
  await owl.client.until(() => owl.said().find((line) => line === IDLE_KICKED));
  expect(await fox.client.until(() => menu().find(({ removeBtn }) => removeBtn))).toBeDefined();
  // Owl is the last guest, so this one leave sends two updates: first that somebody left, then
  // that the chat has ended.
  await owl.client.ask('room.chat.leave', { rid: owl.rid });
  const types = () => owl.client.pushes('room.chat.update').map(({ type }) => type);
  await owl.client.until(() => types().find((type) => type === CHAT_ENDED));
  expect([types()[0], ...types().slice(-2)]).toEqual([SESSION_CREATED, ACCOUNT_LEFT_CHAT, CHAT_ENDED]);
});

test('only its owner or a moderator ends a chat, which is noted; one that nobody has joined brings a badge', async () => {
  const { realm, owl, start, others } = await atOwls('Teal Fox', 'Mod Pincushion');
  const [fox, mod] = others;
  await start(PUBLIC);
  const room = { rid: owl.rid };
  // Fox fails both ways: close wants the owner, timeout somebody who keeps order.
  for (const end of ['room.chat.close', 'room.chat.timeout'] as const) {
    expect(await fox.client.ask(end, room)).toMatchObject({ isCustom: true });
  }
  await mod.client.ask('room.chat.timeout', room);
  // Only an end by a moderator carries this mark.
  const last = await fox.client.until(() => fox.client.pushes('room.chat.update').find(({ mod: byMod }) => byMod));
  expect(last).toMatchObject({ type: CHAT_ENDED, rid: owl.rid });
  const { notes } = await mod.client.ask('moderation.get.history', { accountId: owl.client.player });
  expect(notes).toMatchObject([{ type: 11 }]);
  const sql = 'select badge from badges where player = ? and badge = 5';
  // Fox and the moderator had the room open but never joined, and looking in doesn't count as
  // company.
  expect(realm.store.numbers(sql, owl.client.player)).toEqual([5]);
});
