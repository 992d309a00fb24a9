import type { Account } from '../accounts/Account.ts';
import { slot } from '../framework/slot.ts';

export interface Friends {
  /** Also of a group, as "g42". Undefined while the list is not there yet. */
  isFriend(listId: number | string): boolean | undefined;
  /** In the order of the list, without groups. */
  getFriendAccounts(): Account[];
  /** Builds the list of friends anew when it is shown next. */
  reloadFriends(): void;
}

export const friends = slot<Friends>();
