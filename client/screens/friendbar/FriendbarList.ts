/*
 * Keeps the friends and groups of the player in memory and feeds them page by page into a column
 * of cards. The full order is held here, while the column has cards just for the part that was
 * asked for; a set of ids records who has been handed out. New messages, new friends and new
 * groups go to the front, and ended relations are taken out. While the column is shown its cards
 * are changed one by one; while it is not, they are dropped and built from the current order at
 * the next load.
 */
import { AccountRelation } from '../../../contract/codes/accounts.ts';
import { FriendbarListState } from '../../../contract/codes/chat.ts';
import { LevelRewardId } from '../../../contract/codes/levelRewards.ts';
import type { Friend } from '../../../contract/friendbar.ts';
import type { Group } from '../../../contract/one2one.ts';
import type { Account } from '../../players/accounts/Account.ts';
import { AccountDataStore } from '../../players/accounts/AccountDataStore.ts';
import { AudioClip } from '../../framework/audio/AudioClip.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import type { ListItem } from '../../framework/lists/ListItem.ts';
import { StreamingList } from '../../framework/lists/StreamingList.ts';
import { part, template } from '../../framework/pages/template.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { handleError } from '../../framework/util/ErrorUtils.ts';
import { EventUtil } from '../../framework/util/EventUtil.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { friendFinder } from '../friendfinder/slot.ts';
import { LevelRewardController } from '../../players/levels/LevelRewardController.ts';
import { ChatGroupDataStore, type ChatGroupStoreView } from '../one2one/ChatGroupDataStore.ts';
import type { ChatGroupItemData } from '../one2one/ChatGroupItemData.ts';
import type { ChatMsg } from '../one2one/ChatMsg.ts';
import { chats } from '../one2one/slot.ts';
import { ChatMessageDataStore } from '../one2one/ChatMessageDataStore.ts';
import { FriendbarItemWrapper } from './FriendbarItemWrapper.ts';
import { type ColumnHost, PolaroidColumn } from './PolaroidColumn.ts';

const getCreateGroupTemplate$ = template('.friendbar-createGroup-wrapper');
const getFriendFinderTemplate$ = template('.friendbar-friendfinder');

const { TESKU_LITE_LOCKED } = LevelRewardId;

/** The friends and groups of the player, the newest conversation on top. */
export class FriendbarList implements ChatGroupStoreView {
  readonly column: PolaroidColumn<FriendbarItemWrapper>;
  readonly #host: ColumnHost;
  /** The first one is on top. */
  #order: FriendbarItemWrapper[];
  /**
   * Holds the same entries as `#order`, by id, for quick lookup. Every addition or removal has to
   * touch both. Groups have a "g" before their number, so account 12 and group 12 do not collide.
   */
  readonly #entries: Map<string, FriendbarItemWrapper>;
  /** Those that have a card, or are about to get one. */
  readonly #listed = new Set<string>();
  /** Whom the search has found. */
  #hits: FriendbarItemWrapper[] | null = null;
  #isCreatingGroup = false;

  /** Both lists come newest first. */
  constructor(host: ColumnHost, friends: readonly Friend[], groups: readonly Group[]) {
    this.#host = host;
    this.#order = merge(friends, groups);
    this.#entries = new Map(this.#order.map((entry) => [entry.getSlistId(), entry]));
    this.column = new PolaroidColumn(host, {
      name: 'friendlist-friends',
      heading: 1436,
      state: FriendbarListState.FRIENDS,
      // The offset is ignored, since `#nextPage` knows by itself who is still missing. A short
      // page marks the end: with 45 entries and pages of 20 the answers are 20, 20 and 5. With
      // exactly 40, a third, empty page ends the list.
      produce: (_from, count, onSuccess) => {
        const items = this.#nextPage(count);
        onSuccess(items, items.length < count);
      },
      build: (entry) => entry.createFriendbarView(),
      onSearch: (words) => {
        // Empty words end the search and bring back the full order. The ids are forgotten either
        // way, or entries that had a card before would be skipped in the new result.
        this.#hits = words ? this.#find(words) : null;
        this.#listed.clear();
      },
    });
    this.#addCreateGroup();
    this.#addFriendFinder();
    ChatGroupDataStore.get().addView(this);
    pavrin
      .getGlobalPage()
      .addPipeListener('friendbar.friends.relationChange', (_handle, { accountRelation, account }) => {
        if (accountRelation === AccountRelation.FRIEND) return; // a message tells of it
        this.#remove(String(account.accountId));
        host.updateUnseenMsgCounter();
      });
  }

