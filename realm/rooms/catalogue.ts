import { loadFurniture } from '../../art/furniture/catalogue/load.ts';
import { FILE_PREFIX_LENGTH, readRoomItemRecord, type RoomItemRecord } from '../../contract/roomItemRecord.ts';
import type { RoomItemChunk } from '../../contract/rooms.ts';

/** Ids in a chunk. Everybody's first log-in waits for the catalogue, so it comes in one piece until it has doubled. */
const CHUNK = 8192;

const texts = new Map(Object.entries(await loadFurniture()).map(([id, text]) => [Number(id), text]));
const chunkOf = (id: number): number => Math.floor(id / CHUNK);

/** The id of everything that can stand in a room, in order. */
export const FURNITURE_IDS: readonly number[] = [...texts.keys()];

export const furnitureText = (id: number): string | undefined => texts.get(id);

/** What the catalogue says of a thing. */
export function furnitureRecord(id: number): RoomItemRecord | undefined {
  const text = texts.get(id);
  return text === undefined ? undefined : readRoomItemRecord(text.slice(FILE_PREFIX_LENGTH));
}

/** A piece of the catalogue, as clients ask for it. Chunk 0 names the others. */
export function chunk(id: number): RoomItemChunk {
  const chosen = [...texts].filter(([riid]) => chunkOf(riid) === id);
  const answer = { ceparams: { id }, roomItemData: Object.fromEntries(chosen) };
  if (id !== 0) return answer;
  const others = new Set(FURNITURE_IDS.map(chunkOf).filter((other) => other !== 0));
  return others.size ? { ...answer, otherChunkIds: [...others] } : answer;
}
