import type { IncomingMessage, Server } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import { AppReloadReason } from '../../../contract/codes/startUp.ts';
import { CLOSE_COOKIE_MISSING, type ClientPacket } from '../../../contract/packets.ts';
import { clientOf, SESSION_COOKIE } from '../web/clientOf.ts';
import { cookie } from '../web/Exchange.ts';
import { isFromHere } from '../web/origins.ts';
import type { Desk } from './Desk.ts';
import { HANDSHAKE, openPipe } from './openPipe.ts';
import type { Pipe } from './Pipe.ts';
import { readPackets } from './readPackets.ts';
import type { Session } from './Session.ts';
import type { Transport } from './Transport.ts';

const PATH = '/pipe';
const LARGEST_MESSAGE = 4 * 1024 * 1024;
const MOST_UNREAD = 1024 * 1024;
const NOT_A_PACKET = 1003;

/** Lets clients in over WebSockets. */
export class SocketDoor {
  readonly #desk: Desk;
  readonly #server = new WebSocketServer({ noServer: true, maxPayload: LARGEST_MESSAGE });

  constructor(desk: Desk, http: Server) {
    this.#desk = desk;
    http.on('upgrade', (request, socket, head) => this.#upgrade(request, socket, head));
  }

  close(): void {
    for (const socket of this.#server.clients) socket.terminate();
  }

  #upgrade(request: IncomingMessage, socket: Duplex, head: Buffer): void {
    const [path, query] = (request.url ?? '').split('?');
    const { realm } = this.#desk;
    const isShut = realm.meddler?.shuts(clientOf(realm, request), PATH);
    if (path !== PATH || isShut || !isFromHere(request.headers)) {
      socket.on('error', () => socket.destroy()); // whoever hangs up first must not take the realm along
      socket.end('HTTP/1.1 403 Forbidden\r\nconnection: close\r\n\r\n');
      return;
    }
    // The address comes first: tabs of one browser share the cookie, but each has a session of its own.
    const id = new URLSearchParams(query).get(SESSION_COOKIE) ?? cookie(request, SESSION_COOKIE);
    this.#server.handleUpgrade(request, socket, head, (open) => this.#welcome(open, id));
  }

  #welcome(socket: WebSocket, id: string | undefined): void {
    socket.on('error', () => socket.terminate());
    const session = this.#desk.realm.sessions.find(id);
    if (session) this.#serve(socket, session);
    else if (id === undefined) socket.close(CLOSE_COOKIE_MISSING, JSON.stringify({ autoReload: true }));
    else socket.close(AppReloadReason.SERVER_WEBSESSION_CREATE_EXCEPTION);
  }

  #serve(socket: WebSocket, session: Session): void {
    const transport: Transport = {
      inOrder: true,
      send: (packets) => socket.send(`[${packets.join(',')}]`),
      silence: () => 0,
      cut: () => socket.terminate(),
      // Whoever has left so much unread doesn't read the end either, and must not make the realm keep it.
      close: (code, reason) => (socket.bufferedAmount > MOST_UNREAD ? socket.terminate() : socket.close(code, reason)),
    };
    let pipe: Pipe | undefined;
    socket.on('close', () => pipe?.disconnect(transport));
    socket.on('message', (data: Buffer) => {
      const packets = readPackets(data.toString());
      if (!packets) {
        socket.close(NOT_A_PACKET, 'Not an array of packets');
        return;
      }
      // Several, where earlier lines broke before they were greeted: clients want an answer to each.
      const isHandshake = ({ _ }: ClientPacket) => _.h === HANDSHAKE;
      for (const handshake of packets.filter(isHandshake)) {
        pipe = openPipe(this.#desk, session, transport, handshake);
      }
      pipe?.receive(packets.filter((packet) => !isHandshake(packet)));
    });
  }
}
