import { Language } from '../../../contract/codes/startUp.ts';
import type { RealmData } from '../../../contract/realmData.ts';
import { BannerController } from '../environment/BannerController.ts';
import { ThemeController } from '../environment/ThemeController.ts';
import { startTimeout } from '../pages/timers.ts';
import { pavrin } from '../pavrin.ts';
import { build } from '../start/build.ts';
import { addCallbackOnOpeningStartpage } from '../start/startPage.ts';
import { FORCED_LANGUAGE } from '../start/textLanguage.ts';
import { triggerExternalTrackingImgUrl } from './trackingPixel.ts';
import { Utils } from './Utils.ts';

const PIXEL_DELAY = 4000;
const LARGEST_OFFSET = 2000;

/** The setting of a server that leaves it out. The pet games can be played in any case. */
const MISSING: RealmData = {
  serverTime: 0,
  langCode: '',
  langId: 0,
  legalCharacters: '',
  legalCharactersPassword: '',
  realmName: '',
  isDevServer: false,
  schoolGrades: {},
  schoolClasses: {},
  police: 0,
  marel: 0,
  toben: 0,
  lookbookPrice: 0,
  assetServers: [],
  themeClassName: '',
  game1mech: [60_000, 3000, 5000, 5, -1, -5],
  game2mech: [45_000, 2],
  petTreatPoints: [[5]],
  trendingHashTags: [],
  supportemail: '',
  signUpFlowGameanalyticsSubName: '',
  enableAffiliateTracking: false,
  unlimitedAccounts: false,
  generalTrackingPixels: [],
  forceShopVideos: false,
  forceGlobalWallStartpage: false,
  seasonalLookBgs: '',
  selfConsentAge: 0,
  disco: false,
  video: false,
  vidMax: 0,
  whitelistActive: false,
  interestsActive: false,
};
const BEFORE_ANSWER: RealmData = { ...MISSING, lookbookPrice: 300 };

/** A table's element; beyond its end the last one goes on counting. */
const nearest = <Element>(table: readonly Element[] | undefined, index: number): Element | undefined =>
  table?.[Math.min(index, table.length - 1)];

/** For developers: the language that the texts are forced to. */
function forcedLanguageCode(): string {
  const language = Number(sessionStorage.getItem(FORCED_LANGUAGE));
  return (Utils.getObjectKeyFromValue(Language, language) ?? 'master').toLowerCase();
}

/** The rules, guides and switches of the realm that the client is connected to, fetched once before anybody logs in. */
export class RealmUtil {
  static #instance: RealmUtil | undefined;

  #data = BEFORE_ANSWER;
  #arrived = false;
  #serverTimeOffset = 0;
  #assetServers: string[] = [];

  static init(onSuccess: () => void, onError: (text?: string) => void): void {
    RealmUtil.#instance = new RealmUtil(onSuccess, onError);
  }

  static get(): RealmUtil {
    if (!RealmUtil.#instance) throw new Error('RealmUtil was called before initialized.');
    return RealmUtil.#instance;
  }

  /** Whether the settings are there. */
  static isInitialised(): boolean {
    const instance = RealmUtil.#instance;
    return instance !== undefined && instance.#arrived;
  }

  private constructor(onSuccess: () => void, onError: (text?: string) => void) {
    const asked = Date.now();
    pavrin.getGlobalPage().pipeRequest(
      'realmData.get',
      {},
      (_handle, answer) => {
        this.#setClock(answer.serverTime, asked);
        this.#take(answer);
        onSuccess();
      },
      (_handle, { errorText }) => onError(errorText),
    );
  }

  /** The server has looked at its clock about half-way between question and answer. */
  #setClock(serverTime: number, asked: number): void {
    this.#serverTimeOffset = Math.round(serverTime - (asked + Date.now()) / 2);
    if (this.#serverTimeOffset > LARGEST_OFFSET) {
      console.log(`Warning, serverTime is inaccurate: ${this.#serverTimeOffset}ms`);
    }
  }

