/// <reference types="vite/client" />
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { cdp } from 'vitest/browser';
import { CloseMode, DimmingMode, OpenMode } from '../../contract/codes/interface.ts';
import { Dimensions } from './Dimensions.ts';
import { $, $new, type ElementSet } from './dom/ElementSet.ts';
import { SimpleListItem } from './lists/SimpleListItem.ts';
import { SimpleStreamingList } from './lists/SimpleStreamingList.ts';
import { StreamingList } from './lists/StreamingList.ts';
import { CenteredOverlay } from './overlays/CenteredOverlay.ts';
import { FixedSizeOverlay } from './overlays/FixedSizeOverlay.ts';
import { FullScreenMobileOverlay } from './overlays/FullScreenMobileOverlay.ts';
import { OverlayController } from './overlays/OverlayController.ts';
import './lists/ScrollBar.css';
import './lists/SimpleStreamingList.css';
import './lists/StreamingList.css';
import './overlays/overlays.css';

/**
 * Enough rounds that a single node or listener lost in each of them stands out clearly from
 * chance: 100 against a limit of 25.
 */
const ROUNDS = 100;
/**
 * Made once for all tests. Each test hangs it into the page with a new overlay container, and it
 * is emptied and taken out afterwards.
 */
const root = $new('div').attr('id', 'pavrin_content').css({ position: 'relative', width: 400, height: 400 });

beforeEach(() => {
  root.append($new('div').attr('id', 'overlayContainer')).appendTo(document.body);
  OverlayController.init();
  Dimensions.init();
});
afterEach(() => {
  root.empty().remove();
});

/** What the browser holds for this tab once everything that nobody needs has been thrown away. */
async function held(): Promise<Record<string, number>> {
  // The counters come over the Chrome DevTools Protocol, so this needs a Chromium browser.
  const session = cdp() as unknown as { send(method: string, params?: object): Promise<{ [key: string]: unknown }> };
  await session.send('HeapProfiler.enable');
  // Repeated, as one pass may leave things that only a later one can free.
  for (let times = 0; times < 3; times++) await session.send('HeapProfiler.collectGarbage');
  const counters = await session.send('Memory.getDOMCounters');
  return { nodes: Number(counters['nodes']), listeners: Number(counters['jsEventListeners']) };
}

/**
 * Each row brings a canvas and a listener, so a row that is kept shows in both counters, and the
 * search for canvases at the end finds it if it is still in the page.
 */
const canvasRow = () =>
  $new('div')
    .css('height', 40)
    .append($new('canvas').on('click', () => undefined));
const instantly = { openMode: OpenMode.NONE, closeMode: CloseMode.INSTANT };
const content = (): ElementSet => $new('div').append([...canvasRow(), ...$new('input')]);

it.each<[string, () => void]>([
  [
    'a list of rows',
    () => {
      const $list = $new('div', 'slist').css('height', 200).appendTo(root);
      const items = Array.from({ length: 30 }, (_, sid) => StreamingList.makeListItem(sid, sid));
      const list = new StreamingList($list, {
        deferredPreload: true,
        // Answers at once with all 30 items as the last page, so no request is left open.
        produce: (_from, _count, onSuccess) => onSuccess(items, true),
        decorate: canvasRow,
      });
      list.startPreload();
      vi.advanceTimersByTime(300);
      // The list is destroyed right after the push and the move, with no time for timers in
      // between. Whatever these two have set going must end with the list.
      list.addItem('pushed', 0);
      list.moveItemToHead(7, 'shrink');
      list.destroy();
      $list.remove();
    },
  ],
  [
    'a shelf',
    () => {
      const $shelf = $new('div').appendTo(root);
      const items = Array.from({ length: 30 }, (_, sid) => new SimpleListItem(sid, sid));
      const produce = (_from: number, _count: number, answer: (all: typeof items, isLast: boolean) => void) =>
        answer(items, true);
      const shelf = new SimpleStreamingList($shelf, { itemSize: 40, produce, decorate$: canvasRow });
      shelf.enableItemLoading();
      vi.advanceTimersByTime(300);
      shelf.destroy();
      $shelf.remove();
    },
  ],
  ['a dialog', () => new CenteredOverlay(content(), DimmingMode.ALL, instantly).open().close()],
  ['a framed dialog', () => new FixedSizeOverlay(content(), instantly).open().close()],
  [
    'a screen of the phone layout',
    () => {
      const screen = new FullScreenMobileOverlay(content());
      screen.open();
      screen.closeNoTransition();
    },
  ],
])('%s leaves nothing behind, however often it comes and goes', async (_name, comeAndGo) => {
  vi.useFakeTimers();
  // Without this first round, things that are made once would count as leftovers of the later
  // ones.
  comeAndGo(); // what is made once and kept
  vi.runAllTimers();
  const before = await held();
  for (let round = 0; round < ROUNDS; round++) comeAndGo();
  vi.runAllTimers();
  // Counted after all timers have run: one that is still there would belong to something that was
  // never stopped.
  expect(vi.getTimerCount()).toBe(0);
  // The fake clock also replaces `requestAnimationFrame`, so the wait for a real frame below would
  // never end without this.
  vi.useRealTimers();
  await new Promise((resolve) => requestAnimationFrame(resolve));
  const after = await held();
  expect($('#pavrin_content').find('canvas').length).toBe(0);
  // Nodes and listeners may each grow by less than 25 over the 100 rounds. A few strays pass, one
  // for each round does not.
  for (const [what, count] of Object.entries(after)) expect(count - (before[what] ?? 0), what).toBeLessThan(ROUNDS / 4);
});
