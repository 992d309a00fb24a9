import { elementScroll, observeElementOffset, observeElementRect, Virtualizer } from '@tanstack/virtual-core';
import { $, $new } from '../../client/framework/dom/ElementSet.ts';
import { ListItem } from '../../client/framework/lists/ListItem.ts';
import { StreamingList } from '../../client/framework/lists/StreamingList.ts';
import { RNG } from '../../client/framework/util/RNG.ts';

interface Post {
  sid: number;
  text: string;
}

/** A list that shows the same records in the same elements as the others. */
interface Contender {
  readonly scroller: HTMLElement;
  scrollToEnd(): void;
  pushOnTop(item: ListItem<Post>): void;
  destroy(): void;
}

const ROWS = 10_000;
const PUSHES = 60;
const WORDS = 'the spool house with a thimble roof stands on a patchwork hill where kites are in the air'.split(' ');

const random = new RNG(5);
let pushed = 0;

function newItem(sid: number): ListItem<Post> {
  const length = random.nextRange(4, 60);
  const text = Array.from({ length }, () => WORDS[random.nextRange(0, WORDS.length)]).join(' ');
  return new ListItem(sid, { sid, text });
}

const items = Array.from({ length: ROWS }, (_, sid) => newItem(sid));

function buildRow({ sid, text }: Post): HTMLElement {
  const row = document.createElement('div');
  row.className = 'row';
  row.dataset['sid'] = String(sid);
  const portrait = document.createElement('i');
  const name = document.createElement('b');
  const words = document.createElement('p');
  name.textContent = `Row ${sid}`;
  words.textContent = text;
  row.append(portrait, name, words);
  return row;
}

function streamingList(frame: HTMLElement): Contender {
  const $list = $new('div', 'slist').appendTo(frame);
  const list = new StreamingList<Post>($list, {
    produce: (_from, _count, onSuccess) => onSuccess(items, true),
    decorate: (post) => $(buildRow(post)),
  });
  return {
    scroller: $list.get() as HTMLElement,
    scrollToEnd: () => list.scrollToSid(ROWS - 1),
    pushOnTop: ({ sid, itemData }) => list.addItemAndFlushQueue(sid, itemData),
    destroy: () => list.destroy(),
  };
}

/** The library as its guide has it: rows keyed by id, measured when they are shown, and anchored when others come in above. */
function tanstack(frame: HTMLElement): Contender {
  const scroller = document.createElement('div');
  scroller.className = 'virtual';
  const sizer = document.createElement('div');
  scroller.append(sizer);
  frame.append(scroller);
  let shown = items;
  const rows = new Map<number, HTMLElement>();

  const options = () => ({
    count: shown.length,
    getScrollElement: () => scroller,
    estimateSize: () => 120,
    getItemKey: (index: number) => shown[index]?.itemData.sid ?? index,
    overscan: 8,
    anchorTo: 'end' as const,
    scrollToFn: elementScroll,
    observeElementRect,
    observeElementOffset,
    onChange: () => renderSoon(),
  });
  const virtualizer = new Virtualizer<HTMLElement, HTMLElement, number>(options());

  let isDue = false;

  /** Once for all rows that have been measured together, as frameworks do. */
  function renderSoon(): void {
    if (isDue) return;
    isDue = true;
    queueMicrotask(render);
  }

  function render(): void {
    isDue = false;
    virtualizer._willUpdate();
    sizer.style.height = `${virtualizer.getTotalSize()}px`;
    const visible = virtualizer.getVirtualItems();
    const keys = new Set(visible.map(({ key }) => key));
    for (const [key, row] of rows) {
      if (keys.has(key)) continue;
      row.remove();
      rows.delete(key);
    }
    const fresh: HTMLElement[] = [];
    for (const { key, index, start } of visible) {
      const item = shown[index];
      if (!item) continue;
      const row = rows.get(key) ?? buildRow(item.itemData);
      row.dataset['index'] = String(index);
      row.style.transform = `translateY(${start}px)`;
      if (!rows.has(key)) fresh.push(row);
      rows.set(key, row);
    }
    sizer.append(...fresh);
    for (const row of fresh) virtualizer.measureElement(row);
  }
  const unmount = virtualizer._didMount();
  render();

  return {
    scroller,
    scrollToEnd: () => virtualizer.scrollToIndex(shown.length - 1, { align: 'end' }),
    pushOnTop: (item) => {
      shown = [item, ...shown];
      virtualizer.setOptions(options());
      render();
    },
    destroy: () => unmount(),
  };
}

