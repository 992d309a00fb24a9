import { startTimeout, stopTimer, type Timer } from '../pages/timers.ts';
import type { ListCore } from './ListCore.ts';
import type { ListItem } from './ListItem.ts';
import { Pages } from './Pages.ts';

const LOAD_COUNT = 15;
/** While the first pages leave the list half empty it asks for further ones: so many, with such a pause before each. */
const FILLING_TRIES = 5;
const FILLING_PAUSE = 1200;

/** Fills a `StreamingList`: its first pages, and the next one whenever the reader nears the end of what is there. */
export class PageLoader<Data, Update> {
  readonly #core: ListCore<Data, Update>;
  readonly #pages: Pages<ListItem<Data, Update>>;
  readonly #onPreloaded: () => void;
  #filling: Timer | undefined;
  #isPreloaded = false;

  constructor(core: ListCore<Data, Update>, onPreloaded: () => void) {
    this.#core = core;
    this.#onPreloaded = onPreloaded;
    this.#pages = new Pages({
      produce: (nextItemId, count, onSuccess) => {
        core.parts.showAsking(true);
        core.source.produce(nextItemId, count, onSuccess);
      },
      whenFree: (action) => core.scrolling.whenFree(action),
      insert: (items, isLastItem) => this.#insert(items, isLastItem),
    });
  }

  get isPreloaded(): boolean {
    return this.#isPreloaded;
  }

  /** The last item has come. */
  get isComplete(): boolean {
    return this.#pages.isComplete;
  }

  get loadCount(): number {
    return this.#core.source.loadCount ?? LOAD_COUNT;
  }

  /** Loads the first page as soon as the caller is done, so that no empty list is painted; further ones while the view isn't full. */
  start(): void {
    queueMicrotask(() => this.#fill(this.#core.source.preloadCount || this.loadCount, 0));
  }

  /** Asks for the next page where the reader is near the end of what is there. */
  askIfNear(): void {
    const { source, view, rows, scrolling } = this.#core;
    if (!this.#isPreloaded || this.isComplete || this.#pages.isAsking || rows.length === 0) return;
    const { position, size } = view;
    if (size === 0) return; // nobody sees the list
    const distance = (source.triggerDistance || 1) * size;
    if (source.reversed ? position > distance : position + size < rows.start + rows.total - distance) return;
    const before = rows.length;
    this.#pages.ask(this.loadCount, () => {
      // Nobody can scroll a short list to ask for more. A page that adds nothing is the end, until somebody does.
      if (rows.length > before && view.farthest === 0) scrolling.note();
    });
  }

  /** Asks for a page in any case, after the one that may be under way. `onInserted` hears whether it brought anything. */
  ask(count: number, onInserted: (further: boolean) => void): void {
    this.#pages.askInTurn(count, onInserted);
  }

  close(): void {
    stopTimer(this.#filling);
    this.#pages.close();
  }

  #fill(count: number, tries: number): void {
    const isFull = () =>
      this.isComplete ||
      this.loadCount === 0 ||
      this.#core.parts.heightWith(this.#core.rows.total) > this.#core.view.size;
    this.#pages.ask(count, () => {
      if (isFull() || tries === FILLING_TRIES) {
        this.#finish();
        return;
      }
      const goOn = () => {
        if (isFull()) this.#finish();
        else this.#fill(this.loadCount, tries + 1);
      };
      this.#filling = startTimeout(goOn, FILLING_PAUSE, true); // lists in the bars outlive the page
    });
  }

  #finish(): void {
    this.#isPreloaded = true;
    this.#core.scrolling.note();
    this.#onPreloaded();
  }

  #insert(items: readonly ListItem<Data, Update>[], isLastItem: boolean): void {
    const { source, parts, rows } = this.#core;
    parts.showAsking(false);
    if (isLastItem) source.onAllItemsLoaded?.();
    rows.hold(() => {
      if (isLastItem) parts.showComplete(true);
      rows.add(items, source.reversed ?? false);
    });
    source.onItemBatchInserted?.();
  }
}
