import { expect, test } from 'vitest';
import { ConsentType } from '../contract/codes/accounts.ts';
import { changeConsent } from './consent/consents.ts';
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
}

/** What nobody can do, how somebody tries it, and what comes of that. Whoever plays beside them must not notice. */
const attempts: [harm: string, attempt: (world: World) => Promise<unknown>, outcome: unknown][] = [
  [
    'fills all memory with a list from before its beginning',
    async ({ as }) =>
      (await as('Zigzag')).ask('media.browse.videos', { rowSize: 3, index: -(2 ** 52), amount: 2 ** 53 - 1 }),
    { errorType: 2 },
  ],
  [
    'keeps the world waiting with words that look like a thousand addresses',
    async ({ as }) => publish(await as('Zigzag'), 'x(at)'.repeat(4000)),
    { post: {} },
  ],
  [
    'keeps the world waiting with words that look like the markup of guides',
    async ({ as }) => {
      const zigzag = await as('Zigzag');
      for (let posts = 0; posts < 50; posts++) await publish(zigzag, `nofilter=${'<'.repeat(19_000)}`);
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
      const [zigzag, { player: a }] = [await as('Zigzag'), await as('Ginger Moth')];
      await zigzag.ask('account.change.consent.subscribe', { a });
      realm.act((turn) => changeConsent(turn, a, { type: ConsentType.PARENT_CONSENT_EMAIL }));
      const { _, ...told } = await zigzag.until(() => zigzag.received.find(({ _ }) => _.h === 'consent.change'));
      return Object.keys(told);
    },
    ['a', 'lite'],
  ],
];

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
  const as = (name: string) => TestClient.play(port, name);
  const bystander = await as('Teal Fox');
  const begun = performance.now();
  expect(await attempt({ realm, port, as, stranger: () => TestClient.connect(port) })).toMatchObject(outcome as object);
  expect(await bystander.ask('account.levelup.request', {})).toMatchObject({ level: 12 });
  expect(performance.now() - begun).toBeLessThan(PATIENCE);
});
