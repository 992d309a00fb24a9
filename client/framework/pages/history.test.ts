/*
 * Plays "Back" and "Forward" against the window's real history and checks that page, address bar
 * and overlays agree afterwards. One client serves all tests, and each begins by visiting wall,
 * room and shop, so that shop is shown with the other two behind it.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { DimmingMode } from '../../../contract/codes/interface.ts';
import { showConfirm } from '../dialogs/showConfirm.ts';
import { $, $new } from '../dom/ElementSet.ts';
import { OverlayController, type OverlayHdl } from '../overlays/OverlayController.ts';
import { pavrin } from '../pavrin.ts';
import { FakeRequests } from '../testing/FakeRequests.ts';
import { startPipe } from '../testing/startPipe.ts';

vi.mock('../dialogs/showConfirm.ts', { spy: true });

// One client for all of them: it listens to the browser for as long as its window lives.
beforeAll(() => {
  vi.stubGlobal('XMLHttpRequest', FakeRequests);
  startPipe();
  // The browser reports history moves later by itself, so the waits here need a clock that really
  // runs.
  vi.useRealTimers();
});

beforeEach(() => {
  OverlayController.init();
  for (const page of ['wall', 'room', 'shop']) visit(page);
});

function visit(page: string): void {
  pavrin.navigateTo(`/${page}.fjor`);
  // A page already in the cache makes no request, so there is nothing to answer on later visits.
  if (FakeRequests.open.length > 0) FakeRequests.to(page).answer(page);
}

const open = (closesOnBack: boolean): OverlayHdl =>
  OverlayController.get().openOverlay($new('p'), DimmingMode.ALL, { closesOnBack });

/** The page that is shown and the one that the address bar names, once the browser has come to rest. */
async function expectPage(page: string): Promise<void> {
  // A fixed wait, because some moves must end where they began and no event marks the end of that.
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect([$('#contentarea').text(), window.location.search]).toEqual([page, `?/${page}.fjor`]);
}

test('"Back" closes what acts on the page, then leaves it, and what lives by itself stays', async () => {
  const [chat, card] = [open(false), open(true)];
  const entries = window.history.length;
  // The browser has already moved to room when the loader hears of it. The loader closes the card
  // and takes the step back, which is why shop is expected.
  window.history.back();
  await expectPage('shop');
  expect([chat.isOpen(), card.isOpen()]).toEqual([true, false]);
  window.history.back();
  await expectPage('room');
  // An unchanged length shows that the step was taken back within the history, not by pushing a
  // new entry.
  expect([chat.isOpen(), window.history.length]).toEqual([true, entries]);
  window.history.forward();
  await expectPage('shop');
});

test('what acts on a page ends with it, though something else lies above', async () => {
  const [card, chat] = [open(true), open(false)];
  // The chat on top doesn't close on "Back", so this step leaves the page at once and the card
  // below goes with it.
  window.history.back();
  await expectPage('room');
  expect([card.isOpen(), chat.isOpen()]).toEqual([false, true]);
});

test('whoever would lose something is asked first', async () => {
  const asked = vi.mocked(showConfirm).mockImplementation(() => undefined);
  pavrin.setLeaveProfilePageCallback(() => true);
  window.history.go(-2);
  await expectPage('shop');
  expect(asked).toHaveBeenCalledOnce();
  // Saying yes repeats the whole move of two steps, which is why wall is reached and not room.
  asked.mock.lastCall?.[4]?.();
  await expectPage('wall');
});

test('before the first page lies the own wall', async () => {
  // "/" names no page, so going back to it makes the loader push the own wall.
  window.history.replaceState(null, '', '/');
  visit('room');
  window.history.back();
  await vi.waitFor(() => FakeRequests.to('walls/wallm.fjor').answer('Mine'));
  expect([$('#contentarea').text(), window.location.search]).toEqual(['Mine', '?walls/wallm.fjor']);
});