  #take(answer: Partial<RealmData>): void {
    this.#data = { ...MISSING, ...answer };
    this.#arrived = true;
    if (build.isDebugTarget) this.#data.langCode = forcedLanguageCode();
    this.#assetServers = [...this.#data.assetServers, pavrin.getHostUrlPrefix()];
    ThemeController.setThemeFromServer({
      realm: { name: this.getThemeClassName(), assetServers: this.getAssetServers() },
    });
    BannerController.init(answer.bannerTags);
  }

  // Time

  getServerTimeMillis(): number {
    return Date.now() + this.#serverTimeOffset;
  }

  getServerTimeSecs(): number {
    return Math.floor(this.getServerTimeMillis() / 1000);
  }

  // Language and names

  /** Two letters, for pictures with words on them. */
  getLanguageCode(): string {
    const { langCode } = this.#data;
    return langCode === 'master' ? 'en' : langCode;
  }

  getLanguageCodeForGfx(): string {
    return this.getLanguageCode();
  }

  getLanguageId(): number {
    return this.#data.langId;
  }

  getLegalCharactersRegExpString(): string {
    return this.#data.legalCharacters;
  }

  getLegalCharactersPasswordRegExpString(): string {
    return this.#data.legalCharactersPassword;
  }

  getRealmNameLowerCase(): string {
    return this.#data.realmName;
  }

  getSupportEmail(): string {
    return this.#data.supportemail;
  }

  getSchoolGrades(): Record<string, string> {
    return this.#data.schoolGrades;
  }

  getSchoolClasses(): Record<string, string> {
    return this.#data.schoolClasses;
  }

  /** Name under which something is kept on this device for this realm, and with an account for that account alone. */
  getLocalStorageKey(name: string, accountId = 0): string {
    return [this.#data.realmName, ...(accountId > 0 ? [accountId] : []), name].join('_');
  }

  // Accounts of the guides

  getPoliceAccountId(): number {
    return this.#data.police;
  }

  getMarelAccountId(): number {
    return this.#data.marel;
  }

  getTobenAccountId(): number {
    return this.#data.toben;
  }

  // Looks

  /** Where pictures come from, to be tried in this order; the game server itself is the last. */
  getAssetServers(): string[] {
    return this.#assetServers;
  }

  getThemeClassName(): string {
    return this.#data.themeClassName;
  }

  getLookbookPrice(): number {
    return this.#data.lookbookPrice;
  }

  getSeasonalLookBgs(): string[] {
    return this.#data.seasonalLookBgs.split(',');
  }

  // Pet games

  /** Of the first game: 0 its time, 1 reveal time, 2 bonus time (ms), 3 points for a card, 4 and 5 seconds lost. */
  getGame1Mechanics(index: number, round = 0): number {
    const entry = this.#data.game1mech[index] ?? MISSING.game1mech[index] ?? 0;
    return typeof entry === 'number' ? entry : (nearest(entry, round) ?? 0);
  }

  /** Of the second game: 0 its time in ms, 1 points for a bird. */
  getGame2Mechanics(index: number): number {
    return this.#data.game2mech[index] ?? MISSING.game2mech[index] ?? 0;
  }

  getPetTreatPoints(accountLevel: number, petLevel: number): number {
    return nearest(nearest(this.#data.petTreatPoints, petLevel), accountLevel) ?? 0;
  }

  // Switches

  isDevServer(): boolean {
    return this.#data.isDevServer;
  }

  isDiscoEnabled(): boolean {
    return this.#data.disco;
  }

  teskuVideoEnabled(): boolean {
    return this.#data.video;
  }

  videoUploadMaxSize(): number {
    return this.#data.vidMax;
  }

  isEnableAffiliateTracking(): boolean {
    return this.#data.enableAffiliateTracking;
  }

  allowUnlimitedAccountCreation(): boolean {
    return this.#data.unlimitedAccounts;
  }

  forcedShopVideos(): boolean {
    return this.#data.forceShopVideos;
  }

  isForceGlobalWallStartpage(): boolean {
    return this.#data.forceGlobalWallStartpage;
  }

  getSelfConsentAge(): number {
    return this.#data.selfConsentAge;
  }

  getWhitelistActive(): boolean {
    return this.#data.whitelistActive;
  }

  getInterestsActive(): boolean {
    return this.#data.interestsActive;
  }

  getSignUpFlowGameanalyticsSubName(): string {
    return this.#data.signUpFlowGameanalyticsSubName;
  }

  getTrendingHashTags(): string[] {
    return this.#data.trendingHashTags;
  }

  updateTrendingHashTags(hashTags: string[]): void {
    this.#data = { ...this.#data, trendingHashTags: hashTags };
  }

  /** Tells the realm's partners that the client was opened, or with `waitForStartPage` that somebody is in. */
  triggerGeneralTrackingPixels(waitForStartPage: boolean): void {
    const pixels: unknown = this.#data.generalTrackingPixels;
    if (!Array.isArray(pixels)) return;
    const fire = () => {
      for (const address of pixels as string[]) {
        console.log(`General tracking pixel added: ${address}`);
        triggerExternalTrackingImgUrl(address);
      }
    };
    const plan = () => startTimeout(fire, PIXEL_DELAY, true);
    if (waitForStartPage) addCallbackOnOpeningStartpage(plan);
    else plan();
  }
}
