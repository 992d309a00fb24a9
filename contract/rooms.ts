/** A chunk of the catalogue of room items. */
export interface RoomItemChunk {
  ceparams: { id: number };
  /** Texts for `readRoomItemRecord`, behind the prefix of the picture's name. */
  roomItemData: Record<string, string>;
  /** In chunk 0 only: which chunks there are besides. */
  otherChunkIds?: number[];
}

export interface RoomMessages {
  'room.items.get': { request: { ceparams: { id: number } }; answer: RoomItemChunk };
}
