/*
 * Serves a client over plain HTTP requests at three addresses. `/conn` takes the handshake, makes
 * a transport for the session and opens the pipe on it; `/poll` then hands its request to that
 * transport, and `/pull` brings packets for the pipe. The three share `transports`, so a session
 * has to pass through `/conn` before the other two can serve it.
 */
import { SESSION_COOKIE } from '../web/clientOf.ts';
import { cookie, type Exchange, HttpError } from '../web/Exchange.ts';
import type { Addresses } from '../web/WebServer.ts';
import type { Desk } from './Desk.ts';
import { HANDSHAKE, openPipe } from './openPipe.ts';
import { PollTransport, startAnew } from './PollTransport.ts';
import { readPackets } from './readPackets.ts';
import type { Session } from './Session.ts';

const LARGEST_BODY = 4 * 1024 * 1024;

/**
 * Sent as a normal answer with status 200, and in a list, as packets travel in lists.
 */
const UNKNOWN = [startAnew('unknown session')];

/** Lets clients in where no WebSocket gets through. */
export function pollDoor(desk: Desk): Addresses {
  // Held weakly, so a session that the realm forgets takes its transport along. A later `/conn`
  // replaces the entry, and requests that follow go to the new transport.
  const transports = new WeakMap<Session, PollTransport>();

  const sessionOf = ({ query, request }: Exchange): Session | undefined =>
    desk.realm.sessions.find(query.get(SESSION_COOKIE) ?? cookie(request, SESSION_COOKIE));

  const packetsOf = async (exchange: Exchange) => {
    const packets = readPackets((await exchange.body(LARGEST_BODY)).toString());
    if (!packets) throw new HttpError(400, 'Not an array of packets');
    return packets;
  };

  async function connect(exchange: Exchange): Promise<void> {
    exchange.refuseStrangers();
    const session = sessionOf(exchange);
    if (!session) throw new HttpError(401, 'This session is over');
    // Just the first handshake counts here; other packets in this body are not passed on.
    const handshake = (await packetsOf(exchange)).find(({ _ }) => _.h === HANDSHAKE);
    if (!handshake) throw new HttpError(400, 'There is no handshake');
    const transport = new PollTransport();
    transports.set(session, transport);
    // The pipe is opened inside the callback, so the transport already has this exchange when the
    // pipe connects to it.
    transport.pull(exchange, () => openPipe(desk, session, transport, handshake));
  }

  function poll(exchange: Exchange): Promise<void> | void {
    exchange.refuseStrangers();
    const session = sessionOf(exchange);
    const transport = session && transports.get(session);
    // A session can exist without a transport here, for instance when it has only used a socket;
    // it gets the same answer as an unknown one.
    return transport ? transport.poll(exchange) : exchange.sendJson(UNKNOWN);
  }

  async function pull(exchange: Exchange): Promise<void> {
    exchange.refuseStrangers();
    const packets = await packetsOf(exchange);
    // Looked up after the body has arrived, since a new `/conn` may have replaced the transport
    // while it was on its way.
    const session = sessionOf(exchange);
    const transport = session && transports.get(session);
    if (!transport) {
      await exchange.sendJson(UNKNOWN);
      return;
    }
    transport.pull(exchange, () => {
      session.pipe?.receive(packets);
      session.pipe?.flush();
    });
  }

  return { '/conn': { post: connect }, '/poll': { post: poll }, '/pull': { post: pull } };
}
