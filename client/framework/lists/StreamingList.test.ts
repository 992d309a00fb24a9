/// <reference types="vite/client" />
import { afterEach, describe, expect, it, vi } from 'vitest';
import { $new, type ElementSet } from '../dom/ElementSet.ts';
import type { ItemSource } from './ItemSource.ts';
import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { Lumt } from '../texts/Lumt.ts';
import { StreamingList } from './StreamingList.ts';
import './ScrollBar.css';
import './StreamingList.css';

type Words = { text: string };
type Change = (row: HTMLElement) => void;

const VIEW = 300;
/**
 * Heights run from 40.3 to 129.3 px and differ between neighbours: rows 0, 1 and 2 have 40.3, 77.3
 * and 114.3. With the fraction, an error from rounding each row would add up over many rows.
 */
const heightOf = (sid: number) => 40 + ((sid * 37) % 90) + 0.3;

let frame: ElementSet | undefined;
let list: StreamingList<Words, Change> | undefined;

afterEach(() => {
  list?.destroy();
  frame?.remove();
});

/** A list of rows 0, 1, 2 ... of varying height. */
async function show(
  source: Partial<ItemSource<Words, Change>> = {},
  { rows = 1000, header = 0, parent = document.body as ParentNode } = {},
) {
  const $list = $new('div', 'slist');
  if (header > 0) $list.append($new('div', 'static').css('height', header));
  frame = $new('div').css({ width: 300, height: VIEW }).append($list);
  parent.append(...frame);
  const shown = new StreamingList<Words, Change>($list, {
    produce: (from, count, onSuccess) => {
      // The last page is cut to the rows that are left, and it is marked as the last once `from +
      // count` reaches `rows`.
      const sids = Array.from({ length: Math.min(count, rows - from) }, (_, index) => from + index);
      const items = sids.map((sid) => StreamingList.makeListItem<Words, Change>(sid, { text: `row ${sid}` }));
      onSuccess(items, from + count >= rows);
    },
    // The number follows the four characters of "row ". A text such as "row new" gives NaN, and
    // the row gets 50 px instead.
    decorate: ({ text }) => $new('div', 'row', text).css('height', heightOf(Number(text.slice(4))) || 50),
    // An update is a function here, which runs on the row's element, so a test can change a row in
    // whatever way it needs.
    update: ($row, change) => $row.each(change),
    ...source,
  });
  list = shown;
  const element = $list.get() as HTMLElement;
  // The hyphen belongs to the match: without it, a search for row 5 would also find row 15.
  const row = (sid: number | string) => element.querySelector<HTMLElement>(`[id$="-${sid}"]`);
  // Gives NaN for a row that isn't in the document, which makes the comparisons with
  // `toBeLessThan` and `toBeCloseTo` fail.
  const topOf = (sid: number) => (row(sid)?.getBoundingClientRect().top ?? NaN) - element.getBoundingClientRect().top;
  await new Promise(requestAnimationFrame);
  expect(shown.getNumberOfItems()).toBeGreaterThan(0); // nobody sees an empty list
  await settled();
  return { list: shown, element, row, topOf };
}

const settled = (ms = 260) => new Promise((resolve) => setTimeout(resolve, ms));
/** After the browser has painted a frame. */
const painted = () => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve, 0)));
/**
 * The height of the rows before row `count`, without padding: `sum(3)` is 40.3 + 77.3 + 114.3 =
 * 231.9.
 */
const sum = (count: number) => Array.from({ length: count }, (_, sid) => heightOf(sid)).reduce((a, b) => a + b, 0);

