import type { SystemErrorType } from './codes/startUp.ts';

/** What a client signs each packet with. */
export interface ClientSignature {
  /** Message name. */
  h: string;
  /** Number of the packet: 1, 2, 3 ... over the pipe's whole life, reconnects included. */
  s: number;
  /** Client pipe session, drawn once for each pipe. */
  c: number;
  /** Page that the answer belongs to; 0 is the global page. */
  p: number;
  /** Highest server number accepted so far. */
  a: number;
  /** Tag of the answer that the client has kept for this request. */
  ctag?: string;
}

/** What the server signs each packet with. */
export interface ServerSignature {
  h: string;
  /** Rising number; absent or 0 where the packet may be repeated. */
  s?: number;
  /** Number of the request that this packet answers; absent for a push. */
  r?: number;
  c?: number;
  p?: number;
  /** Tag of the answer, or CACHE_IS_CURRENT. */
  ctag?: string;
}

/** In place of a tag: the answer that the client has kept is still right. */
export const CACHE_IS_CURRENT = '!use_cache';

/** A message with its signature. Every transmission, either way, is a JSON array of packets. */
export type Packet<Signature> = Record<string, unknown> & { _: Signature };
export type ClientPacket = Packet<ClientSignature>;
export type ServerPacket = Packet<ServerSignature>;

/** What an answer carries when the request was refused or failed. */
export interface ErrorBody {
  errorType: SystemErrorType | string;
  errorText?: string;
  /** The feature shows the refusal itself; without it the client alerts the text. */
  isCustom?: boolean;
}

/** Close codes of 4000 and above may bring a reason: JSON text of this. */
export interface CloseReason {
  autoReload?: boolean;
  /** Shown when the client has reloaded only just before. */
  reloadMsg?: string;
  /** Text id: the service ends and shows this text. */
  shutdownLumt?: number;
}

export const CLOSE_COOKIE_MISSING = 4002;

export interface PipeMessages {
  'pipe.handshake': {
    request: { ua: string; clientpipesession: number };
    answer: { serverpipesession?: number; doReload?: boolean; reloadInfo?: string };
  };
}
