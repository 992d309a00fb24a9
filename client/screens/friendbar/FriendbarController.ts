/*
 * Builds the friend bar and ties its parts together: a frame chosen by layout, the friends list,
 * the list of everybody else, and the notices at the foot. One request brings friends, groups and
 * unread messages; the lists exist and the message store is listened to only once it has
 * succeeded, hence the optional calls on both lists. After that a new message goes to the friends
 * list first and to the other one if the first does not know the sender. The frame and the columns
 * get this object as their host and call back into it for state, counters and notices.
 */
import { ChatMessageType, FriendbarListState, FriendbarTab } from '../../../contract/codes/chat.ts';
import type { Account } from '../../players/accounts/Account.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import type { Elements } from '../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { addCallbackOnOpeningStartpage } from '../../framework/start/startPage.ts';
import type { ChatMsg } from '../one2one/ChatMsg.ts';
import { ChatMessageDataStore } from '../one2one/ChatMessageDataStore.ts';
import type { FriendbarFrame } from './FriendbarFrame.ts';
import { FriendbarList } from './FriendbarList.ts';
import { FriendbarListCafe } from './FriendbarListCafe.ts';
import { FriendbarNotificationController } from './FriendbarNotificationController.ts';
import { OverlayFriendbarController } from './OverlayFriendbarController.ts';
import type { ColumnHost } from './PolaroidColumn.ts';
import { SideFrame } from './SideFrame.ts';
import { SlidingFrame } from './SlidingFrame.ts';
import { friendbar, type Friendbar, friends, type Friends } from './slot.ts';

type Column = FriendbarList['column'] | FriendbarListCafe['column'];

/** The friend bar: friends and groups under one tab, everybody else under the other, and what they have written. */
export class FriendbarController implements Friends, Friendbar, ColumnHost {
  static #instance: FriendbarController | undefined;

  /**
   * Field initialisers run from top to bottom, so the frame gets a host whose later fields are not
   * set yet. Its constructor may keep the reference but must not read from it. The three fields
   * below take their elements from the frame and have to stay after it.
   */
  readonly #frame: FriendbarFrame = LayoutTarget.w320.isActive() ? new SlidingFrame(this) : new SideFrame(this);
  readonly $wrapper = this.#frame.$wrapper;
  readonly $hiddenArea = this.#frame.$hiddenArea;
  readonly #notifications = new FriendbarNotificationController(this.#frame.$notificationArea);
  #friendList: FriendbarList | undefined;
  #cafeList: FriendbarListCafe | undefined;
  #state: FriendbarListState = FriendbarListState.NONE;
  #isSeenPaused = false;
  #areClicksDisabled = false;

  static init(onSuccess: () => void, onError: () => void): void {
    const bar = new FriendbarController();
    // The slots are filled before the request goes out, so other screens can reach the bar while
    // both lists are still undefined.
    FriendbarController.#instance = friends.current = friendbar.current = bar;
    bar.#fetch(onSuccess, onError);
  }

