import { CACHE_IS_CURRENT } from '../../../contract/packets.ts';

const PREFIX = 'pcache_';

const keyOf = (handle: string, ceparams: unknown): string =>
  PREFIX + handle + (ceparams ? JSON.stringify(ceparams) : '');

/** Answers that the server has tagged, kept on this device: while a tag holds, the server need not send them again. */
export class AnswerCache {
  /** Keys of what is there, so that most requests never ask the storage, which is slow. */
  readonly #known = new Set(Object.keys(localStorage).filter((key) => key.startsWith(PREFIX)));

  /** Tag and body of the answer that was kept for a request, if there is one. */
  getResponseFromCache(handle: string, ceparams: unknown): { tag: string; body: string } | undefined {
    if (this.#known.size === 0) return undefined;
    const key = keyOf(handle, ceparams);
    const kept = this.#known.has(key) ? localStorage.getItem(key) : undefined;
    if (!kept) return undefined;
    const end = kept.indexOf(';');
    return { tag: kept.slice(0, end), body: kept.slice(end + 1) };
  }

  /**
   * Handles an answer that the server has tagged. Returns the body to deliver,
   * or nothing where the server relies on a kept answer that is gone or broken: then it must be asked again without a tag.
   */
  apply(handle: string, tag: string, body: Record<string, unknown>): object | undefined {
    const ceparams = body['ceparams'];
    const key = keyOf(handle, ceparams);
    const kept = this.getResponseFromCache(handle, ceparams);
    if (tag === CACHE_IS_CURRENT) {
      try {
        if (kept) return JSON.parse(kept.body) as object;
      } catch (error) {
        console.log(`Unreadable pcache for ${handle}`, error);
        localStorage.removeItem(key);
      }
      return undefined;
    }
    if (kept?.tag !== tag) {
      try {
        localStorage.setItem(key, `${tag};${JSON.stringify(body)}`);
        this.#known.add(key);
      } catch (error) {
        console.warn(`Unable to save pcache ${key}`, error);
      }
    }
    return body;
  }
}
