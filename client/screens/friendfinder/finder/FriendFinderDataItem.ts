/*
 * Joins one record of a search with the account made from it, so that the list of pupils reads
 * both through one object. The account is made once, in the constructor, and the id is taken from
 * it.
 */
import type { PupilRecord } from '../../../../contract/friendfinder.ts';
import type { Account } from '../../../players/accounts/Account.ts';
import { AccountDataStore } from '../../../players/accounts/AccountDataStore.ts';
import { makeErrorMsgWithStackTrace } from '../../../framework/util/ErrorUtils.ts';

/** Somebody whom a search has found at a school. */
export class FriendFinderDataItem {
  readonly #record: PupilRecord;
  readonly #account: Account;

  constructor(record: PupilRecord | undefined) {
    // Thrown before either field is set, so the getters can rely on both.
    if (!record) {
      throw new Error(makeErrorMsgWithStackTrace('jso must be defined when creating a new FriendFinderDataItem'));
    }
    this.#record = record;
    this.#account = AccountDataStore.get().createAccount(record.account);
  }

  getAccount(): Account {
    return this.#account;
  }

  getFirstName(): string {
    return this.#record.firstName;
  }

  /**
   * The record carries the class as text in `details`.
   */
  getClassName(): string {
    return this.#record.details;
  }

  /** Goes to the very class that was searched for. */
  isClassHit(): boolean {
    return this.#record.classHit;
  }

  isFriend(): boolean {
    return this.#record.isFriend;
  }

  getSlistId(): number {
    return this.#account.getAccountId();
  }
}
