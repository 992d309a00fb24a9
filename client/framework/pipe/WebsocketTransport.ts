import { AppReloadReason, SocketReadyState } from '../../../contract/codes/startUp.ts';
import type { ServerPacket } from '../../../contract/packets.ts';
import { takeEarlySocket } from '../early.ts';
import { DeviceBoot } from '../device/DeviceBoot.ts';
import { showNetworkErrorAlert } from '../dialogs/showAlert.ts';
import { http } from '../http.ts';
import { startTimeout } from '../pages/timers.ts';
import { pavrin } from '../pavrin.ts';
import { isLogOn } from '../start/consoleSwitch.ts';
import { refreshStyles } from '../start/refreshStyles.ts';
import { reloadAppWithReason } from '../start/reload.ts';
import { runState } from '../start/runState.ts';
import { handleServerClose } from './handleServerClose.ts';
import { REQUEST_TIMEOUT } from './limits.ts';
import { forLog, prettyPrintPacketArray } from './packetLog.ts';
import { showReconnectNotice } from './reconnectNotice.ts';
import { socketAddress } from './sessionQuery.ts';
import type { Transport, TransportOwner } from './Transport.ts';
import type { KeptPacket } from './UnansweredPackets.ts';
import { WITHOUT_WEBSOCKET } from './withoutWebsocket.ts';

/** Attempts that follow at once, the one that waits, and its wait in seconds. */
const QUICK_ATTEMPTS = 3;
const LATE_ATTEMPT = QUICK_ATTEMPTS + 1;
const LATE_WAIT = 10;
/** Wait in seconds once the player has been told: some browsers offer to show no more messages, and go on at once. */
const TOLD_WAIT = 2;

/**
 * Carries the pipe over one WebSocket. A transport passes through:
 * connecting (nothing is sent), open (the handshake is out, requests wait), handshake done (everything flows),
 * closed down. It is never opened again: each reconnect makes a new one, which takes over the pipe's queue
 * and sends again what was never answered.
 */
export class WebsocketTransport implements Transport {
  readonly inOrder = true;
  readonly #pipe: TransportOwner;
  #onFail: (() => void) | undefined;
  #socket: WebSocket | undefined;
  #closedDown = false;
  #handshakeDone = false;
  #appIsPaused = false;

