import type { ClientPacket } from '../../../contract/packets.ts';

/** One way to carry packets. The pipe does not know which one is in use. */
export interface Transport {
  /** A packet waits in the pipe's queue: send it when able. */
  onQueuedPacket(packet: ClientPacket): void;
  readonly readyState: number;
  /** Whether packets arrive in the order in which the server numbered them. */
  readonly inOrder: boolean;
  close(): void;
  reconnect?(waitSeconds: number): void;
  debug?(): void;
}
