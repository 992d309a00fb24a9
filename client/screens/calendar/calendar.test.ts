/*
 * Plays the calendar through from the request to the opened door, against a fake socket whose
 * answers each test gives by hand. The helpers build a calendar, open it, press in it and count
 * the claims that were sent. Time is moved on by hand as well, since both the day and the guard
 * against double presses depend on it.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { Calendar } from '../../../contract/calendar.ts';
import { ThingType } from '../../../contract/market.ts';
import type { ClientData } from '../../players/accounts/ClientData.ts';
import dialog from '../../framework/dialogs/SimpleTextOverlay.overlayTemplate.fjor?raw';
import { $, $new } from '../../framework/dom/ElementSet.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../framework/testing/useTemplates.ts';
import { EventUtil } from '../../framework/util/EventUtil.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { logIn } from '../../testing/logIn.ts';
import reward from '../billing/reward/Reward.overlayTemplate.fjor?raw';
import { addThingKind } from '../../players/market/kinds.ts';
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
/**
 * The order matters: the request has to be out before it can be answered, and the answer is what
 * builds the overlay.
 */
const open = (c: Calendar, ccp: number[] = []) => {
  openCalendar(vi.fn());
  FakeSocket.last.answer('calendar.getActiveCalendar', { c, ccp });
};
const press = (selector: string) => {
  // Time passes first, so that this press isn't taken for the second half of a double one.
  vi.advanceTimersByTime(600);
  $(selector).trigger('click');
  vi.advanceTimersByTime(10);
};
const claims = () => FakeSocket.last.names().filter((name) => name === 'calendar.claimPrizes').length;
/**
 * Relies on exactly one page being without `away`.
 */
const shownPage = () => $('.page-container:not(.away)').attr('id');

beforeEach(async () => {
  player = await logIn();
  // The alert about an opened door and the list of prizes are made from these.
  useTemplates(dialog + reward);
});

it('opens once, however often it is pressed on a slow line', () => {
  // Still unanswered when `open` asks again on the same page, so that second call returns without
  // a request.
  openCalendar(vi.fn());
  open(calendar());
  expect(FakeSocket.last.names().filter((name) => name === 'calendar.getActiveCalendar')).toHaveLength(1);
});

it('opens at today, and turns its pages to both ends', () => {
  open(calendar());
  // Day 4 maps to the page with id 2, which is at index 1.
  expect(shownPage()).toBe('page-1');
  press('#nextbtn');
  expect(shownPage()).toBe('page-1');
  press('#prevbtn');
  press('#prevbtn');
  expect(shownPage()).toBe('page-0');
});

it('opens doors up to today once each, and those of the future never', () => {
  open(calendar(), [1]);
  // Day 5 is still to come and day 1 was claimed before, so neither press may reach the server.
  press('#touch-5');
  press('#touch-1');
  expect(claims()).toBe(0);
  press('#touch-4');
  // Triggered directly, just 10 ms after the press above, where `press` would have let 600 ms go
  // by.
  $('#touch-4').trigger('click'); // a double press
  expect(claims()).toBe(1);
  expect(FakeSocket.last.packet('calendar.claimPrizes')).toMatchObject({ dayClicked: '4', calendarId: 202_703 });
  FakeSocket.last.answer('calendar.claimPrizes', { diamondsAmount: 60, treatsAmount: 2 });
  // 60 diamonds on top of 100, and 2 treats on top of 5.
  expect([player.getCurrency(), player.getTreatsAvailable()]).toEqual([160, 7]);
  press('#touch-4');
  expect(claims()).toBe(1);
});

it('things behind a door are kept where they belong, and listed with all else', async () => {
  // Both handlers write into one list, which shows their order across the kinds.
  const happened: string[] = [];
  for (const type of [ThingType.CLOTHES, ThingType.FURNITURE, ThingType.FENBY]) {
    addThingKind({
      type,
      owns: () => false,
      paint: (id) => $new('i', `thing${type}-${id}`),
      receive: () => void happened.push(`kept ${type}`),
      fly: () => void happened.push(`flew ${type}`),
    });
  }
  vi.spyOn(EventUtil, 'clickSpam').mockReturnValue(false);
  open(calendar());
  press('#touch-4');
  const [avatarItems, fenbys, roomItems] = [[{ aiid: 12 }, { aiid: 13 }], [{ petTypeId: 5 }], [{ b: 99 }]];
  FakeSocket.last.answer('calendar.claimPrizes', { avatarItems, fenbys, roomItems });
  // Each thing is kept singly, but each kind flies once: two clothes give two entries "kept 1" and
  // one "flew 1".
  expect(happened).toEqual(['kept 1', 'kept 1', 'flew 1', 'kept 3', 'flew 3', 'kept 2', 'flew 2']);
  const listed = () => [...$('.reward-things i')].map((thing) => thing.className);
  // The list appears some time after the answer, so it has to be waited for.
  await vi.waitFor(() => expect(listed()).toEqual(['thing1-12', 'thing1-13', 'thing3-5', 'thing2-99']));
  // Things alone, without any currency, are enough to mark the door.
  expect($('#touch-4').hasClass('alreadyClaimed')).toBe(true);
});

it('what was behind a door counts even if the player has left the page by then', () => {
  vi.spyOn(EventUtil, 'clickSpam').mockReturnValue(false);
  open(calendar());
  press('#touch-4');
  // The page goes between claim and answer. The prize still arrives because the claim was sent
  // through the global page.
  pavrin.getPage().doUnload();
  FakeSocket.last.answer('calendar.claimPrizes', { sapphiresAmount: 3 });
  expect(player.getSapphires()).toBe(13);
});
