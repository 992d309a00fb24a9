/*
 * Sends the requests of pages to the game server and brings back answers and pushes. A request is
 * signed with a number, its callbacks are stored with its page, and the packet waits in a queue
 * until a transport takes it. What arrives passes checks of session and sequence before it is
 * dispatched. Transports announce themselves through `use`; while there is none, requests pile up
 * in the queue and the time-out check rests. The global page must exist before a controller is
 * made, since it owns the timer of that check.
 */
import { AppReloadReason, SystemErrorType } from '../../../contract/codes/startUp.ts';
import type { ClientPacket, ClientSignature, ServerPacket } from '../../../contract/packets.ts';
import { startInterval } from '../pages/timers.ts';
import { pavrin } from '../pavrin.ts';
import { updateLoadingScreenError } from '../start/loadingScreen.ts';
import { reloadAppWithReason, saveReloadAppReason } from '../start/reload.ts';
import { runState } from '../start/runState.ts';
import { Lumt } from '../texts/Lumt.ts';
import { withoutPageValues } from '../environment/BrowserSupport.ts';
import { AnswerCache } from './AnswerCache.ts';
import { CometTransport } from './CometTransport.ts';
import { dispatchPacket } from './dispatchPacket.ts';
import { type OpenRequest, type PipeListener, type PipeOwner, requestKey } from './listeners.ts';
import { reportPacketError, withoutSecrets } from './packetLog.ts';
import { REQUEST_TIMEOUT, REQUEST_TIMEOUT_DURING_BOOT, REQUEST_TIMEOUT_SECOND_TRY } from './limits.ts';
import { lastWords } from './lastWords.ts';
import { ServerSequence } from './ServerSequence.ts';
import type { Pipe } from './Pipe.ts';
import type { Transport, TransportOwner } from './Transport.ts';
import { type KeptPacket, UnansweredPackets } from './UnansweredPackets.ts';
import { WebsocketTransport } from './WebsocketTransport.ts';

/**
 * In ms. A request can therefore wait up to two seconds beyond its limit before it is found late.
 */
const TIMEOUT_CHECK = 2000;
/** The lists of all clothes: on a slow line they take as long as they take. */
const NEVER_TIME_OUT = ['shop.items_girl.get', 'shop.items_boy.get', 'dressup.items.get'];

/**
 * The client's one connection to the game server. Signs and numbers what pages send, keeps it until it is answered,
 * hands what arrives to listeners and requests, and watches over time-outs. A transport carries the packets:
 * a WebSocket, or where none ever opens, plain HTTP requests.
 */
export class PipeController implements Pipe, TransportOwner {
  readonly hostName: string;

  readonly answers = new AnswerCache();
  readonly unanswered = new UnansweredPackets();
  readonly line = { wasOpen: false, failures: 0 };
  #transport: Transport | undefined;
  #queue: ClientPacket[] = [];

  /**
   * Drawn once for each controller and sent in each signature, so that packets meant for another
   * pipe can be told apart.
   */
  readonly _clientPipeSession = Math.round(Math.random() * 10_000);
  #serverPipeSession: number | undefined;
  /**
   * Counts handshakes too and is not set back on a reconnect: a number stands for one packet for
   * the whole life of the pipe.
   */
  #localSequence = 0;
  /**
   * Tells two things apart: `highest` is the greatest number that has come, `complete` the one up
   * to which none is missing.
   */
  readonly #serverSequence = new ServerSequence();
  #doubleTimeoutLimit = true;
  #onConnected: (() => void) | undefined;

  constructor(hostName: string, onConnected: () => void) {
    this.hostName = hostName;
    this.#onConnected = onConnected;
    // Owned by the global page, or the check would end with the page that happens to be open now.
    startInterval(() => this._checkForRequestTimeouts(), TIMEOUT_CHECK, pavrin.getGlobalPage());
    // The word `comet` in the address goes straight to plain HTTP. Otherwise that is only the way
    // out when the WebSocket transport reports failure.
    if (withoutPageValues(window.location.href).includes('comet')) this.#useComet();
    else new WebsocketTransport(this, () => this.#useComet());
    window.addEventListener('pagehide', (event) => {
      // Before the transport is let go, since these may still want to send something.
      for (const speak of lastWords) speak();
      // A persisted page may be shown again from the browser's cache, and then needs its
      // transport.
      if (!event.persisted) this.#transport = undefined;
    });
  }

  #useComet(): void {
    new CometTransport(this, () => {
      console.log('Giving up, no working transport.');
      // Only noted, not carried out: the client stays as it is until the player presses the
      // button.
      saveReloadAppReason(AppReloadReason.CONNECTION_ERROR);
      updateLoadingScreenError(Lumt.get(1656)); // its button starts again
    });
  }