  static get(): FriendbarController {
    if (!FriendbarController.#instance) throw new Error('FriendbarController.get called before init');
    return FriendbarController.#instance;
  }

  /**
   * Both lists are built before `#listen` registers the callbacks, so a message finds them in
   * place. On failure they stay undefined for good, and the error text takes their place in the
   * wrapper.
   */
  #fetch(onSuccess: () => void, onError: () => void): void {
    pavrin.getGlobalPage().pipeRequest(
      'friendbar.list.get',
      {},
      (_handle, answer) => {
        this.#friendList = new FriendbarList(this, answer.friends, answer.chatgroups);
        this.#cafeList = new FriendbarListCafe(this);
        ChatMessageDataStore.get().fillCaches(answer.unread);
        this.#listen();
        // Groups do not count here: a player with no friends and two groups starts on the cafe
        // tab.
        const start = answer.friends.length > 0 ? FriendbarTab.FRIENDS : FriendbarTab.CAFE;
        if (!LayoutTarget.w320.isActive()) addCallbackOnOpeningStartpage(() => this.#frame.open(start));
        onSuccess();
      },
      (_handle, { errorText }) => {
        this.$wrapper.text(`Error: ${errorText ?? ''}`);
        onError();
      },
    );
  }

  #listen(): void {
    const store = ChatMessageDataStore.get();
    // A card for the same id may be in either column or in neither, so both are asked.
    const lists = () => [this.#friendList?.column, this.#cafeList?.column];
    store.addNotifyOnMessagesRead((listId) => {
      for (const column of lists()) column?.getCard(listId)?.markMessagesReadOnList();
      this.updateUnseenMsgCounter();
    });
    store.addNotifyOnMessagesSeen((listId) => {
      for (const column of lists()) column?.getCard(listId)?.markMessagesSeenOnList();
    });
    store.addNotifyOnNewMessage((message) => this.#onNewMessage(message));
    store.addNotifyCallbackOnCacheReady(() => this.updateUnseenMsgCounter());
  }

  // Friends

  isFriend(listId: number | string): boolean | undefined {
    return this.#friendList?.isFriend(listId);
  }

  getFriendAccounts(): Account[] {
    return this.#friendList?.getFriendAccounts() ?? [];
  }

  reloadFriends(): void {
    this.#friendList?.clear();
  }

  getFriendbarNotificationController(): FriendbarNotificationController {
    return this.#notifications;
  }

  // Which list shows

  getFriendbarState(): FriendbarListState {
    return this.#state;
  }

  /** Puts a list into the frame, also the one that is there. */
  showList(tab: FriendbarTab): void {
    const isCafe = tab === FriendbarTab.CAFE;
    // The other list leaves before the new one loads, as both use the same wrapper. The state is
    // set in between, so whatever runs during `load` already reads the new one.
    if (isCafe) this.#friendList?.unload();
    else this.#cafeList?.unload();
    this.$wrapper.toggleClass('cafeList', isCafe).toggleClass('friendList', !isCafe);
    this.#state = isCafe ? FriendbarListState.CAFE : FriendbarListState.FRIENDS;
    if (isCafe) this.#cafeList?.load();
    else this.#friendList?.load();
  }

  /** Phones: the bar slides away. */
  hideList(): void {
    // Neither list is unloaded here; just the reported state changes.
    this.#state = FriendbarListState.NONE;
  }

  /** Tablets and browsers, as a press on the tab: the list that is there gives up its search. */
  selectList(tab: FriendbarTab): void {
    const column = this.getColumn(tab);
    // A column in search gets its full list back and stays. One that is not shown is put into the
    // frame. One that is shown without a search is left alone, and just the counters are renewed.
    if (column?.isInSearch()) column.resetSearch();
    else if (!column?.isShown()) this.showList(tab);
    this.updateUnseenMsgCounter();
  }

  getColumn(tab: FriendbarTab): Column | undefined {
    return tab === FriendbarTab.CAFE ? this.#cafeList?.column : this.#friendList?.column;
  }

  getShownColumn(): Column | undefined {
    return [this.#friendList?.column, this.#cafeList?.column].find((column) => column?.isShown());
  }

  openAsOverlay(tab: FriendbarTab): void {
    this.#frame.open(tab);
  }

  // Seen messages

  pauseMarkMessagesSeen(): void {
    // This merely sets a flag, which others ask for through `isMarkMessageSeenPaused`. Resuming
    // also renews the counters.
    this.#isSeenPaused = true;
  }

  resumeMarkMessagesSeen(): void {
    this.#isSeenPaused = false;
    this.updateUnseenMsgCounter();
  }

  isMarkMessageSeenPaused(): boolean {
    return this.#isSeenPaused;
  }

  updateUnseenMsgCounter(): void {
    this.#frame.updateCounters();
  }

  // Presses

  disableTopbarClicks(): void {
    // The flag is kept here and in the overlay tabs, which check their own copy. Both have to
    // change together.
    this.#areClicksDisabled = true;
    OverlayFriendbarController.get().disableClicks();
  }

  enableTopbarClicks(): void {
    this.#areClicksDisabled = false;
    OverlayFriendbarController.get().enableClicks();
  }

  areClicksDisabled(): boolean {
    return this.#areClicksDisabled;
  }

  getButtons$(): Elements {
    return OverlayFriendbarController.get().getButtons$();
  }

  closeButtons(): void {
    OverlayFriendbarController.get().closeButtons();
  }

  // Messages

  #onNewMessage(message: ChatMsg): void {
    const isOwn = ClientContext.get().isOwnAccount(message.getSenderAccountId());
    const isRead = ChatMessageDataStore.get().isReadByChat(message);
    if (message.getMsgType() === ChatMessageType.FRIEND_ACCEPTED) {
      // The friend is whoever is not the player. For player 7 and friend 12, a message from 7 to
      // 12 and one from 12 to 7 both give 12.
      const friend = isOwn ? message.getToRecepientId() : message.getSenderAccountId();
      // Without the message the friend is added with no notice: the player accepted it personally
      // or has already read of it.
      const isKnown = isOwn || isRead;
      // Handed over as a callback, because the cafe card should go only if the account really is
      // new to the friends list.
      const leaveCafe = () => this.#cafeList?.removeAccountFromList(friend);
      this.#friendList?.addAccountToList(friend, leaveCafe, isKnown ? undefined : message);
      return;
    }
    // Own messages and those already read make no sound and move no card.
    if (isOwn || isRead) return;
    const onShown = () => {
      this.updateUnseenMsgCounter();
      this.#frame.onMessageShown?.(message);
    };
    // False means that the sender is not in the friends list, so a message is announced by one
    // list and not by both.
    if (!this.#friendList?.listenerNewMessage(message, onShown)) {
      this.#cafeList?.listenerNewMessage(message, onShown);
    }
  }
}
