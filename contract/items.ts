import type { AvatarGender, AvatarItemCategory, DefaultAvatarItemType, ItemCollectionType } from './codes/items.ts';
import type { LinkCommand } from './linkCommands.ts';
import type { Offered } from './market.ts';
import type { Nothing } from './message.ts';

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
  colors: { aiid: number; hex: string }[];
  /** Only from another player: who sells it, and the thing itself. */
  said?: number;
  uiid?: number;
}

/** The same from another player: there is one colour of it. */
export type OfferedClothes = ShopOffer & Offered;

/** Offers that stand together under one button, in the shop for clothes, in that for rooms, or in both. */
export interface CollectionRecord {
  /** Above 0. */
  id: number;
  type: ItemCollectionType;
  /** Where there is none, a number names the icon: that of a file of the client is 0 or negative. */
  iconUrl?: string;
  iconId?: number;
  /** For reports about adverts. */
  ceid?: number;
  /** Addresses of tracking pixels, one a line. */
  trck?: string;
}

/** How a collection greets whoever opens it. Without a picture nothing opens. */
export interface Advert {
  /** The collection. */
  id: number;
  /** A picture of the staff. */
  backgroundImage?: number;
  title?: string;
  mainText?: string;
  /** Buttons. One that does something and says nothing is the picture itself. */
  b1text?: string;
  b1action?: LinkCommand;
  b2text?: string;
  b2action?: LinkCommand;
  /** Set where it is an ad: taps are reported under this number. */
  trcId?: number;
  /** Addresses of tracking pixels, one a line. */
  overlayExternalTrackUrl?: string;
}

interface Offers {
  request: Nothing;
  answer: { sItems: ShopOffer[] };
  refusal: { reason: string };
}

export interface ItemMessages {
  'avataritems.get': { request: { ceparams: { id: number } }; answer: ItemChunk };
  'item.collections.get': { request: Nothing; answer: { itemCollections: CollectionRecord[] } };
  /** `views`: how often this client has been answered; `d`: the collection was opened on the discovery page. */
  'item.collection.view': { request: { colId: number; views: number; d?: boolean }; answer: Advert };
  /** All that hangs in the shop this week, also what comes and goes within it. */
  'shop.items_girl.get': Offers;
  'shop.items_boy.get': Offers;
  'dressup.items.get': { request: Nothing; answer: { wItems: WardrobeThing[] }; refusal: { reason: string } };
}
