/*
 * Checks what `late` does with calls made before its script is there, after the page was left,
 * when loading fails, and when the script is fetched ahead of need. `load` plays the import and
 * `open` the work of the script; both are reset before each test. Fake timers must be in force, as
 * the tests move the clock themselves.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { $ } from '../dom/ElementSet.ts';
import { OverlayController } from '../overlays/OverlayController.ts';
import { pavrin } from '../pavrin.ts';
import { startPipe } from '../testing/startPipe.ts';
import { useTemplates } from '../testing/useTemplates.ts';
import dialog from '../dialogs/SimpleTextOverlay.overlayTemplate.fjor?raw';
import { late } from './late.ts';
import { startQuietWork } from './quietly.ts';

const open = vi.fn<(id?: number) => void>();
const load = vi.fn<() => Promise<{ open: typeof open }>>();
/**
 * Moving the clock by 0 ms is enough to let pending promise callbacks run.
 */
const settle = () => vi.advanceTimersByTimeAsync(0);

beforeEach(() => {
  startPipe();
  document.body.insertAdjacentHTML('beforeend', '<div id="flyingStuff"></div><div id="overlayContainer"></div>');
  open.mockReset();
  load.mockReset().mockResolvedValue({ open });
});

test('what comes late opens once, as it was wished last, and from then on at once', async () => {
  const openCard = late(load, (script, id: number) => script.open(id));
  openCard(1);
  // The second call removes the first one's spool before adding its own. When the first load
  // arrives, its wait is no longer the current one, so id 1 is dropped.
  openCard(2);
  expect($('.late-spool').length).toBe(1);
  await settle();
  expect($('.late-spool').length).toBe(0);
  openCard(3);
  expect(open.mock.calls).toEqual([[2], [3]]);
});

test('who has left the page sees nothing of it', async () => {
  const openCard = late(load, (script) => script.open());
  openCard();
  pavrin.getPage().doUnload();
  expect($('.late-spool').length).toBe(0);
  await settle();
  expect(open).not.toHaveBeenCalled();
});

test('that the line is down is told, and the next press works', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => undefined);
  OverlayController.init();
  useTemplates(dialog);
  // Only the first load fails. No script is remembered then, so the second press loads again.
  load.mockRejectedValueOnce(new TypeError('Failed to fetch'));
  const openCard = late(load, (script) => script.open());
  openCard();
  await settle();
  expect($('#overlayContainer').text()).toContain('Check your internet connection');
  openCard();
  await settle();
  expect(open).toHaveBeenCalledOnce();
});

test('scripts come before they are needed, but not while an answer is on its way', async () => {
  const loadEarly = vi.fn(load);
  late(loadEarly, (script) => script.open());
  startQuietWork();
  pavrin.getGlobalPage().pipeRequest('account.get', { accountIds: [1] });
  await vi.advanceTimersByTimeAsync(10_000);
  expect(loadEarly).not.toHaveBeenCalled();
  vi.spyOn(pavrin.getPipeController()!, 'isWaiting').mockReturnValue(false);
  // Loads left in the shared queue by the tests above go first, with 2 s of quiet after each, so
  // this one needs a long wait.
  await vi.advanceTimersByTimeAsync(30_000);
  expect(loadEarly).toHaveBeenCalledOnce();
  expect(open).not.toHaveBeenCalled();
});
