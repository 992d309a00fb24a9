import { AvatarGender } from '../../../contract/codes/items.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { user } from '../../framework/start/user.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import type { Level } from '../levels/Level.ts';
import type { Account } from './Account.ts';
import type { ClientData } from './ClientData.ts';

/** What a shop shows: things for diamonds, things for sapphires, things that the player has, and the sort order (1 newest first). */
export type ShopFilter = [diamonds: boolean, sapphires: boolean, owned: boolean, order: number];

/** Who is logged in, which game server the client talks to, and what the shops were asked to show. */
export class ClientContext {
  static #instance: ClientContext | undefined;

  #clientData: ClientData | undefined;
  readonly #shopFilter: ShopFilter = [true, true, true, 1];
  readonly #roomShopFilter: ShopFilter = [true, true, true, 1];
  readonly #petShopFilter: [...ShopFilter, category: number] = [true, true, true, 1, -1];

  static get(): ClientContext {
    ClientContext.#instance ??= new ClientContext();
    return ClientContext.#instance;
  }

  setClientData(clientData: ClientData): void {
    this.#clientData = clientData;
    user.current = {
      id: clientData.getAccountId(),
      gender: clientData.getGender() === AvatarGender.BOY ? 'BOY' : 'GIRL',
    };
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
    return pavrin.getHostName() ?? window.location.host;
  }

  // The player. The first of these may only be asked while somebody is logged in.

  getAccount(): Account {
    return this.#player().getAccount();
  }

  getAccountId(): number {
    return this.#player().getAccountId();
  }

  getAccountName(): string {
    return this.#player().getName();
  }

  getShopBGColor(): string {
    return this.#player().getShopBGColor();
  }

  hasParentEmail(): boolean {
    return this.#player().hasParentEmail();
  }

  /** Guides and brands are on level 0. */
  getCurrentLevel(): Level {
    return this.#player().getCurrentLevel();
  }

  getShopBG(): number {
    return this.#clientData?.getShopBG() ?? 0;
  }

  getUserAge(): number | null {
    return this.#clientData?.getUserAge() ?? null;
  }

  getUserBTS(): number | null {
    return this.#clientData?.getUserBTS() ?? null;
  }

  /** The player's own language; while nobody is logged in, that of the realm. */
  getLanguageId(): number {
    const realmLanguageId = () => (RealmUtil.isInitialised() ? RealmUtil.get().getLanguageId() : 0);
    return this.#clientData?.getAccount().getLanguagePreference() ?? realmLanguageId();
  }

  #player(): ClientData {
    if (!this.#clientData) throw new Error('Nobody is logged in');
    return this.#clientData;
  }

  // The shops change these lists themselves; they last until the client starts anew

  getShopFilterPreference(): ShopFilter {
    return this.#shopFilter;
  }

  getRoomShopFilterPreference(): ShopFilter {
    return this.#roomShopFilter;
  }

  getFenbyShopFilterPreference(): [...ShopFilter, category: number] {
    return this.#petShopFilter;
  }
}
