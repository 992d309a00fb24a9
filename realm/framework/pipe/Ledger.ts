import type { ServerPacket } from '../../../contract/packets.ts';
import { keepNewest } from '../keepNewest.ts';

/** No client of ours leaves so many answers unconfirmed: with each request it tells what it has got. */
const MOST_OPEN = 1000;
/** Of long answers there can be fewer: so many letters in all, beyond the first few, which are not counted. */
const MOST_LETTERS = 20_000_000;
const FEW = 10;
/** A client that says nothing confirms nothing: of what it is told, only so much is kept for it. */
const MOST_KEPT = 2000;
/** Over long-polling a client that has got a packet may still miss earlier ones, and ask for them so much later, in ms. */
const DOUBT = 30_000;

/** Numbers what goes to a client and remembers it, so that nothing is lost with a line and nothing is done twice. */
export class Ledger {
  #last = 0;
  readonly #sent = new Map<number, ServerPacket>();
  /** Requests that came, with the answer where there is one yet, until it has arrived. */
  readonly #requests = new Map<number, ServerPacket | undefined>();
  /** The last request, and those before it that have not come: over long-polling they may follow. */
  #newest = 0;
  readonly #missing = new Set<number>();

  /** Letters in unconfirmed answers, by the number of the packet, and of all together. */
  readonly #lengths = new Map<number, number>();
  #letters = 0;

  /** The last packet that is no longer kept although nobody has confirmed it. */
  #dropped = 0;
  /** The last packet that the client was known to have got, and since when. */
  #heard = { number: 0, at: 0 };

  /** Whether the client takes its answers too slowly, or not at all, to be given more. */
  isFull(): boolean {
    return this.#requests.size > MOST_OPEN;
  }

  /** Whether its answers are so long that it gets no more before it tells, with its next request, what has come. */
  isUnread(): boolean {
    return this.#letters > MOST_LETTERS;
  }

  /** Whether a request comes for the first time. From now on it is known. */
  isNew(request: number): boolean {
    if (request <= this.#newest) {
      if (!this.#missing.delete(request)) return false;
    } else {
      for (let one = Math.max(this.#newest + 1, request - MOST_OPEN); one < request; one++) this.#missing.add(one);
      keepNewest(this.#missing, MOST_OPEN);
      this.#newest = request;
    }
    this.#requests.set(request, undefined);
    return true;
  }

  answerTo(request: number): ServerPacket | undefined {
    return this.#requests.get(request);
  }

  /** Gives a packet the next number, also when it had one and goes out again. */
  number(given: ServerPacket): ServerPacket {
    const earlier = given._.s;
    const packet = earlier === undefined ? given : { ...given, _: { ...given._ } };
    if (earlier !== undefined) this.#forget(earlier);
    const { _ } = packet;
    _.s = ++this.#last;
    this.#sent.set(this.#last, packet);
    if (_.r) this.#keepAnswer(_.r, packet);
    else if (this.#sent.size > MOST_KEPT) this.#dropOldest();
    return packet;
  }

  #keepAnswer(request: number, packet: ServerPacket): void {
    this.#requests.set(request, packet);
    if (this.#requests.size <= FEW) return;
    const { length } = JSON.stringify(packet);
    this.#lengths.set(this.#last, length);
    this.#letters += length;
  }

  #forget(sent: number): void {
    this.#sent.delete(sent);
    this.#letters -= this.#lengths.get(sent) ?? 0;
    this.#lengths.delete(sent);
  }

  #dropOldest(): void {
    for (const [sent, { _ }] of this.#sent) {
      if (_.r) continue; // answers are few, and asked for again
      this.#sent.delete(sent);
      this.#dropped = sent;
      return;
    }
  }

  /** Whether a client that has got everything up to this number has missed what nobody can tell it any more. */
  hasLost(number: number): boolean {
    return number < this.#dropped;
  }

  /** The client has got everything up to this number. */
  acknowledge(number: number): void {
    for (const [sent, { _ }] of this.#sent) {
      if (sent > number) return;
      this.#forget(sent);
      if (_.r) this.#requests.delete(_.r);
    }
  }

  /** The client has got this packet, and in a while all before it. Whoever asks for very much has to do with less time. */
  hear(number: number): void {
    const now = performance.now();
    if (now - this.#heard.at < DOUBT && this.#requests.size < MOST_OPEN / 2) return;
    this.acknowledge(this.#heard.number);
    this.#heard = { number, at: now };
  }

  /** What was sent after this number, in order. */
  since(number: number): ServerPacket[] {
    return [...this.#sent.values()].filter(({ _ }) => Number(_.s) > number);
  }
}
