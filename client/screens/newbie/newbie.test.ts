/*
 * Plays the newbie flow against a fake socket and a clock moved by hand. `start` answers the
 * request for the flags and lets the wait for the guide's picture run out; then a test calls
 * `checkPage` as an opening page would. The results are read from the number of open overlays, the
 * words on the page and the flags last sent. The controller and the slots are shared by the whole
 * module, so `start` puts a new controller in place for each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { NewbieWelcomePage } from '../../../contract/codes/accounts.ts';
import { DimmingMode } from '../../../contract/codes/interface.ts';
import { $, $new } from '../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../framework/testing/useTemplates.ts';
import guide from '../../players/guides/SpecialCharOverlay.overlayTemplate.fjor?raw';
import { friendFinder } from '../friendfinder/slot.ts';
import { logIn } from '../../testing/logIn.ts';
import markup from './Newbie.template.fjor?raw';
import { NewbieFlowController } from './NewbieFlowController.ts';

const { SHOP, WALLG, WALLM } = NewbieWelcomePage;
/**
 * The whole set of flags is sent each time, not just the new bit, so the expected numbers below
 * are sums.
 */
const saved = () => (FakeSocket.last.packet('newbie.set.pagesseen') as { pageSeenFlag?: number }).pageSeenFlag;
const open = () => OverlayController.get().getLength();

/**
 * Closing the first hello starts a timer of 300 ms that looks whether the player is free. One
 * second is enough for that look and for the greeting that follows it.
 */
function closeDialog(): void {
  OverlayController.get().closeTop();
  vi.advanceTimersByTime(1000);
}

function start(pageSeenFlags: number, showFriendFinderValidationPopUp = false): NewbieFlowController {
  const onSuccess = vi.fn();
  NewbieFlowController.init(onSuccess, vi.fn());
  FakeSocket.last.answer('newbie.get.pagesseen', { pageSeenFlags, showFriendFinderValidationPopUp });
  // No picture has to arrive: after 5000 ms the controller's own timer reports success. With flags
  // of -1 success comes at once, and in both cases it may come only once.
  vi.advanceTimersByTime(5000);
  expect(onSuccess).toHaveBeenCalledTimes(1);
  return NewbieFlowController.get();
}

beforeEach(async () => {
  await logIn();
  $('#pavrin_content').append(
    $new('div').html(
      '<div id="flyingStuff"></div><div id="aniventContainer"></div><nav id="mainmenu"><button class="mainmenu-wallm"></button><button class="mainmenu-shop"></button></nav>',
    ),
  );
  // Both sets are needed, as the first hello and the later greetings are built from different
  // templates.
  useTemplates(markup + guide);
});

test('the guide says hello first, and then greets once on each page', () => {
  const controller = start(0);
  controller.checkPage(SHOP);
  // With no flag set, the hello comes before the shop's greeting and only its own bit, 512, is
  // saved.
  expect([open(), saved()]).toEqual([1, 512]);
  closeDialog();
  // After the hello the controller checks the remembered page again: 512 + 16 for the shop is 528.
  // Without vouchers the shop's text is 1353.
  expect([$('.welcome-words').text(), saved()]).toEqual(['[1353]', 528]);
  // While somebody speaks, a page is remembered but neither greeted nor marked, so the flags stay
  // at 528.
  controller.checkPage(WALLG); // back in the browser
  expect([open(), saved()]).toEqual([1, 528]);
  closeDialog();
  controller.checkPage(SHOP);
  expect(open()).toBe(0);
  controller.checkPage(WALLM);
  // The first wall adds bit 1 and shows a scene instead of a dialog, which is why the overlay
  // count stays 0 below.
  expect([$('.welcome-scene').length, saved()]).toEqual([1, 529]);
  controller.checkPage(WALLM); // back in the browser
  expect(open()).toBe(0);
  // Until this call the scene counts as speaking. Afterwards the wall's bit is already set, so the
  // same page gets its second greeting: 529 + 64 = 593.
  controller.removeFirstPage();
  controller.checkPage(WALLM);
  expect([$('.welcome-words').text(), saved()]).toEqual(['[1367]', 593]);
});

