/*
 * Describes the one object through which the parts of a list reach each other: the feature's
 * source, the viewport, the elements, the rows and the scroll watch.
 */
import type { ItemSource } from './ItemSource.ts';
import type { ListItem } from './ListItem.ts';
import type { ListParts } from './ListParts.ts';
import type { ScrollWatch } from './ScrollWatch.ts';
import type { Viewport } from './Viewport.ts';
import type { WindowedRows } from './WindowedRows.ts';

/** What the parts of a `StreamingList` share. */
export interface ListCore<Data, Update> {
  source: ItemSource<Data, Update>;
  view: Viewport;
  parts: ListParts;
  rows: WindowedRows<ListItem<Data, Update>>;
  scrolling: ScrollWatch;
}
