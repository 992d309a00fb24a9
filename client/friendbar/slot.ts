import type { Account } from '../accounts/Account.ts';
import { slot } from '../framework/slot.ts';

export interface Friends {
  /** False while the list is not there yet. */
  isFriend(accountId: number): boolean;
  /** In the order of the list, without groups. */
  getFriendAccounts(): Account[];
  /** Builds the list of friends anew when it is shown next. */
  reloadFriends(): void;
}

export const friends = slot<Friends>();
