import type { AccountRecord, Flag } from '../../../contract/accounts.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { makeErrorMsgWithStackTrace } from '../../framework/util/ErrorUtils.ts';
import { Account } from './Account.ts';
import { ClientContext } from './ClientContext.ts';

/** Shows accounts all the time, as a room does its guests. */
interface AccountWatcher {
  accountUpdated(account: Account): void;
}

/**
 * Every account that the client has met, one object for each id, kept current by whatever the server sends:
 *
 *     AccountDataStore.get().getAccount(42, (account) => ...);
 */
export class AccountDataStore {
  static #instance: AccountDataStore | undefined;

  readonly #accounts = new Map<number, Account>();
  #roomChatSession: AccountWatcher | null = null;

  static init(onSuccess: () => void): void {
    AccountDataStore.#instance = new AccountDataStore();
    onSuccess();
  }

  static get(): AccountDataStore {
    if (!AccountDataStore.#instance) throw new Error('Called AccountDataStore.get() before it was initialized');
    return AccountDataStore.#instance;
  }

  private constructor() {
    const page = pavrin.getGlobalPage();
    page.addPipeListener('friendbar.user.onlineStatus', (_handle, { account }) => this.createAccount(account));
    page.addPipeListener('account.update', (_handle, { account }) => {
      const updated = this.createAccount(account);
      this.#roomChatSession?.accountUpdated(updated);
    });
  }

  /** Calls back at once for a known account, else when the server has answered; with null when there is none. */
  getAccount(accountId: number, onAccount: (account: Account | null) => void): void {
    this.getAccounts([accountId], (accounts) => onAccount(accounts?.[0] ?? null));
  }

  /** Asks for all that are missing in one request. The order of the answer is not that of the ids. */
  getAccounts(accountIds: readonly number[], onAccounts: (accounts: Account[] | null) => void): void {
    const found = accountIds.flatMap((id) => this.#accounts.get(id) ?? []);
    const missing = accountIds.filter((id) => !this.#accounts.has(id));
    if (missing.length === 0) {
      onAccounts(found);
      return;
    }
    pavrin.getGlobalPage().pipeRequest(
      'account.get',
      { accountIds: missing },
      (_handle, { accounts }) => onAccounts([...accounts.map((record) => this.createAccount(record)), ...found]),
      (_handle, { reason }) => {
        console.log(`couldn't fetch account from server, reason: ${reason}`);
        onAccounts(null);
      },
    );
  }

  getAccountIfInStore(accountId: number): Account | undefined {
    return this.#accounts.get(accountId);
  }

  /**
   * The one object for the record's account; an older record changes nothing in it. The player's own level only rises
   * by levelling up: a record that comes before or long after that answer would cost a celebration, or bring it twice.
   */
  createAccount(record: AccountRecord | undefined): Account {
    if (!record?.accountId) {
      throw new Error(makeErrorMsgWithStackTrace('jso must be defined when creating an Account'));
    }
    const known = this.#accounts.get(record.accountId);
    if (!known) {
      const account = new Account(record);
      this.#accounts.set(record.accountId, account);
      return account;
    }
    const level = ClientContext.get().isOwnAccount(record.accountId) && known.getLevelNumber();
    const newest = level ? { ...record, level } : record;
    const fresh = new Account(newest);
    const isCurrent = Number(fresh.getRevision()) >= Number(known.getRevision()); // never true where one is missing
    if (isCurrent && !fresh.equals(known)) known.updateData(newest);
    else if (isCurrent) known.setBackgroundPattern(newest.bg_pat);
    return known;
  }

  updateAccountTeskuLiteState(accountId: number, lite: Flag): void {
    this.#accounts.get(accountId)?.setTeskuLite(lite);
  }

  /** The room that is told of account updates while somebody is in it, else null. */
  setRoomChatSession(session: AccountWatcher | null): void {
    this.#roomChatSession = session;
  }

  debugCheckViewsIntegrity(): void {
    for (const account of this.#accounts.values()) account.$checkViewIntegrity();
  }

  /** Whoever writes is there: chats tell of every message. */
  hasWritten(accountId: number): void {
    if (!ClientContext.get().isOwnAccount(accountId)) this.#accounts.get(accountId)?.setOnline(true);
  }
}
