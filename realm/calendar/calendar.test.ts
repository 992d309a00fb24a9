/*
 * Opens calendar doors through a test client on fixed days of March 2027. One test covers which
 * doors open and how often, the other the things that stay with the player.
 */
import { expect, test } from 'vitest';
import { text } from '../framework/text.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { TestClient } from '../testing/TestClient.ts';

test('today’s door and earlier ones open once, later ones stay shut', async () => {
  const { port, realm } = await freshRealm();
  // Months count from 0, so this is noon on 14 March: door 14 is today's and 15 tomorrow's.
  realm.clock.ahead = Date.UTC(2027, 2, 14, 12) - Date.now();
  const fox = await TestClient.play(port);
  const { c, ccp } = await fox.ask('calendar.getActiveCalendar', {});
  expect([c?.calendarId, Object.keys(c?.dayToPageMap ?? {}).length, ccp]).toEqual([202703, 31, []]);
  const sapphires = () => realm.store.numbers('select sapphires from accounts where id = ?', fox.player)[0] ?? 0;
  const had = sapphires();
  const open = (dayClicked: string) => fox.ask('calendar.claimPrizes', { dayClicked, calendarId: 202703 });
  expect(await open('14')).toEqual({ sapphiresAmount: 1 });
  // Opened already, too early, or no door at all: the answer is empty, not an error.
  for (const day of ['14', '15', '0', '7.5', 'x', '']) expect(await open(day)).toEqual({});
  expect(await open('7')).toEqual({ sapphiresAmount: 1 });
  expect(sapphires() - had).toBe(2);
  expect((await fox.ask('calendar.getActiveCalendar', {})).ccp).toEqual([7, 14]);
  // Eighteen days after 14 March is 1 April, so the calendar from March has ended.
  realm.clock.ahead += 18 * 86_400_000;
  expect(await open('13')).toMatchObject({ errorText: text(6263) });
});

test('behind some doors lies something to keep, that no shop has and the player neither', async () => {
  const { port, realm } = await freshRealm();
  realm.clock.ahead = Date.UTC(2027, 2, 30, 12) - Date.now();
  const fox = await TestClient.play(port);
  const open = (dayClicked: string) => fox.ask('calendar.claimPrizes', { dayClicked, calendarId: 202703 });
  const { avatarItems: [clothing] = [] } = await open('4');
  const { roomItems: [furniture] = [] } = await open('10');
  const { fenbys: [fenby] = [] } = await open('23');
  expect((await fox.ask('dressup.items.get', {})).wItems).toContainEqual(clothing);
  expect((await fox.ask('rooms.get', {})).ri.map(({ a }) => a)).toContain(furniture?.a);
  const { pets } = await fox.ask('pets.get.all', { accountId: fox.player });
  // Exactly one pet of this kind: she had none before the door opened.
  expect(pets.filter(({ petTypeId }) => petTypeId === fenby?.petTypeId)).toEqual([fenby]);
});
