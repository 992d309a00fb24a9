import { SCROLL_DIRECTION } from '../../../contract/codes/interface.ts';
import { $, type Elements, type ElementSet } from '../dom/ElementSet.ts';
import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { LayoutTarget } from '../environment/LayoutTarget.ts';
import { startTimeout } from '../pages/timers.ts';
import { VERTICAL } from './axis.ts';
import type { ItemSource } from './ItemSource.ts';
import type { ListCore } from './ListCore.ts';
import { type Group, ListItem } from './ListItem.ts';
import { ListParts } from './ListParts.ts';
import { PageLoader } from './PageLoader.ts';
import { PushedItems } from './PushedItems.ts';
import type { Sid } from './RowSequence.ts';
import { ScrollBar } from './ScrollBar.ts';
import { ScrollMotion } from './ScrollMotion.ts';
import { ScrollWatch } from './ScrollWatch.ts';
import { Viewport } from './Viewport.ts';
import { WindowedRows } from './WindowedRows.ts';

/** Number of views before and after the visible one whose rows stay in the document. */
const MARGIN = 4;
const ALL = 99999;
/** Asks for so many pages at once while it looks for a row. */
const SEARCHED_PAGES = 3;
const SCROLL_TIME = 600;
/** A row that moves to the head first takes its place there, then grows, while its copy shrinks at the old place. */
const MOVE_STARTS = 60;
const MOVE_ENDS = 600;
/** Nearer to the top than this the reader is back there. */
const TOP = 100;

let lists = 0;

/**
 * A long vertical list of rows of any height, fetched page by page from an `ItemSource`. Only the rows around the view
 * are in the document, and what the reader looks at stays in place, whatever happens around it.
 *
 * The list element carries the class "slist"; a child of class "static" stays above the rows.
 */
export class StreamingList<Data = unknown, Update = unknown> {
  readonly #source: ItemSource<Data, Update>;
  readonly #core: ListCore<Data, Update>;
  readonly #motion: ScrollMotion;
  readonly #scrollBar: ScrollBar | undefined;
  readonly #pushed: PushedItems<Data, Update>;
  #loader: PageLoader<Data, Update>;
  /** What waits for the first pages. */
  #onPreloaded: (() => void)[] = [];
  #lastPosition = 0;
  #hasLeftTop = false;
  #scrollListeners: (() => void)[] = [];
  #directionListeners: ((direction: SCROLL_DIRECTION) => void)[] = [];

  static makeListItem<Data, Update>(
    sid: Sid,
    itemData: Data,
    groups?: Group | readonly Group[] | null,
  ): ListItem<Data, Update> {
    return new ListItem(sid, itemData, groups);
  }

  constructor(element: Elements, itemSource: ItemSource<Data, Update>) {
    const parts = new ListParts($(element), itemSource.reversed ?? false);
    const list = parts.$list.get() as HTMLElement;
    const view = new Viewport(list, VERTICAL, itemSource.scrollTopFunc);
    const id = `sl${lists++}-`;
    const rows = new WindowedRows<ListItem<Data, Update>>(view, parts.$content.get() as HTMLElement, {
      decorate: ({ sid, itemData }) => itemSource.decorate(itemData).attr('id', `${id}${sid}`),
      onEntered: (_item, $row) => itemSource.postDOMInsert?.($row),
      onHide: (_item, $row) => itemSource.onItemUnloadCallback?.($row),
      onResized: () => scrolling.note(),
      margin: itemSource.dynamicUnloadDisabled ? Infinity : MARGIN,
      marginRows: LayoutTarget.w320.isActive() ? 5 : LayoutTarget.w768.isActive() ? 2 : 0,
      reversed: itemSource.reversed ?? false,
    });
    for (const part of [...parts.$header, ...parts.$tail]) rows.watch(part);
    const scrolling = new ScrollWatch(view, id, {
      onScroll: (isTouched) => this.#onScroll(isTouched),
      onRest: () => this.#onRest(),
      onTouch: (at) => (rows.place.touchedAt = at),
      onSwiped: (direction) => this.#tellDirection(direction),
    });
    this.#source = itemSource;
    this.#core = { source: itemSource, view, parts, rows, scrolling };
    this.#motion = new ScrollMotion(view, () => rows.follow());
    this.#scrollBar = ScrollBar.forMouse(list);
    this.#pushed = new PushedItems(this.#core, () => this.#showPushed());
    this.#loader = this.#newLoader();
    if (!itemSource.deferredPreload) this.#loader.start();
  }

