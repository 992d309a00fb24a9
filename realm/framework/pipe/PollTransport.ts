import type { ServerPacket } from '../../../contract/packets.ts';
import type { Exchange } from '../web/Exchange.ts';
import type { Transport } from './Transport.ts';

/** A poll is answered after this long even if there is nothing to say: proxies cut requests that stay silent. */
const LONGEST_POLL = 50_000;
/** A poll that another one has replaced: answered later, or two tabs that share a session would chase each other. */
const REPLACED_POLL = 1000;

/** A client that never asks for what waits misses too much to go on. */
const MOST_WAITING = 2000;

/** Told to a client that can't go on from where it was. */
export const startAnew = (reloadInfo: string): ServerPacket => ({
  _: { h: 'pipe.handshake' },
  doReload: true,
  reloadInfo,
});

/** Carries packets over HTTP requests: the client always leaves one open for the realm to answer. */
export class PollTransport implements Transport {
  /** Answers of several requests overtake each other. */
  readonly inOrder = false;
  #packets: string[] = [];
  #poll: Exchange | undefined;
  /** The request whose packets are being taken in. */
  #pull: Exchange | undefined;
  #lastHeard = performance.now();

  send(packets: string[]): void {
    this.#packets.push(...packets);
    if (this.#packets.length > MOST_WAITING) this.#packets = [JSON.stringify(startAnew('away for too long'))];
    this.#answerPoll();
  }

  silence(): number {
    return this.#poll ? 0 : performance.now() - this.#lastHeard;
  }

  cut(): void {
    (this.#pull ?? this.#poll)?.response.destroy();
  }

  close(): void {
    this.#answerPoll();
  }

  /** Keeps a request open until there is something to say. */
  poll(exchange: Exchange): void {
    const replaced = this.#poll;
    if (replaced) setTimeout(() => this.#send(replaced, []), REPLACED_POLL).unref();
    this.#poll = exchange;
    const timer = setTimeout(() => this.#answerPoll(exchange), LONGEST_POLL).unref();
    exchange.response.once('close', () => {
      clearTimeout(timer);
      this.#lastHeard = performance.now();
      if (this.#poll === exchange) this.#poll = undefined;
    });
    if (this.#packets.length > 0) this.#answerPoll();
  }

  /** Runs what a request brought and answers it with all that there is to say then. */
  pull(exchange: Exchange, run: () => void): void {
    const poll = this.#poll;
    this.#poll = undefined;
    this.#pull = exchange;
    run();
    this.#pull = undefined;
    this.#poll = poll;
    this.#send(exchange, this.#packets.splice(0));
  }

  #answerPoll(exchange = this.#poll): void {
    if (!exchange || exchange !== this.#poll) return;
    this.#poll = undefined;
    this.#send(exchange, this.#packets.splice(0));
  }

  #send(exchange: Exchange, packets: string[]): void {
    const { response } = exchange;
    if (response.destroyed) {
      this.#packets.unshift(...packets);
      return;
    }
    response.once('close', () => {
      if (response.writableFinished || packets.length === 0) return;
      this.#packets.unshift(...packets); // the line broke before they were out: the next answer brings them
      this.#answerPoll();
    });
    void exchange.sendText(`[${packets.join(',')}]`, 'application/json');
  }
}
