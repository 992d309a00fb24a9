import type { SystemMessage } from '../../contract/landingpage.ts';
import type { MessageName, Pushes, PushName } from '../../contract/messages.ts';
import type { CloseReason } from '../../contract/packets.ts';

/**
 * Whom a command is meant for: the name of an account, a session id, or the label
 * that a browser carries in its cookie "realm_label". Without one it is everybody.
 */
interface Aimed {
  who?: string;
}

/** Concerns the next answers of this name; over HTTP the path is the name. */
interface Answers extends Aimed {
  name: MessageName | '/session' | '/hostlist' | '/upload' | '/videoupload';
  /** How many of them, 1 where absent. */
  times?: number;
}

/** Everything that the control door does. */
export interface Commands {
  /** Breaks the line of a client without a word. */
  cut: Aimed;
  /** Closes the line with a code, and a reason that the client reads. */
  close: Aimed & { code: number; reason?: CloseReason };
  /** Answers nothing at this address, "/pipe" for instance, until the next "calm". */
  shut: Aimed & { address: string };
  /** Keeps the next answers back until they are released. */
  hold: Answers;
  release: Aimed;
  /** Sends the next answer only behind the one after it. */
  reorder: Answers;
  /** Sends the next answer twice. */
  repeat: Answers;
  /** Does not do what is asked, and refuses with these fields; an upload with the `status` among them. */
  refuse: Answers & { fields?: object };
  /** Lays these fields over the next answers. */
  change: Answers & { fields: object };
  /** Takes back whatever the commands above still have in store, and releases what is held. */
  calm: Aimed;
  push: Aimed & { [Name in PushName]: { name: Name; fields: Pushes[Name] } }[PushName];
  /** Throws a player out. */
  kick: { who: string; message?: string; title?: string };
  /** Tells everybody something, now and at each login, or with null no longer. */
  announce: { message: SystemMessage | string | null };
  /** Closes the world for everybody but the staff, or opens it. */
  hours: { isOpen: boolean };
  /** Sets the clock to a time as Date reads it, or with null back to the right one. */
  clock: { time: string | null };
  give: { who: string; points?: number; diamonds?: number; sapphires?: number };
  /** A bird flies to a player: with diamonds, or Kivo with the present of today. */
  bird: { who: string; brings: 'diamonds' | 'present' };
  /** Whether the realm's own players do anything by themselves. */
  life: { isLively: boolean };
  /** The packets that came and went, oldest first. */
  log: Aimed;
}

export interface LoggedPacket {
  /** Unix ms. */
  at: number;
  session: string;
  way: 'in' | 'out';
  packet: Record<string, unknown> & { _: { h: string; s?: number; r?: number } };
}

export type Command = { [Name in keyof Commands]: { do: Name } & Commands[Name] }[keyof Commands];

export interface Results extends Record<keyof Commands, object> {
  log: { packets: LoggedPacket[] };
}
