/*
 * Runs whole realms on a free port and talks to them as a client would, to check what Pipe, Ledger
 * and Desk promise together. Most tests start a realm with freshRealm, swap in a handler where
 * timing or content matters, sign packets with TestClient and look at what it has received.
 * Signing and sending are separate steps, so that the very same packet, with its old number, can
 * be sent again. Several tests rest on real waiting times and on the limits in Ledger, and have to
 * change with them.
 */
import { once } from 'node:events';
import { connect } from 'node:net';
import { expect, test } from 'vitest';
import { WebSocket } from 'ws';
import { control } from '../../../e2e/control.ts';
import { freshRealm } from '../../testing/freshRealm.ts';
import { TestClient } from '../../testing/TestClient.ts';

/**
 * Pipe gives a repeated answer a new number only where the transport keeps order. PollTransport
 * does not, so the same promises are checked both ways.
 */
const ways = ['socket', 'poll'] as const;

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** Counts how often a request is run, and takes its time with it. */
function slowCounter(time: number) {
  let count = 0;
  const handler = {
    takes: {},
    withoutLogin: true as const,
    // The count rises in the returned function, which Desk runs in a second transaction after the
    // wait. Until then the request is open and has no answer.
    async answer() {
      await pause(time);
      return () => ({ c: ++count });
    },
  };
  return { 'media.video.view': handler };
}

test.each(ways)('a request that is sent again is run once and answered again, by %s', async (way) => {
  const { port } = await freshRealm(slowCounter(50));
  const client = await TestClient.connect(port, way);
  const packet = client.sign('media.video.view', { id: 1 });
  client.send(packet);
  // The ledger knows the number but has no answer yet, so Pipe drops this copy. The one answer
  // serves both.
  client.send(packet); // while the first one is still being worked on
  expect(await client.answerTo(packet)).toEqual({ c: 1 });

  // The earlier answer is taken away, so that it can't pass for the one to the third sending.
  client.received.length = 0;
  client.send(packet);
  expect(await client.answerTo(packet)).toEqual({ c: 1 });
  // A new number runs the handler again. That it gives 2 shows that the three sendings before
  // counted once.
  expect(await client.ask('media.video.view', { id: 1 })).toEqual({ c: 2 });
});

test('what is lost with a line comes on the next one, in order and once', async () => {
  const { port, realm } = await freshRealm(slowCounter(60));
  const client = await TestClient.play(port);
  const lost = client.sign('media.video.view', { id: 1 });
  client.send(lost);
  await pause(30); // it has arrived, but its answer finds nobody
  client.cut();
  // About 90 ms have now passed since the request, more than the 60 it takes: its answer is
  // numbered before the two pushes that follow.
  await pause(60);
  realm.act((turn) => turn.tell(4, 'receive.currency', { amount: 1 }));
  realm.act((turn) => turn.tell(4, 'receive.currency', { amount: 2 }));

  const before = client.received.length;
  await client.reconnect();
  client.send(lost); // as clients do with what has no answer yet
  // Requests are answered one after the other, so once this answer is here, whatever was due
  // before it has come too.
  await client.ask('media.video.view', { id: 1 });
  const numbers = client.received.slice(before).flatMap(({ _ }) => _.s ?? []);
  expect(numbers).toEqual([...numbers].sort((a, b) => a - b));
  expect(client.pushes('receive.currency').map(({ amount }) => amount)).toEqual([1, 2]);
  expect(await client.answerTo(lost)).toEqual({ c: 1 });
});

test.each(ways)('requests are answered in the order in which they were made, by %s', async (way) => {
  const { port } = await freshRealm(slowCounter(20));
  const client = await TestClient.connect(port, way);
  // Slow requests stand before others. Pipe starts no request while an earlier one is pending, so
  // a quick answer can't overtake.
  const packets = ['media.video.view', 'realmData.get', 'media.video.view', 'landingpage.check'].map((name) =>
    client.sign(name, { id: 1, autologinKey: null }, 3),
  );
  client.send(...packets);
  await Promise.all(packets.map((packet) => client.answerTo(packet)));
  const answers = client.received.filter(({ _ }) => _.r && _.h !== 'pipe.handshake');
  expect(answers.map(({ _ }) => [_.h, _.r, _.p])).toEqual(packets.map(({ _ }) => [_.h, _.s, 3]));
  // The greeting goes out without a number of its own, so the first answer gets 1.
  expect(answers.map(({ _ }) => _.s)).toEqual([1, 2, 3, 4]);
});

