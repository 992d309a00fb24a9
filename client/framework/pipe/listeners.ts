/** Hears packets by message name. */
export type PipeListener = (handle: string, body: object) => void;

/** Waits for the answer to one request. */
export interface OpenRequest {
  /** What was asked, in case it must be asked again. */
  jso: object;
  onSuccess: (handle: string, body: object) => void;
  onError: (handle: string, body: object) => unknown;
}

/**
 * What a page has registered with the pipe: listeners by message name, and open requests by
 * name, number and page joined by commas. A name never holds a comma, so the two never meet.
 */
export type PageListeners = Map<string, PipeListener[] | OpenRequest>;

/** Whose requests and listeners they are: a page. */
export interface PipeOwner {
  getPageId(): number;
  pipeListeners: PageListeners;
}

export const requestKey = (handle: string, sequence: number | undefined, page: number | undefined): string =>
  `${handle},${sequence ?? ''},${page ?? ''}`;
