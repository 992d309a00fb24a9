import type { ErrorBody, ServerPacket } from '../../contract/packets.ts';
import type { Session } from './pipe/Session.ts';

/** Whom a rule can be meant for: a session, or a browser that has none yet. */
export type Client = { [Key in 'id' | 'label' | 'player']: Session[Key] | undefined };

/** The two steps by which an answer leaves. */
export interface Line {
  number(packet: ServerPacket): ServerPacket;
  post(packet: ServerPacket): void;
}

/** Gets between the realm and its clients, so that every mishap of a real network can be had on purpose. */
export interface Meddler {
  /** Whether the client finds this address shut. */
  shuts(client: Client, address: string): boolean;
  /** The words to refuse a request with, in place of running it. */
  refuses(client: Client, name: string): ErrorBody | undefined;
  /** An answer with other fields laid over it. */
  alters<Body extends object>(client: Client, name: string, body: Body): Body;
  /** Sends an answer: at once, late, twice or behind the next one. */
  delivers(session: Session, packet: ServerPacket, line: Line): void;
  /** Lets an answer over HTTP go out only when it is released. */
  holds(client: Client, address: string): Promise<void> | undefined;
  /** Takes note of a packet that came or went. */
  saw(session: Session, way: 'in' | 'out', packet: object): void;
}