describe('what the reader looks at stays in place, in every frame,', () => {
  it.each<[string, (of: Awaited<ReturnType<typeof show>>) => void]>([
    ['while a picture above it loads', ({ row }) => row(27)?.style.setProperty('height', '400px')],
    [
      'while a row above it is updated',
      ({ list }) => list.addItemUpdateImmediate(26, (row) => (row.style.height = '300px')),
    ],
    ['while rows above it go', ({ list }) => [24, 25, 26].forEach((sid) => list.removeItem(sid))],
    ['while new rows come in at the top', ({ list }) => list.addItemAndFlushQueue('new', { text: 'row new' })],
    ['while a row from below goes to the top', ({ list }) => list.moveItemToHead(31, 'shrink')],
    [
      'while the header grows',
      ({ element }) => element.querySelector('.static')?.setAttribute('style', 'height: 190px'),
    ],
    ['while the window gets narrower', ({ element }) => (element.style.width = '200px')],
  ])('%s', async (_, change) => {
    const decorate = ({ text }: Words) => {
      const height = heightOf(Number(text.slice(4))) || 50;
      // The padding is a share of the width, 15 px at 300 px and 10 px at 200 px. Narrowing the
      // list therefore shrinks the 28 rows above the watched one by 140 px together.
      return $new('div', 'row', text).css({ 'padding-top': '5%', height, 'box-sizing': 'content-box' });
    };
    const shown = await show({ loadCount: 50, decorate }, { header: 60 });
    // Header, 28 rows and their 28 paddings of 15 px lie above row 28; stopping 20 px short of
    // that puts its top 20 px below the top of the view.
    shown.element.scrollTop = 60 + sum(28) + 28 * 15 - 20;
    await settled();
    const before = shown.topOf(28);
    expect(before).toBeCloseTo(20, 0);
    change(shown);
    // Each painted frame is compared, not just the last, so a jump that is put right a frame later
    // fails as well.
    for (let frames = 0; frames < 12; frames++) {
      await painted();
      expect(Math.abs(shown.topOf(28) - before)).toBeLessThan(1);
    }
  });

  it('in a chat: older messages come in above, and at the end the newest stays in view', async () => {
    const { element, topOf, list } = await show({ reversed: true, loadCount: 10 });
    const bottomOf = (sid: number) => topOf(sid) + heightOf(sid);
    // In a reversed list row 0 is the newest and stands at the bottom, with higher numbers above
    // it.
    expect(bottomOf(0)).toBeCloseTo(VIEW, 0);
    // So close to the top the next page of older messages is due. Row 7 is measured right away,
    // before that page can push it down.
    element.scrollTop = 10;
    const before = topOf(7);
    await vi.waitFor(() => expect(list.getNumberOfItems()).toBeGreaterThan(10));
    expect(Math.abs(topOf(7) - before)).toBeLessThan(1);

    // The browser cuts this down to the furthest position there is, which is the end of the list.
    element.scrollTop = element.scrollHeight;
    await settled();
    (element.parentElement as HTMLElement).style.height = '180px'; // a keyboard opens
    await painted();
    expect(Math.abs(bottomOf(0) - 180)).toBeLessThan(1);
  });

  it('in a chat: the newest message stays in view while a bar slides in and out above it', async () => {
    const { element, topOf } = await show({ reversed: true, loadCount: 10 });
    const ends = [];
    for (let step = -20; step <= 20; step++) {
      // The height goes from 300 px down to 240 and back up to 300, by 3 px a frame.
      element.style.height = `${VIEW - 60 + 3 * Math.abs(step)}px`;
      await painted();
      // Zero when the lower edge of the newest message meets that of the list. The values are
      // gathered in each frame and the worst one is judged, whichever way it is off.
      ends.push(topOf(0) + heightOf(0) - element.clientHeight);
    }
    expect(Math.max(...ends.map(Math.abs))).toBeLessThan(2);
  });
});

describe('a list that is not displayed', () => {
  it('begins with the newest message when it was built before it had a place', async () => {
    // In the fragment nothing has a size yet. The seven rows come to 519.1 px, more than the view
    // of 300, so the list must be scrolled to its end once it gets a place.
    const { element, topOf } = await show({ reversed: true, loadCount: 7 }, { parent: new DocumentFragment() });
    document.body.append(element.parentElement as HTMLElement);
    await painted();
    expect(topOf(0) + heightOf(0)).toBeCloseTo(VIEW, 0);
  });

  it.each([false, true])('asks for nothing, and comes back where it was (reversed: %s)', async (reversed) => {
    const produce = vi.fn();
    // Despite its name, `produce` counts the batches that were inserted; the rows still come from
    // the default source of `show`.
    const { list, element, topOf } = await show({ reversed, loadCount: 30, onItemBatchInserted: produce });
    element.scrollTop = 700;
    await settled();
    const sid = reversed ? 15 : 10;
    const [before, pages] = [topOf(sid), produce.mock.calls.length];
    frame?.hide();
    await painted();
    // The removed row stands above the watched one in both directions: 2 before 10, and 25 above
    // 15 when reversed. Going back to the old scroll position alone would leave the watched row
    // displaced by its height.
    list.removeItem(reversed ? 25 : 2);
    await settled(500);
    expect(produce).toHaveBeenCalledTimes(pages);
    frame?.show();
    await painted();
    expect(Math.abs(topOf(sid) - before)).toBeLessThan(1);
  });
});

