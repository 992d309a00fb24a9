import type { AdTrackingType } from './codes/ads.ts';
import type { UserTrackingType } from './codes/startUp.ts';
import type { Ignored, Nothing } from './message.ts';

/** One game server of the host list. */
export interface HostElement {
  /** Empty: the host that the page was loaded from. */
  hostName: string;
  text: string;
  /** Picture of the flag, where there is no code. */
  img?: string;
  /** Language or country code, which also names the flag. */
  c?: string;
  /** Style class of a flag with a shape of its own. */
  class?: string;
}

export interface HostList {
  hostList: HostElement[];
  /** "en" where a host without a code is the one to fall back to. */
  c?: string;
}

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

export interface Note {
  source: string;
  referenceId: number;
  msg: string;
}

export interface RealmMessages {
  'realmData.get': { request: Nothing; answer: RealmData };
  'log.debug': { request: Note; answer: Ignored };
  'log.error': { request: Note; answer: Ignored };
  'usertracking.track': { request: { t: UserTrackingType; s?: number | string }; answer: Ignored };
  'adtracking.track': { request: { type: AdTrackingType; id: number }; answer: Ignored };
  /** Milliseconds in use, by number of the feature. */
  'fut.save': { request: Record<string, number>; answer: Ignored };
  'media.video.view': { request: { id: number }; answer: { c: number } };
  'media.video.like': { request: { id: number; like: boolean }; answer: Ignored };
}
