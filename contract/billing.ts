import { type GivenThings, type ThingRecords, type ThingRef, ThingType } from './market.ts';

/** Where the client runs: an iPhone, an Android phone, a browser, a Huawei phone. */
export const StoreType = { IOS: 1, ANDROID: 2, BROWSER: 3, HUAWEI: 4 } as const;
export type StoreType = (typeof StoreType)[keyof typeof StoreType];

/** The sections of Extras that there are. */
export const BillingProductCategory = { MERCHANDISE: 3, AD_CAROUSEL: 5, ITEMS: 6, PROMO_CODES: 9 } as const;

/** One of the six items, and when its week ends in Unix seconds. The first three are found only here, the others rarely. */
export type WeekItem = [id: number, type: ThingType, end: number];

/** What Extras has at a price, be it for nothing. */
export interface PricePoint {
  id: number;
  browser_title: string;
  diamonds: number;
  sapphires: number;
  /** The one that stands for an item. */
  itemProduct?: boolean;
}

export interface ExtrasRecord {
  /** The sections in their order. */
  productCategoryOrder?: number[];
  /** What a swap may bring: for the first three items, and for the others. */
  e: ThingRef[];
  r: ThingRef[];
  /** The six items. */
  c: WeekItem[];
  /** Colour below their pictures. */
  bg?: string;
  /** Films that were watched towards a free item; without it there is none. */
  bvs?: number | null;
  pricePoints: PricePoint[];
}

/** Diamonds for a swap. */
export const SWAP_PRICE = 100;
/** So many films bring an item. */
export const FILMS_NEEDED = 10;

/** One number that names a thing of any kind. */
const FURNITURE_FROM = 10_000_000;
const FENBYS_FROM = 20_000_000;
const { CLOTHES, FURNITURE, FENBY } = ThingType;

export const contentIdOf = ([id, type]: ThingRef | WeekItem): number =>
  id + (type === FENBY ? FENBYS_FROM : type === FURNITURE ? FURNITURE_FROM : 0);

export function thingOfContentId(contentId: number): ThingRef {
  if (contentId > FENBYS_FROM) return [contentId - FENBYS_FROM, FENBY];
  return contentId > FURNITURE_FROM ? [contentId - FURNITURE_FROM, FURNITURE] : [contentId, CLOTHES];
}

export interface BillingMessages {
  'billing.getServerData2': { request: { storeType: StoreType }; answer: ExtrasRecord };
  /** Swaps one item, or with 3 a row of them. */
  'billing.refresh.items': {
    request: { fromIdx: number; items: number };
    answer: { c?: WeekItem[] };
    refusal: { c: WeekItem[] };
  };
  /** A film was seen to its end: that of a campaign, or with `afv` that of a partner. */
  'billing.video.view': { request: { vid: number; afv: boolean }; answer: { bvs: number } };
  /** Takes one of the six items, by its place. The thing is made here, and its record fetched afterwards. */
  'billing.free.item': {
    request: { c: number };
    answer: { c: WeekItem[]; productId: number; contentId1: number; contentId2: number };
    refusal: { c: WeekItem[] };
  };
  'billing.appStore.receivePurchase': {
    request: { transactionId: string; c: number; c2: number };
    answer: {
      items?: ThingRecords[typeof ThingType.CLOTHES][];
      rItems?: ThingRecords[typeof ThingType.FURNITURE][];
      pets?: ThingRecords[typeof ThingType.FENBY][];
      diamonds?: number;
      sapphires?: number;
      points?: number;
      treats?: number;
    };
  };
  'promocodes.findByValue': {
    request: { code: string };
    answer: GivenThings & { diamondsAmount?: number; sapphiresAmount?: number };
  };
}
