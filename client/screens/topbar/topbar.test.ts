/*
 * Tests the bar from outside: each test logs a player in, builds the bar from the real templates
 * and compares the figures in the page with the player's data. `start` does the set-up and must
 * run before the helpers that read the player or the page. Time is moved by hand with `wait`, so
 * counts, flights and delays can be checked at exact moments. Server messages come from a fake
 * socket, and the slots are emptied after each test.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { LevelRewardType } from '../../../contract/accounts.ts';
import { writeLevelRewardBits } from '../../../contract/levelRewardBits.ts';
import type { ClientData } from '../../players/accounts/ClientData.ts';
import { pageBar, phoneBar } from '../../framework/bars.ts';
import { $, $new } from '../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../framework/testing/useTemplates.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { friendbar, type Friendbar } from '../friendbar/slot.ts';
import { ChatMessageDataStore } from '../one2one/ChatMessageDataStore.ts';
import { AudioClip } from '../../framework/audio/AudioClip.ts';
import { LevelUpController } from '../../players/levels/LevelUpController.ts';
import watchAd from '../ads/WatchAd.overlayTemplate.fjor?raw';
import notificationTemplates from '../notifications/Notifications.overlayTemplate.fjor?raw';
import { logIn } from '../../testing/logIn.ts';
import { messageRecord, rewardRecord } from '../../testing/records.ts';
import { topbar } from './slot.ts';
import dialogs from './Topbar.overlayTemplate.fjor?raw';
import templates from './topbar.template.fjor?raw';
import { TopbarController } from './TopbarController.ts';

let player: ClientData;
/**
 * Moves the fake clock and runs the timers that fall due on the way, before the next line of the
 * test.
 */
const wait = (ms: number) => vi.advanceTimersByTime(ms);
const text = (part: string) => $(`.topbarContainer .${part}`).text();
/**
 * What the page shows, against `totals`, which is what the player's record holds. An empty counter
 * reads as 0 here, since `Number('')` is 0.
 */
const figures = () => [Number(text('currencyBar-currency')), Number(text('currencyBar-sapphires'))];
const totals = () => [player.getCurrency(), player.getSapphires()];

async function start(layout: 'browser' | 'w320' = 'browser', notifications = 0, record = {}): Promise<void> {
  // The layout has to be settled before `init`, because the bar picks its template while it is
  // being constructed.
  vi.spyOn(LayoutTarget.w320, 'isActive').mockReturnValue(layout === 'w320');
  player = await logIn(record);
  useTemplates(templates + dialogs + notificationTemplates + watchAd);
  // The bar looks for its container as it is constructed, so this element must be in the page
  // before `init`.
  $('#frame').append($new('div', 'topbarContainer'));
  $('#pavrin_content').append($new('div').attr('id', 'flyingStuff'));
  // The phone buttons ask this store for their counts as soon as they are bound, so it has to be
  // there before the bar.
  ChatMessageDataStore.init(() => undefined);
  ChatMessageDataStore.get().fillCaches();
  const onSuccess = vi.fn();
  TopbarController.init(onSuccess, vi.fn());
  const unseenData = { notifications, lastSeenNotificationTimestamp: 1000 };
  // `init` reports success only after this answer; without it the expectation below would fail.
  FakeSocket.last.answer('topbar.unseen.get', { unseenData });
  expect(onSuccess).toHaveBeenCalledOnce();
}

// The function that `beforeEach` returns is run by vitest after each test. The slots belong to
// their modules, so a bar or friend bar left in them would reach into the next test.
beforeEach(() => () => {
  topbar.current = pageBar.current = phoneBar.current = friendbar.current = undefined;
});

