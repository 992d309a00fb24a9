import { Account } from '../../players/accounts/Account.ts';
import type { ChatGroupItemData } from '../one2one/ChatGroupItemData.ts';
import { AccountFriendbarView } from './AccountFriendbarView.ts';
import { ChatGroupFriendbarView } from './ChatGroupFriendbarView.ts';
import type { Polaroid } from './Polaroid.ts';

/** A friend or a group, as an entry of the friends list. */
export class FriendbarItemWrapper {
  readonly #item: Account | ChatGroupItemData;

  constructor(item: Account | ChatGroupItemData) {
    this.#item = item;
  }

  /** Undefined for a group. */
  getAccount(): Account | undefined {
    return this.#item instanceof Account ? this.#item : undefined;
  }

  /** As in the message store: an account's id, or "g" and the id of a group. */
  getSlistId(): string {
    return this.#item instanceof Account ? String(this.#item.getAccountId()) : `g${this.#item.getGroupId()}`;
  }

  getName(): string {
    return this.#item instanceof Account ? this.#item.getName() : this.#item.getGroupName();
  }

  createFriendbarView(): Polaroid {
    return this.#item instanceof Account
      ? new AccountFriendbarView(this.#item)
      : new ChatGroupFriendbarView(this.#item);
  }
}
