import { AppReloadReason, SocketReadyState } from '../../../contract/codes/startUp.ts';
import type { ClientPacket, ServerPacket } from '../../../contract/packets.ts';
import { socketOrigin } from '../addresses.ts';
import { DeviceBoot } from '../device/DeviceBoot.ts';
import { showNetworkErrorAlert } from '../dialogs/showAlert.ts';
import { startTimeout } from '../pages/timers.ts';
import { pavrin } from '../pavrin.ts';
import { reloadAppWithReason } from '../start/reload.ts';
import { runState } from '../start/runState.ts';
import { getResponseFromCache } from './AnswerCache.ts';
import { handleServerClose } from './handleServerClose.ts';
import { prettyPrintPacketArray, withoutSecrets } from './packetLog.ts';
import type { KeptPacket, PipeController } from './PipeController.ts';
import { showReconnectNotice } from './reconnectNotice.ts';
import { sessionQuery } from './sessionQuery.ts';
import type { Transport } from './Transport.ts';
import { WITHOUT_WEBSOCKET } from './withoutWebsocket.ts';

/** Attempts that follow at once, the one that waits, and its wait in seconds. */
const QUICK_ATTEMPTS = 3;
const LATE_ATTEMPT = QUICK_ATTEMPTS + 1;
const LATE_WAIT = 10;

/**
 * Carries the pipe over one WebSocket. A transport passes through:
 * connecting (nothing is sent), open (the handshake is out, requests wait), handshake done (everything flows),
 * closed down. It is never opened again: each reconnect makes a new one, which takes over the pipe's queue
 * and sends again what was never answered.
 */
export class WebsocketTransport implements Transport {
  readonly inOrder = true;
  readonly #pipe: PipeController;
  #onFail: (() => void) | undefined;
  #socket: WebSocket | undefined;
  #closedDown = false;
  #handshakeDone = false;
  #appIsPaused = false;

  constructor(pipe: PipeController, onFail: () => void) {
    this.#pipe = pipe;
    this.#onFail = onFail;
    DeviceBoot.addPauseListener(() => {
      this.#appIsPaused = true;
    });
    DeviceBoot.addResumeListener(() => {
      this.#appIsPaused = false;
      this._flushPackets();
    });
    this._connect();
  }

  get readyState(): number {
    return this.#socket?.readyState ?? SocketReadyState.CLOSED;
  }

