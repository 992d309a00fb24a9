/*
 * Tests the ways in and out of a realm as clients meet them: keys, passwords, opening hours,
 * refused sessions, announcements, kicks and the text table. Most tests start a fresh realm on its
 * own port, talk to it through `TestClient` and steer it through `control`. Pushes arrive apart
 * from answers, so a test waits for them with `until` before it checks what they bring about.
 */
import { expect, test } from 'vitest';
import { control } from '../../e2e/control.ts';
import { text } from '../framework/text.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { PASSWORD } from '../testing/password.ts';
import { TestClient } from '../testing/TestClient.ts';
import { makeKey, playerOfKey } from './logins.ts';

/**
 * Logs in with a password; without further arguments as Teal Fox, whose name and level the tests
 * below expect.
 */
const logIn = (client: TestClient, loginName = 'Teal Fox', loginPassword = PASSWORD) =>
  client.ask('landingpage.login', { loginName, loginPassword });

test('a key logs in until the player logs out', async () => {
  const { port } = await freshRealm();
  const client = await TestClient.connect(port);
  const { autologinKey = '' } = await logIn(client);
  // Connects anew for each check, as a device does that comes back with nothing but its key. A
  // check doesn't use the key up, so the same one can be tried several times.
  const check = async () => (await TestClient.connect(port)).ask('landingpage.check', { autologinKey });
  expect(await check()).toMatchObject({ clientData: { account: { name: 'Teal Fox' } } });

  const last = await TestClient.connect(port);
  await last.ask('landingpage.check', { autologinKey });
  // This message spells its field `autologinkey`, unlike the check. Logging out deletes the row of
  // the key, so the last check finds no player and offers a sign-up.
  await last.ask('landingpage.logout', { autologinkey: autologinKey });
  await last.until(() => last.pushes('pipe.loggedOut')[0]);
  expect(await check()).toEqual({ allowSignup: true });
});

test('a log-in elsewhere ends the one before, which does not log in again by itself', async () => {
  const { port } = await freshRealm();
  // The second client connects with 'poll', so the take-over is tried across two kinds of
  // connection.
  const [first, second] = [await TestClient.connect(port), await TestClient.connect(port, 'poll')];
  await logIn(first);
  await logIn(second);
  await first.until(() => first.pushes('pipe.loggedInElsewhere')[0]);
  expect(second.pushes('pipe.loggedInElsewhere')).toEqual([]);
  // The session of the first client is over, so a message that needs a login is refused, while the
  // second goes on as the player.
  expect(await first.ask('account.levelup.request', {})).toEqual({ errorType: 1, isCustom: true });
  expect(await second.ask('account.levelup.request', {})).toMatchObject({ level: 12 });
});

test('too many wrong passwords close an account for a while, also to the right one', async () => {
  const { port, realm } = await freshRealm();
  const client = await TestClient.connect(port);
  // Fifteen clients guess at the same moment. Each guess is counted before its hash is computed,
  // so ten are looked at and found wrong, and the other five are refused unseen. Were they counted
  // only afterwards, all fifteen could slip through.
  const guessers = await Promise.all(Array.from({ length: 15 }, () => TestClient.connect(port)));
  const answers = await Promise.all(guessers.map((guesser) => logIn(guesser, 'Zigzag', 'guess')));
  expect(answers.filter((answer) => 'errorText' in answer && answer.errorText === 'password')).toHaveLength(10);
  expect(await logIn(client, 'Zigzag')).toMatchObject({ errorText: text(5941) });
  // The allowance runs for 300 seconds; 301,000 milliseconds is just beyond it.
  realm.clock.ahead = 301_000;
  expect(await logIn(client, 'Zigzag')).toMatchObject({ clientData: { account: { name: 'Zigzag' } } });
});

