/*
 * Drives the main menu with clicks, socket packets and a clock moved by hand, and reads the
 * outcome from the DOM, the navigation spy and the controller in the menu's slot. Before each test
 * a player is logged in, the menu's markup is placed in the frame and the controller is started on
 * it, with the own wall as current page. The slots, the overlays and localStorage are shared
 * between tests, so they are emptied around each one. A test that presses twice in a row has to
 * let the cloud finish its movement in between.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { type LevelRewardRecord, LevelRewardType } from '../../../contract/accounts.ts';
import { MainMenuPage } from '../../../contract/codes/chat.ts';
import { DimmingMode } from '../../../contract/codes/interface.ts';
import { LevelRewardId } from '../../../contract/codes/levelRewards.ts';
import { AccountDataStore } from '../../players/accounts/AccountDataStore.ts';
import { pageMenu } from '../../framework/bars.ts';
import { $, $new } from '../../framework/dom/ElementSet.ts';
import menu from '../../framework/mainmenu.fjor?raw';
import { CenteredOverlay } from '../../framework/overlays/CenteredOverlay.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../framework/testing/useTemplates.ts';
import dialog from '../../framework/dialogs/SimpleTextOverlay.overlayTemplate.fjor?raw';
import { EventUtil } from '../../framework/util/EventUtil.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { shop } from '../shop/slot.ts';
import { logIn } from '../../testing/logIn.ts';
import { accountRecord } from '../../testing/records.ts';
import { mainMenu } from './slot.ts';
import { MainMenuController } from './MainMenuController.ts';

/** Nobody has it yet. */
const theEgg: LevelRewardRecord = {
  id: LevelRewardId.REWARD_DAILY_GIFT,
  type: LevelRewardType.FEATURE,
  descriptionLumt: 5034,
  levelUpAcc: 1,
  levelUpLumt: 5234,
  chatMsgLumt: 5434,
  givenAtLevel: 5,
  isEarned: true,
};

const wait = (ms: number) => vi.advanceTimersByTime(ms);
/**
 * The cloud refuses to turn while it moves, which lasts 1000 ms at the longest, so 1100 ms later
 * it surely takes the next press.
 */
const press = (key: string) => {
  $(`.mainmenu-${key}`).trigger('click');
  wait(1100);
};
const navigateTo = vi.fn<typeof pavrin.navigateTo>();
const current = () => mainMenu.current as MainMenuController;

beforeEach(async () => {
  localStorage.clear();
  navigateTo.mockClear();
  await logIn({ calendarIsActive: true, levelRewards: [theEgg] });
  useTemplates(dialog);
  FakeSocket.last.answer('realmData.get', { video: true });
  vi.spyOn(pavrin, 'navigateTo').mockImplementation(navigateTo);
  $('#pavrin_content').append($new('div').attr('id', 'flyingStuff'));
  $('#frame').html(menu);
  MainMenuController.init(() => undefined);
  current().setPage(MainMenuPage.WALLM);
  // Vitest runs the returned function after each test; an overlay or a filled slot that stayed
  // behind would reach into the next one.
  return () => {
    OverlayController.get().closeAll();
    mainMenu.current = pageMenu.current = shop.current = undefined;
  };
});

