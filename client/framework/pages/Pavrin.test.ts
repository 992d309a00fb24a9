/*
 * Drives the single page loader `pavrin` through navigation, caching, slow and failed answers, and
 * the question before leaving. Before each test the list of open requests is emptied,
 * `XMLHttpRequest` is replaced by a fake, and a pipe is started on a fake socket. A test then
 * navigates, picks the waiting request by part of its address, answers or fails it by hand, and
 * looks at `#contentarea`, the address bar or the current page. Nothing is loaded until a test
 * answers.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { DimmingMode } from '../../../contract/codes/interface.ts';
import { type HelpDesk, helpDesk } from '../bars.ts';
import { showConfirm } from '../dialogs/showConfirm.ts';
import { $, $new } from '../dom/ElementSet.ts';
import { OverlayController } from '../overlays/OverlayController.ts';
import { pavrin } from '../pavrin.ts';
import { setFeatures } from '../start/features.ts';
import { FakeRequests } from '../testing/FakeRequests.ts';
import { FakeSocket } from '../testing/FakeSocket.ts';
import { startPipe } from '../testing/startPipe.ts';
import { startInterval, startTimeout } from './timers.ts';

vi.mock('../dialogs/showConfirm.ts', { spy: true });

beforeEach(() => {
  // Emptied in place, so that the array the fake fills stays the same one. A leftover request
  // would break the checks that none, or exactly one, was made.
  FakeRequests.open.length = 0;
  vi.stubGlobal('XMLHttpRequest', FakeRequests);
  startPipe();
  FakeSocket.last.connect();
});

describe('pages', () => {
  test('are fetched once, start with their own page current, and end what they own when they are left', () => {
    const started: number[] = [];
    const shop = { start: () => started.push(pavrin.getPage().getPageId()) };
    setFeatures([{ pages: { shop } }], () => Promise.resolve([]));
    pavrin.navigateTo('/shop/shop.fjor&cat=2');
    // The script runs while the content is being inserted, when the new page is already current.
    // `startPage` only registers `start`, which runs once the page is declared ready.
    FakeRequests.to('/shop/shop.fjor').answer('<body>Hats<script>pavrin.startPage("shop")</script></body>');
    expect($('#contentarea').text()).toContain('Hats');
    // Ids 0 and 1 belong to the global page and the landing page, so the first page that is
    // entered gets 2.
    expect(started).toEqual([2]);

    const [late, quick, always, closed] = [vi.fn(), vi.fn(), vi.fn(), vi.fn()];
    // 100 and 101 lie on either side of a limit: the shorter timeout still fires although its page
    // is left, the longer one is dropped. The third argument `true` exempts a timeout of any
    // length. `late` also serves the interval, so one check covers both.
    startTimeout(late, 101);
    startTimeout(quick, 100);
    startTimeout(always, 500, true);
    startInterval(late, 20);
    pavrin.getPage().addOnCloseFunction(closed);
    pavrin.getPage().pipeEvent('app.paused', 10_000, { value: true });
    // The cache knows a page by its path up to the first "&", so `cat=3` finds the file fetched
    // for `cat=2`. Its script runs again all the same, under the new page id 3.
    pavrin.navigateTo('/shop/shop.fjor&cat=3');
    expect(FakeRequests.open).toEqual([]);
    expect(started).toEqual([2, 3]);
    vi.advanceTimersByTime(1000);
    expect(late).not.toHaveBeenCalled();
    expect([quick, always, closed].map((fn) => fn.mock.calls.length)).toEqual([1, 1, 1]);
    // What waited is sent, not lost.
    expect(FakeSocket.last.names().slice(1)).toEqual(['page.unload.subscriptions', 'app.paused']);
  });

  test('name the tab, at later visits as well', () => {
    for (const name of ['shop', 'room']) {
      pavrin.navigateTo(`/${name}.fjor`);
      const request = FakeRequests.to(name);
      request.title = name;
      request.answer('');
    }
    // The second visit is served from the cache, without a request whose header could name the
    // tab. The title has to be kept beside the content, or the tab would still say "room".
    pavrin.navigateTo('/shop.fjor');
    expect(document.title).toBe('Tesku - shop');
  });

  test('of the newest wish are shown, however slow an earlier one answers', () => {
    pavrin.navigateTo('/walls/wallg.fjor');
    const slow = FakeRequests.to('wallg');
    pavrin.navigateTo('/rooms/room.fjor');
    FakeRequests.to('room').answer('Room');
    // Each fetch takes the next number of its element. The room's number is higher than the
    // wall's, so this answer is no longer the latest and is dropped, though it arrives last.
    slow.answer('Wall');
    expect($('#contentarea').text()).toBe('Room');
  });

  test('start with no words marked', () => {
    getSelection()?.selectAllChildren(document.body);
    pavrin.navigateTo('/rooms/room.fjor');
    FakeRequests.to('room').answer('Room');
    expect(getSelection()?.toString()).toBe('');
  });

  test('that cannot be fetched leave the old page current and offer another try', () => {
    const before = pavrin.getPage();
    pavrin.navigateTo('/rooms/none.fjor');
    FakeRequests.to('none').fail();
    expect(pavrin.getPage()).toBe(before);
    // The address was pushed before the fetch began and still names the page that failed, so
    // trying again means loading whatever the address bar says.
    $('#contentarea button').trigger('click');
    FakeRequests.to('none').answer('There');
    expect($('#contentarea').text()).toBe('There');
  });

  test('that the device remembers and nobody has give way to the own wall', () => {
    pavrin.loadCurrentState('/rooms/none.fjor');
    // Only a 404 for the remembered start page leads on to the own wall. Other failures show the
    // button for another try.
    FakeRequests.to('none').answer('', 404);
    FakeRequests.to('walls/wallm.fjor').answer('My wall');
    expect([$('#contentarea').text(), window.location.search]).toEqual(['My wall', '?walls/wallm.fjor']);
  });

  test('stay as they are when only the fragment of the address changes', async () => {
    pavrin.navigateTo('/rooms/room.fjor');
    FakeRequests.to('room').answer('Room');
    const page = pavrin.getPage();
    // Listeners run in the order they were added. The loader added its own when it was built, so
    // it has dealt with the move by the time this promise resolves.
    const moved = new Promise((resolve) => window.addEventListener('popstate', resolve, { once: true }));
    window.location.hash = 'top';
    await moved;
    expect(pavrin.getPage()).toBe(page);
  });

  test('close the help desk and all that lies over them when somebody goes on', () => {
    OverlayController.init();
    const hide = vi.fn();
    helpDesk.current = { hide } as unknown as HelpDesk;
    OverlayController.get().openOverlay($new('p'), DimmingMode.ALL);
    pavrin.navigateTo('/rooms/room.fjor');
    expect([OverlayController.get().getLength(), hide.mock.calls.length]).toEqual([0, 1]);
    helpDesk.current = undefined;
  });

  test.each([
    '//evil.example/x.fjor',
    'https://evil.example/x.fjor',
    '/redir?url=//evil.example/x.fjor',
    '/upload/picture.png',
  ])('from elsewhere are never loaded: %s', (address) => {
    // `replaceState` fires no `popstate`, so the address is first looked at by the call below.
    history.replaceState(null, '', `?${address}`);
    pavrin.loadCurrentState();
    expect(FakeRequests.open.map((request) => request.address)).toEqual([expect.stringContaining('walls/wallm.fjor')]);
  });
});

test('nothing is lost when the player would rather stay', () => {
  const asked = vi.mocked(showConfirm).mockImplementation(() => undefined);
  // The fifth argument of `showConfirm` is what happens on "yes". It clears the leave callback
  // before going on, so the same question isn't put twice.
  const confirm = () => asked.mock.lastCall?.[4]?.();
  pavrin.setLeaveProfilePageCallback(() => true);
  pavrin.navigateTo('/rooms/room.fjor');
  expect(FakeRequests.open).toEqual([]);
  confirm();
  expect(FakeRequests.to('room')).toBeDefined();
});