  // The whole list

  /** Loads the first page of a list whose source has set `deferredPreload`. */
  startPreload(): void {
    if (!this.#source.deferredPreload) {
      throw new Error('startPreload() called but itemSource.deferredPreload == false');
    }
    this.#loader.start();
  }

  /** Empties the list and loads it again; one with `deferredPreload` waits for `startPreload`, unless forced. */
  reset(forcePreload = false): void {
    const { parts, rows, scrolling } = this.#core;
    this.#loader.close();
    this.#motion.stop();
    scrolling.reset();
    this.#pushed.clear();
    rows.clear();
    parts.showAsking(false);
    parts.showComplete(false);
    parts.cover(false);
    this.#onPreloaded = [];
    this.#lastPosition = 0;
    this.#hasLeftTop = false;
    this.#loader = this.#newLoader();
    if (forcePreload || !this.#source.deferredPreload) this.#loader.start();
  }

  /** Takes the list down; its element is empty then. */
  destroy(): void {
    const { parts, rows, scrolling } = this.#core;
    this.#loader.close();
    this.#motion.destroy();
    scrolling.destroy();
    this.#scrollBar?.destroy();
    this.#pushed.destroy();
    rows.destroy();
    parts.destroy();
    this.#onPreloaded = [];
    this.#scrollListeners = [];
    this.#directionListeners = [];
  }

  getContent$(): ElementSet {
    return this.#core.parts.$content;
  }

  /** The number of rows, in the document or not; pushed items that still wait don't count. */
  getNumberOfItems(): number {
    return this.#core.rows.length;
  }

  /** Visits the elements of all rows, in the document or not. */
  forEachItem(fn: ($row: ElementSet) => void): void {
    for (const { sid } of this.#core.rows.items()) fn(this.#rowOf(sid));
  }

  /** Puts an element after the loading sign, where it stays. */
  appendAfterTail(element: Elements): void {
    this.#core.parts.$tail.after(element);
  }

  // Scrolling

  /** `fn` runs when the list has come to rest at another place, in a reversed list at every rest. */
  addScrollListener(fn: () => void): void {
    this.#scrollListeners = [...this.#scrollListeners, fn];
  }

  removeScrollListener(fn: () => void): void {
    this.#scrollListeners = without(this.#scrollListeners, fn);
  }

  addDirectionalScrollListener(fn: (direction: SCROLL_DIRECTION) => void): void {
    this.#directionListeners = [...this.#directionListeners, fn];
  }

  removeDirectionalScrollListener(fn: (direction: SCROLL_DIRECTION) => void): void {
    this.#directionListeners = without(this.#directionListeners, fn);
  }

  scrollTo(finalPosition: number, duration: number, onComplete?: () => void): void {
    this.#scrollTo(() => finalPosition, onComplete, duration);
  }

  /** Brings an element of the list to the top of the view, `offset` px beyond it. */
  scrollToElement(element: Elements, onComplete?: () => void, offset = 0): void {
    const { view } = this.#core;
    const topOf = (one: Element | undefined) => one?.getBoundingClientRect().top ?? 0;
    this.#scrollTo(() => view.position + topOf($(element).get()) - topOf(view.element) + offset, onComplete);
  }

  /** Looks for a row, also on pages that are still to come, and brings it to the top of the view. */
  scrollToSid(sid: Sid, onComplete?: () => void): void {
    const { parts, rows, view } = this.#core;
    const loader = this.#loader;
    const search = (further = true) => {
      const isFound = rows.has(sid);
      const isLow = isFound && !this.#source.reversed && rows.positionOf(sid) > view.farthest;
      if (further && !loader.isComplete && (!isFound || isLow)) {
        if (!isFound) parts.cover(true);
        loader.ask(isFound ? loader.loadCount : loader.loadCount * SEARCHED_PAGES, search);
        return;
      }
      parts.cover(false);
      if (isFound) this.#scrollTo(() => rows.positionOf(sid), onComplete);
    };
    this.#whenPreloaded(search);
  }

  /** The scroll bar takes in what there is to scroll now. By itself it does so whenever it appears. */
  scrollFrameworkRefresh(): void {
    this.#scrollBar?.refresh();
  }

  scrollToNewest(): void {
    this.#scrollTo(this.#newest);
  }

  readonly #newest = (): number => {
    const { rows, view } = this.#core;
    const { reversed = false, newItemsAtTail = false, scrollToNewOffSet: free = 0 } = this.#source;
    if (reversed === newItemsAtTail) return (reversed ? 0 : rows.start) - free;
    return view.farthest - free;
  };

  // Items that come, change and go

  /** Pushes a new item: a notice tells of it, unless the reader is at the head and the list follows. */
  addItem(sid: Sid, itemData: Data, groups?: Group | readonly Group[] | null): void {
    if (this.#source.newItemsAtTail && !this.#loader.isComplete) return; // a page will bring it
    if (!this.#pushed.add(new ListItem(sid, itemData, groups))) return;
    const { scrolling } = this.#core;
    const isFollowed = this.#pushed.isFollowed() || this.#motion.isGoingTo(this.#newest);
    if (!scrolling.isTouched && isFollowed) this.#insertPushed(() => this.scrollToNewest());
    else scrolling.whenFree(() => this.#pushed.showNotice());
  }

  /** Pushes a new item and shows it at once, together with those that wait. */
  addItemAndFlushQueue(
    sid: Sid,
    itemData: Data,
    groups?: Group | readonly Group[] | null,
    forceScrollToNew = false,
    onDomFlushed?: () => void,
  ): void {
    if (!this.#pushed.add(new ListItem(sid, itemData, groups))) return;
    const { parts, scrolling } = this.#core;
    const onInserted = () => {
      onDomFlushed?.();
      if (forceScrollToNew) this.scrollToNewest();
    };
    scrolling.whenFree(() => {
      if (!this.#source.newItemsAtTail || this.#loader.isComplete) {
        this.#insertPushed(onInserted);
        return;
      }
      parts.cover(true);
      this.#loader.ask(ALL, () => {
        parts.cover(false);
        this.#insertPushed(onInserted);
      });
    });
  }

  /** Updates everything that belongs to a group, also what still waits. */
  addGroupUpdateImmediate(group: Group, update: Update): void {
    for (const item of this.#core.rows.items()) if (item.isInGroup(group)) this.#update(item.sid, update);
    for (const item of this.#pushed.inGroup(group)) item.addPostponedUpdate(update);
  }

  addItemUpdateImmediate(sid: Sid, update: Update): void {
    this.#core.scrolling.whenFree(() => {
      if (this.#core.rows.has(sid)) this.#update(sid, update);
      else this.#pushed.find(sid)?.addPostponedUpdate(update);
    });
  }

  /** A row has changed its height. In the document the list notices by itself. */
  notifyItemHeightChange(sid: Sid): void {
    this.#core.rows.remeasure(sid);
  }

  /** Moves a row to the head. It comes in there, and its copy goes out at the old place, by losing and getting `transitionClass`. */
  moveItemToHead(sid: Sid, transitionClass: string, notifyOnInsertedIntoDom?: () => void): void {
    const { rows, scrolling } = this.#core;
    scrolling.whenFree(() => {
      const toFront = !this.#source.reversed;
      const index = rows.indexOf(sid);
      if (index < 0) return;
      if (index === (toFront ? 0 : rows.length - 1)) {
        notifyOnInsertedIntoDom?.();
        return;
      }
      const $row = this.#rowOf(sid);
      const $copy = rows.isShown(sid) ? $row.clone().attr('id', null) : undefined;
      $row.addClass(transitionClass);
      const removeCopy = rows.move(sid, toFront, $copy);
      startTimeout(() => {
        $row.removeClass(transitionClass);
        $copy?.addClass(transitionClass);
        notifyOnInsertedIntoDom?.();
      }, MOVE_STARTS);
      startTimeout(removeCopy, MOVE_ENDS, true);
    });
  }

  removeItem(sid: Sid): void {
    const { rows, scrolling } = this.#core;
    scrolling.whenFree(() => {
      rows.remove(sid);
      scrolling.note();
    });
  }

  // How it works

  #newLoader(): PageLoader<Data, Update> {
    return new PageLoader(this.#core, () => {
      for (const action of this.#onPreloaded.splice(0)) action();
      this.#source.onPreloadFinished?.();
    });
  }

  #whenPreloaded(action: () => void): void {
    if (this.#loader.isPreloaded) action();
    else this.#onPreloaded.push(action);
  }

  #rowOf(sid: Sid): ElementSet {
    return this.#core.rows.element(sid) ?? $(null);
  }

  #scrollTo(goal: () => number, onComplete?: () => void, duration = SCROLL_TIME): void {
    this.#motion.scrollTo(goal, duration, () => {
      onComplete?.();
      this.#core.scrolling.note();
    });
  }

  #onScroll(isTouched: boolean): void {
    const { rows } = this.#core;
    rows.follow();
    this.#hasLeftTop ||= !rows.reachTop;
    if (!this.#source.reversed && !isTouched) this.#loader.askIfNear();
  }

  #onRest(): void {
    if (!this.#loader.isPreloaded) return;
    const { rows, view } = this.#core;
    const { position } = view;
    const last = this.#lastPosition;
    this.#lastPosition = position;
    if (position !== last || this.#source.reversed) for (const fn of this.#scrollListeners) fn();
    if (position !== last && !BrowserSupport.get().isMobileDevice()) {
      this.#tellDirection(position > last ? SCROLL_DIRECTION.DOWN : SCROLL_DIRECTION.UP);
    }
    rows.follow();
    this.#loader.askIfNear();
    if (this.#hasLeftTop && position < TOP) {
      this.#hasLeftTop = false;
      this.#source.onScrolledToTopWithNewItemsToLoad?.();
    }
    const isAtHead = this.#source.reversed ? position >= view.farthest : last >= rows.start && position <= rows.start;
    const isFollowed = this.#pushed.length > 0 && this.#pushed.isFollowed();
    if (isAtHead) this.#insertPushed(isFollowed ? () => this.scrollToNewest() : undefined);
  }

  #tellDirection(direction: SCROLL_DIRECTION): void {
    for (const fn of this.#directionListeners) fn(direction);
  }

  #insertPushed(onInserted?: () => void): void {
    const { parts, rows } = this.#core;
    const { start } = rows;
    const items = this.#pushed.insert();
    if (this.#source.reversed) parts.glideUp(start - rows.start);
    for (const item of items) {
      for (const update of item.getPostponedUpdates()) this.#update(item.sid, update);
      item.clearPostponedUpdates();
    }
    if (items.length > 0) this.#source.onItemBatchInserted?.();
    onInserted?.();
  }

  /** The notice of new items has been pressed. */
  #showPushed(): void {
    if (this.#source.newItemsAtTail) this.#insertPushed(() => this.scrollToNewest());
    else this.reset(true); // the first page brings them
  }

  #update(sid: Sid, update: Update): void {
    const $row = this.#rowOf(sid);
    this.#source.update?.($row, update);
    startTimeout(() => {
      if (!this.#core.rows.has(sid)) return; // it has gone meanwhile, or the whole list has
      this.#source.postDOMInsert?.($row);
      this.notifyItemHeightChange(sid);
    }, 0);
  }
}

const without = <Value>(values: Value[], value: Value): Value[] => {
  const index = values.indexOf(value);
  return index < 0 ? values : values.toSpliced(index, 1);
};
