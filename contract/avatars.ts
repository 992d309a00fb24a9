import type { DefaultAvatarItemType } from './codes/items.ts';

/**
 * A thousand items of the catalogue: chunk N holds the ids N * 1000 to N * 1000 + 999.
 * A record is text: "category,flags,image key,sprites,sheet size".
 */
export interface ItemChunk {
  ceparams: { id: number };
  avatarItemData: Record<string, string>;
  /** In chunk 0 only: which chunks there are besides, and the items that every figure falls back to. */
  otherChunkIds?: number[];
  defaultAvatarItemData?: Partial<Record<DefaultAvatarItemType, number>>;
  /** Where chunks are chained instead. */
  nextChunkId?: number;
}

export interface AvatarMessages {
  'avataritems.get': { request: { ceparams: { id: number } }; answer: ItemChunk };
}
