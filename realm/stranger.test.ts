/*
 * Plays through things that no player may achieve, and checks what comes of each. Every entry of
 * the table holds the end of a test's name, the attempt itself and the outcome, which is matched
 * in part, so that an object may have more fields than are named. Each attempt gets a fresh realm
 * through `World`, while another player stays logged in beside it. That bystander must still be
 * answered afterwards, and attempt and answer together must stay within the time limit.
 */
import { expect, test, vi } from 'vitest';
import { ConsentType } from '../contract/codes/accounts.ts';
import type { Request } from '../contract/messages.ts';
import type { ClientPacket } from '../contract/packets.ts';
import { changeConsent } from './consent/consents.ts';
import { text } from './framework/text.ts';
import { throwOut } from './landingpage/logins.ts';
import type { Pipe } from './framework/pipe/Pipe.ts';
import type { Realm } from './framework/Realm.ts';
import { freshRealm } from './testing/freshRealm.ts';
import { TestClient } from './testing/TestClient.ts';

/** A world of its own for each attempt. */
interface World {
  realm: Realm;
  port: number;
  /** A client at which nobody has logged in. */
  stranger(): Promise<TestClient>;
  /** One at which one of the realm's own players has. */
  as(name: string): Promise<TestClient>;
  /** Those that the realm has sent. */
  letters(): string[];
}

