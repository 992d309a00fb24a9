/*
 * Keeps the record of a room chat as paragraphs in the page and decides when the view follows
 * them. `add` measures the scroll position, appends a line, drops the oldest beyond the limit and
 * then scrolls if it should. Whatever is not text gets its sentence from `happening`. Who may see
 * the log is set from outside through `show` and `observe`, and `add` does not ask about it.
 */
import { AccountType } from '../../../../contract/codes/accounts.ts';
import { RoomChatMessageType, RoomChatPrivacyType } from '../../../../contract/codes/items.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { part } from '../../../framework/pages/template.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { TextId } from '../../../framework/texts/TextId.ts';
import { whenTransitionEnds } from '../../../framework/util/motionEnd.ts';
import type { Account } from '../../../players/accounts/Account.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { PRIVACY } from '../../seewho/privacy.ts';

const MOST_LINES = 200;
/** Whoever reads so near to the end, in px, sees new lines come. */
const NEAR_END = 15;

const Kind = RoomChatMessageType;
const CHANGED_LUMT = 2790;

const HAPPENED: Partial<Record<RoomChatMessageType, TextId>> = {
  [Kind.JOINED_CHAT]: 2784,
  [Kind.LEFT_CHAT]: 2785,
  [Kind.IDLE_KICKED]: 2786,
  [Kind.ROOM_UPDATED]: 2787,
};
/**
 * Kinds that announce new terms, each with the privacy type whose own text is put into the
 * sentence.
 */
const NEW_TERMS: Partial<Record<RoomChatMessageType, RoomChatPrivacyType>> = {
  [Kind.PRIVACY_CHANGED_PUBLIC]: RoomChatPrivacyType.PUBLIC,
  [Kind.PRIVACY_CHANGED_FRIENDS]: RoomChatPrivacyType.FRIENDS,
  [Kind.PRIVACY_CHANGED_PINCODE]: RoomChatPrivacyType.PINCODE,
};

/** What has been said and done in a room chat. A press makes it tall, the next one small again. */
export class ChatLog {
  readonly #$wrapper: ElementSet;
  readonly #$log: ElementSet;
  readonly #$lines: ElementSet;
  readonly #owner: Account;

  constructor($wrapper: ElementSet, owner: Account) {
    this.#$wrapper = $wrapper;
    this.#$log = part($wrapper, '.room-chat-log');
    this.#$lines = part($wrapper, '.room-chat-log-inner');
    this.#owner = owner;
    $wrapper.on('click', (event) => {
      // A click with Ctrl held leaves the height as it is.
      if ((event as MouseEvent).ctrlKey) return;
      $wrapper.toggleClass('full');
      // Until the transition is over the height still changes, and an end reached earlier would
      // not be the end any more.
      whenTransitionEnds($wrapper, () => this.scrollToEnd());
    });
  }

  /** Guests read it. */
  show(isShown: boolean): void {
    this.#$wrapper.toggleClass('show', isShown);
  }

  /** Moderators read what is public without having joined. */
  observe(): void {
    this.#$wrapper.addClass('observe');
  }

  scrollToEnd(): void {
    const log = this.#$log.get();
    if (log) log.scrollTop = log.scrollHeight;
  }

  /** A line that comes while somebody looks is followed by the view, unless they read further up. */
  add(author: Account, kind: RoomChatMessageType, words: string, isLive: boolean): void {
    const isOwn = ClientContext.get().isOwnAccount(author.getAccountId());
    // Measured before the line is appended, since it makes scrollHeight grow and a reader at the
    // end would seem to be further up. With a clientHeight of 100 and a scrollHeight of 410, a
    // scrollTop of 300 gives 415 and counts as the end; 290 gives 405 and does not.
    const { scrollTop = 0, clientHeight = 0, scrollHeight = 0 } = this.#$log.get() ?? {};
    const isAtEnd = scrollTop + clientHeight + NEAR_END > scrollHeight;
    const $line = $new('p').appendTo(this.#$lines);
    if (kind === Kind.TEXT) {
      $line.append(this.#nameTag(author)).append($new('span', '', `\u00A0${words}`));
      $line.toggleClass('self', isOwn);
    } else $line.addClass('msg-system').text(`- ${happening(kind, author)} -`);
    const lines = this.#$lines.children();
    // One removal is enough, as each call adds one line: 201 become 200 again.
    if (lines.length > MOST_LINES) lines.eq(0).remove();
    if (isLive && (isOwn || isAtEnd)) this.scrollToEnd();
    // Set a frame later, so that a transition has a state without the class to start from.
    requestAnimationFrame(() => $line.addClass('show'));
  }

  #nameTag(author: Account): ElementSet {
    // Compared as objects, so the owner's own Account instance has to be passed in. An owner whose
    // type is above MODERATOR keeps the class of that type.
    const isOwner = author === this.#owner && author.getType() <= AccountType.MODERATOR;
    return $new('b', isOwner ? 'rowner' : `acctyp_${author.getType()}`, author.getName());
  }
}

function happening(kind: RoomChatMessageType, author: Account): string {
  const terms = NEW_TERMS[kind];
  const words =
    terms === undefined
      ? Lumt.get(HAPPENED[kind] ?? CHANGED_LUMT)
      : Lumt.get(CHANGED_LUMT).replaceAll('$PRIVACY_TYPE$', () => Lumt.get(PRIVACY[terms].lumt));
  // A function as replacement keeps a `$&` in a name from being read as a pattern. The name goes
  // in last, so nothing inside it is replaced in turn.
  return words.replaceAll('$NAME$', () => author.getName());
}
