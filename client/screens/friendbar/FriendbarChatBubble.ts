import { FriendbarListState } from '../../../contract/codes/chat.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { startTimeout, stopTimer, type Timer } from '../../framework/pages/timers.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { whenTransitionEnds } from '../../framework/util/motionEnd.ts';
import { wiggleElement } from '../../framework/util/UiUtil.ts';
import type { ChatMsg } from '../one2one/ChatMsg.ts';
import { BUBBLE_FORMS } from './bubbleForms.ts';
import { friendbar } from './slot.ts';

/** A bubble that was looked at stays large for so long, in ms. */
const TURNS_SMALL_AFTER = 30_000;

/**
 * Shows the newest unread message beside a card, and how many there are. Large until the player has looked at the list;
 * some time later it is small: the button and its counter alone. When the chat is read it goes.
 */
export class FriendbarChatBubble {
  readonly #$holder: ElementSet;
  #$bubble: ElementSet | undefined;
  #count = 0;
  /** The size that it has, or is on the way to. */
  #isSmall = false;
  #isChanging = false;
  #turningSmall: Timer | undefined;

  constructor($holder: ElementSet) {
    this.#$holder = $holder;
  }

  /** Takes all unread messages, newest first. A notice shows its one message without a counter. */
  addMessagesToBubble(doTransition: boolean, messages: readonly ChatMsg[], isNotice = false): void {
    stopTimer(this.#turningSmall);
    if (this.#isSmall) this.#resize(false);
    const [newest] = messages;
    if (newest && (isNotice || messages.length > this.#count)) {
      if (newest.isHiddenAutoTimeout() || newest.isHidden()) return;
      this.#$bubble ??= this.#make(doTransition, !newest.isUnseen());
      this.#draw(this.#$bubble, newest);
      if (messages.length > 1 && !isNotice) this.#showCount(this.#$bubble, messages.length, doTransition);
    }
    this.#count = messages.length;
  }

  markMessagesSeen(): void {
    stopTimer(this.#turningSmall);
    this.#turningSmall = startTimeout(() => this.#resize(true), TURNS_SMALL_AFTER, pavrin.getGlobalPage());
  }

  /** False when there was nothing to read. */
  markMessagesRead(): boolean {
    if (this.#count === 0) return false;
    stopTimer(this.#turningSmall);
    this.#count = 0;
    this.#isSmall = this.#isChanging = false;
    const $bubble = this.#$bubble?.addClass('shrink');
    this.#$bubble = undefined;
    if ($bubble) whenTransitionEnds($bubble, () => $bubble.remove());
    return true;
  }

  #make(doTransition: boolean, isSmall: boolean): ElementSet {
    this.#isSmall = isSmall;
    const $bubble = $new('span', `friendlist-bubble ${isSmall ? 'small' : 'large'}`);
    if (doTransition) $bubble.addClass('pop');
    return $bubble.append($new('i', 'friendlist-bubbleIcon')).appendTo(this.#$holder);
  }

  #draw($bubble: ElementSet, message: ChatMsg): void {
    const type = message.getMsgType();
    const form = BUBBLE_FORMS[type];
    if (!form) console.log(`ERROR - No chat bubble for type: ${type}`);
    $bubble.attr('data-kind', form?.kind ?? 'other');
    $bubble.find('.friendlist-bubbleContent').remove();
    if (form) $bubble.find('.friendlist-bubbleIcon').after(form.content(message).addClass('friendlist-bubbleContent'));
  }

  #showCount($bubble: ElementSet, count: number, doTransition: boolean): void {
    const $known = $bubble.find('.bubbleUnseenCounter');
    const $count = $known.length > 0 ? $known : $new('b', 'bubbleUnseenCounter unseenCounter').appendTo($bubble);
    $count.text(count);
    if (doTransition) wiggleElement($count);
  }

  /** Shrinks to nothing and grows again at the other size; nobody sees that while the friend bar is closed. */
  #resize(isSmall: boolean): void {
    this.#isSmall = isSmall;
    const $bubble = this.#$bubble;
    if (!$bubble || this.#isChanging || $bubble.hasClass('small') === isSmall) return;
    const change = () => $bubble.toggleClass('small', this.#isSmall).toggleClass('large', !this.#isSmall);
    if (friendbar.current?.getFriendbarState() === FriendbarListState.NONE) {
      change();
      return;
    }
    this.#isChanging = true;
    whenTransitionEnds($bubble.addClass('shrink'), () => {
      if ($bubble !== this.#$bubble) return; // read meanwhile
      change().removeClass('shrink');
      whenTransitionEnds($bubble, () => {
        if ($bubble !== this.#$bubble) return;
        this.#isChanging = false;
        this.#resize(this.#isSmall); // a message may have come while it shrank
      });
    });
  }
}
