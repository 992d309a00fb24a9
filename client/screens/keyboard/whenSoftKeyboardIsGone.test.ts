/*
 * Uses spies to pose as a device app on an iPhone with a focused field, then plays resizes of the
 * window on a fake clock. The tests cover the wait for a quiet window, the immediate call when no
 * field has the focus, and a page that is left during the wait.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { startPipe } from '../../framework/testing/startPipe.ts';
import { whenSoftKeyboardIsGone } from './whenSoftKeyboardIsGone.ts';

const [onGone, onLeft] = [vi.fn(), vi.fn()];

beforeEach(() => {
  startPipe();
  vi.spyOn(BrowserSupport.get(), 'isDeviceApp').mockReturnValue(true);
  vi.spyOn(BrowserSupport.get(), 'isIos').mockReturnValue(true);
  vi.spyOn(LayoutTarget.w320, 'isActive').mockReturnValue(true);
  document.body.append(document.createElement('input'));
  document.querySelector('input')?.focus();
  onGone.mockClear();
  onLeft.mockClear();
});

it('an iPhone gets its window back first, however many steps that takes', () => {
  whenSoftKeyboardIsGone(onGone, onLeft);
  // Each resize comes 500 ms after the one before, short of the 600 ms of quiet, so the wait
  // starts over five times.
  for (let i = 0; i < 5; i++) {
    vi.advanceTimersByTime(500);
    window.dispatchEvent(new Event('resize'));
  }
  // At exactly 600 ms the check still waits, because it compares with `<=`. The next one, at 700
  // ms, goes through.
  vi.advanceTimersByTime(600);
  expect(onGone).not.toHaveBeenCalled();
  vi.advanceTimersByTime(100);
  expect([onGone.mock.calls.length, document.activeElement]).toEqual([1, document.body]);

  whenSoftKeyboardIsGone(onGone, onLeft); // it is down already
  expect(onGone).toHaveBeenCalledTimes(2);
});

it('nothing comes up on the next page', () => {
  whenSoftKeyboardIsGone(onGone, onLeft);
  pavrin.getPage().doUnload();
  vi.advanceTimersByTime(2000);
  expect([onGone.mock.calls.length, onLeft.mock.calls.length]).toEqual([0, 1]);
});
