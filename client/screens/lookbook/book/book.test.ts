/*
 * Drives the look book and the new-look dialog through their real templates, with a fake socket
 * for the realm. The set-up logs a player in with 1000 diamonds, sets the price of a page to 300
 * and puts a stub on `dressUpPage` whose counters live in `pages`. A test presses buttons, looks
 * at the request that went out, answers it by hand and then compares the page, the currency and
 * `pages`. Timers move on only where a test or helper advances them, so the order of pressing,
 * advancing and answering matters.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { writeAvatarString } from '../../../../contract/avatarString.ts';
import { LevelRewardId } from '../../../../contract/codes/levelRewards.ts';
import dialogs from '../../../framework/dialogs/SimpleTextOverlay.overlayTemplate.fjor?raw';
import { $, $new } from '../../../framework/dom/ElementSet.ts';
import { FakeSocket } from '../../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../../framework/testing/useTemplates.ts';
import { EventUtil } from '../../../framework/util/EventUtil.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import { Account } from '../../../players/accounts/Account.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import type { ClientData } from '../../../players/accounts/ClientData.ts';
import { Avatar } from '../../../players/avatars/Avatar.ts';
import { LevelRewardController } from '../../../players/levels/LevelRewardController.ts';
import { logIn } from '../../../testing/logIn.ts';
import { accountRecord } from '../../../testing/records.ts';
import { type DressUpPage, dressUpPage } from '../../shop/slot.ts';
import bookMarkup from './LookBook.template.fjor?raw';
import newLookMarkup from './NewLook.template.fjor?raw';
import { LookBook } from './LookBook.ts';
import { NewLook } from './NewLook.ts';

/**
 * The common part of a refused answer; tests spread it and add the flag that picks the reason.
 */
const refusal = { errorType: 1, isCustom: true };
const avatarString = writeAvatarString({ gender: 1, poseId: 3, itemIds: [902, 903] });
const lookBefore = (bgId: number) => JSON.stringify({ avatarString, bgId });

let clientData: ClientData;
/** All pages of the book, and the free ones. */
let pages: [all: number, free: number];

beforeEach(async () => {
  clientData = await logIn({ currency: 1000 });
  LevelRewardController.get().updateAll(0);
  useTemplates(dialogs + bookMarkup + newLookMarkup);
  vi.spyOn(EventUtil, 'clickSpam').mockReturnValue(false); // time begins anew with each test
  vi.spyOn(RealmUtil.get(), 'getLookbookPrice').mockReturnValue(300);
  // Needs a new array for each test, because the stub below counts up and down in it.
  pages = [3, 1];
  // The stub reads `pages` when it is called, so a test may still assign another array, such as
  // [3, 0], before it opens a dialog.
  dressUpPage.current = {
    getAvailableLookSlots: () => pages[1],
    incrementTotalNumberOfLookBookSlots: () => pages[0]++,
    incrementAvailableLookSlots: () => pages[1]++,
    decrementAvailableLookSlots: () => pages[1]--,
    updateAvatar: vi.fn(),
  } as unknown as DressUpPage;
});

const shown = (selector: string) => $(`#overlayContainer ${selector}`);
/**
 * Clicks and lets a second pass, so that what the click has started can finish. It throws where
 * nothing matches, as a mistyped selector would otherwise go unnoticed. Tests of double presses
 * use `trigger` directly, which leaves no time between the clicks.
 */
function press(selector: string): void {
  const $found = shown(selector);
  if ($found.length === 0) throw new Error(`There is no ${selector}`);
  $found.trigger('click');
  vi.advanceTimersByTime(1000);
}
const count = (name: string) => FakeSocket.last.names().filter((one) => one === name).length;

// The book

const LIST = [{ lookId: -1 }, { lookId: 7, avatar: lookBefore(-3) }, { lookId: -3 }];

