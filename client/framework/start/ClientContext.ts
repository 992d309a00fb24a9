import type { Account } from '../accounts/Account.ts';
import type { ClientData } from '../accounts/ClientData.ts';
import type { Level } from '../levels/Level.ts';

/** What a shop shows: things for diamonds, things for sapphires, things that the player has, and the sort order (1 newest first). */
export type ShopFilter = [diamonds: boolean, sapphires: boolean, owned: boolean, order: number];

/** Who is logged in, which game server the client talks to, and what the shops were asked to show. */
export class ClientContext {
  static #instance: ClientContext | undefined;

  #clientData: ClientData | undefined;
  #serverHostName = window.location.host;
  #realmLanguageId = 0;
  readonly #shopFilter: ShopFilter = [true, true, true, 1];
  readonly #roomShopFilter: ShopFilter = [true, true, true, 1];
  readonly #petShopFilter: [...ShopFilter, category: number] = [true, true, true, 1, -1];

  static get(): ClientContext {
    ClientContext.#instance ??= new ClientContext();
    return ClientContext.#instance;
  }

  setClientData(clientData: ClientData): void {
    this.#clientData = clientData;
  }

  /** Nothing while nobody is logged in. */
  getClientData(): ClientData | undefined {
    return this.#clientData;
  }

  isLoggedIn(): boolean {
    return this.#clientData !== undefined;
  }

  /** Before the log-in nobody's account is. */
  isOwnAccount(accountId: number): boolean {
    return this.#clientData?.getAccountId() === accountId;
  }

  getServerHostName(): string {
    return this.#serverHostName;
  }

  setServerHostName(hostName: string): void {
    this.#serverHostName = hostName;
  }

  // The player. The first of these may only be asked while somebody is logged in.

  getAccount = (): Account => this.#player().getAccount();
  getAccountId = (): number => this.#player().getAccountId();
  getAccountName = (): string => this.#player().getName();
  getShopBGColor = (): string => this.#player().getShopBGColor();
  hasParentEmail = (): boolean => this.#player().hasParentEmail();
  /** Guides and brands are on level 0. */
  getCurrentLevel = (): Level => this.#player().getCurrentLevel();

  getShopBG = (): number => this.#clientData?.getShopBG() ?? 0;
  getUserAge = (): number | null => this.#clientData?.getUserAge() ?? null;
  getUserBTS = (): number | null => this.#clientData?.getUserBTS() ?? null;

  /** The player's own language; while nobody is logged in, that of the realm. */
  getLanguageId = (): number => this.#clientData?.getAccount().getLanguagePreference() ?? this.#realmLanguageId;

  /** Comes with the settings of the realm. */
  setRealmLanguageId(languageId: number): void {
    this.#realmLanguageId = languageId;
  }

  #player(): ClientData {
    if (!this.#clientData) throw new Error('Nobody is logged in');
    return this.#clientData;
  }

  // The shops change these lists themselves; they last until the client starts anew

  getShopFilterPreference = (): ShopFilter => this.#shopFilter;
  getRoomShopFilterPreference = (): ShopFilter => this.#roomShopFilter;
  getFenbyShopFilterPreference = (): [...ShopFilter, category: number] => this.#petShopFilter;
}