test('an answer that the client has kept is not sent again until it changes', async () => {
  // The handler hands out this same object at each call, so changing it below changes the next
  // answer.
  const answer = { ceparams: { id: 0 }, avatarItemData: { 1: 'body' } };
  const { port } = await freshRealm({
    'avataritems.get': { takes: {}, withoutLogin: true, isKept: true, answer: () => answer },
  });
  const client = await TestClient.connect(port);
  const ask = async (ctag?: string) => {
    const packet = client.sign('avataritems.get', { ceparams: { id: 0 } });
    client.send({ ...packet, _: { ...packet._, ...(ctag && { ctag }) } });
    const body = await client.answerTo(packet);
    return { body, ctag: client.received.at(-1)?._.ctag };
  };
  const first = await ask();
  expect(first.body).toEqual(answer);
  // The hash of the body equals the tag sent along, so Desk leaves out all but ceparams.
  expect(await ask(first.ctag)).toEqual({ body: { ceparams: { id: 0 } }, ctag: '!use_cache' });
  answer.avatarItemData = { 1: 'another body' };
  expect((await ask(first.ctag)).body).toEqual(answer);
});

// Desk turns any error that isn't a Refusal into errorType 2: an unknown name, or a number as
// loginName. Handlers are looked up in a Map, so "constructor", which plain objects inherit, is
// unknown as well.
test.each([
  ['account.levelup.request', {}, { errorType: 3 }],
  ['no.such.message', {}, { errorType: 2 }],
  ['constructor', {}, { errorType: 2 }],
  ['landingpage.login', { loginName: 7, loginPassword: null }, { errorType: 2 }],
  [
    'landingpage.login',
    { loginName: 'Nobody', loginPassword: '' },
    { errorType: 1, isCustom: true, errorText: 'name' },
  ],
])('%s with %j is refused', async (name, fields, refusal) => {
  const { port } = await freshRealm();
  const client = await TestClient.connect(port);
  const packet = client.sign(name, fields);
  client.send(packet);
  expect(await client.answerTo(packet)).toMatchObject(refusal);
});

test('a refusal takes back what the request had changed, and tells nobody', async () => {
  const { port, realm } = await freshRealm({
    'media.video.view': {
      takes: {},
      // The error leaves the transaction, which undoes the deletion. Desk's reply then carries no
      // call, so Pipe has none to finish and the push stays unsent.
      answer(_request, call) {
        call.store.run('delete from friendships');
        call.tellAsker('receive.currency', { amount: 1 });
        throw new Error('Broken on purpose');
      },
    },
  });
  const client = await TestClient.play(port);
  expect(await client.ask('media.video.view', { id: 1 })).toMatchObject({ errorType: 2 });
  expect(realm.store.row('select 1 from friendships')).toBeDefined();
  expect(client.pushes('receive.currency')).toEqual([]);
});

test.each([
  ['?JSESSIONID=unknown', 4001, ''],
  ['', 4002, '{"autoReload":true}'],
])('a line with the session "%s" is closed with %i', async (query, code, reason) => {
  const { port } = await freshRealm();
  const socket = new WebSocket(`ws://127.0.0.1:${port}/pipe${query}`);
  const closed = await new Promise((resolve) => socket.on('close', (...how) => resolve([how[0], String(how[1])])));
  expect(closed).toEqual([code, reason]);
});

test('whose lines broke before they were greeted asks again for all greetings together, and gets them', async () => {
  const { port } = await freshRealm();
  const client = await TestClient.connect(port);
  // Pipe.connect empties what waits to go out, but flushes before it returns. So the second
  // greeting doesn't wipe out the first.
  const handshakes = [1, 2].map(() => client.sign('pipe.handshake', { ua: 'test' }));
  client.send(...handshakes);
  for (const handshake of handshakes) expect(await client.answerTo(handshake)).not.toHaveProperty('errorType');
});

test('whoever hangs up while being turned away takes nobody along', async () => {
  const { port } = await freshRealm();
  const knock = 'GET /elsewhere HTTP/1.1\r\nhost: here\r\nconnection: upgrade\r\nupgrade: websocket\r\n\r\n';
  for (let times = 0; times < 20; times++) {
    // Without a listener, an error on this socket would be thrown and end the test.
    const socket = connect(port, '127.0.0.1').on('error', () => {});
    await once(socket, 'connect');
    socket.write(knock + '.'.repeat(20_000), () => socket.resetAndDestroy());
    await once(socket, 'close');
  }
  expect(await (await TestClient.connect(port)).ask('realmData.get', {})).toMatchObject({ langCode: 'en' });
});

