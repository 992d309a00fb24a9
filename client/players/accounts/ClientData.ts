import { ageOn } from '../../../contract/age.ts';
import type { ClientDataRecord } from '../../../contract/accounts.ts';
import type { AccountType } from '../../../contract/codes/accounts.ts';
import type { AvatarGender } from '../../../contract/codes/items.ts';
import type { SystemMessage } from '../../../contract/landingpage.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { makeErrorMsgWithStackTrace } from '../../framework/util/ErrorUtils.ts';
import { Level } from '../levels/Level.ts';
import { LevelRewardController } from '../levels/LevelRewardController.ts';
import { LevelUpController } from '../levels/LevelUpController.ts';
import { listenToServerNotices } from '../notices/listenToServerNotices.ts';
import { showFriendFinderReminder } from '../notices/showFriendFinderReminder.ts';
import type { Account } from './Account.ts';
import { AccountDataStore } from './AccountDataStore.ts';
import { Purse } from './Purse.ts';

/** Of guides and brands, who have none. */
const NO_LEVEL = new Level({ level: 0, requiredPoints: 1, currencyGained: 1 });

/**
 * The player who has logged in: made once, from what the server sends with the log-in, and kept until the client
 * starts anew. Everything that is won or spent goes through it.
 */
export class ClientData {
  readonly #record: ClientDataRecord;
  readonly #purse: Purse;
  readonly #levels: readonly Level[];
  #account: Account | undefined;

  constructor(record: ClientDataRecord | undefined) {
    if (!record) throw new Error(makeErrorMsgWithStackTrace('jso must be defined when creating a new ClientData'));
    this.#record = { ...record };
    this.#purse = new Purse(record);
    LevelRewardController.init(record.levelRewards, record.levelRewardBits, this.getAccount().isTeskuLite());
    this.#levels = record.levels.map((level) => new Level(level));
    listenToServerNotices(this);
  }

  // The own account

  getAccount(): Account {
    this.#account ??= AccountDataStore.get().createAccount(this.#record.account);
    return this.#account;
  }

  getAccountId(): number {
    return this.getAccount().getAccountId();
  }

  getName(): string {
    return this.getAccount().getName();
  }

  getType(): AccountType {
    return this.getAccount().getType();
  }

  getGender(): AvatarGender {
    return this.#record.gender;
  }

  getLevelNumber(): number | '' {
    return this.getAccount().getLevelNumber();
  }

  // Points and currencies. Gains fly from a point of the content area, where one is given, for `duration` seconds.

  getPoints(): number {
    return this.#purse.getPoints();
  }

  /** Diamonds. */
  getCurrency(): number {
    return this.#purse.getDiamonds();
  }

  getSapphires(): number {
    return this.#purse.getSapphires();
  }

  addPoints(points: number, x?: number, y?: number, duration?: number): void {
    this.#purse.addPoints(points, x, y, duration);
  }

  addDiamonds(diamonds: number, x?: number, y?: number, duration?: number): void {
    this.#purse.addDiamonds(diamonds, x, y, duration);
  }

  addSapphires(sapphires: number, x?: number, y?: number, duration?: number): void {
    this.#purse.addSapphires(sapphires, x, y, duration);
  }

  /** Diamonds of a flying bird, which come in batches. */
  addAniventSeparatedCurrency(diamonds: number, x: number, y: number, batches: number, duration?: number): void {
    this.#purse.addDiamondsInBatches(diamonds, x, y, batches, duration);
  }

  /**
   * Takes diamonds off before the server has agreed; when it refuses, add them again. `onDone` follows when the counter
   * has blinked, which it does not for more than it shows.
   */
  subtractDiamonds(diamonds: number, onDone?: () => void): void {
    this.#purse.subtractDiamonds(diamonds, onDone);
  }

  subtractSapphires(sapphires: number, onDone?: () => void): void {
    this.#purse.subtractSapphires(sapphires, onDone);
  }

  /** Takes the server's total for the client's own. The level changes only by levelling up. */
  adjustPointsFromServer(totalPointsFromServer: number, checkForLevelUp: boolean): void {
    this.#purse.setPoints(totalPointsFromServer, this.getCurrentLevel().getRequiredPoints());
    if (checkForLevelUp) LevelUpController.get().checkForLevelUp(totalPointsFromServer);
  }

