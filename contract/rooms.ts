import type { AccountRecord } from './accounts.ts';
import type { RoomItemCategory } from './codes/items.ts';
import type { Ignored, Nothing } from './message.ts';
import type { RoomChatLine, RoomChatSessionData } from './roomChat.ts';

/** A chunk of the catalogue of room items. */
export interface RoomItemChunk {
  ceparams: { id: number };
  /** Texts for `readRoomItemRecord`, behind the prefix of the picture's name. */
  roomItemData: Record<string, string>;
  /** In chunk 0 only: which chunks there are besides. */
  otherChunkIds?: number[];
}

/** Something for the room that a player owns. */
export interface RoomThing {
  /** Its `uriid`. No two things in the realm have the same. */
  a: number;
  /** What it is: its `riid`. */
  b: number;
  /** Bought with sapphires. */
  c?: boolean;
  /** Collection from which it came. */
  e?: number;
  f: RoomItemCategory;
  /** Its owner has not seen it yet. */
  g?: boolean;
  isForSale?: boolean;
}

/** A room as its owner has saved it last; `readRoomString` reads it. Its id is above 0. */
export interface StoredRoom {
  id: number;
  d: string;
}

export interface RoomMessages {
  'room.items.get': { request: { ceparams: { id: number } }; answer: RoomItemChunk };
  /** What the player owns, and the room that they have furnished with it. Whoever never saved one has none. */
  'rooms.get': { request: Nothing; answer: { ri: RoomThing[]; rooms: StoredRoom[] }; refusal: { reason: string } };
  /** Without ids it is the own one. With a chat comes what was said there, as far as the player may hear it. */
  'room.get': {
    request: { rid: number | null; aid: number | null };
    answer: { account: AccountRecord; room?: StoredRoom; session?: RoomChatSessionData; log?: RoomChatLine[] };
  };
  /** The id is 0 for a room that was never saved. */
  'room.save': { request: { rid: number; data: string }; answer: { rid: number } };
  /** A room that somebody has saved, but not the one that is shown; without ids there is none. */
  'room.get.random': { request: { c: number }; answer: { a?: number; b?: number } };
  /** Throws something away. */
  'room.item.delete': { request: { uriid: number }; answer: Ignored };
}

export interface RoomPushes {
  /** To whoever has the room open: its owner has changed it. */
  'room.update': StoredRoom;
}
