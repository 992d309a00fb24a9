import { WebSocket } from 'ws';
import type { SessionReply } from '../../contract/landingpage.ts';
import type { Answer, MessageName, Pushes, PushName, Request } from '../../contract/messages.ts';
import type { ClientPacket, ServerPacket } from '../../contract/packets.ts';
import { PASSWORD } from './password.ts';

type Way = 'socket' | 'poll';
type Body = Record<string, unknown>;

/** What a client of the realm does on the wire, and nothing else, so that a test can do it wrong on purpose. */
export class TestClient {
  /** All packets that came, in order. */
  readonly received: ServerPacket[] = [];
  /** Called with each packet that comes. */
  readonly #listeners = new Set<() => void>();
  readonly #session = Math.floor(Math.random() * 10_000);
  readonly #origin: string;
  readonly #way: Way;
  #sid = '';
  #last = 0;
  #highest = 0;
  /** Numbers that have come, and the one up to which none is missing. */
  readonly #numbers = new Set<number>();
  #complete = 0;
  #socket: WebSocket | undefined;
  #isPolling = false;
  /** Account id of whoever plays. */
  player = 0;
  closedWith: { code: number; reason: string } | undefined;

  private constructor(port: number, way: Way) {
    this.#origin = `127.0.0.1:${port}`;
    this.#way = way;
  }

  static async connect(port: number, way: Way = 'socket'): Promise<TestClient> {
    const client = new TestClient(port, way);
    const reply = await fetch(`http://${client.#origin}/session`, { method: 'POST', body: '{}' });
    client.#sid = String(((await reply.json()) as SessionReply).sid);
    await client.reconnect();
    return client;
  }

  /** A client at which one of the realm's own players has logged in. */
  static async play(port: number, name = 'Teal Fox', way?: Way): Promise<TestClient> {
    const client = await TestClient.connect(port, way);
    const { clientData } = await client.ask('landingpage.login', { loginName: name, loginPassword: PASSWORD });
    client.player = clientData.account.accountId;
    return client;
  }

  /** Opens a new line for the same session, as after a lost one. */
  async reconnect(): Promise<void> {
    const handshake = this.sign('pipe.handshake', { ua: 'test', clientpipesession: this.#session });
    if (this.#way === 'poll') {
      handshake._.a = this.#complete;
      this.#take((await this.#post('/conn', [handshake])) as ServerPacket[]);
      if (!this.#isPolling) void this.#poll();
      return;
    }
    this.closedWith = undefined;
    const socket = new WebSocket(`ws://${this.#origin}/pipe?JSESSIONID=${this.#sid}`);
    this.#socket = socket;
    socket.on('open', () => socket.send(JSON.stringify([handshake])));
    socket.on('message', (data: Buffer) => this.#take(JSON.parse(data.toString()) as ServerPacket[]));
    socket.on('close', (code, reason) => {
      if (this.#socket !== socket) return;
      this.closedWith = { code, reason: reason.toString() };
      this.#tell();
    });
    await this.until(() => this.closedWith ?? this.received.find(({ _ }) => _.r === handshake._.s));
  }

  /** Breaks the line without a word. */
  cut(): void {
    this.#isPolling = false;
    this.#socket?.terminate();
    this.#socket = undefined;
  }

  sign(name: string, fields: object, page = 0): ClientPacket {
    return { ...fields, _: { h: name, s: ++this.#last, c: this.#session, p: page, a: this.#highest } };
  }

  send(...packets: ClientPacket[]): void {
    if (this.#way === 'socket') this.#socket?.send(JSON.stringify(packets));
    else void this.#post('/pull', packets).then((answers) => this.#take(answers as ServerPacket[]));
  }

  /** Sends over long-polling, and the line breaks before the answer. */
  async sendUnheard(...packets: ClientPacket[]): Promise<void> {
    await this.#post('/pull', packets);
  }

  /** The answer to a packet, refusals included. */
  async answerTo({ _: { s } }: ClientPacket): Promise<Body> {
    const { _, ...body } = await this.until(() => this.received.find((packet) => packet._.r === s));
    return body;
  }

  async ask<Name extends MessageName>(name: Name, fields: Request<Name>): Promise<Answer<Name>> {
    const packet = this.sign(name, fields);
    this.send(packet);
    return (await this.answerTo(packet)) as Answer<Name>;
  }

  pushes<Name extends PushName>(name: Name): Pushes[Name][] {
    return this.received.filter(({ _ }) => _.h === name && !_.r) as unknown as Pushes[Name][];
  }

  /** Waits until `find` finds something. */
  until<Found>(find: () => Found | undefined): Promise<Found> {
    return new Promise((resolve) => {
      const look = () => {
        const found = find();
        if (found === undefined) return;
        this.#listeners.delete(look);
        resolve(found);
      };
      this.#listeners.add(look);
      look();
    });
  }

  #take(packets: ServerPacket[]): void {
    for (const packet of packets) {
      const { s = 0 } = packet._;
      this.#highest = Math.max(this.#highest, s);
      this.#numbers.add(s);
      while (this.#numbers.has(this.#complete + 1)) this.#complete++;
      this.received.push(packet);
      this.#tell();
    }
  }

  #tell(): void {
    for (const look of this.#listeners) look();
  }

  async #poll(): Promise<void> {
    this.#isPolling = true;
    while (this.#isPolling) this.#take((await this.#post('/poll').catch(() => [])) as ServerPacket[]);
  }

  async #post(path: string, packets?: ClientPacket[]): Promise<unknown> {
    const body = packets ? JSON.stringify(packets) : '';
    const headers = { cookie: `JSESSIONID=${this.#sid}` };
    return (await fetch(`http://${this.#origin}${path}`, { method: 'POST', body, headers })).json();
  }
}
