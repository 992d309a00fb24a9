/*
 * Tells clients the settings of the realm, even before they log in. The answer is the constant
 * SETTINGS, with those values added that depend on the realm or on the moment: whether it has
 * interests, its time, and the theme and look backgrounds of the season.
 */
import { Language } from '../../contract/codes/startUp.ts';
import type { RealmData, RealmDataMessages } from '../../contract/realmData.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { GUIDES } from '../accounts/guides.ts';
import { seasonOf } from './season.ts';
import { petTreatPoints } from './treatPoints.ts';

/** What players choose from, by the number that stands for it. */
const numbered = (values: (number | string)[]): Record<string, string> =>
  Object.fromEntries(values.map((value, index) => [String(index + 1), String(value)]));

/**
 * The same for everybody, so nothing that belongs to one player can go in here. `numbered` counts
 * from 1: the classes become '1' for 'A' up to '6' for 'F'. The two patterns of legal characters
 * match a character that is not legal. `petTreatPoints` is read by the pet's level first: [9][50]
 * is 5 + 10 + 3 = 18.
 */
export const SETTINGS = {
  langCode: 'en',
  langId: Language.EN,
  legalCharacters: '[^a-z0-9 ]',
  legalCharactersPassword: '[^ -~]',
  realmName: 'en',
  isDevServer: false,
  schoolGrades: numbered([1, 2, 3, 4, 5, 6, 7, 8, 9, 10]),
  schoolClasses: numbered(['A', 'B', 'C', 'D', 'E', 'F']),
  police: GUIDES.drummel,
  marel: GUIDES.marel,
  toben: GUIDES.toben,
  lookbookPrice: 300,
  assetServers: [],
  game1mech: [60_000, [4000, 4000, 3600, 3200, 2800, 2400, 2000], [0, 10_000, 9000, 8000, 7000, 6000, 5000], 5, -1, -5],
  game2mech: [45_000, 2],
  petTreatPoints,
  trendingHashTags: [],
  supportemail: 'help@tesku.example',
  signUpFlowGameanalyticsSubName: '',
  enableAffiliateTracking: false,
  unlimitedAccounts: false,
  generalTrackingPixels: [],
  forceShopVideos: false,
  forceGlobalWallStartpage: false,
  selfConsentAge: 16,
  disco: true,
  video: true,
  vidMax: 50 * 1024 * 1024,
  whitelistActive: false,
} satisfies Partial<RealmData>;

const handlers: Handlers<RealmDataMessages> = {
  'realmData.get': {
    takes: {},
    withoutLogin: true,
    // The clock is read once, so the season fits the very serverTime that is sent. Backgrounds go
    // out as one text: '7' on 1 January, an empty one when the season has none.
    answer: (_request, { realm }) => {
      const serverTime = realm.clock.now();
      const { theme, lookBackgrounds } = seasonOf(serverTime);
      return {
        ...SETTINGS,
        interestsActive: realm.hasInterests,
        serverTime,
        themeClassName: theme,
        seasonalLookBgs: lookBackgrounds.join(','),
      };
    },
  },
};

/** The settings by which this world goes. */
export const realmData = { name: 'realm data', handlers } satisfies Feature;