test('whoever is in a chat is greeted when they come back from it, on the page where they are then', () => {
  const controller = start(0);
  controller.checkPage(WALLG);
  OverlayController.get().closeTop();
  const chat = OverlayController.get().openOverlay($new('div'), DimmingMode.ALL);
  // The chat dims everything, so each look finds the player busy and starts another wait. The one
  // open overlay is the chat itself.
  vi.advanceTimersByTime(5000);
  expect([open(), saved()]).toEqual([1, 512]);
  // Only changes the page that is remembered. The next look after the chat greets in the shop, 512
  // + 16 = 528, and leaves the other page unmarked.
  controller.checkPage(SHOP); // back in the browser
  OverlayController.get().closeOverlay(chat);
  vi.advanceTimersByTime(1000);
  expect([open(), saved()]).toEqual([1, 528]);
});

test('nobody else is shown around', () => {
  // -1 has every bit set, but the controller compares with the value itself and returns before it
  // looks at single bits.
  start(-1).checkPage(WALLM);
  expect([open(), FakeSocket.last.names().includes('newbie.set.pagesseen')]).toEqual([0, false]);
});

test('in a new school year each page asks for the details until there is an answer, but no guide is interrupted', () => {
  const openFinder = vi.fn();
  friendFinder.current = { open: openFinder };
  // 512 says that the hello is over, so the shop's greeting opens directly and holds the question
  // back.
  const controller = start(512, true);
  controller.checkPage(SHOP); // the guide speaks there
  expect(openFinder).not.toHaveBeenCalled();
  closeDialog();
  // Opening the finder is no answer, so the same page asks twice.
  for (const page of [SHOP, SHOP]) controller.checkPage(page);
  expect(openFinder.mock.calls).toEqual([[{ promptForSchoolUpdate: true }], [{ promptForSchoolUpdate: true }]]);
  controller.setFriendFinderValidationPopUpFalse();
  controller.checkPage(SHOP);
  expect(openFinder).toHaveBeenCalledTimes(2);
  // The slot outlives the test, and a finder left in it could be called by later ones.
  friendFinder.current = undefined;
});

test('birds come until both are caught, the count ends at what the account has, and a tip leads to the menu', () => {
  start(512).checkPage(WALLM);
  const count = () => $('.welcome-count .number').text();
  const birds = () => $('.welcome-bird:not(.claimed)');
  expect(count()).toBe('1994');
  vi.advanceTimersByTime(3100);
  expect(birds().length).toBe(2);
  vi.advanceTimersByTime(30_000); // nobody catches them
  expect(birds().length).toBe(2);
  // The second click hits the same bird and must not count again: 1994 + 3 = 1997. The other bird
  // then brings the count to 2000.
  birds().eq(0).trigger('click').trigger('click');
  vi.advanceTimersByTime(4000);
  expect(count()).toBe('1997');
  birds().eq(0).trigger('click');
  vi.advanceTimersByTime(12_000);
  expect([count(), $('.welcome-words').text(), $('.welcome-tip-words').text()]).toEqual(['2000', '[1356]', '[1357]']);
  // The tip changes while the menu is open and must come back whichever way the menu is closed, by
  // a click beside it or on it.
  for (const beside of ['.welcome-words', '#mainmenu']) {
    $('.mainmenu-wallm').trigger('click');
    vi.advanceTimersByTime(2000);
    expect($('.welcome-tip-words').text()).toBe('[1355]');
    $(beside).trigger('click'); // closes the menu
    vi.advanceTimersByTime(2000);
    expect($('.welcome-tip-words').text()).toBe('[1357]');
  }
  NewbieFlowController.get().removeFirstPage();
  expect([$('.welcome-scene').length, $('#mainmenu').hasClass('newbieFlow')]).toEqual([0, false]);
});
