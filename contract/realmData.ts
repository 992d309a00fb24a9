import type { Nothing } from './message.ts';

/** Settings of a realm, fetched once before anybody logs in. */
export interface RealmData {
  /** Unix ms. */
  serverTime: number;
  langCode: string;
  langId: number;
  /** Patterns that match a character which names, and passwords, must not hold. */
  legalCharacters: string;
  legalCharactersPassword: string;
  realmName: string;
  isDevServer: boolean;
  schoolGrades: Record<string, string>;
  schoolClasses: Record<string, string>;
  /** Accounts of the guides. */
  police: number;
  marel: number;
  toben: number;
  lookbookPrice: number;
  assetServers: string[];
  themeClassName: string;
  /** Tuning of the first pet game: each entry a number, or one for each round. */
  game1mech: (number | number[])[];
  game2mech: number[];
  /** Points of a treat, by pet level and account level. */
  petTreatPoints: number[][];
  trendingHashTags: string[];
  supportemail: string;
  signUpFlowGameanalyticsSubName: string;
  enableAffiliateTracking: boolean;
  unlimitedAccounts: boolean;
  generalTrackingPixels: string[];
  forceShopVideos: boolean;
  forceGlobalWallStartpage: boolean;
  /** Names joined by commas. */
  seasonalLookBgs: string;
  selfConsentAge: number;
  disco: boolean;
  video: boolean;
  /** Bytes. */
  vidMax: number;
  whitelistActive: boolean;
  interestsActive: boolean;
  /** Seconds after the start page has opened, and the markup that is then inserted. */
  bannerTags?: [seconds: number, markup: string][];
}

export interface RealmDataMessages {
  'realmData.get': { request: Nothing; answer: RealmData };
}