  onQueuedPacket(): void {
    if (this.#handshakeDone && !this.#appIsPaused) this._flushPackets();
  }

  close(): void {
    if (this.#closedDown) return;
    this.#closedDown = true;
    this.#socket?.close();
  }

  // Connecting

  _connect(): void {
    if (localStorage.getItem(WITHOUT_WEBSOCKET)) {
      console.log('No websockets');
      this.#fail();
      return;
    }
    const sid = runState.J_ID;
    if (sid) document.cookie = `JSESSIONID=${encodeURIComponent(sid)}; path=/`;
    try {
      const socket = new WebSocket(`${socketOrigin(this.#pipe.hostName)}/pipe${sessionQuery()}`);
      socket.onopen = () => this.#opened();
      socket.onmessage = ({ data }: MessageEvent<unknown>) => this.#received(String(data));
      socket.onclose = (event) => this.#closed(event);
      socket.onerror = () => this.#failed();
      this.#socket = socket;
    } catch (error) {
      console.log('Got connect exception: ', error);
      this.#fail();
    }
  }

  /** Tells once that this attempt came to nothing. */
  #fail(): void {
    const onFail = this.#onFail;
    this.#onFail = undefined;
    // Later, so that the pipe knows this transport before it hears of its end.
    if (onFail) startTimeout(onFail, 0, true);
  }

  #opened(): void {
    if (this.#closedDown) return;
    const pipe = this.#pipe;
    pipe._resetPacketTimeoutValues();
    pipe._transport = this;
    const handshake = pipe._getHandshakePacket();
    this.#sendNow([this.#keep(handshake)]);
    pipe._wasConnected = true;
    showReconnectNotice(false);
    pipe.tellConnected();
  }

  // Receiving

  #received(text: string): void {
    if (this.#closedDown) return;
    if (!text.startsWith('[')) throw new Error(`Packet not starting with bracket: ${text.slice(0, 50)}`);
    const packets = JSON.parse(text) as ServerPacket[];
    const sentAt = this.#pipe._nonAckedPackets.get(packets[0]?._?.r ?? 0)?.ts;
    console.log(`< ${prettyPrintPacketArray(packets, text.length, sentAt)}`);
    if (!window.isDeviceApp) console.log(withoutSecrets(packets)); // dumps are slow on phones
    const first = packets[0]?._ as { h: string } | undefined;
    if (first && first.h !== 'pipe.handshake') this.#pipe._reconnectCount = 0; // traffic flows, not just handshakes
    if (this.#handshakeDone) {
      this.#pipe._onMessage(packets, this);
      return;
    }
    this.#handshakeDone = true;
    this.#pipe._onMessage(packets, this);
    this._resendNonAcknowledgedPackets();
    if (!this.#appIsPaused) this._flushPackets();
  }

  // Sending

  /** What was sent but never answered, in its old words and under its old numbers: the server does nothing twice. */
  _resendNonAcknowledgedPackets(): void {
    const kept = [...this.#pipe._nonAckedPackets].sort(([a], [b]) => a - b);
    if (kept.length > 0) this.#sendNow(kept.map(([, packet]) => packet));
  }

  _flushPackets(): void {
    const pipe = this.#pipe;
    if (pipe._arrPacketQueue.length === 0 || this.#closedDown || !this.#handshakeDone) return;
    const state = this.readyState;
    if (state === SocketReadyState.CONNECTING) return;
    if (state !== SocketReadyState.OPEN) {
      console.log('Socket is closed, reconnecting before sending');
      this._reconnectWithReason(AppReloadReason.CONNECTION_STATE, String(state));
      return;
    }
    const packets = pipe._arrPacketQueue;
    pipe._arrPacketQueue = [];
    for (const packet of packets) {
      const cached = getResponseFromCache(packet._.h, packet['ceparams']);
      if (cached) packet._.ctag = cached.tag;
    }
    this.#sendNow(packets.map((packet) => this.#keep(packet)));
  }

  /** Keeps a packet until the server has answered it. */
  #keep(packet: ClientPacket): KeptPacket {
    const kept = { h: packet._.h, ts: Date.now(), data: JSON.stringify(packet), timeoutCount: 0 };
    this.#pipe._nonAckedPackets.set(packet._.s, kept);
    return kept;
  }

  #sendNow(packets: KeptPacket[]): void {
    if (this.#closedDown) return;
    const text = `[${packets.map(({ data }) => data).join(',')}]`;
    console.log(
      `> ${prettyPrintPacketArray(
        packets.map(({ h }) => ({ _: { h } })),
        text.length,
      )}`,
    );
    this.#socket?.send(text);
  }

  // Ending

  #closed(event: CloseEvent): void {
    if (this.#closedDown) return;
    if (handleServerClose(this.#pipe, event)) {
      this.#closedDown = true; // what is sent from now on must not open the line again
      return;
    }
    if (!this.#pipe._wasConnected) {
      console.log('WebSocket closed before it ever connected, so probably not supported.');
      this.#fail();
      return;
    }
    const reason = event.code > 100 ? event.code : AppReloadReason.CONNECTION_LOST;
    this._reconnectWithReason(reason, [event.code, event.reason, event.wasClean].join(','));
  }

  #failed(): void {
    if (this.#closedDown) return;
    if (this.#pipe._wasConnected) {
      this._reconnectWithReason(AppReloadReason.CONNECTION_SOCKET_ONERROR, '');
      return;
    }
    console.log('WebSocket errored before it ever connected, so probably not supported.');
    this.#fail();
  }

  /** One more attempt failed: try again, three times at once and once after a while; then the player is told. */
  _reconnectWithReason(reason: number, info: string): void {
    if (this.#closedDown) return;
    this.#closedDown = true;
    this.#socket?.close();
    const pipe = this.#pipe;
    pipe._reconnectCount++;
    console.log(`Reconnecting, attempt ${pipe._reconnectCount}: ${reason} ${info}`);
    if (pipe._reconnectCount > LATE_ATTEMPT) {
      pipe._shutDownBeforeReload();
      const count = `count=${pipe._reconnectCount}`;
      showNetworkErrorAlert(() => reloadAppWithReason(AppReloadReason.RECONNECT_ERROR, count));
      return;
    }
    const again = () => this.reconnect(pipe._reconnectCount < LATE_ATTEMPT ? 0 : LATE_WAIT);
    if (DeviceBoot.isPaused()) DeviceBoot.addNextResumeListener(again);
    else again();
  }

  reconnect(waitSeconds: number): void {
    const pipe = this.#pipe;
    showReconnectNotice(true);
    this.close();
    pipe._transport = undefined;
    startTimeout(
      () => {
        const next: WebsocketTransport = new WebsocketTransport(pipe, () =>
          next._reconnectWithReason(AppReloadReason.CONNECTION_ERROR, 'no socket'),
        );
      },
      waitSeconds * 1000,
      pavrin.getGlobalPage(),
    );
  }

  debug(): void {
    console.log({
      closedDown: this.#closedDown,
      handshakeDone: this.#handshakeDone,
      appIsPaused: this.#appIsPaused,
      readyState: this.readyState,
    });
  }
}