  // Vouchers, which the shops take before diamonds

  getShopVoucherCurrency(): number {
    return this.#record.shop_voucher_currency;
  }

  getRoomItemVouchers(): number {
    return this.#record.rv;
  }

  addShopVoucherCurrency(amount: number): void {
    this.#record.shop_voucher_currency += amount;
  }

  subtractShopVoucherCurrency(amount: number): void {
    this.#record.shop_voucher_currency -= amount;
  }

  addRoomItemVoucherCurrency(amount: number): void {
    this.#record.rv += amount;
  }

  subtractRoomVouchers(amount: number): void {
    this.#record.rv -= amount;
  }

  // Treats for other players' pets

  getTreatsAvailable(): number {
    return this.#record.treatsAvailable;
  }

  getTreatsTotal(): number {
    return this.#record.treatsTotal;
  }

  decrementTreatsAvailable(): void {
    this.#record.treatsAvailable--;
  }

  incrementTreatsAvailable(amount: number): void {
    this.#record.treatsAvailable += amount;
  }

  incrementTreatsTotal(amount: number): void {
    this.#record.treatsTotal += amount;
  }

  // Levels

  getMaxLevelNumber(): number {
    return this.#levels.length;
  }

  getLevelByNumber(level: number | ''): Level {
    const found = level && this.#levels[level - 1];
    if (!found) throw new Error(`No level with level number ${level}`);
    return found;
  }

  getLevel(): Level {
    return this.getLevelByNumber(this.getLevelNumber());
  }

  getCurrentLevel(): Level {
    return this.getLevelNumber() ? this.getLevel() : NO_LEVEL;
  }

  /** Nothing at the top, and for those who have no level. */
  getNextLevel(): Level | null {
    const level = this.getLevelNumber();
    return (level !== '' && this.#levels[level]) || null;
  }

  getLevelByPoints(totalPoints: number): Level {
    const next = this.#levels.findIndex((level, i) => i > 0 && totalPoints < level.getRequiredPoints());
    return this.getLevelByNumber(next < 0 ? this.#levels.length : next);
  }

  /** Only levelling up does this, when the server has agreed. */
  setLevelFromServer(level: number): void {
    this.getAccount().setLevel(level);
  }

  // Consent and e-mail

  hasEmailVerified(): boolean {
    return this.#record.hasEmail;
  }

  hasParentEmail(): boolean {
    return this.#record.pem;
  }

  getUserAge(): number {
    return this.#record.a;
  }

  /** Birth, Unix seconds. */
  getUserBTS(): number {
    return this.#record.bts;
  }

  hasCookieConsent(): boolean {
    return this.#record.cCons;
  }

  setEmailVerified(): void {
    this.#record.hasEmail = true;
  }

  setCookieConsent(consent: boolean): void {
    this.#record.cCons = consent;
  }

  /** The server has accepted a date of birth, in Unix seconds: whoever asks for the age goes by it from now on. */
  setBirth(birth: number): void {
    this.#record.bts = birth;
    this.#record.a = ageOn(new Date(), new Date(birth * 1000));
  }

  /** The server has accepted a consent that came with a parent's address, an age, or both. */
  updateConsentData(parentEmail: string | undefined, age: number | undefined): void {
    this.#record.pem ||= Boolean(parentEmail);
    this.#record.a = age || this.#record.a;
  }

  // Other things that features ask for

  hasDeviceShownAPNConfirm(): boolean {
    return this.#record.hasShownAPNConfirm;
  }

  setHasDeviceShownAPNConfirm(shown: boolean): void {
    this.#record.hasShownAPNConfirm = shown;
  }

  calendarActiveBool(): boolean {
    return this.#record.calendarIsActive;
  }

  hasSystemMessage(): boolean {
    return this.#record.systemMessage !== undefined;
  }

  getSystemMessage(): SystemMessage | undefined {
    return this.#record.systemMessage;
  }

  /** Ids of the players' videos that this player likes; whoever changes a like changes this list. */
  getVideoLikes(): number[] {
    return this.#record.vlikes;
  }

  getShopBG(): number {
    return LayoutTarget.w768.isActive() ? this.#record.sbgl : this.#record.sbg;
  }

  getShopBGColor(): string {
    return this.#record.sbgc;
  }

  showFriendFinderReminder = showFriendFinderReminder;
}
