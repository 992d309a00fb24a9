import { placeInHistory } from './HistorySteps.ts';

/** What the browser remembers of a page: of which visit it is, and how many pages of that visit came before. */
interface Entry<PageName> {
  visit: string;
  page: PageName;
  at: number;
  place: number;
}

/**
 * Pages without an address of their own, which the browser's "Back" and "Forward" turn all the same: without this, "Back"
 * would leave Tesku, and what somebody has made would be lost.
 */
export class PageHistory<PageName extends string> {
  /** There is one visit at a time. */
  static #current: { end(): void } | undefined;

  readonly #visit = String(Math.random());
  readonly #hear: () => void;
  /** How many pages the browser has to go back to where the visit began. */
  #at = 0;

  /** After a reload in the middle of a visit, "Back" would turn pages that are gone: the browser returns to where it began. */
  static init(onSuccess: () => void): void {
    const entry = window.history.state as Partial<Entry<string>> | null;
    if (entry?.visit && entry.at) window.history.go(-entry.at);
    onSuccess();
  }

  /** The player is on the way into the world: nobody turns back to the pages before it. */
  static endVisit(): void {
    PageHistory.#current?.end();
  }

  /** `onTurn` gets the page to show, or nothing where somebody has gone back beyond the first one. */
  constructor(onTurn: (page: PageName | undefined) => void) {
    this.#hear = () => {
      const entry = window.history.state as Entry<PageName> | null;
      const isOurs = entry?.visit === this.#visit;
      this.#at = isOurs ? entry.at : 0;
      onTurn(isOurs ? entry.page : undefined);
    };
    window.addEventListener('popstate', this.#hear);
    PageHistory.#current = this;
  }

  add(page: PageName): void {
    this.#at++;
    const entry: Entry<PageName> = { visit: this.#visit, page, at: this.#at, place: placeInHistory() + 1 };
    window.history.pushState(entry, '');
  }

  end(): void {
    window.removeEventListener('popstate', this.#hear);
  }

  /** Ends the visit where it began, so that the next "Back" leads out. */
  leave(): void {
    this.end();
    if (this.#at > 0) window.history.go(-this.#at);
  }
}
