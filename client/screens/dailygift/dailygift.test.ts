/*
 * Checks the daily egg as a player meets it: picking in the overlay, scores kept from broken-off
 * games, and the requests at log-in. Each case begins logged in, with empty storage, loaded
 * templates and a menu that records its calls; the socket is faked and the clock moved by hand.
 * The overlay cases build their day with today(), without the controller. The last case starts the
 * controller and opens the start page, to see the order of its requests.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { DailyGiftState, Egg } from '../../../contract/dailygift.ts';
import dialogs from '../../framework/dialogs/SimpleTextOverlay.overlayTemplate.fjor?raw';
import { $ } from '../../framework/dom/ElementSet.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../framework/testing/useTemplates.ts';
import type { ClientData } from '../../players/accounts/ClientData.ts';
import { startPageHasOpened } from '../../framework/start/startPage.ts';
import { logIn } from '../../testing/logIn.ts';
import { accountRecord } from '../../testing/records.ts';
import { mainMenu, type MainMenu } from '../mainmenu/slot.ts';
import { DailyGiftController } from './DailyGiftController.ts';
import eggs from './eggs/DailyGift.overlayTemplate.fjor?raw';
import { DailyGiftOverlay } from './eggs/DailyGiftOverlay.ts';
import { EggDay } from './EggDay.ts';
import { saveScore, takeLostScore } from './savedScore.ts';

let player: ClientData;
/**
 * The controller calls nothing else on the menu, so this one method is enough.
 */
const menu = { setEggVisible: vi.fn<MainMenu['setEggVisible']>() };
/**
 * Counts the packets sent, not the presses, because a press that comes too late must send nothing.
 */
const picks = () => FakeSocket.last.names().filter((name) => name === 'dailygift.click.egg').length;
const today = (more: Partial<DailyGiftState> = {}) =>
  new EggDay({ streak_count: 0, week_day: 1, bonus_balance: 0, ...more });
/**
 * The first class is the element's own name and is dropped; what remains is the colour, so
 * "dailyGift-egg blue" gives "blue".
 */
const colours = (name: string) =>
  [...$(`#overlayContainer ${name}`)].map(({ classList }) => [...classList].slice(1).join(''));
const settle = (ms = 2000) => vi.advanceTimersByTime(ms);

beforeEach(async () => {
  localStorage.clear();
  player = await logIn();
  useTemplates(eggs + dialogs);
  menu.setEggVisible.mockClear();
  mainMenu.current = menu as unknown as MainMenu;
  // Vitest runs a function returned from beforeEach after the case, which empties the slot again.
  return () => (mainMenu.current = undefined);
});

it('of three eggs one can be had, and whoever closes the dialog first finds the same three', () => {
  const day = today();
  DailyGiftOverlay.open(day);
  settle();
  const offered = colours('.dailyGift-egg');
  // A set drops duplicates, so a size of 3 means three different eggs.
  expect(new Set(offered).size).toBe(3);
  $('#overlayContainer .dailyGift-close').trigger('click');
  settle();
  DailyGiftOverlay.open(day);
  settle();
  expect(colours('.dailyGift-egg')).toEqual(offered);
  $('#overlayContainer .dailyGift-egg').trigger('click'); // all three
  expect(picks()).toBe(1);
  // The page names an egg by colour and the packet by letter. The first of the three presses wins,
  // and with a streak of 0 its egg goes into d1.
  const letters: Record<string, Egg> = { orange: 'a', blue: 'b', red: 'c', green: 'd', peach: 'e' };
  const { egg_jso: row } = FakeSocket.last.packet('dailygift.click.egg') as unknown as { egg_jso: string };
  expect(JSON.parse(row)).toEqual({ d1: letters[offered[0] ?? ''], d2: '', d3: '' });
});

it('the prize counts also for whoever leaves at once, and the third day in a row opens the golden egg', () => {
  DailyGiftOverlay.open(today({ streak_count: 2, egg_jso: '{"d1":"d","d2":"b","d3":""}' }));
  settle();
  $('#overlayContainer .dailyGift-egg').eq(0).trigger('click');
  settle();
  // Weekday 1 with a streak of 2 gives a row over the weekdays 6, 0 and 1.
  expect([...$('.dailyGift-dayName')].map((name) => name.textContent)).toEqual(['[1621]', '[1623]', '[1611]']);
  // The third egg is left out: it was picked from a shuffled offer, so its colour isn't known
  // beforehand.
  expect(colours('.dailyGift-dayEgg').slice(0, 2)).toEqual(['green', 'blue']);
  expect($('.dailyGift-bonusEgg').hasClass('locked')).toBe(false);
  FakeSocket.last.answer('dailygift.click.egg', { t: true, v: 45 });
  // The page goes away before the clock moves on, and the prize must still arrive: 100 and 45 make
  // 145.
  pavrin.getPage().doUnload();
  settle();
  expect(player.getCurrency()).toBe(145);
});

it('what was caught in a broken-off game is paid to nobody but its player, once', async () => {
  saveScore(46);
  player = await logIn({ account: accountRecord(2), currency: 100 });
  expect(takeLostScore()).toBe(0);
  // Scores are kept per account. This 8 lies beside the 46 of the other player, and taking one
  // leaves the other in place.
  saveScore(8);
  player = await logIn();
  expect([takeLostScore(), takeLostScore()]).toEqual([46, 0]);
  player = await logIn({ account: accountRecord(2) });
  expect(takeLostScore()).toBe(8);
});

it('at log-in a lost score is claimed before anybody counts the games left; a refused one goes off again', () => {
  useTemplates(eggs + dialogs);
  saveScore(46);
  DailyGiftController.init(() => undefined);
  // init only registers the callback; this call runs it and so sets off the requests.
  startPageHasOpened();
  settle(0);
  const asked = FakeSocket.last.names().filter((name) => name.startsWith('dailygift.'));
  // The claim goes first because it can change the number of games that the state reports.
  expect(asked).toEqual(['dailygift.claim.game.prize', 'dailygift.get.state']);
  expect(player.getCurrency()).toBe(146);
  FakeSocket.last.answer('dailygift.claim.game.prize', { errorType: 1, isCustom: false });
  expect(player.getCurrency()).toBe(100);
  FakeSocket.last.answer('dailygift.get.state', { no_gift: true });
  expect(menu.setEggVisible).toHaveBeenLastCalledWith(false);
});