  use(transport: Transport | undefined): void {
    this.#transport = transport;
  }

  hasQueue(): boolean {
    return this.#queue.length > 0;
  }

  /**
   * Empties the queue in the same step, so no packet is taken twice. From here on the caller
   * answers for them.
   */
  takeQueue(): ClientPacket[] {
    return this.#queue.splice(0);
  }

  tellConnected(): void {
    const onConnected = this.#onConnected;
    // Forgotten before it is called, so that a later connection does not run the start a second
    // time.
    this.#onConnected = undefined;
    onConnected?.();
  }

  // Pages

  doPipeRequest(
    page: PipeOwner | undefined,
    handle: string,
    jso: object,
    onSuccess: (handle: never, body: never) => void,
    onError: (handle: never, body: never) => unknown,
  ): void {
    // Page files reach this without a type check.
    if (typeof onSuccess !== 'function' || typeof onError !== 'function') {
      window.alert(`Pipe request to '${handle}' must provide the mandatory success & error handlers`);
      return;
    }
    // An array or null would pass as an object in JavaScript, but has no named fields to spread
    // into a packet.
    if (typeof jso !== 'object' || jso === null || Array.isArray(jso)) throw new Error('Invalid jso parameter: ');
    checkHandle(handle);
    const signature = this._createSignature(handle, page);
    // The signature comes last, so a field `_` in `jso` can't replace it.
    const packet: ClientPacket = { ...jso, _: signature };
    const request = { onSuccess, onError, jso } as unknown as OpenRequest;
    // Stored before the packet can leave, so that the answer finds its callbacks. Without a page
    // they are not stored, and the packet goes out with page 0.
    page?.pipeListeners.set(requestKey(handle, signature.s, signature.p), request);
    this.#queue.push(packet);
    this.#transport?.onQueuedPacket();
  }

  doAddPipeListener(page: PipeOwner, handle: string, callback: (handle: never, body: never) => void): void {
    checkListener(handle, callback);
    const listeners = page.pipeListeners.get(handle);
    // The map holds open requests beside lists of listeners, so only an array may be added to. A
    // callback added twice is in the list twice.
    if (Array.isArray(listeners)) listeners.push(callback as PipeListener);
    else page.pipeListeners.set(handle, [callback as PipeListener]);
  }

  doRemovePipeListener(page: PipeOwner, handle: string, callback: (handle: never, body: never) => void): void {
    checkListener(handle, callback);
    const listeners = page.pipeListeners.get(handle);
    if (!Array.isArray(listeners)) return;
    const at = listeners.indexOf(callback as PipeListener);
    // Takes out one entry: a callback that was added twice stays once.
    if (at >= 0) listeners.splice(at, 1);
  }

  /**
   * Uses up a number with each call, so it must be called once per packet; a repeat has to send
   * the old signature. `a` tells the server what has arrived.
   */
  _createSignature(handle: string, page?: PipeOwner): ClientSignature {
    return {
      h: handle,
      s: ++this.#localSequence,
      c: this._clientPipeSession,
      p: page?.getPageId() ?? 0,
      a: this.#serverSequence.highest,
    };
  }

  /**
   * Names `complete` instead of `highest`, so that the server can send again what is missing. When
   * 1 and 3 have come, an ordinary packet says 3, but the handshake says 1.
   */
  _getHandshakePacket(): ClientPacket {
    return {
      ua: navigator.userAgent,
      clientpipesession: this._clientPipeSession,
      _: { ...this._createSignature('pipe.handshake'), a: this.#serverSequence.complete },
    };
  }

  isWaiting(): boolean {
    return this.hasQueue() || this.unanswered.all().length > 0;
  }

  // What arrives

  /** Handles an array of packets. One that fails is logged and reported, and the others still count. */
  _onMessage(packets: ServerPacket[] | null | undefined, transport: Pick<Transport, 'inOrder'>): void {
    if (!Array.isArray(packets)) {
      console.log('Pipe message not array: ', packets);
      return;
    }
    for (const packet of packets) {
      try {
        this.#receive(packet, transport.inOrder);
      } catch (error) {
        reportPacketError((packet as Partial<ServerPacket>)._?.h, packet, error);
      }
    }
  }

  /**
   * The session is checked before the sequence, or a packet for another pipe would use up a number
   * of this one. Only then is the request taken off the unanswered list and the body dispatched.
   */
  #receive(packet: ServerPacket, inOrder: boolean): void {
    const { _: signature, ...body } = packet as Partial<ServerPacket>;
    if (!signature) {
      console.log('Packet without signature');
      return;
    }
    // A packet that names no session gets -1 and is accepted.
    const { h: handle, s: sequence, r: answered, c: session = -1 } = signature;
    if (session >= 0 && session !== this._clientPipeSession) {
      console.log(`Packet '${handle}' is meant for an earlier pipe`);
      return;
    }
    if (handle === 'pipe.handshake') {
      if (!this.#parseHandshake(body)) return;
    } else if (sequence && !this.#serverSequence.accept(sequence, inOrder)) {
      console.log(`Ignoring packet as it has been handled before: ${sequence}, ${this.#serverSequence.highest}`);
      return;
    }
    // Before the dispatch, so that a callback that throws does not leave the request waiting for a
    // time-out.
    if (answered) this.unanswered.answered(answered);
    dispatchPacket(this, signature, body);
  }

  /** False when the server is not the one that this run began with: then the client starts again. */
  #parseHandshake(answer: Record<string, unknown>): boolean {
    const { serverpipesession: session, doReload, reloadInfo } = answer;
    const known = this.#serverPipeSession;
    const isNumber = typeof session === 'number' && session >= 0;
    // The first handshake has nothing to compare with and is accepted. After session 7, another 7
    // goes on, while 8 starts the client again.
    if (isNumber && known !== undefined && known >= 0 && session !== known) {
      reloadAppWithReason(AppReloadReason.SERVER_PIPESESSION_CHANGED);
      return false;
    }
    this.#serverPipeSession = isNumber ? session : undefined;
    if (doReload === true) {
      reloadAppWithReason(
        AppReloadReason.SERVER_ORDERED_RELOAD,
        typeof reloadInfo === 'string' ? reloadInfo : undefined,
      );
    }
    return true;
  }

