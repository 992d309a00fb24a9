import type { Page } from '../../framework/pages/Page.ts';
import { startTimeout, stopTimer } from '../../framework/pages/timers.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { lastWords } from '../../framework/pipe/lastWords.ts';

/** The server hears this long after a chat was read, or when its page or the app is left. In ms. */
const DELAY = 10_000;

/**
 * Tells the server whose messages were read. Such a report reads everything that a partner has written by then: when
 * another message comes meanwhile, and nobody reads it, the report stays away, or that message would never be noticed.
 */
export class ReadReports {
  /** By partner: whether all that they have written is read. */
  readonly #waiting = new Map<number, boolean>();

  haveRead(accountId: number): void {
    const isNew = !this.#waiting.has(accountId);
    this.#waiting.set(accountId, true);
    if (isNew) this.#start(accountId, pavrin.getPage());
  }

  hasWritten(accountId: number): void {
    if (this.#waiting.has(accountId)) this.#waiting.set(accountId, false);
  }

  #start(accountId: number, page: Page): void {
    const send = () => {
      stopTimer(countdown);
      page.removeOnCloseFunction(send);
      lastWords.delete(send);
      const isAllRead = this.#waiting.get(accountId);
      this.#waiting.delete(accountId);
      if (isAllRead) {
        pavrin.getGlobalPage().pipeRequest('one2one.chatMsg.markAllRead', { fromAccountId: accountId });
      }
    };
    const countdown = startTimeout(send, DELAY, pavrin.getGlobalPage());
    page.addOnCloseFunction(send);
    lastWords.add(send);
  }
}
