/*
 * Runs sign-up against a fresh realm, mostly through clients that connect to its port, so that
 * what counts is what a client gets back. The first test follows one form into avatar, interests,
 * wardrobe and auto-login, and the second asks judgeName directly. The last two cover a parent's
 * consent by letter and the question whether a child's age counts as minor in a country.
 */
import { expect, test, vi } from 'vitest';
import { readAvatarString } from '../../contract/avatarString.ts';
import { AvatarItemCategory } from '../../contract/codes/items.ts';
import type { Request } from '../../contract/messages.ts';
import { text } from '../framework/text.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { answerLetter } from '../testing/answerLetter.ts';
import { TestClient } from '../testing/TestClient.ts';
import { judgeName } from './judgeName.ts';

const SHOES = 54;
const JEANS = 48;
const STAR_TEE = 39;
const BOYS_TOP = 95;

/**
 * The top for boys doesn't go with this gender, and the second interest carries markup. Both are
 * there to be dropped on the way in.
 */
const form: Request<'account.create.submit'> = {
  name: 'Mira Moon',
  password: 'paperkite7',
  gender: 1,
  aiids: [15, STAR_TEE, BOYS_TOP, JEANS, SHOES],
  poseId: 3,
  consentResult: { consentType: 1, age: 11, underage: true, countryCode: 'GB', interests: ['Kites', '<b>Kites</b>'] },
};

test('a newcomer comes in as the preview showed them, once, and is shown around', async () => {
  const { port } = await freshRealm();
  const [mira, other] = [await TestClient.connect(port), await TestClient.connect(port)];
  const { clientData, autologinKey } = await mira.ask('account.create.submit', form);
  expect(clientData).toMatchObject({ account: { name: 'Mira Moon', lite: 1 }, currency: 2000, a: 11, bts: 0 });
  const { avatarString } = JSON.parse(clientData.account.avatar) as { avatarString: string };
  const { itemIds } = readAvatarString(avatarString);
  // Five ids were sent and 95 is left out, which leaves four; newcomersAvatar adds the first eyes
  // and the first body on offer, which makes six.
  expect(itemIds).toHaveLength(6); // with eyes and a body, without what boys wear
  expect(itemIds.slice(-3)).toEqual([SHOES, JEANS, STAR_TEE]);
  expect(await mira.ask('newbie.get.pagesseen', {})).toMatchObject({ pageSeenFlags: 0 });
  expect(await mira.ask('interests.get.all', {})).toMatchObject({ accountinterests: ['Kites'] });
  const { wItems } = await mira.ask('dressup.items.get', {});
  expect(wItems.map(({ category }) => category)).toContain(AvatarItemCategory.DRESSES); // where her wardrobe opens

  // Only the case differs from the name just taken, and that must still count as the same name.
  expect(await other.ask('account.create.submit', { ...form, name: 'mira moon' })).toMatchObject({
    nameValidationReasonLumt: 5720,
  });
  expect(await other.ask('landingpage.check', { autologinKey })).toMatchObject({
    clientData: { account: { name: 'Mira Moon' } },
  });
});

test('names that can be real, mislead or hurt are refused, each with its reason', async () => {
  const { realm } = await freshRealm();
  // A pair holds a name and the text id expected for it. Some sit right at a limit: "Call 55 12 34
  // 5" has exactly the 15 characters that are allowed, so it gets as far as the check for seven
  // digits, and "emmajohnson11" is matched only after its digits are cut off.
  const names: [string, number | undefined][] = [
    ['Mira Moon', undefined],
    ['Emma Kite', undefined],
    ['Essex Shell 22', undefined],
    ['teal fox', 5720],
    ['Mr Shit', 5721],
    ['Emma Johnson', 5722],
    ['emmajohnson11', 5722],
    ['Call 55 12 34 5', 5723],
    ['12 Mill Lane', 5723],
    ['M', 5724],
    ['Sixteen letters x', 5725],
    ['Tesku Admin', 5726],
    ['Mira_Moon', 1170],
    ['Mira ', 1185],
    ['Mira  Moon', 1186],
  ];
  expect(names.map(([name]) => [name, judgeName(realm.store, name)])).toEqual(names);
});

test('a parent says yes behind the link of the letter, which works once and is told to no client', async () => {
  const letters = vi.spyOn(process.stdout, 'write').mockReturnValue(true);
  const { port } = await freshRealm();
  const child = await TestClient.connect(port);
  await child.ask('account.create.submit', form);
  await child.ask('account.change.consent', { nct: 1, p: ' papa@post.example ' });
  // The realm writes its letters to standard output here, so the link is taken from the spied
  // calls. This has to happen before mockRestore, which clears them.
  const [link = ''] = /http\S+/.exec(letters.mock.calls.join('')) ?? [];
  letters.mockRestore();
  expect(JSON.stringify(child.received)).not.toContain(link);

  // Programs that read mail open links, too.
  for (const _ of ['scanner', 'parent']) expect(await (await fetch(link)).text()).toContain('May Mira Moon write');
  // Two visits to the page have not changed the consent; only the answer sent next does.
  expect(child.pushes('consent.change')).toEqual([]);
  expect(await answerLetter(link, 'yes')).toContain(text(6241).replace('$NAME$', 'Mira Moon'));
  expect(await child.until(() => child.pushes('consent.change')[0])).toMatchObject({ lite: 0, c: 4 });
  expect(await answerLetter(link, 'no')).toContain(text(6242).slice(0, 20));
});

test.each([
  ['en-US,en;q=0.9', { country: 'US', isMinor: false }],
  ['en-GB', { country: 'GB', isMinor: true }],
  ['en', {}],
])('where the browser speaks %s, who is 14 is %j', async (language, reply) => {
  const { port } = await freshRealm();
  const born = new Date();
  // Fourteen lies between the two limits, so the same birthday gives a minor in GB and none in the
  // US.
  born.setFullYear(born.getFullYear() - 14);
  const address = `http://127.0.0.1:${port}/v1/countries/child-age?dob=${born.toISOString().slice(0, 10)}`;
  const answer = await fetch(address, { headers: { 'accept-language': language } });
  expect(await answer.json()).toEqual(reply);
});
