import type { PipeOwner } from './listeners.ts';

/** The one connection to the game server, as pages and the start use it. */
export interface Pipe {
  doPipeRequest(
    page: PipeOwner | undefined,
    handle: string,
    jso: object,
    onSuccess: (handle: never, body: never) => void,
    onError: (handle: never, body: never) => unknown,
  ): void;
  doAddPipeListener(page: PipeOwner, handle: string, callback: (handle: never, body: never) => void): void;
  doRemovePipeListener(page: PipeOwner, handle: string, callback: (handle: never, body: never) => void): void;
  /** Whether an answer is on its way. */
  isWaiting(): boolean;
  /** Ends the patience of start-up: the start page is open. */
  setNormalTimeoutLimits(): void;
}
