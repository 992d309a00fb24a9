/*
 * Fetches script and style files and puts their text into the document's head as inline elements.
 * Both loaders take the first path of a list and call themselves with the rest when it is done, so
 * files take effect in the order of the list. Two sets remember what was asked for, and a failure
 * takes the path out again.
 */
import { formatAjaxError, http, type HttpFailure } from '../http.ts';
import { isOwnOrigin, parseCss, parseRelativeUrl } from './pageAddresses.ts';

const TIMEOUT = 3000;

const loadedScripts = new Set<string>();
const loadedStyles = new Set<string>();

function fetchResource(
  path: string,
  kind: 'js' | 'css',
  onLoaded: (text: string) => void,
  onError: (failure: HttpFailure) => void,
): void {
  const options = { uncached: true, timeout: TIMEOUT, headers: { 'X-Pavrin': kind } };
  http(
    parseRelativeUrl(path),
    options,
    ({ text, address }) => {
      // The address that came with the answer is checked, and `path` only where that is empty. A
      // foreign origin becomes a failure like any other, so its text does not reach `onLoaded`.
      if (isOwnOrigin(address || path)) onLoaded(text);
      else onError({ status: 403, statusText: 'Forbidden', statusWord: 'error', errorText: '', body: '' });
    },
    onError,
  );
}

const alertFailure = (path: string, failure: HttpFailure) => {
  const text = formatAjaxError(failure, path);
  console.log(text);
  window.alert(text);
};

/** Is not ready before its scripts are in. */
interface Waiting {
  jsRequireProgress(delta: number): void;
}

/** Loads script files one after the other, each once in a run. The page is not ready before they are in. */
export function requireJS(page: Waiting, paths: string | string[], onSuccess?: () => void, onError?: () => void): void {
  const [path, ...rest] = typeof paths === 'string' ? [paths] : paths;
  if (path === undefined) {
    onSuccess?.();
    return;
  }
  if (loadedScripts.has(path)) {
    requireJS(page, rest, onSuccess, onError);
    return;
  }
  // Marked before the fetch, so that a call made meanwhile does not fetch the file a second time.
  loadedScripts.add(path);
  page.jsRequireProgress(1);
  fetchResource(
    path,
    'js',
    (text) => {
      const script = document.createElement('script');
      script.textContent = text;
      // Appending an inline script runs it at once, so it has run before the next file is asked
      // for.
      document.head.append(script);
      page.jsRequireProgress(-1);
      requireJS(page, rest, onSuccess, onError);
    },
    (failure) => {
      loadedScripts.delete(path); // it may be asked for again
      if (onError) onError();
      else alertFailure(path, failure);
    },
  );
}

/** Loads style files one after the other, each once in a run. */
export function requireCSS(paths: string | string[]): void {
  const [path, ...rest] = typeof paths === 'string' ? [paths] : paths;
  if (path === undefined) return;
  if (loadedStyles.has(path)) {
    requireCSS(rest);
    return;
  }
  loadedStyles.add(path);
  fetchResource(
    path,
    'css',
    (text) => {
      const style = document.createElement('style');
      style.textContent = parseCss(text);
      document.head.append(style);
      requireCSS(rest);
    },
    (failure) => {
      loadedStyles.delete(path);
      alertFailure(path, failure);
      // Unlike a script, a style that fails does not keep the rest of the list from loading.
      requireCSS(rest);
    },
  );
}
