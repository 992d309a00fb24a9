/*
 * Plays the friend finder through real connections: saving, searching, reminding, confirming,
 * asking for friendship and reporting a missing school. Most tests rest on what `goToSchool` has
 * spread over the first four schools, where class 5 B (grade 5, number 2) has the most pupils.
 * Days pass by putting the clock of the realm ahead, and rows that no client could bring about are
 * written straight into the store.
 */
import { expect, test } from 'vitest';
import { NotificationType } from '../../contract/codes/chat.ts';
import type { PupilRecord } from '../../contract/friendfinder.ts';
import { text } from '../framework/text.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { TestClient } from '../testing/TestClient.ts';

/**
 * In milliseconds, as the clock of the realm is put ahead in these.
 */
const DAY = 86_400_000;
const inSchools = { hasInterests: false };
const names = (results: PupilRecord[]) => results.map(({ account }) => account.name);

/** Logs in as the client does, and asks what it asks first once it listens. */
async function arrive(port: number, name?: string) {
  const client = await TestClient.play(port, name);
  // The fields of the first answer stand beside the client, so that a test can take
  // `showFriendFinderValidationPopUp` from there.
  return { client, ...(await client.ask('newbie.get.pagesseen', {})) };
}

test('the first details bring two sapphires and tell the class; then friends find each other', async () => {
  const { port } = await freshRealm({}, inSchools);
  const { client: fox } = await arrive(port);
  // Nothing is saved yet, so there is no `data`.
  expect(await fox.ask('friendfinder.load', {})).toEqual({ showIncentivize: true });
  // Capital letters make no difference to the search.
  const { schools } = await fox.ask('friendfinder.find.schools', { searchString: 'SPO' });
  expect(schools.map(({ name }) => name)).toEqual(['Spool Hill School', 'Spool Street School', 'Spoolbridge School']);

  // Grade 5 and number 2 are shown as 5 B.
  const place = { schoolId: schools[0]?.id ?? 0, schoolGrade: 5, schoolClass: 2 };
  const search = { ...place, index: 0, amount: 15 };
  await fox.ask('friendfinder.save', { ...place, firstName: ' Signe ' });
  const { results, total } = await fox.ask('friendfinder.search2', search);
  // The realm's players are dealt out to four schools in turn, and the first three rounds go to 5
  // B, the fourth to 5 A. Each of these schools thus has three classmates, who come before all
  // others.
  expect(results.map(({ details, classHit }) => [details, classHit]).slice(0, 4)).toEqual([
    ['5 B', true],
    ['5 B', true],
    ['5 B', true],
    ['5 A', false],
  ]);
  // All pupils found fit on the one page of 15.
  expect(total).toBe(results.length);

  const classmate = await TestClient.play(port, names(results)[0]);
  // The classmate searches the same class, so the fox can turn up there only through the details
  // just saved.
  const seeFox = async () => names((await classmate.ask('friendfinder.search2', search)).results).includes('Teal Fox');
  // Saving again must bring neither a second reward nor a second notification: the lists below
  // hold one of each.
  await fox.ask('friendfinder.save', { ...place, firstName: 'Signe' });
  expect(fox.pushes('receive.currency')).toMatchObject([{ amount: 2, sapphires: true }]);
  const { notifications } = await classmate.ask('notifications.get', { index: 0, amount: 5 });
  const ofFinder = notifications.filter(({ type }) => type === NotificationType.FRIENDFINDER_NEW_MATCH);
  expect(ofFinder.map(({ text }) => text)).toEqual(['Teal Fox goes to your school.']);
  expect(await seeFox()).toBe(true);

  // It is the fox who blocks, yet the classmate no longer finds the fox: a block works in both
  // directions.
  await fox.ask('friendship.account.block', { accountId: classmate.player });
  expect(await seeFox()).toBe(false);
  await fox.ask('friendfinder.delete', {});
  expect(await fox.ask('friendfinder.load', {})).toEqual({ showIncentivize: false }); // nothing more is promised
});

