import { beforeEach, expect, it, vi } from 'vitest';
import type { Calendar } from '../../../contract/calendar.ts';
import type { ClientData } from '../../players/accounts/ClientData.ts';
import dialog from '../../framework/dialogs/SimpleTextOverlay.overlayTemplate.fjor?raw';
import { $ } from '../../framework/dom/ElementSet.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../framework/testing/useTemplates.ts';
import { EventUtil } from '../../framework/util/EventUtil.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { logIn } from '../../testing/logIn.ts';
import { openCalendar } from './openCalendar.ts';

const DAY = 86_400;
let player: ClientData;

/** Two pages with three doors each; day 4 is today. */
const calendar = (daysAgo = 3.5): Calendar => ({
  calendarId: 202_703,
  calendarStartTs: RealmUtil.get().getServerTimeSecs() - daysAgo * DAY,
  calendarPages: [1, 2].map((pageId) => ({ pageId, daysPerPage: 3, assetKeySmall: 's', assetKeyBig: `b${pageId}` })),
  dayToPageMap: { 1: 1, 2: 1, 3: 1, 4: 2, 5: 2, 6: 2 },
});
const open = (c: Calendar, ccp: number[] = []) => {
  openCalendar(vi.fn());
  FakeSocket.last.answer('calendar.getActiveCalendar', { c, ccp });
};
const press = (selector: string) => {
  vi.advanceTimersByTime(600);
  $(selector).trigger('click');
  vi.advanceTimersByTime(10);
};
const claims = () => FakeSocket.last.names().filter((name) => name === 'calendar.claimPrizes').length;
const shownPage = () => $('.page-container:not(.away)').attr('id');

beforeEach(async () => {
  player = await logIn();
  useTemplates(dialog);
});

it('opens once, however often it is pressed on a slow line', () => {
  openCalendar(vi.fn());
  open(calendar());
  expect(FakeSocket.last.names().filter((name) => name === 'calendar.getActiveCalendar')).toHaveLength(1);
});

it('opens at today, and turns its pages to both ends', () => {
  open(calendar());
  expect(shownPage()).toBe('page-1');
  press('#nextbtn');
  expect(shownPage()).toBe('page-1');
  press('#prevbtn');
  press('#prevbtn');
  expect(shownPage()).toBe('page-0');
});

it('opens doors up to today once each, and those of the future never', () => {
  open(calendar(), [1]);
  press('#touch-5');
  press('#touch-1');
  expect(claims()).toBe(0);
  press('#touch-4');
  $('#touch-4').trigger('click'); // a double press
  expect(claims()).toBe(1);
  expect(FakeSocket.last.packet('calendar.claimPrizes')).toMatchObject({ dayClicked: '4', calendarId: 202_703 });
  FakeSocket.last.answer('calendar.claimPrizes', { diamondsAmount: 60, treatsAmount: 2 });
  expect([player.getCurrency(), player.getTreatsAvailable()]).toEqual([160, 7]);
  press('#touch-4');
  expect(claims()).toBe(1);
});

it('what was behind a door counts even if the player has left the page by then', () => {
  vi.spyOn(EventUtil, 'clickSpam').mockReturnValue(false);
  open(calendar());
  press('#touch-4');
  pavrin.getPage().doUnload();
  FakeSocket.last.answer('calendar.claimPrizes', { sapphiresAmount: 3 });
  expect(player.getSapphires()).toBe(13);
});
