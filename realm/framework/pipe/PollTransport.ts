import type { ServerResponse } from 'node:http';
import type { Transport } from './Transport.ts';

/** A poll is answered after this long even if there is nothing to say: proxies cut requests that stay silent. */
const LONGEST_POLL = 50_000;
/** A poll that another one has replaced: answered later, or two tabs that share a session would chase each other. */
const REPLACED_POLL = 1000;

/** Carries packets over HTTP requests: the client always leaves one open for the realm to answer. */
export class PollTransport implements Transport {
  #packets: string[] = [];
  #poll: ServerResponse | undefined;
  #lastHeard = performance.now();

  send(packets: string[]): void {
    this.#packets.push(...packets);
    this.#answerPoll();
  }

  silence(): number {
    return this.#poll ? 0 : performance.now() - this.#lastHeard;
  }

  cut(): void {
    this.#poll?.destroy();
  }

  close(): void {
    this.#answerPoll();
  }

  /** Keeps a request open until there is something to say. */
  poll(response: ServerResponse): void {
    const replaced = this.#poll;
    if (replaced) setTimeout(() => this.#send(replaced, []), REPLACED_POLL).unref();
    this.#poll = response;
    const timer = setTimeout(() => this.#answerPoll(response), LONGEST_POLL).unref();
    response.once('close', () => {
      clearTimeout(timer);
      this.#lastHeard = performance.now();
      if (this.#poll === response) this.#poll = undefined;
    });
    if (this.#packets.length > 0) this.#answerPoll();
  }

  /** Runs what a request brought and answers it with all that there is to say then. */
  pull(response: ServerResponse, run: () => void): void {
    const poll = this.#poll;
    this.#poll = undefined;
    run();
    this.#poll = poll;
    this.#send(response, this.#packets.splice(0));
  }

  #answerPoll(response = this.#poll): void {
    if (!response || response !== this.#poll) return;
    this.#poll = undefined;
    this.#send(response, this.#packets.splice(0));
  }

  #send(response: ServerResponse, packets: string[]): void {
    if (response.destroyed) {
      this.#packets.unshift(...packets);
      return;
    }
    response.once('close', () => {
      if (response.writableFinished || packets.length === 0) return;
      this.#packets.unshift(...packets); // the line broke before they were out: the next answer brings them
      this.#answerPoll();
    });
    response.writeHead(200, { 'content-type': 'application/json', 'cache-control': 'no-store' });
    response.end(`[${packets.join(',')}]`);
  }
}
