import type { ServerPacket } from '../../../contract/packets.ts';
import { SESSION_COOKIE } from '../web/clientOf.ts';
import { cookie, type Exchange, HttpError } from '../web/Exchange.ts';
import type { Addresses } from '../web/WebServer.ts';
import type { Desk } from './Desk.ts';
import { HANDSHAKE, openPipe } from './openPipe.ts';
import { PollTransport } from './PollTransport.ts';
import { readPackets } from './readPackets.ts';
import type { Session } from './Session.ts';

const LARGEST_BODY = 4 * 1024 * 1024;

/** Told to a client whose session the realm no longer knows. */
const START_ANEW: ServerPacket = { _: { h: HANDSHAKE }, doReload: true, reloadInfo: 'unknown session' };

/** Lets clients in where no WebSocket gets through. */
export function pollDoor(desk: Desk): Addresses {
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
    const handshake = (await packetsOf(exchange)).find(({ _ }) => _.h === HANDSHAKE);
    if (!handshake) throw new HttpError(400, 'There is no handshake');
    const transport = new PollTransport();
    transports.set(session, transport);
    transport.pull(exchange.response, () => openPipe(desk, session, transport, handshake));
  }

  function poll(exchange: Exchange): Promise<void> | void {
    exchange.refuseStrangers();
    const session = sessionOf(exchange);
    const transport = session && transports.get(session);
    return transport ? transport.poll(exchange.response) : exchange.sendJson([START_ANEW]);
  }

  async function pull(exchange: Exchange): Promise<void> {
    exchange.refuseStrangers();
    const packets = await packetsOf(exchange);
    const session = sessionOf(exchange);
    const transport = session && transports.get(session);
    if (!transport) {
      await exchange.sendJson([START_ANEW]);
      return;
    }
    transport.pull(exchange.response, () => {
      session.pipe?.receive(packets);
      session.pipe?.flush();
    });
  }

  return { '/conn': { post: connect }, '/poll': { post: poll }, '/pull': { post: pull } };
}
