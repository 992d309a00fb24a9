import { CACHE_IS_CURRENT } from '../../../contract/packets.ts';

const PREFIX = 'pcache_';

const keyOf = (handle: string, ceparams: unknown): string =>
  PREFIX + handle + (ceparams ? JSON.stringify(ceparams) : '');

/** Tag and body of the answer that was kept for a request, if there is one. */
export function getResponseFromCache(handle: string, ceparams: unknown): { tag: string; body: string } | undefined {
  const kept = localStorage.getItem(keyOf(handle, ceparams));
  if (!kept) return undefined;
  const end = kept.indexOf(';');
  return { tag: kept.slice(0, end), body: kept.slice(end + 1) };
}

/**
 * Handles an answer that the server has tagged. Returns the body to deliver,
 * or nothing where the server relies on a kept answer that is gone or broken: then it must be asked again without a tag.
 */
export function applyCache(handle: string, tag: string, body: Record<string, unknown>): object | undefined {
  const ceparams = body['ceparams'];
  const kept = getResponseFromCache(handle, ceparams);
  if (tag === CACHE_IS_CURRENT) {
    try {
      if (kept) return JSON.parse(kept.body) as object;
    } catch (error) {
      console.log(`Unreadable pcache for ${handle}`, error);
      localStorage.removeItem(keyOf(handle, ceparams));
    }
    return undefined;
  }
  if (kept?.tag !== tag) {
    const key = keyOf(handle, ceparams);
    try {
      localStorage.setItem(key, `${tag};${JSON.stringify(body)}`);
    } catch (error) {
      console.warn(`Unable to save pcache ${key}`, error);
    }
  }
  return body;
}
