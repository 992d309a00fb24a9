import { type AddressInfo, connect, createServer, type Socket } from 'node:net';

export interface Line {
  /** To the server and back, in ms. */
  roundTrip: number;
  /** In bytes a second, for all connections together. */
  down: number;
  up: number;
}

/** A piece of what is sent: so much of one connection goes before another has its turn. */
const PIECE = 4096;

/** One direction of a line: all that goes through waits its turn, and then for the way. */
class Way {
  readonly #bytesPerMs: number;
  readonly #time: number;
  #isFreeAt = 0;
  /** Bytes that have gone through. */
  carried = 0;

  constructor(bytesPerSecond: number, time: number) {
    this.#bytesPerMs = bytesPerSecond / 1000;
    this.#time = time;
  }

  /** Carries everything from one socket to the other, nothing before `opened`. */
  carry(from: Socket, to: Socket, opened: number): void {
    const waiting: (() => void)[] = [];
    const later = (action: () => void) => {
      waiting.push(action);
      // Timers can overtake each other, what they send must not.
      setTimeout(() => waiting.shift()?.(), Math.max(this.#isFreeAt, opened) + this.#time - performance.now());
    };
    from.on('data', (bytes: Buffer) => {
      this.carried += bytes.length;
      for (let start = 0; start < bytes.length; start += PIECE) {
        const piece = bytes.subarray(start, start + PIECE);
        this.#isFreeAt = Math.max(this.#isFreeAt, performance.now()) + piece.length / this.#bytesPerMs;
        later(() => to.write(piece));
      }
    });
    from.on('end', () => later(() => to.end()));
    from.on('error', () => to.destroy());
  }
}

/** Puts a slow line before a server of this machine. WebSockets go through it too, which a browser's own brake lets pass. */
export async function slowLine(
  port: number,
  { roundTrip, down, up }: Line,
): Promise<{ port: number; received: () => number; close: () => void }> {
  const [there, back] = [new Way(up, roundTrip / 2), new Way(down, roundTrip / 2)];
  const sockets = new Set<Socket>();
  const server = createServer((client) => {
    const far = connect(port, '127.0.0.1');
    for (const socket of [client, far]) sockets.add(socket.setNoDelay(true));
    there.carry(client, far, performance.now() + roundTrip); // a connection is opened first, which takes a trip
    back.carry(far, client, 0);
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  return {
    port: (server.address() as AddressInfo).port,
    received: () => back.carried,
    close: () => {
      server.close();
      for (const socket of sockets) socket.destroy();
    },
  };
}
