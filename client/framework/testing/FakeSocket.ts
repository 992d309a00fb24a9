import type { ClientPacket, ServerSignature } from '../../../contract/packets.ts';

/** Stands in for the browser's WebSocket: the test is the server, and sees every packet that the client sends. */
export class FakeSocket {
  static readonly made: FakeSocket[] = [];

  static get last(): FakeSocket {
    const socket = FakeSocket.made.at(-1);
    if (!socket) throw new Error('The client has opened no socket');
    return socket;
  }

  readonly address: string;
  readyState = 0;
  readonly sent: ClientPacket[][] = [];
  onopen: (() => void) | undefined;
  onmessage: ((event: { data: string }) => void) | undefined;
  onclose: ((event: Partial<CloseEvent>) => void) | undefined;
  onerror: (() => void) | undefined;
  #number = 0;

  constructor(address: string) {
    this.address = address;
    FakeSocket.made.push(this);
  }

  send(text: string): void {
    this.sent.push(JSON.parse(text) as ClientPacket[]);
  }

  close(): void {
    this.readyState = 3;
  }

  // What the server does

  open(): void {
    this.readyState = 1;
    this.onopen?.();
  }

  /** Opens, and answers the handshake as a server does that knows this client. */
  connect(serverpipesession = 7): this {
    this.open();
    this.answer('pipe.handshake', { serverpipesession }, {});
    return this;
  }

  /** The newest packet of that name. */
  packet(handle: string): ClientPacket {
    const packet = this.sent.flat().findLast(({ _ }) => _.h === handle);
    if (!packet) throw new Error(`The client has not sent '${handle}'`);
    return packet;
  }

  names(): string[] {
    return this.sent.flat().map(({ _ }) => _.h);
  }

  answer(handle: string, body: object, signature: Partial<ServerSignature> = { s: ++this.#number }): void {
    const { _: asked } = this.packet(handle);
    this.receive({ ...body, _: { h: handle, r: asked.s, p: asked.p, c: asked.c, ...signature } });
  }

  push(handle: string, body: object, signature: Partial<ServerSignature> = { s: ++this.#number }): void {
    this.receive({ ...body, _: { h: handle, ...signature } });
  }

  receive(...packets: object[]): void {
    this.onmessage?.({ data: JSON.stringify(packets) });
  }

  drop(code = 1006, reason = ''): void {
    this.readyState = 3;
    this.onclose?.({ code, reason, wasClean: false });
  }
}