describe('diamonds', () => {
  // The player starts with 100 diamonds. A gain of 100 must still read below 200 at 1320 ms and
  // exactly 200 at 1400. Ten thousand times as many take about three and a half times as long, so
  // the time does not grow in step with the amount.
  it.each([
    [100, 1400],
    [1_000_000, 4920],
  ])('%i of them are counted in %i ms', async (diamonds, ms) => {
    await start();
    player.addDiamonds(diamonds);
    wait(ms - 80);
    expect(figures()[0]).toBeLessThan(100 + diamonds);
    wait(80);
    expect(figures()[0]).toBe(100 + diamonds);
  });

  // Each entry changes the totals while an earlier change may still be on its way to the page. In
  // the second one 100 + 500 - 590 leaves 10, though after 40 ms the figure has not yet reached
  // 590.
  const crossings: [what: string, change: () => void][] = [
    ['a gain flies in while another one is counted', () => (player.addDiamonds(50, 10, 10), player.addDiamonds(7))],
    [
      'more is spent than the figure shows yet',
      () => (player.addDiamonds(500), wait(40), player.subtractDiamonds(590)),
    ],
    ['nearly all is spent as the count ends', () => (player.addDiamonds(20), wait(600), player.subtractDiamonds(119))],
    ['a refused price comes back', () => (player.subtractDiamonds(60), wait(500), player.addDiamonds(60))],
    ['sapphires come and go beside them', () => (player.addSapphires(5, 9, 9), player.subtractSapphires(12))],
  ];
  it.each(
    (['browser', 'w320'] as const).flatMap((layout) =>
      crossings.map(([what, change]) => [layout, what, change] as const),
    ),
  )('on %s, when %s, the figures end at what the player has', async (layout, _what, change) => {
    await start(layout);
    change();
    // Well beyond the 4920 ms that a gain of a million takes, so flights and counts are over by
    // now.
    wait(12_000);
    expect(figures()).toEqual(totals());
  });

  it('that are spent go at once, and the figure swells for three seconds', async () => {
    await start();
    const onDone = vi.fn();
    // 100 - 30 gives 70 with no wait in between. The swelling and `onDone` both end between 2900
    // and 3100 ms.
    player.subtractDiamonds(30, onDone);
    expect([figures()[0], $('.pulse').length]).toEqual([70, 1]);
    wait(2900);
    expect(onDone).not.toHaveBeenCalled();
    wait(200);
    expect([onDone.mock.calls.length, $('.pulse').length]).toEqual([1, 0]);
  });

  it('of a bird come in batches that add up', async () => {
    await start();
    const batches: number[] = [];
    // Stands in for the real gain, so nothing flies and each batch is noted. 45 + 27 + 28 makes
    // 100: rounding may lose or add nothing.
    vi.spyOn(TopbarController.get(), 'clientDataAddDiamonds').mockImplementation((n) => void batches.push(n));
    TopbarController.get().clientDataAddAniventSeparatedCurrency(100, 5, 5, 3);
    wait(1000);
    expect(batches).toEqual([45, 27, 28]);
  });
});

it('points that cross a level fill the zip first; then it starts anew under the new number', async () => {
  // Silenced, so that the level-up is announced by this test's own call to `onLevelUp`, at a
  // moment it chooses.
  vi.spyOn(LevelUpController.prototype, 'checkForLevelUp').mockReturnValue();
  await start('browser', 0, { points: 90 });
  const meter = () => $('.topbarContainer .pointBar-meter').get()?.style.width;
  // Both widths in this test agree with a full meter of 92 px rounded down: 90 of 100 gives 82.8,
  // so 82, and 30 of 150 gives 18.4, so 18.
  expect([text('pointBar-level'), meter()]).toEqual(['1', '82px']); // 90 of 100
  // 90 + 40 makes 130. Level 2 begins at 100, which leaves 30 points into it. The old number has
  // to stay until the meter has filled.
  player.addPoints(40);
  player.setLevelFromServer(2);
  TopbarController.get().onLevelUp(player.getCurrentLevel());
  expect(text('pointBar-level')).toBe('1');
  wait(1200);
  expect(text('pointBar-level')).toBe('2');
  wait(1500);
  expect(meter()).toBe('18px'); // 30 of 150
});

it('on phones a refund that comes while the counters roll down is counted after its spend', async () => {
  await start('w320');
  player.subtractDiamonds(60);
  player.addDiamonds(60);
  const seen = [];
  // Waits 40 ms, then reads, a hundred times over: four seconds of samples. The highest must be
  // 100, since a refund counted ahead of its spend would show up to 160.
  for (let i = 0; i < 100; i++) seen.push((wait(40), figures()[0]));
  expect([Math.max(...seen.map(Number)), seen.at(-1)]).toEqual([100, 100]);
});

it('on phones the counters roll down for a gain, and up again two seconds after the last motion', async () => {
  await start('w320');
  // The row may be opened by either class, so both count as down.
  const isDown = () => $('.topbarFloating').is('.open, .androidOpen');
  player.addDiamonds(5);
  expect(isDown()).toBe(true);
  wait(2500);
  expect(figures()[0]).toBe(105);
  player.subtractDiamonds(5);
  // The spent amount swells for three seconds and the row waits two more, so it is still down at
  // 4900 ms and gone at 5100.
  wait(4900);
  expect(isDown()).toBe(true);
  wait(200);
  expect(isDown()).toBe(false);
});

it('on phones friends and cafe count what nobody has seen, but not what shows', async () => {
  // State 0 stands for no list showing, so at first both tabs count. Turning it to 1 further down
  // makes the friends' list the one that shows.
  const bar = { getFriendbarState: () => 0, isMarkMessageSeenPaused: () => false, openAsOverlay: vi.fn() };
  friendbar.current = bar as unknown as Friendbar;
  await start('w320');
  vi.spyOn(ChatMessageDataStore.get(), 'getAllUnseenMessages').mockImplementation((callback, tab) => {
    // Tab 1 is the friends' and gets 120 messages, which the counter cuts to 99; the cafe gets 5.
    callback(Array(tab === 1 ? 120 : 5).fill(messageRecord()) as never);
  });
  const counters = () => ['friend', 'cafe'].map((tab) => text(`friendBar-${tab}-unseen`));
  topbar.current?.updateUnseenMsgCounter();
  expect(counters()).toEqual(['99', '5']);
  bar.getFriendbarState = () => 1;
  $('.friendBtn').trigger('click');
  // The click handler counts again in a timer of 0 ms, which needs the clock to move before the
  // result can be read.
  wait(1);
  expect([bar.openAsOverlay.mock.calls, counters()]).toEqual([[[1]], ['0', '5']]);
});