test('at a school of others players have a name and a figure, and nobody reads one school after the other', async () => {
  const { port, realm } = await freshRealm({}, inSchools);
  const fox = await TestClient.play(port);
  const look = async (schoolId: number, schoolGrade: number) => {
    const place = { schoolId, schoolGrade, schoolClass: 2 };
    return (await fox.ask('friendfinder.search2', { ...place, index: 0, amount: 100 })).results;
  };
  // Looks at one school from two grades and says whether it tells anything about its pupils. At
  // the player's own school classmates come first, so the order changes with the grade. At any
  // other school both orders must be the same, or comparing them would show who is in which class.
  const knows = async (school: number) => {
    const [fifth, sixth] = [await look(school, 5), await look(school, 6)];
    expect(fifth.length).toBeGreaterThan(5);
    const isTold = fifth.some(({ firstName, details, classHit }) => firstName || details || classHit);
    expect(names(fifth).join() !== names(sixth).join()).toBe(isTold); // nor does the order tell the class
    return isTold;
  };
  const save = (schoolId: number) =>
    fox.ask('friendfinder.save', { schoolId, schoolGrade: 5, schoolClass: 2, firstName: 'Signe' });

  expect(await knows(1)).toBe(false);
  // Three different schools, one of them saved twice, all go through. Afterwards only the last
  // one, 3, counts as the player's own.
  for (const school of [1, 2, 2, 3]) expect(await save(school)).toEqual({});
  expect([await knows(1), await knows(2), await knows(3)]).toEqual([false, false, true]);
  await fox.ask('friendfinder.delete', {});
  // Deleting the details does not make room for another school: the fourth is refused all the
  // same.
  expect(await save(4)).toMatchObject({ errorText: text(6908) });
  // School 3 is closed again since the details are gone, and the refused save has not opened
  // school 4.
  expect([await knows(3), await knows(4)]).toEqual([false, false]);
  // After 30 days the same save goes through.
  realm.clock.ahead = 30 * DAY;
  expect(await save(4)).toEqual({});
});

test('in Tesku Lite nobody saves a school, nor is found there by what was saved before', async () => {
  const { port, realm } = await freshRealm({}, inSchools);
  const [moth, owl] = [await TestClient.play(port, 'Ginger Moth'), await TestClient.play(port, 'Pocket Owl')];
  // The owl's own details say where to look, so the test does not depend on which school the owl
  // was given. The zeros only satisfy the types.
  const { data: place = { schoolId: 0, schoolGrade: 0, schoolClass: 0 } } = await owl.ask('friendfinder.load', {});
  const { schoolId, schoolGrade, schoolClass } = place;
  // None of the realm's pupils starts with such a first name, so it can only come from the row
  // written below.
  const details = { schoolId, schoolGrade, schoolClass, firstName: '🦊' };
  const find = async (client: TestClient) => {
    const { results } = await client.ask('friendfinder.search2', { ...details, index: 0, amount: 100 });
    return results.map(({ account, firstName }) => [account.name, firstName]);
  };
  expect(await moth.ask('friendfinder.save', details)).toMatchObject({ errorText: text(2926) });
  // Written past the handler, which has just refused the very same details.
  realm.store.run(
    "insert into pupils select id, ?, ?, ?, '🦊', 0 from accounts where name = 'Ginger Moth'",
    schoolId,
    schoolGrade,
    schoolClass,
  );
  // Although the moth's row names this school, the moth sees it as a stranger does, with first
  // names left empty.
  expect(await find(moth)).toContainEqual(['Pocket Owl', '']);
  // The other way round, the first name in the moth's row does not reach the owl.
  expect(await find(owl)).not.toContainEqual(['Ginger Moth', '🦊']);
});

