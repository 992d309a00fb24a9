import type { ClientPacket, ServerPacket } from '../../../contract/packets.ts';
import type { AnswerCache } from './AnswerCache.ts';
import type { UnansweredPackets } from './UnansweredPackets.ts';

/** One way to carry packets. The pipe does not know which one is in use. */
export interface Transport {
  /** A packet waits in the pipe's queue: send it when able. */
  onQueuedPacket(): void;
  readonly readyState: number;
  /** Whether packets arrive in the order in which the server numbered them. */
  readonly inOrder: boolean;
  close(): void;
  reconnect?(waitSeconds: number): void;
  debug?(): void;
}

/** The pipe, as its transports see it: they come and go, and what must outlive them stays here. */
export interface TransportOwner {
  readonly hostName: string;
  readonly answers: AnswerCache;
  readonly unanswered: UnansweredPackets;
  /** How the line has fared: whether a socket was ever open, and failed attempts since traffic last flowed. */
  readonly line: { wasOpen: boolean; failures: number };
  /** From now on this transport carries everything; without one, packets wait. */
  use(transport: Transport | undefined): void;
  /** A transport is up: the first time, start-up goes on. */
  tellConnected(): void;
  hasQueue(): boolean;
  /** Hands over the packets that wait to be sent. */
  takeQueue(): ClientPacket[];
  _getHandshakePacket(): ClientPacket;
  _onMessage(packets: ServerPacket[] | null | undefined, transport: Pick<Transport, 'inOrder'>): void;
  /** What the HTTP transport answers in the server's place when a request took too long. */
  _createTimeoutError(packet: ClientPacket): ServerPacket;
  /** An alert is coming that ends in a reload: nothing is sent or timed meanwhile. */
  _shutDownBeforeReload(): void;
}
