import type { ListCore } from './ListCore.ts';
import type { Group, ListItem } from './ListItem.ts';
import { NewItemsNotice } from './NewItemsNotice.ts';
import type { Sid } from './RowSequence.ts';

/**
 * Items that are pushed while a `StreamingList` is shown. They wait, and a notice tells how many there are, until the
 * reader comes to the newest row. Updates wait with them.
 */
export class PushedItems<Data, Update> {
  readonly #core: ListCore<Data, Update>;
  readonly #notice: NewItemsNotice;
  /** The oldest first. */
  #items: ListItem<Data, Update>[] = [];

  constructor(core: ListCore<Data, Update>, onNoticePressed: () => void) {
    this.#core = core;
    this.#notice = new NewItemsNotice(core.parts.$list, this.#newestIsLast, onNoticePressed);
  }

  get length(): number {
    return this.#items.length;
  }

  /** Keeps an item, unless it has its row already. */
  add(item: ListItem<Data, Update>): boolean {
    if (this.#core.rows.has(item.sid)) return false;
    if (!this.find(item.sid)) this.#items.push(item);
    return true;
  }

  find(sid: Sid): ListItem<Data, Update> | undefined {
    return this.#items.find((item) => String(item.sid) === String(sid));
  }

  inGroup(group: Group): ListItem<Data, Update>[] {
    return this.#items.filter((item) => item.isInGroup(group));
  }

  /** Whether the reader is so near the newest row that a new one should be shown at once. */
  isFollowed(): boolean {
    const { source, view, parts, rows } = this.#core;
    const follows = source.scrollFollowsPxHeight || -1;
    if (follows < 0) return false;
    if (this.#newestIsLast)
      return view.farthest - view.position <= follows || parts.heightWith(rows.total) <= view.size;
    return view.position >= rows.start && view.position <= rows.start + follows;
  }

  showNotice(): void {
    if (this.#items.length > 0) this.#notice.show(this.#items.length);
  }

  /** Gives all waiting items their rows, and returns them. */
  insert(): ListItem<Data, Update>[] {
    const { rows } = this.#core;
    const items = this.#items;
    if (items.length === 0) return items;
    this.clear();
    rows.add(items, !this.#newestIsLast);
    return items;
  }

  clear(): void {
    this.#items = [];
    this.#notice.hide();
  }

  destroy(): void {
    this.clear();
    this.#notice.destroy();
  }

  get #newestIsLast(): boolean {
    const { reversed = false, newItemsAtTail = false } = this.#core.source;
    return reversed !== newItemsAtTail;
  }
}
