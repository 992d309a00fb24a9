import { type ClientPacket, type ServerPacket } from '../../../contract/packets.ts';
import type { PushName, Pushes } from '../../../contract/messages.ts';
import type { Desk, Reply } from './Desk.ts';
import { Ledger } from './Ledger.ts';
import type { Session } from './Session.ts';
import type { Transport } from './Transport.ts';

/** Time for which one client's requests are worked on before others have their turn, in ms. */
const LONGEST_GO = 20;

/** Changes with each start of the realm: a client from before it has to start anew. */
const SERVER_PIPE_SESSION = Date.now();

/**
 * The line to one client. Transports come and go; the numbers, the requests done and the packets
 * that nobody has confirmed stay here, so that a broken line neither loses nor doubles anything.
 */
export class Pipe {
  readonly clientSession: number;
  readonly #session: Session;
  readonly #desk: Desk;
  readonly #ledger = new Ledger();
  readonly #requests: ClientPacket[] = [];
  #isBusy = false;
  readonly #outgoing: ServerPacket[] = [];
  #transport: Transport | undefined;
  #lostAt = performance.now();

  constructor(desk: Desk, session: Session, clientSession: number) {
    this.#desk = desk;
    this.#session = session;
    this.clientSession = clientSession;
  }

  /** How long nobody has been at the other end, in ms. */
  silence(): number {
    return this.#transport?.silence() ?? performance.now() - this.#lostAt;
  }

  /** A new line is up: answers its handshake and sends on it whatever the last one has lost. */
  connect(transport: Transport, { _: { h, s, p, c, a } }: ClientPacket): void {
    if (this.#transport !== transport) this.#transport?.close();
    this.#transport = transport;
    this.#outgoing.length = 0;
    this.#ledger.acknowledge(a);
    const greeting = {
      serverpipesession: SERVER_PIPE_SESSION,
      ...(this.#ledger.hasLost(a) && { doReload: true, reloadInfo: 'away for too long' }),
    };
    const { meddler } = this.#desk.realm;
    this.post({ _: { h, r: s, p, c }, ...(meddler?.alters(this.#session, h, greeting) ?? greeting) });
    // In one piece with the greeting: the client sends again what it misses as soon as it has read that.
    for (const packet of this.#ledger.since(a)) this.post(packet);
    this.flush();
  }

  disconnect(transport: Transport): void {
    if (this.#transport !== transport) return;
    this.#transport = undefined;
    this.#lostAt = performance.now();
  }

  /** Breaks the line off without a word. */
  cut(): void {
    this.#transport?.cut();
  }

  /** Ends the line from this side. */
  close(code?: number, reason?: string): void {
    this.#transport?.close(code, reason);
  }

  /** Takes what the client sends: each request is run once, one after the other, however often it comes. */
  receive(packets: ClientPacket[]): void {
    const inOrder = this.#transport?.inOrder ?? false;
    for (const packet of packets) {
      this.#desk.realm.meddler?.saw(this.#session, 'in', packet);
      const { s, a } = packet._;
      if (inOrder) this.#ledger.acknowledge(a);
      else this.#ledger.hear(a);
      if (this.#ledger.isFull()) {
        this.cut();
        break;
      }
      if (this.#ledger.isNew(s)) {
        this.#requests.push(packet);
        continue;
      }
      const answer = this.#ledger.answerTo(s);
      if (!answer) continue; // it is still being worked on
      // A client that gets all in order has gone past the old number; any other waits for that very one.
      this.post(inOrder ? this.#ledger.number(answer) : answer);
    }
    this.#work();
  }

  push<Name extends PushName>(name: Name, fields: Pushes[Name]): void {
    this.post(this.number({ _: { h: name, c: this.clientSession }, ...fields }));
  }

  number(packet: ServerPacket): ServerPacket {
    return this.#ledger.number(packet);
  }

  /** Sends a packet, together with what else there is to say at this moment. */
  post(packet: ServerPacket): void {
    if (this.#outgoing.push(packet) === 1) queueMicrotask(() => this.flush());
  }

  flush(): void {
    const packets = this.#outgoing.splice(0);
    if (packets.length === 0 || !this.#transport) return;
    for (const packet of packets) this.#desk.realm.meddler?.saw(this.#session, 'out', packet);
    this.#transport.send(packets.map((packet) => JSON.stringify(packet)));
  }

  #work(): void {
    const begun = performance.now();
    while (!this.#isBusy && !this.#ledger.isUnread()) {
      if (performance.now() - begun > LONGEST_GO) {
        this.#isBusy = true;
        setImmediate(() => this.#goOn());
        return;
      }
      const packet = this.#requests.shift();
      if (!packet) return;
      const reply = this.#desk.answer(this.#session, packet);
      if (!(reply instanceof Promise)) {
        this.#send(packet, reply);
        continue;
      }
      this.#isBusy = true;
      void reply.then((late) => {
        this.#send(packet, late);
        this.#goOn();
      });
    }
  }

  #goOn(): void {
    this.#isBusy = false;
    this.#work();
  }

  #send({ _: { h, s, p, c } }: ClientPacket, reply: Reply): void {
    const { body, ctag } = reply;
    const { meddler } = this.#desk.realm;
    const signature: ServerPacket['_'] = { h, r: s, p, c };
    if (ctag !== undefined) signature.ctag = ctag;
    const answer: ServerPacket = { _: signature, ...(meddler?.alters(this.#session, h, body) ?? body) };
    if (meddler) meddler.delivers(this.#session, answer, this);
    else this.post(this.number(answer));
    reply.call?.finish();
  }
}