  /**
   * Also true for a group id such as "g5", as groups are entries too. Numbers are turned into
   * strings because the map is keyed by strings.
   */
  isFriend(listId: number | string): boolean {
    return this.#entries.has(String(listId));
  }

  getFriendAccounts(): Account[] {
    // Groups have no account and drop out through the empty array.
    return this.#order.flatMap((entry) => entry.getAccount() ?? []);
  }

  load(): void {
    this.column.load();
  }

  unload(): void {
    this.column.unload();
  }

  /** Builds all cards anew. */
  clear(): void {
    // Both steps belong together: if the ids stayed, `#nextPage` would skip those entries and the
    // emptied column would not get them back.
    this.#listed.clear();
    this.column.clear();
  }

  // Pages

  /** Whoever has no card yet comes next, whatever has moved or gone since the last page. */
  #nextPage(count: number): ListItem<FriendbarItemWrapper>[] {
    const page: ListItem<FriendbarItemWrapper>[] = [];
    // An offset would go wrong once entries move. Say A, B and C of A to E have cards and E
    // writes: the order is now E, A, B, C, D, and position 3 is C again. Going by ids, E and A to
    // C are skipped and D comes next.
    for (const entry of this.#hits ?? this.#order) {
      if (page.length === count) break;
      const listId = entry.getSlistId();
      if (this.#listed.has(listId)) continue;
      this.#listed.add(listId);
      page.push(StreamingList.makeListItem(listId, entry));
    }
    return page;
  }