const CONTENDERS: Record<string, (frame: HTMLElement) => Contender> = { streamingList, tanstack };

let contender: Contender | undefined;

const frame = () => new Promise<number>((resolve) => requestAnimationFrame(resolve));
/** After a frame has been painted, with all that belongs to it. */
const painted = async () => {
  await frame();
  await new Promise((resolve) => setTimeout(resolve, 0));
};
const rowAt = (y: number): HTMLElement | null | undefined => {
  const { left, top } = contender?.scroller.getBoundingClientRect() ?? new DOMRect();
  return document.elementFromPoint(left + 60, top + y)?.closest<HTMLElement>('.row');
};

const measurements = {
  /** Starts a list, and waits until its first rows are painted. */
  async start(name: string): Promise<void> {
    const place = document.createElement('div');
    place.className = 'frame';
    document.body.replaceChildren(place);
    contender = CONTENDERS[name]?.(place);
    await Promise.resolve(); // rows that a microtask brings are in the first frame, too
    while (!place.querySelector('.row')) await painted();
    await painted();
  },

  /** ms until the height of the whole list has stopped changing. */
  async settle(): Promise<number> {
    const started = performance.now();
    let [height, changed] = [0, started];
    while (performance.now() - changed < 300) {
      const now = contender?.scroller.scrollHeight ?? 0;
      if (now !== height) [height, changed] = [now, performance.now()];
      await frame();
    }
    return changed - started;
  },

  async toTop(): Promise<void> {
    if (contender) contender.scroller.scrollTop = 0;
    await new Promise((resolve) => setTimeout(resolve, 600));
  },

  /** Scrolls fast, many rows a step; ms from each step until it was painted, and how often a gap was seen. */
  async scroll(): Promise<{ steps: number[]; gaps: number }> {
    const steps: number[] = [];
    let gaps = 0;
    for (let step = 0; step < 200; step++) {
      await frame();
      const started = performance.now();
      if (contender) contender.scroller.scrollTop += step % 50 < 40 ? 900 : 6000;
      await painted();
      steps.push(performance.now() - started);
      if (!rowAt(350)) gaps += 1;
    }
    return { steps, gaps };
  },

  /** Jumps to the end; px between the end of the last row and the end of the view. */
  async jump(): Promise<number> {
    contender?.scrollToEnd();
    await new Promise((resolve) => setTimeout(resolve, 1500));
    const last = document.querySelector(`.row[data-sid="${ROWS - 1}"]`)?.getBoundingClientRect().bottom ?? NaN;
    return Math.abs(last - (contender?.scroller.getBoundingClientRect().bottom ?? 0));
  },

  /** Goes to some place in the middle. */
  async read(): Promise<void> {
    if (contender) contender.scroller.scrollTop = 200_000;
    await new Promise((resolve) => setTimeout(resolve, 400));
  },

  /** Pushes rows on top while somebody reads further down; how many, and px by which the text moved under their eyes. */
  async push(): Promise<{ rows: number; moved: number }> {
    const read = rowAt(300);
    const top = read?.getBoundingClientRect().top ?? 0;
    let moved = 0;
    for (let count = 0; count < PUSHES; count++) {
      contender?.pushOnTop(newItem(ROWS + pushed++));
      await painted();
      moved = Math.max(moved, Math.abs((read?.getBoundingClientRect().top ?? NaN) - top));
    }
    return { rows: PUSHES, moved };
  },

  stop(): void {
    contender?.destroy();
    contender = undefined;
    document.body.replaceChildren();
  },
};

Object.assign(window, { measurements });
