/*
 * Checks the badges from the count to the screen: the share on the way to a grade, the boxes of
 * the book, and the cards that open and close by timers.
 */
import { expect, it, vi } from 'vitest';
import { $ } from '../../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../../framework/overlays/OverlayController.ts';
import { useTemplates } from '../../../framework/testing/useTemplates.ts';
import { logIn } from '../../../testing/logIn.ts';
import markup from './BadgeBook.overlayTemplate.fjor?raw';
import { BadgeBookController } from './BadgeBookController.ts';
import { openCardOverlay } from './openCardOverlay.ts';
import { calcProgress } from './progress.ts';

// Badge 61 fits grades at 10 and 50: a count of 30 gives (30 - 10) / (50 - 10) = 0.5.
it.each([
  [61, undefined, 0],
  [61, 5, 0.5],
  [61, 10, 0], // the next grade begins
  [61, 30, 0.5],
  [61, 5000, 1],
  [31, 0, 0],
  [31, 1, 1],
])('badge %i with %s is %f on its way', (id, count, share) => {
  expect(calcProgress(id, count)).toBeCloseTo(share);
});

it('the book shows the first entry of each badge, and nothing that it doesn’t know', async () => {
  await logIn();
  useTemplates(markup);
  const earned = [
    [61, 2, 1000],
    [61, 1, 500],
    [69, 1, 500],
    [31, 1, 500],
  ] as [number, number, number][];
  new BadgeBookController(earned, undefined, { a61: 50 });
  // Gets past the 100 ms that the book waits before it opens.
  vi.advanceTimersByTime(500);
  expect([$('.badgeBox').length, $('.isEarned').length]).toEqual([8, 1]);
  $('.badgeBook-tab-play').trigger('click');
  // Badge 69 belongs to no page, so it adds neither a box nor an earned mark.
  expect([$('.badgeBox').length, $('.isEarned').length, $('.badge-grade').text()]).toEqual([8, 1, '2']);
});

it('new badges come as cards and go by themselves, whatever page is open', async () => {
  await logIn();
  // An id without texts is filtered out, and with no card left no overlay opens.
  openCardOverlay([[99, 1, 0]], true);
  expect(OverlayController.get().getLength()).toBe(0);
  openCardOverlay(
    [
      [61, 1, 0],
      [31, 1, 0],
    ],
    true,
  );
  expect($('.badgeCard').length).toBe(2);
  // Folding starts at 2000 ms and closing follows 200 ms later, so at 2100 the overlay is still
  // there and at 2300 it is gone.
  vi.advanceTimersByTime(2100);
  expect(OverlayController.get().getLength()).toBe(1);
  vi.advanceTimersByTime(200);
  expect(OverlayController.get().getLength()).toBe(0);
});
