/*
 * Fills the second column with accounts from the server, either its general offer or the result of
 * a search. Unlike the friends list it keeps no order of its own: the column holds what was
 * fetched, and dropping the cards means asking the server again. A message from a stranger brings
 * the card to the top or creates one, while relation changes add or remove accounts. Own account
 * and friends are filtered out of each page.
 */
import { AccountRelation } from '../../../contract/codes/accounts.ts';
import { FriendbarListState } from '../../../contract/codes/chat.ts';
import type { Account } from '../../players/accounts/Account.ts';
import { AccountDataStore } from '../../players/accounts/AccountDataStore.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { AudioClip } from '../../framework/audio/AudioClip.ts';
import { tellRefusal } from '../../framework/dialogs/tellRefusal.ts';
import type { ListItem } from '../../framework/lists/ListItem.ts';
import type { OnPage } from '../../framework/lists/Pages.ts';
import { StreamingList } from '../../framework/lists/StreamingList.ts';
import { pavrin } from '../../framework/pavrin.ts';
import type { ChatMsg } from '../one2one/ChatMsg.ts';
import { AccountFriendbarView } from './AccountFriendbarView.ts';
import { ChatMessageDataStore } from '../one2one/ChatMessageDataStore.ts';
import { type ColumnHost, PolaroidColumn } from './PolaroidColumn.ts';
import { friends } from './slot.ts';

/** Older than this the column is fetched anew when it is shown again, in ms. */
const FRESH = 60_000;

/** Everybody else, as the server offers them, and whoever writes without being a friend. */
export class FriendbarListCafe {
  readonly column: PolaroidColumn<Account>;
  readonly #host: ColumnHost;
  /**
   * Start of the time that `load` measures. It is set anew when the column is cleared there for
   * its age, and when a search ends.
   */
  #fetchedAt = Date.now();

  constructor(host: ColumnHost) {
    this.#host = host;
    this.column = new PolaroidColumn<Account>(host, {
      name: 'friendlist-cafe',
      heading: 1437,
      state: FriendbarListState.CAFE,
      produce: (from, count, onSuccess) => this.#fetch(from, count, onSuccess),
      build: (account) => new AccountFriendbarView(account),
      onSearch: (words) => {
        if (!words) this.#fetchedAt = Date.now();
      },
    });
    pavrin
      .getGlobalPage()
      .addPipeListener('friendbar.friends.relationChange', (_handle, { accountRelation, account }) => {
        if (accountRelation === AccountRelation.FRIEND) return; // a message tells of it
        // A blocked account disappears. Any other relation that is not friendship puts the account
        // here, which is how a former friend moves over from the friends list.
        if (accountRelation === AccountRelation.BLOCKED) this.removeAccountFromList(account.accountId);
        else this.#add(AccountDataStore.get().createAccount(account));
        host.updateUnseenMsgCounter();
      });
  }

  load(): void {
    // After 59 seconds the old cards come back as they were; after 61 they are dropped first and
    // the column starts again from the server.
    if (Date.now() - this.#fetchedAt > FRESH) {
      this.#fetchedAt = Date.now();
      this.column.clear();
    }
    this.column.load();
  }

  unload(): void {
    this.column.unload();
  }

  #fetch(index: number, amount: number, onPage: OnPage<ListItem<Account>>): void {
    // Read anew for each page, so the pages of a search ask the search request and the others the
    // general one.
    const search = this.column.getSearch();
    pavrin.getGlobalPage().pipeRequest(
      search ? 'friendbar.account.search' : 'friendbar.cafe.get',
      { index, amount, ...(search && { search }) },
      (_handle, { accounts }) => {
        const shown = accounts
          .filter(
            ({ accountId }) => !ClientContext.get().isOwnAccount(accountId) && !friends.current?.isFriend(accountId),
          )
          .map((record) => AccountDataStore.get().createAccount(record));
        const items = shown.map((account) => StreamingList.makeListItem(account.getAccountId(), account));
        // The end is judged by what the server sent, not by what is left after filtering. If 20
        // are asked for, 20 come and 3 are friends, 17 cards are shown, but the list goes on. The
        // unfiltered 20 is passed along as well, since the server's index counts those 3 too.
        onPage(items, accounts.length < amount, accounts.length);
      },
      (_handle, error) => {
        tellRefusal(error);
        // Ends the list, so the failed page does not leave the column waiting. The hint about an
        // empty list is taken back after that.
        onPage([], true);
        this.column.showNobody(false); // nobody knows whether there is somebody
      },
    );
  }

  /** `onShown` follows when the message is on its card, or when it has none. */
  listenerNewMessage(message: ChatMsg, onShown: () => void): void {
    // A group has no card here, and a column that is not loaded will fetch its cards later anyway.
    // Sound and counters are still due.
    if (message.isGroupChatMsg() || !this.column.isLoaded()) {
      this.#announce(message, onShown);
      return;
    }
    const listId = String(message.getItemListId());
    const announce = () => {
      this.#announce(message, onShown);
      if (!this.column.isInView(listId)) this.#host.getFriendbarNotificationController().handleNewMessagePush(message);
    };
    if (!this.column.isShown()) {
      this.#announce(message, onShown);
      // The cards are out of date now, so the next load fetches them anew.
      this.column.clear();
    } else if (this.column.getCard(listId)) {
      this.column.moveToHead(listId, announce);
    } else {
      AccountDataStore.get().getAccount(message.getFromRecepientId(), (account) => {
        // The account may arrive later, when the player has already changed tabs, so the column is
        // asked again. Without an account or a visible column the message is announced without a
        // card.
        if (account && this.column.isShown()) this.column.add(listId, account, announce);
        else this.#announce(message, onShown);
      });
    }
  }

  #announce(message: ChatMsg, onShown: () => void): void {
    AudioClip.AUDIOCLIP_NEW_MESSAGE.play();
    const card = this.column.getCard(message.getItemListId());
    ChatMessageDataStore.get().getUnreadMessagesForReceiver(message.getFromRecepientId(), false, (messages) =>
      card?.addMessageToItem(true, messages),
    );
    // Runs whether or not there is a card, because the counters depend on it.
    onShown();
  }

  #add(account: Account): void {
    const listId = String(account.getAccountId());
    // Cards that are not shown are dropped as a whole, and the server decides at the next load who
    // is offered. An account that already has a card stays where it is. The empty callback is
    // there because no message needs announcing.
    if (!this.column.isShown()) this.column.clear();
    else if (!this.column.getCard(listId)) this.column.add(listId, account, () => undefined);
  }

  removeAccountFromList(accountId: number): void {
    const listId = String(accountId);
    // Without a card there is nothing to take away, and the column is spared a needless clearing.
    if (!this.column.getCard(listId)) return;
    if (this.column.isShown()) this.column.remove(listId);
    else this.column.clear();
  }
}
