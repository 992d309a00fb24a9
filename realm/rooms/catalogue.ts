import type { RoomItemChunk } from '../../contract/rooms.ts';

const CHUNK = 1000;

/** Catalogue texts by id. */
const records = new Map<number, string>();

/** A thousand room items, as clients ask for them. Chunk 0 names the others. */
export function chunk(id: number): RoomItemChunk {
  const chosen = [...records].filter(([riid]) => Math.floor(riid / CHUNK) === id);
  const answer = { ceparams: { id }, roomItemData: Object.fromEntries(chosen) };
  if (id !== 0) return answer;
  const chunks = new Set([...records.keys()].map((riid) => Math.floor(riid / CHUNK)));
  return { ...answer, otherChunkIds: [...chunks].filter((other) => other !== 0) };
}