describe('the menu', () => {
  it('opens with the first press, goes with the second, and remembers where', () => {
    press('wallm');
    expect([current().isMenuOpen(), navigateTo.mock.calls]).toEqual([true, []]);
    // No time passes between these two clicks, unlike with `press`, so the second one meets a menu
    // that has just been left.
    $('.mainmenu-wallf').trigger('click');
    $('.mainmenu-wallf').trigger('click'); // a double press goes once
    wait(1100);
    expect([current().isMenuOpen(), navigateTo.mock.calls]).toEqual([false, [['/walls/wallg.fjor']]]);
    expect(localStorage.getItem(RealmUtil.get().getLocalStorageKey('lastVisitedPage', 1))).toBe('/walls/wallg.fjor');
  });

  it('closes for a press beside it', () => {
    press('wallm');
    // The cloud has come to rest within `press`; while moving it would refuse to close.
    $('#contentarea').trigger('click');
    expect(current().isMenuOpen()).toBe(false);
  });

  it('offers no page that nobody has built', () => {
    press('wallm');
    // The menu is open by now, so only the missing page can keep this press from navigating.
    press('shop');
    expect(navigateTo).not.toHaveBeenCalled();
  });

  it('carries the name of whose wall is visited, as text, while it is closed', () => {
    const account = AccountDataStore.get().createAccount(accountRecord(7, { name: '<b>Noah</b>' }));
    // Null stands for a hidden tag, which keeps it apart from a tag that is shown with no text.
    const name = () => ($('.mainmenu-nametag').hasClass('hidden') ? null : $('.mainmenu-nametag').text());
    current().setOtherMyWall(account, true);
    // Were the name put in as HTML, the tags would vanish and the text would be only "Noah".
    expect(name()).toBe('<b>Noah</b>');
    press('wallm');
    expect(name()).toBeNull();
    $('#contentarea').trigger('click');
    wait(800);
    expect(name()).toBe('<b>Noah</b>');
    current().resetOtherMyWall();
    expect([name(), current().getOtherWallIsSet()]).toEqual([null, false]);
  });

  // 'no list' can't be parsed and '{}' is no array, so both count as an empty list. '[2]' is a
  // proper list, but it names another account, so this player is still warned.
  it.each(['', 'no list', '{}', '[2]'])('warns once of a full basket, where "%s" was stored', (stored) => {
    localStorage.setItem('warnshoppingbag', stored);
    shop.current = { purchaseBoxContainsItems: () => true };
    current().setPage(MainMenuPage.SHOP);
    press('wallm');
    // The first press opens the menu, and the second would leave the shop; the warning comes up in
    // place of the navigation.
    press('wallm');
    expect([navigateTo.mock.calls.length, OverlayController.get().getLength()]).toEqual([0, 1]);
    OverlayController.get().closeAll();
    // The account has been added to the stored list, so the same two presses now get through,
    // though the basket is still full.
    press('wallm');
    press('wallm');
    expect(navigateTo).toHaveBeenCalledOnce();
  });
});

it('what is won flies into the menu, which then makes room again, and comes back with the page', () => {
  const overlay = new CenteredOverlay($new('div'), DimmingMode.ALL);
  overlay.open();
  expect(current().isFadedOut()).toBe(true);
  // The overlay is still open here: the flight alone brings the menu back into view.
  current().flyCoatHanger();
  expect([current().isFadedOut(), $('.mainmenu-flight').length]).toEqual([false, 1]);
  // After 3000 ms the flying element is gone and the menu has faded out again, because the overlay
  // still lies over the page.
  wait(3000);
  expect([current().isFadedOut(), $('.mainmenu-flight').length]).toEqual([true, 0]);
  overlay.closeOnlyThis();
  wait(1000);
  expect(current().isFadedOut()).toBe(false);
});

it('the calendar waits in the place of the egg until there is none, and for no level', () => {
  const egg = () => $('.mainmenu-egg');
  // A press that counts as click spam is dropped, which would leave the calendar unasked for.
  vi.spyOn(EventUtil, 'clickSpam').mockReturnValue(false);
  // No egg waits, but the login said that a calendar is active, so the button stays and changes
  // its class.
  current().setEggVisible(false);
  expect([egg().hasClass('hidden'), egg().hasClass('calendarActive')]).toEqual([false, true]);
  expect(egg().hasClass('levelreward-locked')).toBe(false);
  egg().trigger('click');
  // An empty answer means that there is no calendar left, and only then does the button hide.
  FakeSocket.last.answer('calendar.getActiveCalendar', {});
  expect([egg().hasClass('hidden'), egg().hasClass('calendarActive')]).toEqual([true, false]);
});

it('the room chat counts what nobody has seen, anew each time that it comes', () => {
  const update = (fields: object) => FakeSocket.last.push('room.chat.mainmenu.update', fields);
  const counter = () => $('.mainmenu-roomChatBtn .unseenCounter:not(.hidden)').text();
  update({ id: 42, g: 4 });
  expect([$('.mainmenu-roomChatBtn-guests').text(), counter()]).toEqual(['4', '']);
  update({ id: 42, g: 5, i: true });
  // The same packet twice counts twice: each one with `i` adds one, whatever its other fields say.
  // The first update had no `i` and left the counter hidden.
  update({ id: 42, g: 5, i: true });
  expect(counter()).toBe('2');
  // Removing the button drops the count of 2, so the next room starts without a number, and the
  // press below goes to room 43, not 42.
  update({ removeBtn: true });
  update({ id: 43, g: 1 });
  expect(counter()).toBe('');
  $('.mainmenu-roomChatBtn').trigger('click');
  expect(navigateTo).toHaveBeenCalledWith('/rooms/room.fjor&rid=43');
});