// Each case spoils one field of details that would otherwise be accepted.
test.each([
  ['a school that is not there', { schoolId: 99 }],
  ['a grade that is not there', { schoolGrade: 20 }],
  ['no name', { firstName: ' ' }],
  ['a telephone number', { firstName: 'Signe 12 34 56 78' }],
])('details are not saved with %s', async (_what, wrong) => {
  const { port } = await freshRealm({}, inSchools);
  const { client } = await arrive(port);
  // `wrong` comes last, so that it replaces the good value.
  const details = { schoolId: 1, schoolGrade: 5, schoolClass: 2, firstName: 'Signe', ...wrong };
  expect(await client.ask('friendfinder.save', details)).toMatchObject({ isCustom: true });
  // A refusal must leave nothing behind, not even the fields that were right.
  expect(await client.ask('friendfinder.load', {})).not.toHaveProperty('data');
});

test('who has saved nothing is reminded at later log-ins, once a day, until they decline', async () => {
  const { port, realm } = await freshRealm({}, inSchools);
  // Each call is a new log-in with a new client, so the number is what this one visit has brought.
  // It is taken after a further answer has come in.
  const reminders = async () => {
    const { client } = await arrive(port);
    await client.ask('friendfinder.load', {});
    return client.pushes('show.ff.reminder').length;
  };
  // The first log-in brings no reminder, the second does, and the third falls on the same day.
  expect([await reminders(), await reminders(), await reminders()]).toEqual([0, 1, 0]);
  realm.clock.ahead = DAY;
  expect(await reminders()).toBe(1);
  // This visit takes place on a day that has had its reminder. The next day would bring another
  // one if the player had not declined.
  await (await arrive(port)).client.ask('friendfinder.reminder.dontshow', {});
  realm.clock.ahead = 2 * DAY;
  expect(await reminders()).toBe(0);
});

test('in a new school year the details are asked for until somebody has said yes', async () => {
  const { port, realm } = await freshRealm({}, inSchools);
  const isAsked = async () => (await arrive(port, 'Pocket Owl')).showFriendFinderValidationPopUp;
  expect(await isAsked()).toBe(false);
  // More than a whole year, so that a new school year has begun whatever the date on which the
  // test runs.
  realm.clock.ahead = 366 * DAY;
  // Being asked settles nothing: without a yes the question returns at the next log-in.
  expect([await isAsked(), await isAsked()]).toEqual([true, true]);
  await (await arrive(port, 'Pocket Owl')).client.ask('friendfinder.set.validated', {});
  expect(await isAsked()).toBe(false);
});

test('all who can be asked are asked, and where none of them was there, one comes to answer', async () => {
  const { port, realm } = await freshRealm();
  const fox = await TestClient.play(port);
  const { friendsuggestions } = await fox.ask('interests.friend.suggestions', { index: 0, amount: 3 });
  const [one = 0, other = 0, third = 0] = friendsuggestions.map(({ accountId }) => accountId);
  // Only in a lively realm does `askFound` see to it that somebody comes, so this is on just for
  // the one request.
  realm.isLively = true;
  // Three who can be asked, mixed with what must do no harm: account 1 and the fox, who are
  // refused and passed over, an id with a minus sign, and one that comes twice.
  await fox.ask('friendfinder.send.friend_requests2', { accountIds: [one, 1, fox.player, -other, third, third] });
  realm.isLively = false;
  // Sorted with a comparison of numbers, since the default order is that of text and puts 10
  // before 9.
  expect(realm.store.numbers('select receiver from friend_requests where sender = ?', fox.player)).toEqual(
    [one, other, third].toSorted((low, high) => low - high),
  );
  // One is enough: the other two stay away.
  expect([one, other, third].filter((player) => realm.awake.has(player))).toHaveLength(1);
});

test('a school that is there is not missing', async () => {
  const { port } = await freshRealm({}, inSchools);
  const fox = await TestClient.play(port);
  const report = (schoolname: string) => fox.ask('friendfinder.feedback', { schoolname, otherinfo: '' });
  // An unknown name is taken down and answered with nothing.
  expect(await report('Thimble Road School')).toEqual({});
  // Neither the blank in front nor the small letters hide that this school exists.
  expect(await report(' spool hill school')).toMatchObject({ exists: true });
});