function open(
  owner = ClientContext.get().getAccount(),
  list: object[] = [...LIST, { lookId: -2 }],
  onChosen?: () => void,
) {
  // The list is answered by hand after the book has had a second to ask for it; the second advance
  // lets the filled book settle.
  LookBook.open(owner, onChosen);
  vi.advanceTimersByTime(1000);
  FakeSocket.last.answer('lookbook.list.get', { list });
  vi.advanceTimersByTime(1000);
}

// Two looks are shown but there is one button in all: background 36 can be reported, background -3
// can't. The friend's name contains markup, and finding no `b` element proves that it is shown as
// text.
test('others can only report a background that is no picture of ours', () => {
  const friend = new Account(accountRecord(5, { name: '<b>Noah</b>' }));
  open(friend, [...LIST, { lookId: 8, avatar: lookBefore(36) }]);
  expect(FakeSocket.last.packet('lookbook.list.get')).toMatchObject({ account_id: 5, nobackpage: true });
  expect([shown('.lookbook-avatar').length, shown('.lookbook-button-area > *').length]).toEqual([2, 1]);
  expect([shown('.lookbook-report-btn').length, shown('b').length]).toEqual([1, 0]);
});

// The callback must get the look's JSON text unchanged, exactly once, and the book must be gone
// from the overlays.
test('who chooses a look gets it, and what was open below stays', () => {
  const onChosen = vi.fn();
  open(undefined, LIST, onChosen);
  expect(shown('.lookbook-button-area > *').length).toBe(1);
  press('.lookbook-selectbtn');
  expect([onChosen.mock.calls, shown('.lookbook').length]).toEqual([[[lookBefore(-3)]], 0]);
});

// Pressing hides the look before the answer comes. Both refusals bring it back and leave the pages
// at [3, 1], but the one with `look_not_found` adds no second alert. Only the accepted deletion
// frees a page, which gives [3, 2].
test('a look that the realm keeps comes back, and one that it has lost says nothing', () => {
  const alert = vi.spyOn(window, 'alert').mockReturnValue();
  open();
  press('.lookbook-deletebtn');
  expect(shown('.lookbook-avatar').hasClass('hidden')).toBe(true);
  FakeSocket.last.answer('lookbook.delete.look', refusal);
  press('.lookbook-deletebtn');
  FakeSocket.last.answer('lookbook.delete.look', { ...refusal, look_not_found: true });
  expect([shown('.lookbook-avatar').hasClass('hidden'), pages, alert.mock.calls]).toEqual([
    false,
    [3, 1],
    [['[6900]']],
  ]);
  press('.lookbook-deletebtn');
  FakeSocket.last.answer('lookbook.delete.look', {});
  expect([shown('.lookbook-avatar').hasClass('hidden'), pages]).toEqual([true, [3, 2]]);
});

// `clickSpam` is mocked to false, so the single request is not owed to that check. The answer
// arrives with no wardrobe page and must still reach the account's avatar: [902] instead of the
// [902, 903] of the look.
test('who presses twice puts a look on once; it counts even when the wardrobe was left', () => {
  open();
  shown('.look-wear-btn').trigger('click');
  press('.look-wear-btn');
  expect(count('lookbook.wear.look')).toBe(1);
  dressUpPage.current = undefined;
  const worn = writeAvatarString({ gender: 1, poseId: 2, itemIds: [902] });
  FakeSocket.last.answer('lookbook.wear.look', { uiids: [1], avatar: JSON.stringify({ avatarString: worn }) });
  expect(ClientContext.get().getAccount().getAvatar().getItemIds()).toEqual([902]);
});