describe('the bell', () => {
  const push = (notificationCount: number) =>
    FakeSocket.last.push('notification.newnotifcation', { notificationCount });
  // Null for a hidden counter, since opening the list also writes a 0 into it that nobody sees.
  const shown = () => ($('.notificationBar-unseen').hasClass('hidden') ? null : text('notificationBar-unseen'));

  it('counts up to 99, and after a look at the list what has come meanwhile', async () => {
    await start('browser', 150);
    expect(shown()).toBe('99');
    $('.topbarContainer .notificationBar').trigger('click');
    $('.topbarContainer .notificationBar').trigger('click'); // a double press
    expect(OverlayController.get().getLength()).toBe(1);
    wait(1000);
    // The look covered 150, and 2 is less, so the bell takes it that the server knows of the look
    // and counts from zero again. With the list open nothing is drawn; closing it shows the 2.
    push(2);
    expect(shown()).toBeNull();
    OverlayController.get().closeAll();
    wait(1000);
    expect(shown()).toBe('2');
  });

  it('does not count old news again while the server is yet to hear of the look', async () => {
    await start('browser', 3);
    $('.topbarContainer .notificationBar').trigger('click');
    wait(1000);
    OverlayController.get().closeAll();
    wait(1000);
    // Calls back at once, because the bell draws its counter from the callback of the sound.
    vi.spyOn(AudioClip.AUDIOCLIP_NOTIFICATION, 'play').mockImplementation((onEnd) => onEnd?.());
    // 4 by the server's count less the 3 looked at leaves 1.
    push(4);
    expect(shown()).toBe('1');
    // Now the delayed report goes out. Its answer takes 3 off both numbers, leaving 1 counted and
    // 0 looked at, so the next push of 2 shows in full.
    wait(10_000);
    FakeSocket.last.answer('topbar.unseen.setLastSeen', {});
    push(2);
    expect(shown()).toBe('2');
  });

  it('tells the realm of that look by its own clock, whatever the friend wall tells it', async () => {
    await start();
    vi.spyOn(RealmUtil.get(), 'getServerTimeSecs').mockReturnValue(5000);
    $('.topbarContainer .notificationBar').trigger('click');
    // Another report under the same request name, told apart by its type. It goes out within 100
    // ms and must neither replace the bell's report nor lend it its time of 4000.
    pavrin.getGlobalPage().pipeEvent('topbar.unseen.setLastSeen', 0, { type: 4, timestamp: 4000 });
    wait(100);
    expect(FakeSocket.last.packet('topbar.unseen.setLastSeen')).toMatchObject({ type: 4, timestamp: 4000 });
    wait(10_000);
    expect(FakeSocket.last.packet('topbar.unseen.setLastSeen')).toMatchObject({ type: 1, timestamp: 5000 });
  });
});

// Reward 33 is new to the player, 34 is already owned, and in the last case the levels name no
// rewards. Just the first may show a second picture of its own; the others fall back to
// `levelreward-0`.
it.each<[what: string, levelRewardIds: number[] | undefined, pictures: string[]]>([
  ['something new', [33], ['levelreward-0', 'levelreward-33']],
  ['something that the player has', [34], ['levelreward-0', 'levelreward-0']],
  ['nothing besides', undefined, ['levelreward-0', 'levelreward-0']],
])('a next level with %s', async (_what, levelRewardIds, pictures) => {
  const levels = [0, 100].map((requiredPoints, i) => ({
    level: i + 1,
    requiredPoints,
    currencyGained: 20,
    ...(levelRewardIds && { levelRewardIds }),
  }));
  const levelRewards = [0, 33, 34].map((id) => rewardRecord(id, LevelRewardType.FEATURE, 0));
  // The bits mark 34 as owned. 50 points lie halfway to level 2, which needs 100, hence the 50/100
  // below.
  await start('browser', 0, { points: 50, levels, levelRewards, levelRewardBits: writeLevelRewardBits([34]) });
  $('.topbarContainer .pointBar').trigger('click');
  const $prizes = [...$('#overlayContainer .level-up-prize').children()];
  // The second class name of each picture tells which reward it shows, so the order of the classes
  // matters here.
  expect($prizes.map((picture) => picture.className.split(' ')[1])).toEqual(pictures);
  expect($('#overlayContainer .next-level-overlay-pointBar-progress p').text().replace(/\s/g, '')).toBe('50/100');
  OverlayController.get().closeAll();
  wait(1000);
});
