import { AccountRelation } from '../../../contract/codes/accounts.ts';
import { FriendbarTab } from '../../../contract/codes/chat.ts';
import type { Msg } from '../../../contract/one2one.ts';
import { AccountDataStore } from '../../players/accounts/AccountDataStore.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { attempt } from '../../framework/util/attempt.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { ChatMsg } from './ChatMsg.ts';
import { ReadReports } from './ReadReports.ts';
import { friends } from '../friendbar/slot.ts';

/** The server hears this long after a tab was looked at, in ms. */
const SEEN_DELAY = 10_000;

type OnMessage = (message: ChatMsg) => void;
type OnMessages = (messages: readonly ChatMsg[]) => void;
/** Given the entry of the friend bar that has changed: an account's id, or "g" and the id of a group. */
type OnEntry = (listId: string) => void;

const listIdOf = (id: number, isGroup: boolean): string => `${isGroup ? 'g' : ''}${id}`;

const without = <Listener>(listeners: readonly Listener[], listener: Listener): readonly Listener[] =>
  listeners.filter((other) => other !== listener);

/**
 * The messages that the player has not read yet, by who has written them. They are unseen until the player looks at the
 * writer's tab of the friend bar, then unread until they open the chat:
 *
 *     ChatMessageDataStore.get().getAllUnseenMessages((messages) => counter.text(messages.length), FriendbarTab.FRIENDS);
 *
 * What is asked before the first messages are there is answered then.
 */
export class ChatMessageDataStore {
  static #instance: ChatMessageDataStore | undefined;

  /** By list id, newest first. */
  #unread = new Map<string, ChatMsg[]>();
  #isLoaded = false;
  #onLoaded: (() => void)[] = [];
  readonly #readReports = new ReadReports();

  #newMessageListeners: readonly OnMessage[] = [];
  /** Of the open chats, by list id. */
  readonly #chatListeners = new Map<string, OnMessage>();
  #readListeners: readonly OnEntry[] = [];
  readonly #seenListeners: OnEntry[] = [];
  /** What was looked at while a new message was told of; null at all other times. */
  #postponed: (() => void)[] | null = null;

  static init(onSuccess: () => void): void {
    ChatMessageDataStore.#instance = new ChatMessageDataStore();
    onSuccess();
  }

  static get(): ChatMessageDataStore {
    if (!ChatMessageDataStore.#instance) {
      throw new Error("Trying to get ChatMessageDataStore before it's been initialized");
    }
    return ChatMessageDataStore.#instance;
  }

  private constructor() {
    pavrin.getGlobalPage().addPipeListener('friendbar.messages.newMessage', (_handle, { message }) => {
      this.#onNewMessage(ChatMsg.createFromItemData(message));
    });
    pavrin
      .getGlobalPage()
      .addPipeListener('friendbar.friends.relationChange', (_handle, { accountRelation, account }) => {
        if (accountRelation === AccountRelation.BLOCKED) this.#forgetFrom(account.accountId);
      });
  }