  // Time-outs

  setNormalTimeoutLimits(): void {
    this.#doubleTimeoutLimit = false;
  }

  /** At most one request times out at a time: the reconnect that it causes gives all others new time. */
  _checkForRequestTimeouts(): void {
    const transport = this.#transport;
    // Between two connections nothing can be answered, so nothing is counted as late.
    if (!transport) return;
    const now = Date.now();
    const late = this.unanswered
      .all()
      .find((kept) => now - kept.ts > this.#limitOf(kept) && !NEVER_TIME_OUT.includes(kept.h));
    if (!late) return;
    console.log(`Request '${late.h}' timed out after ${now - late.ts} ms`);
    late.timeoutCount++;
    // The first time-out gets a new line. The second ends in a reload, and so does the first on a
    // transport that can't reconnect, such as `CometTransport`.
    if (late.timeoutCount === 1 && transport.reconnect) transport.reconnect(0);
    else reloadAppWithReason(AppReloadReason.REQUEST_TIMEOUT, late.h);
  }

  #limitOf(kept: KeptPacket): number {
    // Comes first: a request that was late once gets the second limit, during start-up as well.
    if (kept.timeoutCount > 0) return REQUEST_TIMEOUT_SECOND_TRY;
    return this.#doubleTimeoutLimit ? REQUEST_TIMEOUT_DURING_BOOT : REQUEST_TIMEOUT;
  }

  // Ends

  _shutDownBeforeReload(): void {
    // The transport is let go without being closed. Later requests stay in the queue, and the
    // time-out check does nothing.
    this.#transport = undefined;
    runState.reloadAlertShown = true;
  }

  /**
   * Built like an answer from the server: `r` holds the number of the request, so number 12 yields
   * `r` 12, and with `h` and `p` it finds the error callback. It has no `s`, so it is not taken
   * for a repeated packet.
   */
  _createTimeoutError({ _: { h, c, p, s } }: ClientPacket): ServerPacket {
    return { errorType: SystemErrorType.ERROR_REQUEST_TIMEOUT, errorText: 'timeout', _: { h, c, p, r: s } };
  }

  // For the console of developers

  close(): void {
    this.#transport?.close();
    this.#transport = undefined;
  }

  reconnect(waitSeconds: number): void {
    // Does nothing without a transport, or with one that has no `reconnect`.
    this.#transport?.reconnect?.(waitSeconds);
  }

  debug(): void {
    console.log({
      clientPipeSession: this._clientPipeSession,
      serverPipeSession: this.#serverPipeSession,
      localSequence: this.#localSequence,
      highestServerSequence: this.#serverSequence.highest,
      line: this.line,
      queue: withoutSecrets(this.#queue),
      kept: this.unanswered.all().map(({ h }) => h),
    });
    this.#transport?.debug?.();
  }
}

/**
 * Letters without accents, digits, dots and underscores, at least one of them: `account.get`
 * passes, while an empty name or one with a space throws.
 */
function checkHandle(handle: string): void {
  if (!/^[a-zA-Z0-9._]+$/.test(handle)) throw new Error(`Pipe handle illegal char: '${handle}'`);
}

function checkListener(handle: string, callback: unknown): void {
  checkHandle(handle);
  if (typeof callback !== 'function') throw new Error('Undefined callback');
}
