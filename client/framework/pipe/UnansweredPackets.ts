import type { ClientPacket } from '../../../contract/packets.ts';

/** A packet that was sent and is not answered yet; `data` is its text exactly as it went out. */
export interface KeptPacket {
  h: string;
  /** When it was sent, or the line opened again since, in Unix ms. */
  ts: number;
  data: string;
  timeoutCount: number;
}

/** What the server has not answered, by number: after a reconnect it goes out again, in its old words. */
export class UnansweredPackets {
  readonly #packets = new Map<number, KeptPacket>();

  keep(packet: ClientPacket): KeptPacket {
    const kept = { h: packet._.h, ts: Date.now(), data: JSON.stringify(packet), timeoutCount: 0 };
    this.#packets.set(packet._.s, kept);
    return kept;
  }

  get(sequence: number | undefined): KeptPacket | undefined {
    return sequence === undefined ? undefined : this.#packets.get(sequence);
  }

  answered(sequence: number): void {
    this.#packets.delete(sequence);
  }

  /** The first ones first. */
  all(): KeptPacket[] {
    return [...this.#packets].sort(([a], [b]) => a - b).map(([, kept]) => kept);
  }

  /** A new line is open: all get their full time again. */
  _resetPacketTimeoutValues(): void {
    const now = Date.now();
    for (const kept of this.#packets.values()) kept.ts = now;
  }
}
