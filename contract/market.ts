import type { WardrobeThing, ShopOffer } from './items.ts';
import type { PetRecord } from './pets.ts';
import type { RoomThing } from './rooms.ts';

/** Kinds of things that players own, give and sell. */
export const ThingType = {
  CLOTHES: 1,
  FURNITURE: 2,
  FENBY: 3,
} as const;
export type ThingType = (typeof ThingType)[keyof typeof ThingType];

/** What clients read of a thing that somebody owns, by kind. Each kind adds its own line where its records are. */
export interface ThingRecords {
  [ThingType.CLOTHES]: WardrobeThing;
  [ThingType.FENBY]: PetRecord;
  [ThingType.FURNITURE]: RoomThing;
}
export type KnownType = keyof ThingRecords;

/** Names something that can be had: its id in the catalogue of its kind. */
export type ThingRef = [id: number, type: ThingType];

/** What a player is given by an answer, by kind. */
export interface GivenThings {
  avatarItems?: WardrobeThing[];
  roomItems?: RoomThing[];
  fenbys?: PetRecord[];
}

/** An offer of another player, whatever it is. A price in sapphires is the only one then. */
export interface Offered {
  /** The seller. */
  said: number;
  /** The thing itself: it keeps this number with its new owner. */
  uiid: number;
  diamonds: number;
  sapphires: number;
  /** Unix seconds. */
  inTs: number;
  toTs: number;
}

/** The offers of one player, for the overview of their trades. */
export interface Trades<Offer> {
  aid: number;
  /** The player's name. */
  n: string;
  t: Offer[];
}

/** Why something can't be bought from another player. */
export interface TradeRefusal {
  /** What all of it costs now that the limit of the hour is reached. */
  feeDiamonds?: number;
  feeSapphires?: number;
  /** In words. */
  timeleft?: string;
  /** The offer that is gone, and the text that says so. */
  uiid?: number;
  msg?: number;
}

export const PRICE_LIMITS = { diamonds: 99_999, sapphires: 99 };

/** What a seller gets: a tenth of the price stays with the house, but at least one. */
export const sellersShare = (price: number): number => price && price - Math.max(1, Math.floor(price / 10));

interface Proceeds {
  diamonds: number;
  sapphires: number;
}

export interface MarketPushes {
  /** To everybody: offers come and go. */
  'shop.push.item':
    | { action: 'secondhand.added'; item: ShopOffer }
    | { action: 'secondhand.remove'; uiid: number; cat: number }
    | { action: 'secondhand.roomitem.remove'; uriid: number; cat: number }
    | { action: 'secondhand.fenby.remove'; petid: number };
  /** To the seller: something was bought, and what it has brought. */
  'wardrobe.push.item': Proceeds &
    (
      | { action: 'sold'; itemData: WardrobeThing }
      | { action: 'roomitem.sold'; uriid: number; categoryId: number }
      | { action: 'fenby.sold'; petid: number }
    );
  /** Somebody has given the player something to wear. */
  'gift.push.item': { itemData: WardrobeThing };
}
