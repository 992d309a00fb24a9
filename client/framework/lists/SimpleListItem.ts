import type { Sid } from './RowSequence.ts';

/** An item of a `SimpleStreamingList`. */
export class SimpleListItem<Data = unknown> {
  readonly sid: Sid;
  readonly #itemData: Data;
  readonly #itemSize: number;

  /** Without a size of its own the item is as large as the others. */
  constructor(sid: Sid, itemData: Data, itemSize?: number | null) {
    this.sid = sid;
    this.#itemData = itemData;
    this.#itemSize = itemSize ?? 0;
  }

  getSid(): Sid {
    return this.sid;
  }

  getItemData(): Data {
    return this.#itemData;
  }

  /** 0 for an item that is as large as the others. */
  getItemSize(): number {
    return this.#itemSize;
  }
}