  #find(words: string): FriendbarItemWrapper[] {
    // Compares the start of the name without regard to case: "an" finds "Anna" but not "Susanne".
    // Hits are sorted by name rather than by conversation; equal names keep the order they had.
    const start = words.toLowerCase();
    return this.#order
      .map((entry) => ({ entry, name: entry.getName().toLowerCase() }))
      .filter(({ name }) => name.startsWith(start))
      .sort((one, other) => (one.name < other.name ? -1 : Number(one.name > other.name)))
      .map(({ entry }) => entry);
  }

  // Messages

  /** False when the message is from nobody in this list. */
  listenerNewMessage(message: ChatMsg, onShown: () => void): boolean {
    const listId = String(message.getItemListId());
    const entry = this.#entries.get(listId);
    if (!entry) return false;
    // Moves the entry to the front, so A, B, C becomes C, A, B when C writes. This happens in
    // every case below, even during a search, whose hits keep their own order.
    this.#order = [entry, ...this.#order.filter((other) => other !== entry)];
    const announce = () => {
      this.#announce(message, onShown);
      this.#notifyIfOutOfView(message);
    };
    // Nobody sees the cards now, so instead of moving one they are all dropped, and the next load
    // starts from the new order.
    if (!this.column.isShown()) {
      announce();
      this.clear();
    } else if (this.column.getCard(listId)) {
      this.column.moveToHead(listId, announce);
    } else if (this.column.isInSearch()) {
      // During a search a sender without a card gets none, as the column shows hits. Sound,
      // counters and a possible notice still come.
      announce();
    } else {
      // Noted before the card is added, so that a page produced in the meantime does not hand out
      // the same entry again.
      this.#listed.add(listId);
      this.column.add(listId, entry, announce);
    }
    return true;
  }

  #announce(message: ChatMsg, onShown: () => void): void {
    AudioClip.AUDIOCLIP_NEW_MESSAGE.play();
    // There may be no card, for instance when its page has not been reached. The sound and
    // `onShown` do not depend on it.
    const card = this.column.getCard(message.getItemListId());
    ChatMessageDataStore.get().getUnreadMessagesForReceiver(
      message.getFromRecepientId(),
      message.isGroupChatMsg(),
      (messages) => card?.addMessageToItem(true, messages),
    );
    onShown();
  }

  #notifyIfOutOfView(message: ChatMsg): void {
    // While the column is not shown no notice comes up, and the counters alone tell of the
    // message.
    if (!this.column.isShown() || this.column.isInView(String(message.getItemListId()))) return;
    this.#host.getFriendbarNotificationController().handleNewMessagePush(message);
  }

  // Who comes and goes

  /** `beforeInsertion` runs only when the account is no friend yet. */
  addAccountToList(accountId: number, beforeInsertion: () => void, message?: ChatMsg): void {
    // The account arrives through a callback, and nothing is added if there is none. Whether it is
    // already a friend is checked in `#add`, after the lookup.
    AccountDataStore.get().getAccount(accountId, (account) => {
      if (account) this.#add(new FriendbarItemWrapper(account), beforeInsertion, message);
    });
  }

  updateAdded(group: ChatGroupItemData): void {
    this.#add(new FriendbarItemWrapper(group));
  }

  updateRemoved(group: ChatGroupItemData): void {
    // Has to match the key that `getSlistId` builds for a group.
    this.#remove(`g${group.getGroupId()}`);
  }

  #add(entry: FriendbarItemWrapper, beforeInsertion?: () => void, message?: ChatMsg): void {
    const listId = entry.getSlistId();
    // Makes adding harmless to repeat: an entry that is already known keeps its place and its
    // card, and neither callback nor counters run.
    if (this.#entries.has(listId)) return;
    beforeInsertion?.();
    this.#entries.set(listId, entry);
    this.#order.unshift(entry);
    if (!this.column.isShown()) {
      // The new entry is first in the order already, so it gets its card with the next load. No
      // notice is shown in this case.
      this.clear();
      this.#host.updateUnseenMsgCounter();
      return;
    }
    this.#listed.add(listId);
    this.column.add(listId, entry, () => {
      this.#host.updateUnseenMsgCounter();
      if (message) this.#notifyIfOutOfView(message);
    });
  }

  #remove(listId: string): void {
    const entry = this.#entries.get(listId);
    if (!entry) return;
    this.#entries.delete(listId);
    // Were the id to stay here, somebody who becomes a friend again would be passed over by
    // `#nextPage`.
    this.#listed.delete(listId);
    this.#order = this.#order.filter((other) => other !== entry);
    // Hits are a copy made when the search began, so the entry has to leave them as well. Outside
    // a search the value stays null.
    this.#hits = this.#hits?.filter((other) => other !== entry) ?? null;
    if (this.column.isShown()) this.column.remove(listId);
    else this.clear();
  }

  // Buttons

  #addCreateGroup(): void {
    const $wrapper = getCreateGroupTemplate$();
    const $button = part($wrapper, '.friendbar-createGroup');
    const isLocked = !RealmUtil.get().getWhitelistActive();
    if (isLocked) LevelRewardController.get().decorateElementView($button, TESKU_LITE_LOCKED);
    part(this.column.$element, '.friendlist-search').after($wrapper);
    $button.on('click', () => {
      // While locked, a press goes to the level reward controller first, and a group is created
      // only if it lets the press through.
      if (isLocked && LevelRewardController.get().eatsClick($button, TESKU_LITE_LOCKED)) return;
      this.#createGroup($button);
    });
  }

  #createGroup($button: ElementSet): void {
    // One request at a time: further presses are dropped until the server has answered, with
    // success or failure.
    if (this.#isCreatingGroup) return;
    const setCreating = (isCreating: boolean) => {
      this.#isCreatingGroup = isCreating;
      $button.attr('aria-busy', isCreating ? 'true' : null);
    };
    setCreating(true);
    pavrin.getGlobalPage().pipeRequest(
      'chat.chatgroup.create',
      {},
      (_handle, { group }) => {
        setCreating(false);
        // Should the store also report the new group through `updateAdded`, whichever call comes
        // second finds the entry and does nothing.
        this.#add(new FriendbarItemWrapper(ChatGroupDataStore.get().createChatGroup(group)));
        chats.current?.openOneToMany(group.id);
      },
      (_handle, { errorText, isCustom }) => {
        setCreating(false);
        if (isCustom && errorText) handleError(errorText); // all others are told anyway
      },
    );
  }

  #addFriendFinder(): void {
    // Decided once, when the list is built: if the slot is empty at that time, there is no button
    // later either.
    if (!friendFinder.current) return;
    const $button = getFriendFinderTemplate$();
    $button.on('click', () => {
      if (!EventUtil.clickSpam()) friendFinder.current?.open();
    });
    this.column.appendAfterTail($button);
  }
}

/** The friend comes first where both have heard at the same time. */
function merge(friends: readonly Friend[], groups: readonly Group[]): FriendbarItemWrapper[] {
  const entries = [
    ...friends.map(({ account, lastMessageReceived }) => ({
      item: AccountDataStore.get().createAccount(account),
      lastMessageReceived,
    })),
    ...groups.map((group) => ({
      item: ChatGroupDataStore.get().createChatGroup(group),
      lastMessageReceived: group.lastMessageReceived,
    })),
  ];
  // The sort is stable and friends are put in before groups, which settles ties. A friend at 500,
  // a group at 500 and a group at 900 become the group at 900, the friend, then the other group.
  return entries
    .sort((one, other) => other.lastMessageReceived - one.lastMessageReceived)
    .map(({ item }) => new FriendbarItemWrapper(item));
}
