import { attempt } from '../util/attempt.ts';

/** Answers a request for a page. Features that leave items out say with `nextItemIdDelta` how far the next page is. */
export type OnPage<Item> = (items: readonly Item[], isLastItem: boolean, nextItemIdDelta?: number) => void;

export interface PageSource<Item> {
  produce(nextItemId: number, count: number, onSuccess: OnPage<Item>): void;
  /** Runs an action as soon as rows may change. */
  whenFree(action: () => void): void;
  /** Puts the items of a page into the list. */
  insert(items: readonly Item[], isLastItem: boolean): void;
}

/** Fetches the items of a list page by page, never two pages at once. */
export class Pages<Item> {
  readonly #source: PageSource<Item>;
  /** Requests that must not get lost, until the one under way is done. */
  #waiting: (() => void)[] = [];
  #nextItemId = 0;
  #isAsking = false;
  #isComplete = false;
  #isClosed = false;

  constructor(source: PageSource<Item>) {
    this.#source = source;
  }

  get isAsking(): boolean {
    return this.#isAsking;
  }

  /** The last item has come. */
  get isComplete(): boolean {
    return this.#isComplete;
  }

  /** Asks for the next page, unless one is under way. `onInserted` hears whether it brought the list any further. */
  ask(count: number, onInserted?: (further: boolean) => void): void {
    if (this.#isAsking || this.#isClosed) return;
    if (count === 0 || this.#isComplete) {
      this.#source.insert([], this.#isComplete);
      onInserted?.(false);
      return;
    }
    this.#isAsking = true;
    this.#source.produce(this.#nextItemId, count, (items, isLastItem, nextItemIdDelta) => {
      this.#source.whenFree(() => {
        if (!this.#isAsking || this.#isClosed) return;
        const step = nextItemIdDelta || items.length;
        this.#nextItemId += step;
        this.#isComplete = isLastItem;
        attempt(() => this.#source.insert(items, isLastItem));
        this.#isAsking = false;
        onInserted?.(step > 0);
        for (const request of this.#waiting.splice(0)) request();
      });
    });
  }

  /** Asks for the next page, after the one that may be under way. */
  askInTurn(count: number, onInserted: (further: boolean) => void): void {
    if (this.#isAsking) this.#waiting.push(() => this.askInTurn(count, onInserted));
    else this.ask(count, onInserted);
  }

  /** What is answered now comes too late. */
  close(): void {
    this.#isClosed = true;
    this.#waiting = [];
  }
}
