import { SocketReadyState } from '../../../contract/codes/startUp.ts';
import type { ClientPacket, ServerPacket } from '../../../contract/packets.ts';
import { serverOrigin } from '../addresses.ts';
import { formatAjaxError, type HttpFailure, httpJson } from '../http.ts';
import { startTimeout } from '../pages/timers.ts';
import { pavrin } from '../pavrin.ts';
import { REQUEST_TIMEOUT, REQUEST_TIMEOUT_SECOND_TRY } from './limits.ts';
import { sessionQuery } from './sessionQuery.ts';
import type { Transport, TransportOwner } from './Transport.ts';

/** Wait after a failed request, for polls doubled with each further failure up to the longest, in ms. */
const SHORTEST_PAUSE = 1000;
const LONGEST_PAUSE = 16_000;

/**
 * Carries the pipe over plain HTTP where no WebSocket opens: one request is always held open by the server
 * until it has something to say, and each batch of packets goes out as a request of its own.
 */
export class CometTransport implements Transport {
  /** Answers of several requests overtake each other. */
  readonly inOrder = false;
  readonly #pipe: TransportOwner;
  readonly #onFail: () => void;
  #handshakeDone = false;
  #closed = false;
  #stopPolling: (() => void) | undefined;
  #pause = SHORTEST_PAUSE;
  /** An answer has broken off, and with it perhaps what the server had to tell by itself. */
  #hasGap = false;

  constructor(pipe: TransportOwner, onFail: () => void) {
    this.#pipe = pipe;
    this.#onFail = onFail;
    this._sendHandshake();
  }

  get readyState(): number {
    return this.#stopPolling ? SocketReadyState.OPEN : SocketReadyState.CONNECTING;
  }

  onQueuedPacket(): void {
    if (this.#handshakeDone) this._flushPackets();
  }

  close(): void {
    this.#closed = true;
    this.#stopPolling?.();
  }

  _sendHandshake(): void {
    this.#post(
      '/conn',
      JSON.stringify([this.#pipe._getHandshakePacket()]),
      REQUEST_TIMEOUT,
      () => {
        this.#handshakeDone = true;
        this.#pipe.use(this);
        this._flushPackets();
        this.#pipe.tellConnected();
        this._connectPoller();
      },
      this.#onFail,
    );
  }

  _connectPoller(): void {
    if (this.#hasGap) this.#catchUp(() => this.#poll());
    else this.#poll();
  }

  /** A further handshake names what has come, and the server answers with all that it has told since. */
  #catchUp(goOn?: () => void): void {
    this.#hasGap = false;
    this.#post(
      '/conn',
      JSON.stringify([this.#pipe._getHandshakePacket()]),
      REQUEST_TIMEOUT,
      (answer) => {
        this.#pipe._onMessage(answer, this);
        goOn?.();
      },
      (failure) => {
        this.#miss(failure, '/conn');
        goOn?.();
      },
    );
  }

  #miss(failure: HttpFailure, path: string): void {
    console.log(formatAjaxError(failure, path));
    this.#hasGap = true;
  }

  #poll(): void {
    if (this.#closed || pavrin.isShuttingDown()) return;
    this.#stopPolling = this.#post(
      '/poll',
      '',
      0,
      (answer) => {
        this.#pause = SHORTEST_PAUSE;
        this.#pipe._onMessage(answer, this);
        this._connectPoller();
      },
      (failure) => {
        this.#miss(failure, '/poll');
        startTimeout(() => this._connectPoller(), this.#pause, pavrin.getGlobalPage());
        this.#pause = Math.min(this.#pause * 2, LONGEST_PAUSE);
      },
    );
  }

  _flushPackets(): void {
    const batch = this.#pipe.takeQueue();
    if (batch.length > 0) this.#send(batch, REQUEST_TIMEOUT);
  }

  /**
   * Sends a batch. When its answer breaks off or doesn't come, the server may have done all of it: it goes out again under
   * its old numbers, which the server does not do twice, until the patience for one request is over. Else whoever has
   * bought something would read that it has failed, and buy it again.
   */
  #send(batch: ClientPacket[], patience: number, latest = performance.now() + patience): void {
    this.#post(
      '/pull',
      JSON.stringify(batch),
      patience,
      (answer) => {
        this.#pipe._onMessage(answer, this);
        if (this.#hasGap) this.#catchUp();
      },
      (failure) => {
        this.#miss(failure, '/pull');
        const isLate = failure.statusWord === 'timeout';
        if (isLate && patience === REQUEST_TIMEOUT) this.#send(batch, REQUEST_TIMEOUT_SECOND_TRY);
        else if (isLate || performance.now() + SHORTEST_PAUSE > latest) this.#endRequests(batch);
        else startTimeout(() => this.#send(batch, patience, latest), SHORTEST_PAUSE, pavrin.getGlobalPage());
      },
    );
  }

  /** Nothing more will come for these requests: each hears so through its error callback. */
  #endRequests(batch: ClientPacket[]): void {
    this.#pipe._onMessage(
      batch.map((packet) => this.#pipe._createTimeoutError(packet)),
      this,
    );
  }

  #post(
    path: string,
    body: string,
    timeout: number,
    onSuccess: (answer: ServerPacket[]) => void,
    onError: (failure: HttpFailure) => void,
  ): () => void {
    return httpJson(
      serverOrigin(this.#pipe.hostName) + path + sessionQuery(),
      { method: 'POST', body, timeout, withCredentials: true },
      (answer) => onSuccess(answer as ServerPacket[]),
      onError,
    );
  }
}
