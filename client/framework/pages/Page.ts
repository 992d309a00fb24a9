import type { Answer, Heard, MessageName, PushName, Refusal, Request } from '../../../contract/messages.ts';
import { attempt } from '../util/attempt.ts';
import type { PageListeners, PipeOwner } from '../pipe/listeners.ts';
import type { Pipe } from '../pipe/Pipe.ts';
import { DelayedDataChangeTrigger } from './DelayedDataChangeTrigger.ts';
import { TimerGroup } from './TimerGroup.ts';
import { startInterval, stopTimer } from './timers.ts';

const READY_CHECK = 100;

/** Message name and answer. */
export type OnSuccess<Name extends MessageName> = (handle: Name, answer: Answer<Name>) => void;
/** Message name and refusal; true keeps the pipe from showing or handling the error itself. */
export type OnError<Name extends MessageName> = (handle: Name, error: Refusal<Name>) => unknown;

/** What a page needs of whoever shows it. */
interface Loader {
  getPipeController(): Pipe | undefined;
  isShuttingDown(): boolean;
}

/**
 * Owns what a screen starts and what must stop when the screen goes: requests, listeners, timers,
 * delayed events, and what else registers a close function. Page 0 lives for the whole run.
 */
export class Page extends TimerGroup implements PipeOwner {
  readonly #id: number;
  readonly #loader: Loader;
  readonly #onClose: (() => void)[] = [];
  readonly #events = new Map<string, DelayedDataChangeTrigger<object>>();
  #onReady: (() => void)[] = [];
  #ready = false;
  #scriptsLoading = 0;

  /** Kept by the pipe: who listens, and whose requests are open. */
  pipeListeners: PageListeners = new Map();

  constructor(pageId: number, loader: Loader) {
    super();
    this.#id = pageId;
    this.#loader = loader;
  }

  getPageId(): number {
    return this.#id;
  }

  isGlobal(): boolean {
    return this.#id === 0;
  }

  // The pipe

  /**
   * Sends a request. When this page has been left by the time of the answer, neither callback runs. Faults of the server
   * are shown to the player unless `onError` returns true; a refusal with `isCustom` is for `onError` to tell.
   */
  pipeRequest<Name extends MessageName>(
    handle: Name,
    jso: Request<Name>,
    onSuccess: OnSuccess<Name> = nothing,
    onError: OnError<Name> = nothing,
  ): void {
    const pipe = this.#loader.getPipeController();
    if (pipe) pipe.doPipeRequest(this, handle, jso, onSuccess, onError);
    else console.log(`No pipe yet: request '${handle}' is dropped`);
  }

  /** Tells the server something that needs no answer; of several within `delay` ms only the newest goes out. */
  pipeEvent<Name extends MessageName>(handle: Name, delay: number, jso: Request<Name>): void {
    const trigger =
      this.#events.get(handle) ??
      new DelayedDataChangeTrigger<object>(delay, (newest) => {
        this.pipeRequest(handle, newest as Request<Name>);
      });
    this.#events.set(handle, trigger);
    trigger.updateData(jso);
  }

  /** Sends an event at once, in place of one that still waits. */
  pipeEventForced<Name extends MessageName>(
    handle: Name,
    jso: Request<Name>,
    onSuccess?: OnSuccess<Name>,
    onError?: OnError<Name>,
  ): void {
    if (!onSuccess || !onError) {
      this.pipeEvent(handle, 0, jso);
      return;
    }
    this.#events.get(handle)?.cancel();
    this.pipeRequest(handle, jso, onSuccess, onError);
  }

  /** Hears every packet of that name, pushes and answers alike, until the page is left. */
  addPipeListener<Name extends MessageName | PushName>(
    handle: Name,
    fn: (handle: Name, jso: Heard<Name>) => void,
  ): void {
    this.#pipe().doAddPipeListener(this, handle, fn);
  }

  removePipeListener<Name extends MessageName | PushName>(
    handle: Name,
    fn: (handle: Name, jso: Heard<Name>) => void,
  ): void {
    this.#pipe().doRemovePipeListener(this, handle, fn);
  }

  // What the page ends

  addOnCloseFunction(fn: () => void): void {
    this.#onClose.push(fn);
  }

  removeOnCloseFunction(fn: () => void): void {
    const at = this.#onClose.indexOf(fn);
    if (at >= 0) this.#onClose.splice(at, 1);
  }

  /** Leaves the page. Events that still wait are sent, so that nothing the player did is lost. */
  doUnload(): void {
    this.endTimers();
    this.pipeListeners = new Map();
    if (this.#loader.isShuttingDown()) return;

    if (this.#id > 1) {
      this.pipeRequest('page.unload.subscriptions', {}, nothing, () => console.log('Failed to unload subscriptions.'));
    }
    for (const fn of this.#onClose.splice(0)) attempt(fn); // one that fails keeps neither the others nor the events
    for (const event of this.#events.values()) event.fireTrigger();
  }

  // Ready

  /** Runs `fn` as soon as the page's content and scripts are in. */
  onPageReady(fn?: () => void): void {
    if (!fn) return;
    if (this.#ready) fn();
    else this.#onReady.push(fn);
  }

  /** Counts scripts that are still loading; the page is not ready before they are in. */
  jsRequireProgress(delta: number): void {
    this.#scriptsLoading += delta;
  }

  doReady(): void {
    if (this.#isReady()) {
      this.#runReady();
      return;
    }
    const poll = startInterval(
      () => {
        if (!this.#isReady()) return;
        stopTimer(poll);
        this.#runReady();
      },
      READY_CHECK,
      this,
    );
  }

  #isReady(): boolean {
    return this.#scriptsLoading <= 0 && document.readyState !== 'loading';
  }

  #runReady(): void {
    this.#ready = true;
    const waiting = this.#onReady;
    this.#onReady = [];
    for (const fn of waiting) {
      try {
        fn();
      } catch (error) {
        console.error('ON_PAGE_READY callback error:', error);
        throw error; // a page half built is reported, not built further
      }
    }
  }

  /** Removes what foreign scripts have put beside the client. */
  cleanForeignBodyChildren(): void {
    for (const child of Array.from(document.body.children)) {
      if (!child.classList.contains('clmark')) child.remove();
    }
  }

  #pipe() {
    const pipe = this.#loader.getPipeController();
    if (!pipe) throw new Error('There is no pipe to listen to yet');
    return pipe;
  }
}

const nothing = (): undefined => undefined;