  constructor(pipe: TransportOwner, onFail: () => void) {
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
      const address = socketAddress(this.#pipe.hostName);
      const socket = takeEarlySocket(address) ?? new WebSocket(address);
      if (socket.readyState === SocketReadyState.OPEN) {
        // The handshake is on its way while the browser paints the first page.
        queueMicrotask(() => this.#greet());
        startTimeout(() => this.#pipe.tellConnected(), 0, true);
      } else {
        socket.onopen = () => {
          this.#greet();
          this.#pipe.tellConnected();
        };
      }
      socket.onmessage = ({ data }: MessageEvent<unknown>) => this.#received(String(data));
      socket.onclose = (event) => this.#closed(event);
      socket.onerror = () => this.#failed();
      this.#socket = socket;
      startTimeout(() => this.#giveUp(socket), REQUEST_TIMEOUT, true);
    } catch (error) {
      console.log('Got connect exception: ', error);
      this.#fail();
    }
  }

  /** Some lines swallow what opens a socket, and browsers would wait for minutes: as closed, it counts as failed. */
  #giveUp(socket: WebSocket): void {
    if (socket.readyState === SocketReadyState.CONNECTING) socket.close();
  }

  /** Tells once that this attempt came to nothing. */
  #fail(): void {
    const onFail = this.#onFail;
    this.#onFail = undefined;
    // Later, so that the pipe knows this transport before it hears of its end.
    if (onFail) startTimeout(onFail, 0, true);
  }

  /** The socket is open: the handshake comes first. */
  #greet(): void {
    if (this.#closedDown) return;
    const pipe = this.#pipe;
    pipe.unanswered._resetPacketTimeoutValues();
    pipe.use(this);
    const handshake = pipe._getHandshakePacket();
    this.#sendNow([pipe.unanswered.keep(handshake)]);
    pipe.line.wasOpen = true;
    showReconnectNotice(false);
    if (pipe.line.failures > 1) refreshStyles(); // the line was away for a while, and pictures may be missing
  }

  // Receiving

  #received(text: string): void {
    if (this.#closedDown) return;
    if (!text.startsWith('[')) throw new Error(`Packet not starting with bracket: ${text.slice(0, 50)}`);
    const packets = JSON.parse(text) as ServerPacket[];
    if (isLogOn()) {
      const sentAt = this.#pipe.unanswered.get(packets[0]?._?.r)?.ts;
      console.log(`< ${prettyPrintPacketArray(packets, text.length, sentAt)}`);
      if (!window.isDeviceApp) console.log(forLog(packets, text)); // dumps are slow on phones
    }
    const first = packets[0]?._ as { h: string } | undefined;
    if (first && first.h !== 'pipe.handshake') this.#pipe.line.failures = 0; // traffic flows, not just handshakes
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
    const kept = this.#pipe.unanswered.all();
    if (kept.length > 0) this.#sendNow(kept);
  }

  _flushPackets(): void {
    if (!this.#pipe.hasQueue() || this.#closedDown || !this.#handshakeDone) return;
    const state = this.readyState;
    if (state === SocketReadyState.CONNECTING) return;
    if (state !== SocketReadyState.OPEN) {
      console.log('Socket is closed, reconnecting before sending');
      this._reconnectWithReason(AppReloadReason.CONNECTION_STATE, String(state));
      return;
    }
    const { answers, unanswered } = this.#pipe;
    const packets = this.#pipe.takeQueue();
    for (const packet of packets) {
      const cached = answers.getResponseFromCache(packet._.h, packet['ceparams']);
      if (cached) packet._.ctag = cached.tag;
    }
    this.#sendNow(packets.map((packet) => unanswered.keep(packet)));
  }

  #sendNow(packets: KeptPacket[]): void {
    if (this.#closedDown) return;
    const text = `[${packets.map(({ data }) => data).join(',')}]`;
    if (isLogOn()) {
      const signed = packets.map(({ h }) => ({ _: { h } }));
      console.log(`> ${prettyPrintPacketArray(signed, text.length)}`);
    }
    this.#socket?.send(text);
  }

  // Ending

  #closed(event: CloseEvent): void {
    if (this.#closedDown) return;
    if (handleServerClose(this.#pipe, event)) {
      this.#closedDown = true; // what is sent from now on must not open the line again
      return;
    }
    if (!this.#pipe.line.wasOpen) {
      console.log('WebSocket closed before it ever connected, so probably not supported.');
      this.#fail();
      return;
    }
    const reason = event.code > 100 ? event.code : AppReloadReason.CONNECTION_LOST;
    this._reconnectWithReason(reason, [event.code, event.reason, event.wasClean].join(','));
  }

  #failed(): void {
    if (this.#closedDown) return;
    if (this.#pipe.line.wasOpen) {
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
    const { line } = pipe;
    line.failures++;
    console.log(`Reconnecting, attempt ${line.failures}: ${reason} ${info}`);
    if (line.failures > LATE_ATTEMPT) {
      this.#tellPlayer();
      return;
    }
    const again = () => this.reconnect(line.failures < LATE_ATTEMPT ? 0 : LATE_WAIT);
    if (DeviceBoot.isPaused()) DeviceBoot.addNextResumeListener(again);
    else again();
  }

  /**
   * A new start loses what is on its way, and while the line is down it ends on an empty page. So another attempt comes
   * first, and the client starts again only when that fails although its page can be loaded.
   */
  #tellPlayer(): void {
    const pipe = this.#pipe;
    const { failures } = pipe.line;
    pipe._shutDownBeforeReload();
    const tell = () =>
      showNetworkErrorAlert(() => {
        runState.reloadAlertShown = false;
        this.reconnect(TOLD_WAIT);
      });
    const startAgain = () => reloadAppWithReason(AppReloadReason.RECONNECT_ERROR, `count=${failures}`);
    if (failures === LATE_ATTEMPT + 1) tell();
    else http(window.location.pathname, { uncached: true, timeout: REQUEST_TIMEOUT }, startAgain, tell);
  }

  reconnect(waitSeconds: number): void {
    const pipe = this.#pipe;
    showReconnectNotice(true);
    this.close();
    pipe.use(undefined);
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
