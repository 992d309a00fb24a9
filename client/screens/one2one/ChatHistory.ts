import type { Answer } from '../../../contract/messages.ts';
import { AccountDataStore } from '../../players/accounts/AccountDataStore.ts';
import type { Account } from '../../players/accounts/Account.ts';
import type { ListItem } from '../../framework/lists/ListItem.ts';
import type { OnPage } from '../../framework/lists/Pages.ts';
import { StreamingList } from '../../framework/lists/StreamingList.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { ChatMessageDataStore } from './ChatMessageDataStore.ts';
import { ChatMsg } from './ChatMsg.ts';
import type { ChatMsgController } from './ChatMsgController.ts';
import type { ChatOverlayConfig } from './ChatOverlayConfig.ts';
import type { Recepient } from './slot.ts';

/** What happens to a message that is shown. */
export type BubbleUpdate = (bubble: ChatMsgController) => void;
export type MessageItem = ListItem<ChatMsg, BubbleUpdate>;

type Page = Parameters<OnPage<MessageItem>>;

interface Listener {
  /** What was written here and the server does not have: whoever starts again at the newest message finds it there. */
  getUnsent(): readonly ChatMsg[];
  /** The unread messages are there; `show` puts them into the list. */
  onUnread(messages: readonly ChatMsg[], show: () => void): void;
  /** The chat is to be read anew from its newest message on. That page is there already. */
  onMixed(): void;
  /** The server has answered for the first time. With the partner, unless it is a group. */
  onFirstPage(partner: Account | undefined): void;
}

/** Reads a chat from its newest message on: first what is unread, which the client has already, then what the server knows. */
export class ChatHistory {
  readonly #config: ChatOverlayConfig;
  readonly #recepient: Recepient;
  readonly #listener: Listener;
  #hasReadUnread = false;
  #isFirstRequest = true;
  /** When the oldest message that was unread was written. */
  #unreadSince = Infinity;
  /** The newest page, for a list that starts again. */
  #newest: Page | undefined;
  /** Hands over the page behind the unread messages, which was asked for together with them. */
  #takeAhead: ((onPage: OnPage<MessageItem>) => void) | undefined;
  #isBlocked = false;
  #isDeleted = false;

  constructor(config: ChatOverlayConfig, recepient: Recepient, listener: Listener) {
    this.#config = config;
    this.#recepient = recepient;
    this.#listener = listener;
  }

  isBlocked(): boolean {
    return this.#isBlocked;
  }

  /** The partner's account is gone. */
  isDeleted(): boolean {
    return this.#isDeleted;
  }

  /** Whether the unread messages have been put into the list. */
  hasShownUnread(): boolean {
    return this.#hasReadUnread;
  }

  produce(from: number, count: number, onPage: OnPage<MessageItem>): void {
    const newest = from === 0 && this.#newest;
    const takeAhead = from > 0 && this.#takeAhead;
    this.#newest = this.#takeAhead = undefined;
    if (newest) {
      onPage(...newest);
      return;
    }
    if (takeAhead) {
      takeAhead(onPage);
      return;
    }
    if (this.#hasReadUnread) {
      this.#ask(from, count, onPage);
      return;
    }
    const { id, isGroup } = this.#recepient;
    ChatMessageDataStore.get().getUnreadMessagesForReceiver(id, isGroup, (messages) => {
      this.#hasReadUnread = true;
      this.#unreadSince = messages.at(-1)?.getTimestamp() ?? Infinity;
      if (messages.length === 0) {
        this.#ask(from, count, onPage);
        return;
      }
      this.#askAhead(messages.length, count);
      this.#listener.onUnread(messages, () => onPage(messages.map(makeItem), false));
    });
  }

  /** Many unread messages fill the screen: the list would not ask for more, and what the player wrote between them would be missing. */
  #askAhead(index: number, amount: number): void {
    let page: Page | undefined;
    let onPage: OnPage<MessageItem> | undefined;
    this.#takeAhead = (taker) => {
      onPage = taker;
      if (page) onPage(...page);
    };
    this.#ask(index, amount, (...answer) => {
      page = answer;
      onPage?.(...answer);
    });
  }

  #ask(index: number, amount: number, onPage: OnPage<MessageItem>): void {
    // "Back" changes the page below a chat and leaves the chat open.
    pavrin.getGlobalPage().pipeRequest(
      `${this.#config.chatSystemHandle}.chatmsg.get`,
      { recepientId: this.#recepient.id, index, amount, reinit: this.#isFirstRequest },
      (_handle, answer) => this.#take(answer, index, amount, onPage),
      (_handle, error) => {
        console.warn('The chat cannot be read any further', error);
        onPage([], true);
      },
    );
  }

  #take(answer: Answer<'one2one.chatmsg.get'>, index: number, amount: number, onPage: OnPage<MessageItem>): void {
    this.#isBlocked = Boolean(answer.blocked);
    this.#isDeleted = Boolean(answer.deleted);
    const partner = answer.account && AccountDataStore.get().createAccount(answer.account);
    const messages = this.#isBlocked || this.#isDeleted ? [] : answer.messages;
    const items = messages.map((record) => makeItem(ChatMsg.createFromItemData(record)));
    const unsent = index === 0 && !this.#isFirstRequest ? this.#listener.getUnsent().map(makeItem) : [];
    const show = () => onPage([...unsent, ...items], items.length < amount, items.length);
    if (!this.#isFirstRequest) {
      show();
      return;
    }
    this.#isFirstRequest = false;
    const isMixed = items.some(({ itemData }) => Number(itemData.getTimestamp()) > this.#unreadSince);
    this.#listener.onFirstPage(partner);
    if (isMixed) this.#startAgain(amount * 2, show);
    else show();
  }

  /** The player has written since the unread messages came, from elsewhere: only the server knows the order of them all. */
  #startAgain(amount: number, showUnordered: () => void): void {
    this.#ask(0, amount, (...page) => {
      if (page[0].length === 0) {
        showUnordered(); // better than nothing
        return;
      }
      this.#newest = page;
      this.#listener.onMixed();
    });
  }
}

const makeItem = (message: ChatMsg): MessageItem =>
  StreamingList.makeListItem(message.getSListId(), message, message.getGroup());
