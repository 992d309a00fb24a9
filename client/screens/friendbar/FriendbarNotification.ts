import { Account } from '../../players/accounts/Account.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import type { ChatGroupItemData } from '../one2one/ChatGroupItemData.ts';
import type { ChatMsg } from '../one2one/ChatMsg.ts';
import { AccountFriendbarView } from './AccountFriendbarView.ts';
import { ChatGroupFriendbarView } from './ChatGroupFriendbarView.ts';

const ONLINE_LUMT = 1083;

/** A card that comes up at the foot of the friend bar: somebody is online now, or has written out of view. */
export class FriendbarNotification {
  readonly #$element = $new('div', 'friendbar-onlineNotification');
  readonly #message: ChatMsg | null;

  /** Without a message it tells that somebody has come online. */
  constructor(sender: Account | ChatGroupItemData, message: ChatMsg | null = null) {
    const notice = { message };
    this.#message = message;
    const card =
      sender instanceof Account ? new AccountFriendbarView(sender, notice) : new ChatGroupFriendbarView(sender, notice);
    if (!message) this.#$element.append($new('p', 'friendbar-onlineNotification-header', Lumt.get(ONLINE_LUMT)));
    this.#$element.append(card.getItemElement$());
  }

  /** The player has read the message while the notice waited for its turn. */
  isOutdated(): boolean {
    return this.#message?.isUnreadMsg() === false;
  }

  getNotification$(): ElementSet {
    return this.#$element;
  }
}