test('while the world is closed only staff comes in', async () => {
  const { port } = await freshRealm();
  const origin = `http://127.0.0.1:${port}`;
  const client = await TestClient.connect(port);
  const player = await logIn(client);
  // The same client logs in twice, as two players. The first key stays valid, since a new key only
  // displaces older ones of its own player.
  const moderator = await logIn(client, 'Mod Pincushion');
  await control(origin, 'hours', { isOpen: false });
  await client.until(() => client.pushes('system.serverClosed')[0]);

  const closed = { isSleeping: true, sleepPageMessage: text(5742) };
  const check = (autologinKey: string | null = null) => client.ask('landingpage.check', { autologinKey });
  // Without a key, or with that of an ordinary player, the answer is the sleeping page alone.
  // Staff gets the same page fields and its client data besides.
  expect(await check()).toEqual(closed);
  expect(await check(player.autologinKey)).toEqual(closed);
  expect(await check(moderator.autologinKey)).toMatchObject({ ...closed, clientData: { account: { type: 3 } } });
  // The password is right here; the refusal comes from the closed realm, after the password has
  // been proved.
  expect(await logIn(client)).toMatchObject({ errorText: text(5742) });

  await control(origin, 'hours', { isOpen: true });
  expect(await check(player.autologinKey)).toMatchObject({ clientData: { account: { name: 'Teal Fox' } } });
});

test('a refused session carries the words that the loading screen shows', async () => {
  const { port } = await freshRealm();
  const origin = `http://127.0.0.1:${port}`;
  const refusal = {
    success: false,
    errorText: text(5947),
    buttonText: text(5948),
    buttonAction: 'https://example.org/',
  };
  // The change holds for one answer: the first request gets the refusal word for word, the second
  // opens a session as usual.
  await control(origin, 'change', { name: '/session', fields: refusal });
  const open = async () => (await fetch(`${origin}/session`, { method: 'POST', body: '{}' })).json();
  expect(await open()).toEqual(refusal);
  expect(await open()).toMatchObject({ success: true });
});

test('an announcement is heard at once and at each login until it is taken back; a kick ends a login', async () => {
  const { port } = await freshRealm();
  const origin = `http://127.0.0.1:${port}`;
  const [client, visitor] = [await TestClient.connect(port), await TestClient.connect(port, 'poll')];
  const message = { lumt: 5740 };
  await control(origin, 'announce', { message });
  // The visitor has not logged in and hears the announcement all the same.
  await visitor.until(() => visitor.pushes('system.message')[0]);
  expect((await logIn(client)).clientData.systemMessage).toEqual(message);
  // A message without content is refused, whereas a bare string is accepted and reaches clients as
  // `{ text }`.
  await expect(control(origin, 'announce', { message: {} })).rejects.toThrow();
  await control(origin, 'announce', { message: 'The cafe is open' });
  expect((await logIn(client)).clientData.systemMessage).toEqual({ text: 'The cafe is open' });
  await control(origin, 'announce', { message: null });
  // The key has to be missing, not merely undefined, once the announcement is taken back.
  expect((await logIn(client)).clientData).not.toHaveProperty('systemMessage');

  await control(origin, 'kick', { who: 'Teal Fox', message: 'Be kind' });
  await client.until(() => client.pushes('app.kick')[0]);
  // A kick pushes its words first and ends the session afterwards, so the login is gone when the
  // push has arrived.
  expect(await client.ask('account.levelup.request', {})).toEqual({ errorType: 1, isCustom: true });
  expect(visitor.pushes('app.kick')).toEqual([]);
});

test('of the keys that somebody has made, the newest ten open the door', async () => {
  const { realm } = await freshRealm();
  // The index serves as the time of making, so the keys are made at 0 to 11. With room for ten,
  // those of 0 and 1 are dropped and 2 to 11 remain.
  const keys = Array.from({ length: 12 }, (_, time) => makeKey(realm.store, 4, time));
  const isKnown = keys.map((key) => playerOfKey(realm.store, key) === 4);
  expect(isKnown).toEqual(keys.map((_, time) => time >= 2));
});

test('a browser that has all texts is not sent them again', async () => {
  const { port } = await freshRealm();
  const ask = (etag = '') => fetch(`http://127.0.0.1:${port}/lumt?id=0`, { headers: { 'if-none-match': etag } });
  const first = await ask();
  // The first character tells the form of the table, '1' for plain JSON, and has to go before
  // parsing.
  expect(JSON.parse((await first.text()).slice(1))).toMatchObject({ 1002: 'Log in' });
  // The tag names both the version of the texts and the packing, so it matches only if the second
  // request is packed like the first.
  expect((await ask(first.headers.get('etag') ?? '')).status).toBe(304);
});
