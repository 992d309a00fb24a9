import type { RoomChatMessageType, RoomChatPrivacyType, RoomUpdateType } from './codes/items.ts';
import type { Ignored, Nothing } from './message.ts';

/** Longest line, in UTF-16 units. Partners write as much as they like. */
export const LONGEST_LINE = 50;

export interface RoomChatGuest {
  /** Account id. */
  a: number;
  /** The cell on which they stand, and 1 for whoever looks to the left. */
  xya: [x: number, y: number, angle: number];
}

/** A chat that is going on in a room. */
export interface RoomChatSessionData {
  priv: RoomChatPrivacyType;
  /** All of them, in the order in which they came. */
  guests: RoomChatGuest[];
  /** Account ids of those who were here a moment ago. */
  guestsR: number[];
}

export interface RoomChatLine {
  /** Account id of whoever has written it, or whom it is about. */
  a: number;
  t: RoomChatMessageType;
  m?: string;
}

/** Where the player stands. */
interface Place {
  x: number;
  y: number;
  angle: number;
}

interface InRoom {
  rid: number;
}

export interface RoomChatMessages {
  /** Starts a chat in the own room, or changes who may join it. Everybody hears of it by push. */
  'room.chat.create': {
    request: InRoom & Place & { type: RoomChatPrivacyType; pin?: number };
    answer: Ignored;
    refusal: { errorHeader?: string };
  };
  'room.chat.join': { request: InRoom & Place & { pin?: number }; answer: Ignored };
  /** `o`: the player has read why the line before was stopped. */
  'room.chat.send': {
    request: InRoom & { msg: string; o: boolean };
    /** `pong`: the rules are due again. */
    answer: { pong?: boolean };
    /** `showNono`: the words were stopped, and header and text say why. */
    refusal: { errorHeader?: string; showNono?: boolean };
  };
  /** The player has walked there. */
  'room.chat.action': { request: InRoom & { x: number; y: number; a: number }; answer: Ignored };
  'room.chat.leave': { request: InRoom; answer: Ignored };
  /** Its owner ends it. */
  'room.chat.close': { request: InRoom; answer: Ignored };
  /** A moderator ends it. */
  'room.chat.timeout': { request: InRoom; answer: Ignored };
  /** A public one that has room for one more, but not in the room that is shown; without ids there is none. */
  'room.chat.random': { request: { c: number }; answer: { a?: number; b?: number } };
  /** The client can show the menu's button of the room chats now. */
  'room.chat.mainmenu.request': { request: Nothing; answer: Ignored };
}

export interface RoomChatPushes {
  /** To whoever hears what is said in the room that they have open, the writer too. */
  'room.chat.receive': { msg: RoomChatLine };
  /** To whoever has the room open: the chat has begun, has changed, or has ended. */
  'room.chat.update': Partial<RoomChatSessionData> & {
    rid: number;
    type: RoomUpdateType;
    /** A moderator has ended it. */
    mod?: boolean;
    /** The chat that has just begun. */
    session?: RoomChatSessionData;
  };
  /** To guests who have another page open. */
  'room.chat.mainmenu.update': {
    removeBtn?: boolean;
    /** Room. */
    id?: number;
    /** Guests. */
    g?: number;
    /** There is one more message that was not seen. */
    i?: boolean;
  };
}