  /** Takes in what the server has unread after the log-in, newest first. */
  fillCaches(unread: readonly Msg[] = []): void {
    this.#unread = new Map();
    for (const record of unread.toReversed()) this.#insert(ChatMsg.createFromItemData(record));
    this.#isLoaded = true;
    for (const callback of this.#onLoaded.splice(0)) callback();
  }

  addNotifyCallbackOnCacheReady(callback: () => void): void {
    if (this.#isLoaded) callback();
    else this.#onLoaded.push(callback);
  }

  // New messages

  /** With a recipient the listener hears of that chat alone, in place of the one that did so before. */
  addNotifyOnNewMessage(callback: OnMessage, recepient = 0, isGroup = false): void {
    if (recepient) this.#chatListeners.set(listIdOf(recepient, isGroup), callback);
    else this.#newMessageListeners = [...this.#newMessageListeners, callback];
  }

  removeNotifyOnNewMessage(callback: OnMessage, recepient = 0, isGroup = false): void {
    if (recepient) this.#chatListeners.delete(listIdOf(recepient, isGroup));
    else this.#newMessageListeners = without(this.#newMessageListeners, callback);
  }

  /** An open chat reads this message. One that still opens, or that closes, does not. */
  isReadByChat(message: ChatMsg): boolean {
    return this.#chatListeners.has(String(message.getItemListId()));
  }

  #onNewMessage(message: ChatMsg): void {
    const sender = message.getSenderAccountId();
    const isOwn = ClientContext.get().isOwnAccount(sender);
    if (!isOwn) {
      AccountDataStore.get().hasWritten(sender);
      if (!message.isGroupChatMsg()) this.#readReports.hasWritten(sender);
      this.#insert(message);
    }
    this.#postponed = [];
    for (const listener of this.#newMessageListeners) attempt(() => listener(message));
    const partner = isOwn && !message.isGroupChatMsg() ? message.getToRecepientId() : message.getItemListId();
    // A listener may just have opened or closed the chat.
    attempt(() => this.#chatListeners.get(String(partner))?.(message));
    const postponed = this.#postponed;
    this.#postponed = null;
    for (const markSeen of postponed) markSeen();
  }

  #insert(message: ChatMsg): void {
    const listId = String(message.getItemListId());
    const messages = this.#unread.get(listId) ?? [];
    this.#unread.set(listId, messages);
    messages.unshift(message);
  }

  /** A block stands between the player and somebody: what they have written isn't news any more, in groups neither. */
  #forgetFrom(sender: number): void {
    for (const [listId, messages] of this.#unread) {
      const left = messages.filter((message) => message.getSenderAccountId() !== sender);
      if (left.length === messages.length) continue;
      this.#unread.set(listId, left);
      for (const listener of this.#readListeners) listener(listId);
    }
  }

  // Read

  /** What is left unread of an entry is asked for anew. */
  addNotifyOnMessagesRead(callback: OnEntry): void {
    this.#readListeners = [...this.#readListeners, callback];
  }

  removeNotifyOnMessagesRead(callback: OnEntry): void {
    this.#readListeners = without(this.#readListeners, callback);
  }

  /**
   * The player has read a chat. The server hears of a partner with `force` at once, else a little later; a group's
   * messages it counts as read by itself.
   */
  markMessagesRead(senderId: number, force = false, onForcedError?: () => void, isGroup = false): void {
    if (!this.#isLoaded) {
      this.#onLoaded.push(() => this.markMessagesRead(senderId, force, undefined, isGroup));
      return;
    }
    if (!isGroup && force) {
      const onError = () => onForcedError?.();
      pavrin
        .getGlobalPage()
        .pipeRequest('one2one.chatMsg.markAllRead', { fromAccountId: senderId }, undefined, onError);
    } else if (!isGroup) {
      this.#readReports.haveRead(senderId);
    }
    const listId = listIdOf(senderId, isGroup);
    for (const message of this.#unread.get(listId) ?? []) message.markAsRead();
    this.#unread.set(listId, []); // who was given the old ones keeps them
    for (const listener of this.#readListeners) listener(listId);
  }

  // Seen

  addNotifyOnMessagesSeen(callback: OnEntry): void {
    this.#seenListeners.push(callback);
  }

  /** The player has looked at a tab of the friend bar. */
  markMessagesSeen(tab: FriendbarTab): void {
    const again = () => this.markMessagesSeen(tab);
    if (!this.#isLoaded) {
      this.#onLoaded.push(again);
      return;
    }
    if (this.#postponed) {
      this.#postponed.push(again);
      return;
    }
    const name = tab === FriendbarTab.FRIENDS ? 'friendbar.markSeen.friends' : 'friendbar.markSeen.cafe';
    pavrin.getGlobalPage().pipeEvent(name, SEEN_DELAY, { timestamp: RealmUtil.get().getServerTimeSecs() });
    for (const [listId, messages] of this.#unread) {
      const unseen = isInTab(listId, tab) ? messages.filter((message) => message.isUnseen()) : [];
      for (const message of unseen) message.markAsSeen();
      if (unseen.length > 0) for (const listener of this.#seenListeners) listener(listId);
    }
  }

  // Asking

  /** Newest first. */
  getUnreadMessagesForReceiver(receiverId: number, isGroup: boolean, callback: OnMessages): void {
    this.addNotifyCallbackOnCacheReady(() => callback(this.#unread.get(listIdOf(receiverId, isGroup)) ?? []));
  }

  /** Those of one tab, or of both. */
  getAllUnreadMessages(callback: OnMessages, tab?: FriendbarTab): void {
    this.addNotifyCallbackOnCacheReady(() => {
      const me = String(ClientContext.get().getAccountId());
      const entries = [...this.#unread].filter(([id]) => id !== me && (tab === undefined || isInTab(id, tab)));
      callback(entries.flatMap(([, messages]) => messages));
    });
  }

  /** As `getAllUnreadMessages`. The cafe counts no groups. */
  getAllUnseenMessages(callback: OnMessages, tab?: FriendbarTab): void {
    const counts = (message: ChatMsg) => message.isUnseen() && !(tab === FriendbarTab.CAFE && message.isGroupChatMsg());
    this.getAllUnreadMessages((messages) => callback(messages.filter(counts)), tab);
  }
}

/** Friends and their groups have one tab, everybody else the other. As long as no friends are known, it is neither. */
function isInTab(listId: string, tab: FriendbarTab): boolean {
  const isFriend = friends.current?.isFriend(listId);
  return isFriend !== undefined && isFriend === (tab === FriendbarTab.FRIENDS);
}