it('a post that cannot be shown does not take the others with it', async () => {
  // Stands in for the browser's own reporting, so the expected error is counted here and not
  // raised as an uncaught one.
  const reported = vi.spyOn(window, 'reportError').mockImplementation(() => undefined);
  const decorate = ({ text }: Words) => {
    if (text === 'row 3') throw new Error('no picture');
    return $new('div', 'row', text).css('height', 50);
  };
  const { list, element, row } = await show({ decorate, loadCount: 10 });
  element.scrollTop = element.scrollHeight;
  await vi.waitFor(() => expect(list.getNumberOfItems()).toBeGreaterThan(10));
  expect(row(4)).not.toBeNull();
  // Once, although the list has since been scrolled and has loaded another page.
  expect(reported).toHaveBeenCalledOnce();
});

it('a picture that loads above does not pull the list back from under the finger that moves it', async () => {
  // Set before the list is built, as `ScrollWatch` listens for touches only if this holds at that
  // time.
  vi.spyOn(BrowserSupport.get(), 'isMobileDevice').mockReturnValue(true);
  const { element, row, topOf } = await show({ loadCount: 50 });
  element.scrollTop = 900;
  await settled();
  const target = row(14) as HTMLElement;
  const [before, clientY] = [topOf(14), target.getBoundingClientRect().top + 5];
  const changedTouches = [new Touch({ identifier: 1, target, clientX: 20, clientY })];
  target.dispatchEvent(new TouchEvent('touchstart', { bubbles: true, changedTouches }));
  element.scrollTop += 120;
  await painted();
  // Row 5 lies above the view and grows from 45.3 px to 400. Row 14 may show nothing of that, but
  // must keep the 120 px by which the list was moved.
  row(5)?.style.setProperty('height', '400px');
  await painted();
  expect(Math.abs(topOf(14) - (before - 120))).toBeLessThan(1);
});

describe('a list of ten thousand rows', () => {
  it('holds only those around the view, and is exact at its end', async () => {
    const { list, element, topOf, row } = await show({ loadCount: 10000 }, { rows: 10000 });
    const ended = vi.fn();
    list.scrollToSid(9999, ended);
    await vi.waitFor(() => expect(ended).toHaveBeenCalledOnce(), 2000);
    // Nothing follows the last row, so it can't reach the top of the view; it ends with its lower
    // edge at the bottom. Row 5000 below does stop at the top.
    expect(topOf(9999) + heightOf(9999)).toBeCloseTo(VIEW, 0);
    list.scrollToSid(5000, ended);
    await vi.waitFor(() => expect(ended).toHaveBeenCalledTimes(2), 2000);
    expect(Math.abs(topOf(5000))).toBeLessThan(1);
    expect(element.querySelectorAll('.row').length).toBeLessThan(60);
    expect(row(0)).toBeNull();
  });

  it('never shows a gap, however fast it is scrolled', async () => {
    const { element } = await show({ loadCount: 10000 }, { rows: 10000 });
    for (let step = 0; step < 40; step++) {
      // A step of nearly ten views leaves the rows shown before far behind. Forty of them make
      // 116,000 px, well within the length of ten thousand rows.
      element.scrollTop += 2900;
      await painted();
      const { left, top } = element.getBoundingClientRect();
      for (const y of [5, VIEW / 2, VIEW - 5]) {
        // A point over a gap would hit some other element, whose class isn't exactly `row`.
        expect(document.elementFromPoint(left + 20, top + y)?.className).toBe('row');
      }
    }
  });
});

