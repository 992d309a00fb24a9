import type { AccountListMessages, AccountListRequest } from '../../../contract/walls.ts';
import type { Account } from '../../players/accounts/Account.ts';
import { AccountDataStore } from '../../players/accounts/AccountDataStore.ts';
import { pavrin } from '../../framework/pavrin.ts';
import type { TextId } from '../../framework/texts/TextId.ts';
import type { AccountSource } from './AccountList.ts';

const HERE_NOW: TextId = 2778;
const HERE_A_MOMENT_AGO: TextId = 2779;

/** Accounts that the server lists. `fields` says of what, anew for each page: what is searched for may change. */
export const accountsAsked =
  (message: keyof AccountListMessages, fields: () => Omit<AccountListRequest, 'index' | 'amount'>): AccountSource =>
  (index, amount, onRows) => {
    pavrin.getGlobalPage().pipeRequest(
      message,
      { index, amount, ...fields() },
      (_handle, { list }) => {
        const accounts = list.map((record) => AccountDataStore.get().createAccount(record));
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
    inOrder(page, (accounts) => onRows(accounts, index + amount >= accountIds.length, page.length));
  };

/** Two groups, each under a header of its own. */
export const roomGuests =
  (here: readonly number[], recently: readonly number[]): AccountSource =>
  (_index, _amount, onRows) => {
    inOrder([...new Set([...here, ...recently])], (accounts) => {
      const isHere = (account: Account) => here.includes(account.getAccountId());
      const gone = accounts.filter((account) => !isHere(account));
      onRows([HERE_NOW, ...accounts.filter(isHere), ...(gone.length > 0 ? [HERE_A_MOMENT_AGO, ...gone] : [])], true);
    });
  };

/** The store answers in an order of its own, and leaves out accounts that are gone. */
function inOrder(accountIds: readonly number[], onAccounts: (accounts: Account[]) => void): void {
  AccountDataStore.get().getAccounts(accountIds, (accounts) => {
    onAccounts(accountIds.flatMap((id) => accounts?.find((account) => account.getAccountId() === id) ?? []));
  });
}
