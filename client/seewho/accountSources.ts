/*
 * Provides the rows of account lists from three origins: a request to the server, a given list of
 * ids, or the guests of a room. Each function returns a source that is called with an index and an
 * amount and reports through `onRows` the rows and whether the list has ended. The two that start
 * from ids share `inOrder`, which fetches the accounts and restores the order of the ids.
 */
import type { AccountListRequest } from '../../contract/walls.ts';
import type { Account } from '../accounts/Account.ts';
import { AccountDataStore } from '../accounts/AccountDataStore.ts';
import { pavrin } from '../framework/pavrin.ts';
import type { TextId } from '../framework/texts/TextId.ts';
import type { AccountSource } from './AccountList.ts';
import type { ListKind } from './kinds.ts';

const HERE_NOW: TextId = 2778;
const HERE_A_MOMENT_AGO: TextId = 2779;

/** Accounts that the server lists. `more` adds what the request needs besides the page. */
export const accountsAsked =
  (
    { message = 'likes.list.get', contentTypeId = undefined }: ListKind,
    contentId: number,
    contentId2: number | null | undefined,
    more: () => Partial<AccountListRequest> = () => ({}),
  ): AccountSource =>
  (index, amount, onRows) => {
    // A `contentId2` of null is sent as null, 0 or more as it is; undefined or a negative number
    // leaves the key out. `more` is called anew for each page and, spread last, can override the
    // rest.
    const request = {
      index,
      amount,
      contentId,
      contentTypeId: contentTypeId ?? null,
      ...((contentId2 === null || (contentId2 !== undefined && contentId2 >= 0)) && { contentId2 }),
      ...more(),
    };
    pavrin.getPage().pipeRequest(
      message,
      request,
      (_handle, { list }) => {
        const accounts = list.map((record) => AccountDataStore.get().createAccount(record));
        // A page that isn't full is the last: 13 rows of 20 end the list, while 20 leave it open.
        // A failed request ends it too, without rows.
        onRows(accounts, accounts.length < amount);
      },
      () => onRows([], true),
    );
  };

/** Looks these accounts up, page by page. */
export const accountsGiven =
  (accountIds: readonly number[]): AccountSource =>
  (index, amount, onRows) => {
    const page = accountIds.slice(index, index + amount);
    // With 55 ids, index 40 and amount 20 the page has 15 ids, and 60 >= 55 ends the list.
    // `page.length` is passed because accounts that are gone make the rows fewer than the ids.
    inOrder(page, (accounts) => onRows(accounts, index + amount >= accountIds.length, page.length));
  };

/** Two groups, each under a header of its own. */
export const roomGuests =
  (here: readonly number[], recently: readonly number[]): AccountSource =>
  (_index, _amount, onRows) => {
    // Whoever is in both lists is asked for once and shown as here: [7, 8] and [8, 9] give 7 and 8
    // under the first header, 9 under the second.
    inOrder([...new Set([...here, ...recently])], (accounts) => {
      const isHere = (account: Account) => here.includes(account.getAccountId());
      const gone = accounts.filter((account) => !isHere(account));
      onRows([HERE_NOW, ...accounts.filter(isHere), ...(gone.length > 0 ? [HERE_A_MOMENT_AGO, ...gone] : [])], true);
    });
  };

/** The store answers in an order of its own, and leaves out accounts that are gone. */
function inOrder(accountIds: readonly number[], onAccounts: (accounts: Account[]) => void): void {
  AccountDataStore.get().getAccounts(accountIds, (accounts) => {
    // A missing account becomes an empty array, which `flatMap` drops, so the rows have no gaps.
    onAccounts(accountIds.flatMap((id) => accounts?.find((account) => account.getAccountId() === id) ?? []));
  });
}