describe('pages', () => {
  it('are asked for one after the other until the view is full, then near the end', async () => {
    // `requestAnimationFrame` isn't in this list and stays real; the timers and the clock move
    // only when the test advances them.
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'performance', 'queueMicrotask'] });
    const produce = vi.fn((from: number, _count: number, onSuccess: Parameters<ItemSource<Words>['produce']>[2]) => {
      onSuccess(
        [from, from + 1, from + 2].map((sid) => StreamingList.makeListItem(sid, { text: '' })),
        false,
      );
    });
    const $list = $new('div', 'slist').appendTo(document.body);
    frame = $list.css('height', 600);
    const onPreloadFinished = vi.fn();
    // A page of three rows adds 30 px, so the list of 600 px is far from full after the first few
    // pages.
    const decorate = () => $new('div').css('height', 10);
    list = new StreamingList<Words, Change>($list, { produce, decorate, onPreloadFinished, loadCount: 3 });
    // One millisecond before five waits of 1200 ms are over: five pages have been asked for, but
    // the end of preloading isn't reported yet.
    vi.advanceTimersByTime(5 * 1200 - 1);
    expect(produce.mock.calls.map(([from]) => from)).toEqual([0, 3, 6, 9, 12]);
    expect(onPreloadFinished).not.toHaveBeenCalled();
    vi.advanceTimersByTime(2);
    expect(onPreloadFinished).toHaveBeenCalledOnce();
    vi.advanceTimersByTime(20000); // nobody can scroll, so it goes on by itself
    // 60 rows of 10 px fill the 600 px exactly, and there the asking stops, although `produce` has
    // never said that a page was the last.
    expect(list.getNumberOfItems()).toBe(60);

    produce.mockClear().mockImplementation((_from, count, onSuccess) => onSuccess([], false, count));
    // 300 px are now empty again, which gives the list a reason to ask for more.
    $list.css('height', 900).trigger('scroll');
    vi.advanceTimersByTime(20000); // a page that adds nothing is the end
    expect(produce.mock.calls.length).toBeLessThan(3);
  });

  it('that answer late are not shown in a list that was reset or destroyed', async () => {
    const answers: (() => void)[] = [];
    const { list } = await show({
      loadCount: 10,
      produce: (from, _count, onSuccess) => {
        const item = StreamingList.makeListItem<Words, Change>(`${from}-${answers.length}`, { text: '' });
        answers.push(() => onSuccess([item], true));
        // The first request is answered at once, since `show` expects a row after one frame. Later
        // answers are kept back until the list is gone.
        if (answers.length === 1) answers[0]?.();
      },
    });
    list.reset();
    list.reset();
    await settled(30);
    list.destroy();
    // The first answer is given a second time here, along with the late ones, and none of them may
    // add a row.
    for (const answer of answers) answer();
    expect(list.getNumberOfItems()).toBe(0);
  });
});

describe('a pushed item', () => {
  it('waits behind a notice with its updates, and is shown when the reader comes to the head', async () => {
    // The plural text carries a placeholder, so "2 new" below also shows that the number was
    // filled in.
    vi.spyOn(Lumt, 'get').mockImplementation((id) => (id === 1123 ? '1 new' : '$COUNT$ new'));
    const { list, element, row } = await show(
      { reversed: true, loadCount: 20, scrollFollowsPxHeight: 25 },
      { rows: 20 },
    );
    // 200 px from the end is well beyond the 25 px of `scrollFollowsPxHeight`, so the pushed rows
    // wait instead of being shown.
    element.scrollTop -= 200;
    await settled();
    const notice = () => element.nextElementSibling?.textContent;
    const group = { groupName: 'type', groupId: 7 };
    list.addItem('a', { text: 'row a' }, group);
    list.addItem('b', { text: 'row b' });
    // The same sid pushed twice counts once: the notice says 2, and a single row `b` appears in
    // the end.
    list.addItem('b', { text: 'row b' });
    list.addItemUpdateImmediate('a', (one) => one.append('!'));
    // The group id is a string here and a number in `group`, and the two have to match. Both
    // updates reach a row that is still waiting and are applied in their order, hence "row a!?".
    list.addGroupUpdateImmediate({ groupName: 'type', groupId: '7' }, (one) => one.append('?'));
    await settled();
    expect(notice()).toBe('2 new');
    expect(row('a')).toBeNull();

    element.scrollTop = element.scrollHeight;
    await settled(300);
    expect(notice()).toBe('');
    expect(row('a')?.textContent).toBe('row a!?');
    await settled(700);
    expect(row('b')?.getBoundingClientRect().bottom).toBeCloseTo(element.getBoundingClientRect().bottom, 0);
    expect(element.querySelectorAll('[id$="-b"]')).toHaveLength(1);

    element.scrollTop -= 200;
    list.addItem('sent', { text: 'row sent' });
    // `sent` is already waiting from the line before. Flushing shows it at once, with no wait,
    // even though the reader is away from the end.
    list.addItemAndFlushQueue('sent', { text: 'row sent' }, null, true);
    expect(row('sent')).not.toBeNull();
    await settled(700);
    list.addItem('b2', { text: 'row b2' });
    await settled(100);
    list.addItem('c', { text: 'row c' }); // while the list still glides to the one before
    await settled(900);
    // The glide began when `b2` was the newest row, yet it has to end at `c`, which came in 100 ms
    // later.
    expect(row('c')?.getBoundingClientRect().bottom).toBeCloseTo(element.getBoundingClientRect().bottom, 0);
  });
});