// One purchase takes 300 of 1000 diamonds and raises both counters, from [3, 1] to [4, 2].
test('a page is paid once, and stands there free before the next one for sale', () => {
  open(undefined, [{ lookId: -1 }, { lookId: -2 }]); // pages further on are not in the document
  shown('.lookbook-buy-button').trigger('click');
  press('.lookbook-buy-button');
  expect(count('lookbook.buy.slots')).toBe(1);
  FakeSocket.last.answer('lookbook.buy.slots', {});
  vi.advanceTimersByTime(1000);
  expect([clientData.getCurrency(), pages]).toEqual([700, [4, 2]]);
  // Reduces each page to its kind: the first class name without its prefix, so the kind has to
  // stay first in the class list.
  const kinds = shown('.lookbook-page').elements.map((page) => page.className.split(' ')[0]?.replace('lookbook-', ''));
  expect(kinds).toEqual(['frontpage', 'innerpage', 'lastpage']);
});

// A new look

function openNewLook(): void {
  // One detached element stands for both figure and book. As it is not in the document,
  // `flyIntoBook` returns at its first check and a saved look starts no flight here.
  const $here = $new('div');
  const outfit = { avatar: Avatar.parseString(avatarString), poseId: 3, uiids: [2, 3], room: undefined };
  NewLook.open({ ...outfit, $figure: $here, $book: $here });
  vi.advanceTimersByTime(1000);
}
const next = (times: number) => {
  for (let n = 0; n < times; n++) press('.lookbook-next-background-button');
};
const isShown = (name: string) => shown(`.lookbook-${name}`).attr('hidden') === undefined;

// One page is free, so nothing is asked and `forcebuy` is false. The refusal ends in an alert and
// must touch neither counters nor currency.
test('two quick presses save once, and a refused look leaves the pages as they are', () => {
  vi.spyOn(window, 'alert').mockReturnValue();
  openNewLook();
  next(1);
  shown('.lookbook-save-button').trigger('click');
  shown('.lookbook-save-button').trigger('click');
  expect(count('lookbook.save.look')).toBe(1);
  expect(FakeSocket.last.packet('lookbook.save.look')).toMatchObject({ uiids: [2, 3], bgId: -25, forcebuy: false });
  FakeSocket.last.answer('lookbook.save.look', { ...refusal, save_invalid_items: true });
  expect([pages, clientData.getCurrency()]).toEqual([[3, 1], 1000]);
});

// In the first row 1000 - 300 leaves 700 and the total grows to 4, while the free count stays 0
// because the new look fills the bought page. In the second `isFree` makes `saveLook` give the 300
// back and leave both counters alone.
test.each([
  ['costs a page', {}, 700, [4, 0]],
  ['costs nothing where another device has made room', { isFree: true }, 1000, [3, 0]],
])('a full book asks whether a page is bought for the look, which %s', (_what, answer, diamonds, left) => {
  pages = [3, 0];
  openNewLook();
  press('.lookbook-save-button');
  expect([count('lookbook.save.look'), shown('.create-look').length]).toEqual([0, 1]);
  // Agreeing to the question is what sends the request; before that the count of saves is 0.
  press('.simpleText-button-right');
  expect(FakeSocket.last.packet('lookbook.save.look')).toMatchObject({ bgId: -1000, forcebuy: true });
  FakeSocket.last.answer('lookbook.save.look', answer);
  expect([clientData.getCurrency(), pages, shown('.create-look').length]).toEqual([diamonds, left, 0]);
});

// Just one reward is missing, so the player meets a locked stretch between open backgrounds: seven
// steps lead into it, five more lead out. These numbers depend on the order of the backgrounds and
// change with it.
test('a locked background can be looked at, and not be saved', () => {
  vi.spyOn(LevelRewardController.get(), 'hasLevelReward').mockImplementation(
    (reward) => reward !== LevelRewardId.REWARD_LOOK_BACKGROUNDS_1,
  );
  openNewLook();
  expect([isShown('prev-background-button'), isShown('save-button')]).toEqual([false, true]);
  next(7);
  expect([isShown('save-button'), isShown('look-bg-lock1'), isShown('look-bg-lock2')]).toEqual([false, true, false]);
  next(5);
  expect([isShown('save-button'), isShown('look-bg-lock1')]).toEqual([true, false]);
});
