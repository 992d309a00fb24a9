/// <reference types="vite/client" />
import { afterEach, describe, expect, it, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { $new, type ElementSet } from '../dom/ElementSet.ts';
import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { registerPainting } from './paintingPause.ts';
import { SimpleListItem } from './SimpleListItem.ts';
import { type SimpleItemSource, SimpleStreamingList } from './SimpleStreamingList.ts';
import './ScrollBar.css';
import './SimpleStreamingList.css';

/**
 * Six items of 50 px fill the view of 300 px, and the pixel numbers in the tests below follow from
 * these two.
 */
const SIZE = 50;
const VIEW = 300;

let $shelf: ElementSet | undefined;
let shelf: SimpleStreamingList<number> | undefined;

afterEach(() => {
  shelf?.destroy();
  $shelf?.remove();
});

/**
 * The default of 260 ms outlasts the 200 ms without scrolling that `ScrollWatch` waits for, so the
 * work done at rest, such as waiting changes, has run by then.
 */
const settled = (ms = 260) => new Promise((resolve) => setTimeout(resolve, ms));

async function show(source: Partial<SimpleItemSource<number>> = {}, count = 400) {
  // The shelf has to be in the document before the list is built on it, as the constructor throws
  // for an element that isn't connected.
  $shelf = $new('div').css('width', VIEW).appendTo(document.body);
  const element = $shelf.get() as HTMLElement;
  const shown = new SimpleStreamingList<number>(element, {
    itemSize: SIZE,
    loadCount: 60,
    produce: (from, wanted, onSuccess) => {
      // Near the end a page is cut to what is left: with 400 items, a request for 60 from 360 on
      // gives 40 and counts as the last.
      const sids = Array.from({ length: Math.min(wanted, count - from) }, (_, index) => from + index);
      onSuccess(
        sids.map((sid) => new SimpleListItem(sid, sid)),
        from + wanted >= count,
      );
    },
    decorate$: (item) => $new('div', 'item', String(item.getItemData())).css('height', 40),
    ...source,
  });
  shelf = shown;
  shown.enableItemLoading();
  await settled();
  const leftOf = (sid: number) =>
    (element.querySelector(`[sid="${sid}"]`)?.getBoundingClientRect().left ?? NaN) -
    element.getBoundingClientRect().left;
  return { shelf: shown, element, leftOf };
}

describe('a shelf', () => {
  it('loads on as it is moved, and keeps only what is near in the document', async () => {
    const onItemLoadCallback = vi.fn();
    const { element, leftOf } = await show({ onItemLoadCallback, dynamicUnloadDist: 1 });
    expect(leftOf(0)).toBe(0);
    // The steps ask for 18,000 px, but the first page of 60 items reaches only 3000, so passing
    // 10,000 px takes further pages loaded on the way.
    for (let step = 0; step < 60; step++) {
      element.scrollLeft += 300;
      await new Promise((resolve) => requestAnimationFrame(resolve));
    }
    await settled();
    expect(element.scrollLeft).toBeGreaterThan(10_000);
    // One view on either side of the visible one makes 900 px, or 18 items; 25 leaves some room
    // for items at the edges.
    expect(element.querySelectorAll('.item').length).toBeLessThan(25);
    const loaded = onItemLoadCallback.mock.calls.map(([item]) => (item as SimpleListItem).getSid());
    // No item is reported twice, which would happen if items were taken out and put back while the
    // shelf moves one way.
    expect(new Set(loaded).size).toBe(loaded.length);
  });

  it('leaves in place what is in view while items come and go before it; at its beginning new ones show', async () => {
    const { shelf: list, element, leftOf } = await show({ $static: $new('b'), staticSize: 80 });
    list.addItemHead(new SimpleListItem(-1, -1));
    expect(leftOf(-1)).toBe(80);
    element.scrollLeft = 1010;
    await settled();
    const before = leftOf(20);
    list.addItemHead(new SimpleListItem(-2, -2));
    list.addItemHead(new SimpleListItem('-2', -2));
    list.removeItem(3);
    list.removeItem(4);
    expect(leftOf(20)).toBe(before);
    // The string '-2' counts as the same sid as the number -2, so one item of 50 px comes in and
    // two go: 1010 + 50 - 100 = 960.
    expect(element.scrollLeft).toBe(1010 - SIZE);
  });

  it('is dragged with the mouse, which then presses nothing, and turned with the wheel, also beside a touch screen', async () => {
    vi.spyOn(BrowserSupport.get(), 'hasTouch').mockReturnValue(true);
    const { element } = await show();
    const clicked = vi.fn();
    element.addEventListener('click', clicked);
    const items = [...element.querySelectorAll('.item')];
    // From the sixth item to the second the pointer travels 200 px to the left, which moves the
    // row on by about as much.
    await userEvent.dragAndDrop(items[5] as Element, items[1] as Element);
    expect(element.scrollLeft).toBeGreaterThan(150);
    expect(clicked).not.toHaveBeenCalled();
    await settled(700);
    const before = element.scrollLeft;
    element.dispatchEvent(new WheelEvent('wheel', { deltaY: 100, cancelable: true }));
    await settled(700);
    expect(element.scrollLeft).toBe(before + 500);
  });
});

it('a finger on a list holds back changes and pauses the painting, until it goes or the list does', async () => {
  // This has to come before `show`, because `ScrollWatch` decides in its constructor whether to
  // listen for touches.
  vi.spyOn(BrowserSupport.get(), 'isMobileDevice').mockReturnValue(true);
  const paused = new Set<string>();
  registerPainting({ addPause: (id) => paused.add(id), removePause: (id) => paused.delete(id) });
  const { shelf: list, element } = await show();
  const item = element.querySelector('.item') as HTMLElement;
  const touch = (name: string) => {
    // Start and end carry the same place, so the finger counts as lifted without a swipe.
    const changedTouches = [new Touch({ identifier: 1, target: item, clientX: 20, clientY: 20 })];
    item.dispatchEvent(new TouchEvent(name, { bubbles: true, changedTouches }));
  };
  const isThere = (sid: number) => element.querySelector(`[sid="${sid}"]`) !== null;

  for (const [sid, end] of [
    [-1, 'touchend'],
    [-2, 'touchcancel'],
  ] as const) {
    touch('touchstart');
    expect(paused.size).toBe(1);
    list.addItemHead(new SimpleListItem(sid, sid));
    // The wait is longer than the rest time, which shows that time alone doesn't let the change
    // through while the finger is down.
    await settled();
    expect(isThere(sid)).toBe(false);
    touch(end);
    // Painting resumes at once when the finger goes, whereas the new item waits until the list has
    // come to rest.
    expect(paused.size).toBe(0);
    await settled();
    expect(isThere(sid)).toBe(true);
  }
  // No end of the touch follows here, so it is `destroy` that has to lift the pause, or painting
  // would stay paused for good.
  touch('touchstart');
  list.destroy();
  expect(paused.size).toBe(0);
});
