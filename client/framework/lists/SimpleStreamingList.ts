import { $, $new, type Elements, type ElementSet } from '../dom/ElementSet.ts';
import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { HORIZONTAL, VERTICAL } from './axis.ts';
import { MouseDrag } from './MouseDrag.ts';
import { type OnPage, Pages } from './Pages.ts';
import type { Sid } from './RowSequence.ts';
import { ScrollBar } from './ScrollBar.ts';
import { ScrollMotion } from './ScrollMotion.ts';
import { ScrollWatch } from './ScrollWatch.ts';
import type { SimpleListItem } from './SimpleListItem.ts';
import { Viewport } from './Viewport.ts';
import { WheelSteps } from './WheelSteps.ts';
import { WindowedRows } from './WindowedRows.ts';

/** What a feature gives a `SimpleStreamingList`. */
export interface SimpleItemSource<Data = unknown> {
  /** How large an item is along the list, in px. */
  itemSize: number;
  /** Fetches up to `count` items from `index` on and answers once, now or later. */
  produce(index: number, count: number, onSuccess: OnPage<SimpleListItem<Data>>): void;
  /** Builds the element of an item, once for each. */
  decorate$(item: SimpleListItem<Data>): ElementSet;
  /** An item comes into the document or leaves it. Every item is told that it is out when it joins the list. */
  onItemLoadCallback?(item: SimpleListItem<Data>, $decorated: ElementSet): void;
  onItemUnloadCallback?(item: SimpleListItem<Data>, $decorated: ElementSet): void;

  /** Items a page; 15. */
  loadCount?: number;
  /** Distance from the end at which the next page is asked for, in views; 1 by default. */
  triggerDistance?: number;
  /** Number of views on each side of the visible one whose items stay in the document; 4 by default. */
  dynamicUnloadDist?: number;
  /** A row that scrolls sideways, or with false a column. */
  horizontal?: boolean;

  /** Stands before the first item, and after the last one; each needs its size. */
  $static?: Elements;
  staticSize?: number;
  $staticTail?: Elements;
  staticTailSize?: number;

  /** The list always comes to rest at the beginning of an item. `onSnapEnd` hears at which. */
  snaps?: boolean;
  onSnapEnd?(sid: Sid): void;
}

const LOAD_COUNT = 15;
const MARGIN = 4;
/** While its first pages leave the list half empty it asks for so many further ones. */
const FILLING_TRIES = 5;
const SCROLL_TIME = 1000;

let lists = 0;

/**
 * A long shelf (or column) of items of known size, fetched page by page. Only the items around the view are in the
 * document. Fingers move it natively, a mouse drags it, and the wheel turns it sideways.
 */
export class SimpleStreamingList<Data = unknown> {
  readonly #source: SimpleItemSource<Data>;
  readonly #$list: ElementSet;
  readonly #$content = $new('div', 'sslist-content');
  readonly #$tail = $new('div', 'sslist-loading').append($new('div', 'loading loading-small'));
  readonly #view: Viewport;
  readonly #rows: WindowedRows<SimpleListItem<Data>>;
  readonly #pages: Pages<SimpleListItem<Data>>;
  readonly #scrolling: ScrollWatch;
  readonly #motion: ScrollMotion;
  /** For a mouse; a finger needs none of these. */
  readonly #scrollBar: ScrollBar | undefined;
  readonly #helpers: { destroy(): void }[] = [];
  #isLoaded = false;
  #afterLoading: (() => void)[] = [];
  #snappedTo: Sid | undefined;

