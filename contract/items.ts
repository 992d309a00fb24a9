import type { AvatarGender, AvatarItemCategory, DefaultAvatarItemType } from './codes/items.ts';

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

/** Something to wear that a player owns. */
export interface WardrobeThing {
  /** The thing itself; others of the same item have numbers of their own. */
  uiid: number;
  aiid: number;
  category: AvatarItemCategory;
  /** When it came into the player's hands, in Unix seconds. */
  inTs: number;
  /** When it was first looked at; 0 while it lies in the shop bag, or is wrapped as a gift. */
  visibleTs: number;
  isGift: boolean;
  sapphireItem: boolean;
  colId: number;
  isForSale: boolean;
}

/** Something to wear that can be bought, new or from another player. */
export interface ShopOffer {
  sid: number;
  gid: number;
  diamonds: number;
  sapphires: number;
  /** Unix seconds; an offer without an end has 0. */
  inTs: number;
  toTs: number;
  gender: AvatarGender;
  category: AvatarItemCategory;
  /** Collection; 0 for none. */
  colId: number;
  /** Of another player there is one. */
  colors: { aiid: number; hex: string }[];
  /** Only from another player: who sells it, and the thing itself. */
  said?: number;
  uiid?: number;
}

export interface ItemMessages {
  'avataritems.get': { request: { ceparams: { id: number } }; answer: ItemChunk };
}