test('a client that confirms nothing is cut off, and served again once it confirms', async () => {
  const { port } = await freshRealm();
  const client = await TestClient.connect(port);
  // All are sent in one go, so none can confirm the answer to another. With 1001 requests open,
  // the next one makes Pipe cut the line.
  client.send(...Array.from({ length: 1500 }, () => client.sign('landingpage.check', { autologinKey: null })));
  await client.until(() => client.closedWith);
  // The new handshake tells what has arrived, and the ledger forgets those requests, which makes
  // room again.
  await client.reconnect();
  expect(await client.ask('realmData.get', {})).toMatchObject({ langCode: 'en' });
});

test('long answers come a few at a time, as far as the client tells that it has got them', async () => {
  const handler = { takes: {}, withoutLogin: true as const, answer: () => ({ c: 'x'.repeat(1_000_000) }) };
  const { port } = await freshRealm({ 'media.video.view': handler });
  const client = await TestClient.connect(port);
  const packets = Array.from({ length: 50 }, () => client.sign('media.video.view', {}));
  const missing = () => packets.filter((packet) => !client.received.some(({ _ }) => _.r === packet._.s)).length;
  client.send(...packets);
  await pause(500);
  // If all 50 are noted before work begins, each answer counts: twenty, each slightly over
  // 1,000,000 letters with its signature, pass the limit of 20,000,000, and 30 wait.
  expect(missing()).toBeGreaterThan(20);
  while (missing() > 0) {
    // A further request confirms what has come. That lowers the count of letters, and Pipe goes on
    // with the waiting ones.
    client.send(client.sign('realmData.get', {}));
    await pause(50);
  }
});

test.each([
  { told: 'while it was there', isThere: true, mustStartAnew: false },
  { told: 'while it was away', isThere: false, mustStartAnew: true },
])('a silent client that is told very much $told', async ({ isThere, mustStartAnew }) => {
  const { port, realm } = await freshRealm();
  const client = await TestClient.play(port);
  if (!isThere) client.cut();
  // The ledger keeps 2000 packets, so 2500 pushes without a word from the client drop the oldest.
  // That is a loss only to a client that hasn't got them.
  for (let amount = 1; amount <= 2500; amount++)
    realm.act((turn) => turn.tell(client.player, 'receive.currency', { amount }));
  if (isThere) await client.until(() => client.pushes('receive.currency')[2499]);
  await client.reconnect();
  expect(client.received.some(({ doReload }) => doReload === true)).toBe(mustStartAnew);
});

test('the control door holds, doubles and swaps answers', async () => {
  const { port } = await freshRealm();
  const origin = `http://127.0.0.1:${port}`;
  const client = await TestClient.connect(port, 'poll');
  // Greetings have no number and pushes answer no request, so both are left out.
  const names = () => client.received.filter(({ _ }) => _.r && _.s).map(({ _ }) => `${_.s} ${_.h}`);
  await control(origin, 'hold', { name: 'realmData.get' });
  await control(origin, 'repeat', { name: 'account.get' });
  await control(origin, 'reorder', { name: 'app.paused' });
  for (const name of ['realmData.get', 'app.paused', 'account.get']) {
    client.send(client.sign(name, { value: true, accountIds: [] }));
    await pause(50);
  }
  await control(origin, 'release', {});
  await client.until(() => names()[3]);
  // The held answer gets its number only on release, hence 3. The swapped one has 1 already but
  // goes out after 2, which comes twice.
  expect(names()).toEqual(['2 account.get', '2 account.get', '1 app.paused', '3 realmData.get']);
});

test('a page hears of what it follows until it is left, and the realm knows who has it open', async () => {
  const leaving: string[] = [];
  const { port, realm } = await freshRealm({
    'media.video.view': {
      takes: {},
      answer: (_request, call) => call.follow('video 1', ({ page }) => leaving.push(`page ${page}`)),
    },
  });
  const client = await TestClient.play(port);
  const followers = () => realm.act((turn) => [...turn.followersOf('video 1')]);
  const tell = (amount: number) => realm.act((turn) => turn.tellFollowers('video 1', 'receive.currency', { amount }));
  const from = async (page: number, name: string) => {
    const packet = client.sign(name, {}, page);
    client.send(packet);
    await client.answerTo(packet);
  };
  tell(1);
  await from(2, 'media.video.view');
  tell(2);
  // Leaving page 3 must not touch what page 2 follows, so amount 3 still arrives.
  await from(3, 'page.unload.subscriptions');
  tell(3);
  expect([followers(), leaving]).toEqual([[client.player], []]);
  await from(2, 'page.unload.subscriptions');
  tell(4);
  // Its answer comes after anything told before it, so amount 4 would be here by now if it had
  // been sent.
  await from(3, 'page.unload.subscriptions');
  expect([followers(), leaving]).toEqual([[], ['page 2']]);
  expect(client.pushes('receive.currency').map(({ amount }) => amount)).toEqual([2, 3]);
});
