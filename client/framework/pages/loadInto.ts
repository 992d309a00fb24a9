import type { ElementSet } from '../dom/ElementSet.ts';
import { http } from '../http.ts';
import { isOwnOrigin, parseRelativeUrl } from './pageAddresses.ts';

export interface LoadedFile {
  text: string;
  /** From the header "X-Title". */
  title: string | null;
}

export interface LoadFailure {
  status: number;
  statusText: string;
  errorText: string;
  /** Nothing else has been started into the same element since. */
  latest: boolean;
}

const KEY = 'requestId';
const latestOf = (place: ElementSet): number => (place.data(KEY) as number | undefined) ?? -1;

/** What an element was to show before no longer counts, however late it arrives. */
export function supersede(place: ElementSet): number {
  const id = latestOf(place) + 1;
  place.data(KEY, id);
  return id;
}

/** Shows that more is on its way to an element. Returns how to end that; what is fetched for it meanwhile has a sign of its own. */
export function waitIn(place: ElementSet): () => void {
  const id = supersede(place);
  place.addClass('pavrin_loading');
  return () => {
    if (latestOf(place) === id) place.removeClass('pavrin_loading');
  };
}

/** Fetches a page file or fragment for an element. The newest fetch into an element wins. */
export function loadInto(
  place: ElementSet,
  url: string,
  kind: 'content' | 'html',
  onLoaded: (file: LoadedFile) => void,
  onFailed: (failure: LoadFailure) => void,
): void {
  const id = supersede(place);
  const isLatest = () => latestOf(place) === id;
  place.addClass('pavrin_loading');
  const fail = (status: number, statusText: string, errorText: string) => {
    const latest = isLatest();
    if (latest) place.removeClass('pavrin_loading');
    if (latest || kind === 'html') onFailed({ status, statusText, errorText, latest });
  };
  http(
    parseRelativeUrl(url),
    { uncached: true, headers: { 'X-Pavrin': kind } },
    ({ text, address, header }) => {
      if (!isLatest()) console.log(`A slow answer is ignored: ${url}`);
      else if (isOwnOrigin(address || parseRelativeUrl(url))) onLoaded({ text, title: header('X-Title') });
      else fail(403, 'Forbidden', 'redirected to another host'); // its scripts would run with our rights
    },
    ({ status, statusText, errorText }) => fail(status, statusText, errorText),
  );
}
