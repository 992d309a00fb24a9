import { takeEarlyRequest } from './early.ts';

/** How a request over HTTP went wrong. `status` is 0 where no answer came at all. */
export interface HttpFailure {
  status: number;
  statusText: string;
  /** "error", "timeout" or "parsererror". */
  statusWord: string;
  errorText: string;
  body: string;
}

export interface HttpOptions {
  method?: 'GET' | 'POST';
  headers?: Record<string, string>;
  body?: string | FormData;
  /** Hears how much of the body is on its way. */
  onProgress?: (progress: ProgressEvent) => void;
  /** Milliseconds; absent means no limit. */
  timeout?: number;
  /** Milliseconds in which nothing of the body moves: on a slow line a large file takes its time. */
  patience?: number;
  /** Send cookies to another host too. */
  withCredentials?: boolean;
  /** Ask for a fresh copy, whatever the browser has kept. */
  uncached?: boolean;
}

export interface HttpAnswer {
  text: string;
  /** Where the answer came from in the end, redirects followed. */
  address: string;
  header: (name: string) => string | null;
}

let lastStamp = 0;

/** The address with a number that no other request of this run has. */
export function uncachedAddress(address: string): string {
  lastStamp = Math.max(Date.now(), lastStamp + 1);
  return `${address}${address.includes('?') ? '&' : '?'}_=${lastStamp}`;
}

/** Asks over HTTP. Exactly one of the two callbacks runs. Returns how to give up, after which none does. */
export function http(
  address: string,
  options: HttpOptions,
  onSuccess: (answer: HttpAnswer) => void,
  onError: (failure: HttpFailure) => void,
): () => void {
  const early = takeEarlyRequest(options.method ?? 'GET', address);
  const request = early ?? new XMLHttpRequest();
  const fail = (statusWord: string, errorText: string) => {
    onError({
      status: request.status,
      statusText: request.statusText,
      statusWord,
      errorText,
      body: request.responseText,
    });
  };
  const loaded = () => {
    // Files of the phone app answer with status 0.
    const found =
      (request.status >= 200 && request.status < 300) || (request.status === 0 && request.responseText !== '');
    if (!found) {
      fail('error', request.statusText);
      return;
    }
    onSuccess({
      text: request.responseText,
      address: request.responseURL,
      header: (name) => request.getResponseHeader(name),
    });
  };
  const broken = () => fail('error', '');
  if (early && early.readyState === early.DONE) {
    let isWanted = true;
    // As always, the caller finishes first.
    queueMicrotask(() => {
      if (isWanted) (early.status ? loaded : broken)();
    });
    return () => {
      isWanted = false;
    };
  }
  if (!early) {
    request.open(options.method ?? 'GET', options.uncached ? uncachedAddress(address) : address);
    for (const [name, value] of Object.entries(options.headers ?? {})) request.setRequestHeader(name, value);
    request.withCredentials = options.withCredentials ?? false;
  }
  const { onProgress, timeout = 0, patience } = options;
  request.timeout = patience ?? timeout;
  request.onload = loaded;
  request.onerror = broken;
  request.ontimeout = () => fail('timeout', 'timeout');
  if (onProgress) request.upload.onprogress = onProgress;
  if (patience) {
    const start = performance.now();
    request.upload.addEventListener('progress', () => (request.timeout = performance.now() - start + patience));
  }
  if (!early) request.send(options.body ?? null);
  return () => request.abort();
}

/** As `http`, for answers that are JSON. */
export function httpJson(
  address: string,
  options: HttpOptions,
  onSuccess: (answer: unknown) => void,
  onError: (failure: HttpFailure) => void,
): () => void {
  return http(
    address,
    options,
    ({ text }) => {
      let answer: unknown;
      try {
        answer = JSON.parse(text);
      } catch (error) {
        onError({ status: 200, statusText: 'OK', statusWord: 'parsererror', errorText: String(error), body: text });
        return;
      }
      onSuccess(answer);
    },
    onError,
  );
}

/** The one-line text of a failed request, for logs and alerts. */
export function formatAjaxError(failure: HttpFailure, extra?: string | null): string {
  const about = extra ? ` [${extra}]` : '';
  const { status, statusText, statusWord, errorText, body } = failure;
  if (statusWord === 'parsererror') return `Ajax parse error${about}: ${errorText}, response='${body}'`;
  if (status === 200) return `Ajax error${about}: ${statusWord}, ${errorText}, response='${body}'`;
  if (status === 0) return `Ajax error${about}: ${statusWord}, ${errorText}`;
  return `Ajax error${about}: ${status} (${statusText})`;
}
