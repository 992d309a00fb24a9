import { $, type Elements, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { part, template } from '../../framework/pages/template.ts';
import type { ChatMsg } from '../one2one/ChatMsg.ts';
import { ChatMessageDataStore } from '../one2one/ChatMessageDataStore.ts';
import { FriendbarChatBubble } from './FriendbarChatBubble.ts';

const getPolaroidTemplate$ = template('.friendlist-polaroid-wrapper');

/** A notice shows one message, or none, and changes no more. */
export interface Notice {
  message: ChatMsg | null;
}

/** Whom a card stands for. */
interface Partner {
  id: number;
  isGroup: boolean;
}

/**
 * A picture card of the friend bar, with a bubble for what its partner has written. In a list it follows its partner
 * until it is closed, and is turned away until the list shows it.
 */
export abstract class Polaroid {
  protected readonly $item = getPolaroidTemplate$();
  protected readonly $picture = part(this.$item, '.friendlist-polaroid-inner');
  protected readonly $name = part(this.$item, '.friendlist-polaroid-name');
  readonly #bubble = new FriendbarChatBubble(part(this.$item, '.friendlist-bubbleWrapper'));
  readonly #partner: Partner;
  readonly #notice: Notice | undefined;

  constructor(partner: Partner, notice?: Notice) {
    this.#partner = partner;
    this.#notice = notice;
    this.$item.on('click', () => this.openChat());
    if (notice?.message) this.addMessageToItem(false, [notice.message]);
    if (notice) return;
    this.$item.addClass('spinOut');
    this.#showUnread();
  }

  #showUnread(): void {
    const { id, isGroup } = this.#partner;
    ChatMessageDataStore.get().getUnreadMessagesForReceiver(id, isGroup, (messages) =>
      this.addMessageToItem(false, messages),
    );
  }

  protected abstract openChat(): void;
  abstract closeView(): void;

  getItemElement$(): ElementSet {
    return this.$item;
  }

  /** As in the message store: an account's id, or "g" and the id of a group. */
  getSlistId(): string {
    const { id, isGroup } = this.#partner;
    return `${isGroup ? 'g' : ''}${id}`;
  }

  $getInactiveView(): Elements {
    return $(this.$item).isInDom() ? null : this.$item;
  }

  /** Shows all that is unread, newest first. */
  addMessageToItem(doTransition: boolean, messages: readonly ChatMsg[]): void {
    this.#bubble.addMessagesToBubble(doTransition, messages, this.#notice !== undefined);
  }

  markMessagesSeenOnList(): void {
    this.#bubble.markMessagesSeen();
  }

  /** Of a group some may be left, by other members. */
  markMessagesReadOnList(): void {
    this.#bubble.markMessagesRead();
    this.#showUnread();
  }
}
