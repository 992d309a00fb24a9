import type { ClientPacket } from '../../../contract/packets.ts';
import type { Desk } from './Desk.ts';
import { Pipe } from './Pipe.ts';
import type { Session } from './Session.ts';
import type { Transport } from './Transport.ts';

export const HANDSHAKE = 'pipe.handshake';

/** Puts a new line to the client's pipe, or to a new pipe where the client has started anew. */
export function openPipe(desk: Desk, session: Session, transport: Transport, handshake: ClientPacket): Pipe {
  const { c } = handshake._;
  const pipe = session.pipe?.clientSession === c ? session.pipe : new Pipe(desk, session, c);
  if (session.pipe !== pipe) session.pipe?.close();
  session.pipe = pipe;
  pipe.connect(transport, handshake);
  return pipe;
}