/** What nobody can do, how somebody tries it, and what comes of that. Whoever plays beside them must not notice. */
const attempts: [harm: string, attempt: (world: World) => Promise<unknown>, outcome: unknown][] = [
  [
    'takes over an account by guessing codes, with a new letter and a new connection each time',
    async ({ realm, stranger }) => {
      // Sends the steps one after the other and ignores the answers, so that a refused step does
      // not end the attempt. The client is returned for a further question on the same connection.
      const recover = async (client: TestClient, ...steps: Request<'password.getResetCode'>[]) => {
        for (const step of steps) await client.ask('password.getResetCode', step);
        return client;
      };
      const begin = [{ name: 'Teal Fox' }, { email: 'teal.fox@post.example' }];
      // Eleven wrong tries, the codes 0 to 10, each on a new connection that first gives name and
      // address again. A count kept for one connection or one letter would therefore never get
      // beyond one.
      for (let guess = 0; guess < 11; guess++) await recover(await stranger(), ...begin, { code: `${guess}` });
      // The right code is read straight from the store, so that the refusal expected below cannot
      // come from a wrong guess. Where no code is left, 0 is tried.
      const [code = 0] = realm.store.numbers('select cast(code as integer) from reset_codes');
      return (await recover(await stranger(), ...begin)).ask('password.getResetCode', { code: `${code}` });
    },
    { errorText: text(5949) },
  ],
  [
    'finds out the e-mail address of a player by what becomes of addresses and codes',
    async ({ stranger }) => {
      const client = await stranger();
      await client.ask('password.getResetCode', { name: 'Teal Fox' });
      const guess = (email: string) => client.ask('password.getResetCode', { email });
      for (let tries = 0; tries < 10; tries++) await guess(`fox${tries}@post.example`);
      // Everything the client hears about one address becomes one string, and equal strings fall
      // together in the set. A single entry at the end means that the player's own address, the
      // last of the three, was answered just like the two others.
      const answers = new Set<string>();
      for (const email of ['fox@post.example', 'owl@post.example', 'teal.fox@post.example']) {
        const all: object[] = [await guess(email)];
        for (let tries = 0; tries < 12; tries++) all.push(await client.ask('password.getResetCode', { code: '1' }));
        answers.add(JSON.stringify(all));
      }
      return [...answers];
    },
    { length: 1, 0: expect.stringContaining('"state":10') as unknown },
  ],
  [
    'sets a new password after having been thrown out',
    async ({ realm, as }) => {
      const zigzag = await as('Zigzag');
      // Only the log-in is ended here; the client then goes on asking over the connection it
      // already has.
      realm.act((turn) => throwOut(turn, zigzag.player));
      return zigzag.ask('password.resetPassword', { password: 'paperkite7' });
    },
    { errorType: 1 },
  ],
  [
    'reads more than name and figure of players before the log-in',
    async ({ stranger }) => {
      // Nobody has logged in at this client. The names of the fields are compared, in their order,
      // so one more field in a suggestion fails the test.
      const { suggestions } = await (await stranger()).ask('account.name.forgot', { name: 'fox' });
      return Object.keys(suggestions[0] ?? {});
    },
    ['accountId', 'name', 'avatar'],
  ],
  [
    'lists all players by asking for forgotten names over many connections',
    async ({ stranger }) => {
      // Thirty questions, each from a new connection, use up what is allowed. The next one is
      // refused although its connection has asked nothing yet, so the count has to be kept beyond
      // a single session.
      for (let questions = 0; questions < 30; questions++)
        await (await stranger()).ask('account.name.forgot', { name: `${questions}` });
      return (await stranger()).ask('account.name.forgot', { name: 'fox' });
    },
    { errorText: text(5941) },
  ],
  [
    'fills the mailbox of somebody else',
    async ({ as, letters }) => {
      const zigzag = await as('Zigzag');
      // Nine spellings, `Teacher+0` to `Teacher+8`, which differ only after the plus sign. Five
      // letters may go out in all, so the spellings have to count as one mailbox.
      for (const email of Array.from({ length: 9 }, (_, i) => `Teacher+${i}@school.example`))
        await zigzag.ask('account.validate.email', { email, optOut: true });
      return letters().filter((letter) => letter.includes('@school.example'));
    },
    { length: 5 },
  ],
  [
    'writes to half the world in the name of Tesku',
    async ({ as, letters }) => {
      const zigzag = await as('Zigzag');
      // Here all 25 addresses differ, so a limit for each mailbox would let every letter pass.
      // That only 20 go out shows a second limit, across addresses.
      for (const email of Array.from({ length: 25 }, (_, i) => `mum${i}@home.example`))
        await zigzag.ask('account.validate.email', { email, optOut: true });
      return letters().filter((letter) => letter.includes('@home.example'));
    },
    { length: 20 },
  ],
  [
    'fills all memory with a list from before its beginning',
    async ({ as }) =>
      (await as('Zigzag')).ask('media.browse.videos', { rowSize: 3, index: -(2 ** 52), amount: 2 ** 53 - 1 }),
    { errorType: 2 },
  ],
  [
    'keeps the world waiting by asking for half a million accounts',
    async ({ as }) => (await as('Zigzag')).ask('account.get', { accountIds: [...Array(500_000).keys()] }),
    { errorType: 2 },
  ],
  [
    'slows the world down with sessions that nobody uses',
    async ({ realm, stranger }) => {
      const isGone = { silence: () => 1 } as Pipe; // half of them have had a line
      // These sessions get a pipe that can do nothing but report its silence; those of the next
      // loop never get one. With the bystander and the stranger that makes 20,002 sessions, of
      // which 10,001 may be left at the end.
      for (let sessions = 0; sessions < 10_000; sessions++) realm.sessions.open().pipe = isGone;
      for (let sessions = 0; sessions < 10_000; sessions++) realm.sessions.open();
      await stranger(); // those who want to play still come in
      return [...realm.sessions.all()];
    },
    { length: 10_001 },
  ],
  [
    'slows the world down with pages that are never closed',
    async ({ realm, as }) => {
      const zigzag = await as('Zigzag');
      // The same subscription 200 times, each signed for a page of its own, so that they count as
      // different ones. The session may keep 100 of them.
      const pages = Array.from({ length: 200 }, (_, page) =>
        zigzag.sign('account.change.consent.subscribe', { a: 1 }, page),
      );
      zigzag.send(...pages);
      // Waits for the answer to the last packet, so that the topics are not counted while the
      // realm is still working through the batch.
      await zigzag.answerTo(pages[199] as ClientPacket);
      return realm.sessions.ofPlayer(zigzag.player).map(({ topics }) => topics.size);
    },
    [100],
  ],
  [
    'keeps the world waiting with a form of a million fields',
    async ({ port }) => {
      // The repeated piece is nine bytes long, a boundary line and two empty lines, so 45,000,000
      // bytes hold exactly 5,000,000 of them. As the division leaves no rest, the closing boundary
      // follows a whole piece.
      const body = Buffer.concat([Buffer.alloc(45_000_000, '--b\r\n\r\n\r\n'), Buffer.from('--b--')]);
      const headers = { 'content-type': 'multipart/form-data; boundary=b' };
      return fetch(`http://127.0.0.1:${port}/videoupload`, { method: 'POST', headers, body });
    },
    { status: 400 },
  ],
  [
    'keeps the world waiting with words that look like a thousand addresses',
    async ({ as }) => publish(await as('Zigzag'), 'x(at)'.repeat(4000)),
    { post: {} },
  ],
  [
    'buries in posts what all others write',
    async ({ as }) => {
      const zigzag = await as('Zigzag');
      // The clock is not moved between the posts, so all of them fall into a short time. A hundred
      // are sent, and the one after them must be refused.
      for (let posts = 0; posts < 100; posts++) await publish(zigzag, 'Me!');
      return publish(zigzag, 'Me!');
    },
    { errorText: text(5951) },
  ],
  [
    'keeps the world waiting with words that look like the markup of guides',
    async ({ realm, as }) => {
      const zigzag = await as('Zigzag');
      for (let posts = 0; posts < 50; posts++) {
        realm.clock.ahead += 60_000; // nobody can write so much at once
        await publish(zigzag, `nofilter=${'<'.repeat(19_000)}`);
      }
      // Reading the wall belongs to the attempt: the 50 posts hold 950,000 opening brackets, and
      // showing them must be as quick as taking them in.
      return zigzag.ask('walls.disco.view', { index: 0, amount: 5, hashTag: null, reload: true });
    },
    { sections: expect.any(Array) as unknown },
  ],
  [
    'finds out who goes to which school where friends are found by what they like',
    async ({ as }) => {
      const zigzag = await as('Zigzag');
      const place = { schoolId: 1, schoolGrade: 5, schoolClass: 2 };
      return [
        await zigzag.ask('friendfinder.save', { ...place, firstName: 'Signe' }),
        await zigzag.ask('friendfinder.search2', { ...place, index: 0, amount: 15 }),
      ];
    },
    [{ isCustom: true }, { isCustom: true }],
  ],
  [
    'finds out how old somebody is by who has said yes for them',
    async ({ as, realm }) => {
      // The account id is called `a` because the subscription takes it under that name.
      const [zigzag, { player: a }] = [await as('Zigzag'), await as('Ginger Moth')];
      await zigzag.ask('account.change.consent.subscribe', { a });
      realm.act((turn) => changeConsent(turn, a, { type: ConsentType.PARENT_CONSENT_EMAIL }));
      // The envelope `_` is taken off, and only the names of the other fields are compared. Arrays
      // have to agree in length, so a push that also told the type of consent would fail here.
      const { _, ...told } = await zigzag.until(() => zigzag.received.find(({ _ }) => _.h === 'consent.change'));
      return Object.keys(told);
    },
    ['a', 'lite'],
  ],
];

