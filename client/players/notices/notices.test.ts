/*
 * Pushes server messages through a fake socket and checks what the player then sees and what goes
 * back. Each test logs a player in and opens the start page first, and the clock is moved on by
 * hand. One table times the close button of pop-ups, the other follows consent changes into the
 * account state, the chat and the notice.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { Pushes } from '../../../contract/messages.ts';
import type { ClientData } from '../accounts/ClientData.ts';
import { $ } from '../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { startPageHasOpened } from '../../framework/start/startPage.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { chats } from '../../screens/one2one/slot.ts';
import { logIn } from '../../testing/logIn.ts';

const MARKUP = `<div class="closeBtn-spinner"><b class="closeBtn-counter"></b></div><p class="news">News</p>`;

let player: ClientData;

beforeEach(async () => {
  player = await logIn();
  // Server pop-ups are held back until the start page opens, so without this call none would
  // appear.
  startPageHasOpened();
});

/**
 * A small pop-up with an arbitrary trigger; the fields of `push` replace these.
 */
const popup = (push: Partial<Pushes['show.popup']>) =>
  FakeSocket.last.push('show.popup', { p: 'fixedsize', h: MARKUP, t: 5, ...push });

const canClose = () => {
  const button = $('#overlayContainer .close-disc').get();
  return button !== undefined && button.style.display !== 'none';
};

// The 4010 ms are 10 ms after opening plus four ticks of a second. On w320 even `t: 2` is treated
// as small, so it counts down and is reported like the others.
it.each<
  [what: string, push: Partial<Pushes['show.popup']>, layout: LayoutTarget, closableAfter: number, told: boolean]
>([
  ['a small one', {}, LayoutTarget.w768, 4010, true],
  ['a large one', { p: 'fullsize' }, LayoutTarget.w768, 4010, true],
  ['one that was asked for', { p: 'fullsize', t: 2 }, LayoutTarget.w768, 10, false],
  ['a large one on a phone', { p: 'fullsize', t: 2 }, LayoutTarget.w320, 4010, true],
])('a pop-up of the server can be closed after a while: %s', (_what, push, layout, closableAfter, told) => {
  vi.spyOn(LayoutTarget, 'get').mockReturnValue(layout);
  popup(push);
  // One millisecond short, the button must still be missing; the next step hits the moment
  // exactly.
  vi.advanceTimersByTime(closableAfter - 1);
  expect([$('.news').text(), canClose()]).toEqual(['News', false]);
  vi.advanceTimersByTime(1);
  expect(canClose()).toBe(true);
  OverlayController.get().closeAll();
  vi.advanceTimersByTime(2000);
  expect(FakeSocket.last.names().includes('account.overlay.check')).toBe(told);
});

// Quietly, `m: 3` makes the account lite although `lite` is 0, and the chat stays open.
it.each<[what: string, push: Partial<Pushes['consent.change']>, lite: boolean, closed: boolean, notice: boolean]>([
  ['the player has lost consent', { lite: 1, c: 2 }, true, true, true],
  ['nothing has changed', { lite: 0, c: 2 }, false, false, false],
  ['quietly', { lite: 0, m: 3 }, true, false, false],
  ['the partner of the open chat', { a: 8, lite: 1 }, false, true, false],
  ['somebody else', { a: 9, lite: 1 }, false, false, false],
])('consent changes: %s', (_what, push, lite, closed, notice) => {
  const closeCurrentChatOverlay = vi.fn();
  chats.current = {
    openOneToOne: vi.fn(),
    openOneToMany: vi.fn(),
    isChatOverlayOpen: () => true,
    // Account 8 is the partner, so a push for 8 closes this chat and one for 9 doesn't.
    getCurrentRecepient: () => ({ id: 8, isGroup: false }),
    sendChatMsg: vi.fn(),
    closeCurrentChatOverlay,
  };
  FakeSocket.last.push('consent.change', push);
  vi.advanceTimersByTime(10);
  expect(player.getAccount().isTeskuLite()).toBe(lite);
  expect(closeCurrentChatOverlay).toHaveBeenCalledTimes(closed ? 1 : 0);
  expect($('.consent-notice').length).toBe(notice ? 1 : 0);
});