  constructor(element: Elements, itemSource: SimpleItemSource<Data>) {
    const { itemSize, horizontal = true } = itemSource;
    this.#$list = $(element);
    const list = this.#$list.get();
    if (!list?.isConnected) throw new Error('The element on which the slist is add must be in the DOM');
    if (!itemSize) throw new Error('Item size must be set');
    this.#source = itemSource;
    this.#build(horizontal ? 'sslist-horizontal' : 'sslist-vertical');

    const axis = horizontal ? HORIZONTAL : VERTICAL;
    this.#view = new Viewport(list, axis);
    this.#rows = new WindowedRows(this.#view, this.#$content.get() as HTMLElement, {
      decorate: (item) => this.#decorate(item),
      sizeOf: (item) => item.getItemSize() || itemSize,
      onShown: (item, $item) => itemSource.onItemLoadCallback?.(item, $item),
      onHide: (item, $item) => itemSource.onItemUnloadCallback?.(item, $item),
      onResized: () => this.#scrolling.note(),
      margin: itemSource.dynamicUnloadDist ?? MARGIN,
    });
    this.#scrolling = new ScrollWatch(this.#view, `ssl${lists++}`, {
      onScroll: (isTouched) => this.#onScroll(isTouched),
      onRest: () => this.#onRest(),
      onTouch: (at) => (this.#rows.place.touchedAt = at),
      onSwiped: () => undefined,
    });
    this.#motion = new ScrollMotion(this.#view, () => this.#rows.follow());
    this.#scrollBar = ScrollBar.forMouse(list, axis);
    if (this.#scrollBar) this.#helpers.push(this.#scrollBar);
    if (!BrowserSupport.get().isDeviceApp()) {
      this.#helpers.push(new MouseDrag(this.#view));
      if (horizontal) this.#helpers.push(new WheelSteps(this.#view, this.#motion));
    }
    this.#pages = new Pages({
      produce: (index, count, onSuccess) => {
        this.#$tail.removeClass('hidden');
        itemSource.produce(index, count, onSuccess);
      },
      whenFree: (action) => this.#scrolling.whenFree(action),
      insert: (items, isLastItem) => {
        this.#$tail.addClass('hidden').toggleClass('complete', isLastItem);
        this.#rows.add(items, false);
      },
    });
  }

  /** Loads the first page, and further ones while the list isn't full. Call it once. */
  enableItemLoading(): void {
    const fill = (tries: number) => {
      this.#pages.ask(this.#loadCount, () => {
        const hasRoom = this.#view.size > 0 && this.#view.farthest === 0;
        if (hasRoom && !this.#pages.isComplete && tries < FILLING_TRIES) fill(tries + 1);
        else this.#finishLoading();
      });
    };
    fill(0);
  }

  /** Scrolls to a place in px. A list that is still loading, or has a finger on it, stays where it is. */
  scrollTo(finalPosition: number, onComplete?: () => void): void {
    if (!this.#isLoaded || this.#scrolling.isTouched) return;
    this.#motion.scrollTo(
      () => finalPosition,
      SCROLL_TIME,
      () => {
        onComplete?.();
        this.#scrolling.note();
      },
    );
  }

  /** Scrolls to the item at an index. */
  scrollToElement(index: number, onComplete?: () => void): void {
    const item = this.#rows.items()[index];
    if (item) this.scrollTo(this.#rows.positionOf(item.sid), onComplete);
  }

  scrollToHead(onComplete?: () => void): void {
    this.scrollTo(0, onComplete);
  }

  scrollToTail(onComplete?: () => void): void {
    this.scrollToElement(this.#rows.length - 1, onComplete);
  }

  addItemHead(item: SimpleListItem<Data>): void {
    this.#change(() => this.#rows.add([item], true));
  }

  addItemTail(item: SimpleListItem<Data>): void {
    this.#change(() => this.#rows.add([item], false));
  }

  removeItem(sid: Sid): void {
    this.#change(() => this.#rows.remove(sid));
  }

  /** The scroll bar takes in what there is to scroll now. By itself it does so whenever it appears. */
  refresh(): void {
    this.#scrollBar?.refresh();
  }

  /** Takes the list off its element. */
  destroy(): void {
    this.#pages.close();
    this.#motion.destroy();
    this.#scrolling.destroy();
    for (const helper of this.#helpers) helper.destroy();
    this.#rows.destroy();
    this.#afterLoading = [];
    this.#$list.empty().removeClass('sslist sslist-horizontal sslist-vertical sslist-snaps');
  }

  get #loadCount(): number {
    return this.#source.loadCount ?? LOAD_COUNT;
  }

  #build(direction: string): void {
    const { $static, staticSize, $staticTail, staticTailSize, snaps = false } = this.#source;
    if ($static && staticSize === undefined) throw new Error('Static size must be set, when $static is set');
    if ($staticTail && staticTailSize === undefined)
      throw new Error('Static tail size must be set, when $staticTail is set');
    const side = direction === 'sslist-horizontal' ? 'width' : 'height';
    const $fixed = (content: Elements, size = 0) => $new('div', 'sslist-static').css(side, size).append(content);
    this.#$list
      .addClass(`sslist ${direction}`)
      .toggleClass('sslist-snaps', snaps)
      .append([
        ...$fixed($static, staticSize),
        ...this.#$content,
        ...this.#$tail,
        ...$fixed($staticTail, staticTailSize),
      ]);
  }

  #decorate(item: SimpleListItem<Data>): ElementSet {
    const { horizontal = true, itemSize } = this.#source;
    const $item = this.#source.decorate$(item).addClass('sslist-item').attr('sid', item.sid);
    $item.css(horizontal ? 'width' : 'height', item.getItemSize() || itemSize);
    this.#source.onItemUnloadCallback?.(item, $item);
    return $item;
  }

  #finishLoading(): void {
    this.#isLoaded = true;
    this.#scrolling.note();
    for (const action of this.#afterLoading.splice(0)) action();
  }

  /** Changes of the feature wait for the first pages, and for a finger to go. */
  #change(action: () => void): void {
    const change = () =>
      this.#scrolling.whenFree(() => {
        action();
        this.#scrolling.note();
      });
    if (this.#isLoaded) change();
    else this.#afterLoading.push(change);
  }

  #onScroll(isTouched = false): void {
    this.#rows.follow();
    if (!isTouched) this.#askIfNear();
  }

  #askIfNear(): void {
    if (!this.#isLoaded || this.#pages.isComplete || this.#pages.isAsking) return;
    const { position, size } = this.#view;
    const distance = (this.#source.triggerDistance ?? 1) * size;
    if (position + size >= this.#rows.start + this.#rows.total - distance) this.#pages.ask(this.#loadCount);
  }

  #onRest(): void {
    this.#onScroll();
    if (!this.#source.snaps) return;
    const item = this.#rows.itemAt(this.#view.position + 1); // browsers round
    if (!item || item.sid === this.#snappedTo) return;
    this.#snappedTo = item.sid;
    this.#source.onSnapEnd?.(item.sid);
  }
}
