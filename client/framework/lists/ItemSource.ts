import type { ElementSet } from '../dom/ElementSet.ts';
import type { ScrollFunction } from '../util/scrollAnimation.ts';
import type { ListItem } from './ListItem.ts';
import type { OnPage } from './Pages.ts';

/** What a feature gives a `StreamingList`: its items, how they look, and how the list behaves. */
export interface ItemSource<Data = unknown, Update = unknown> {
  /**
   * Fetches up to `count` items from `nextItemId` on and answers once, now or later. They stand in order from the newest
   * on. When the request fails, answer with no items as the last page.
   */
  produce(nextItemId: number, count: number, onSuccess: OnPage<ListItem<Data, Update>>): void;
  /** Builds the element of a row, once for each. */
  decorate(itemData: Data): ElementSet;
  /** The row is in the document for the first time, which may be when the reader comes near, or has just been updated. */
  postDOMInsert?($row: ElementSet): unknown;
  /** Applies one update to a row. */
  update?($row: ElementSet, update: Update): void;

  /** Items a page; 15. */
  loadCount?: number;
  /** Items of the first page; as `loadCount`. */
  preloadCount?: number;
  /** The first page waits for `startPreload`. */
  deferredPreload?: boolean;
  /** Distance from the end at which the next page is asked for, in views; 1 by default. */
  triggerDistance?: number;

  /** The list grows upwards: the newest item is the last one, as in a chat. */
  reversed?: boolean;
  /** What is pushed belongs at the other end, after the last page. */
  newItemsAtTail?: boolean;
  /** A pushed item is shown at once when the view is so near the newest one, in px; otherwise a notice tells of it. */
  scrollFollowsPxHeight?: number;
  /** Free px before the newest item when the list scrolls to it. */
  scrollToNewOffSet?: number;

  /** All rows stay in the document. */
  dynamicUnloadDisabled?: boolean;
  /** A row is about to leave the document. It comes back when the reader does. */
  onItemUnloadCallback?($row: ElementSet): void;
  /** After every page and every batch of pushed items, empty ones too. */
  onItemBatchInserted?(): void;
  onPreloadFinished?(): void;
  onAllItemsLoaded?(): void;
  /** The reader is back at the top, and rows that had left the document have returned. */
  onScrolledToTopWithNewItemsToLoad?(): void;

  /** Where something else than the list element scrolls. */
  scrollTopFunc?: ScrollFunction;
}