/**
 * Defined after the table that uses it, which works because the attempts run only once the whole
 * module has been loaded.
 */
const publish = (client: TestClient, words: string) =>
  client.ask('walls.post.publish', {
    type: 1,
    global: true,
    text: words,
    imageId: null,
    videoId: null,
    wallAccountId: 0,
    contentString: null,
    taggedAccounts: [],
  });

/** In ms. Whoever waits for longer thinks that it is broken; it is a lot, as the machine may be busy. */
const PATIENCE = 4000;

test.each(attempts)('nobody %s', async (_harm, attempt, outcome) => {
  const { realm, port } = await freshRealm();
  // The realm's letters are read from what it writes to the standard output. The spy records each
  // write and keeps it off the screen.
  const console = vi.spyOn(process.stdout, 'write').mockReturnValue(true);
  const world: World = {
    realm,
    port,
    stranger: () => TestClient.connect(port),
    as: (name) => TestClient.play(port, name),
    letters: () => console.mock.calls.map(String),
  };
  // Logs in before the clock starts, so that only the attempt and the bystander's question after
  // it are timed.
  const bystander = await world.as('Teal Fox');
  const begun = performance.now();
  expect(await attempt(world)).toMatchObject(outcome as object);
  expect(await bystander.ask('account.levelup.request', {})).toMatchObject({ level: 12 });
  expect(performance.now() - begun).toBeLessThan(PATIENCE);
});
