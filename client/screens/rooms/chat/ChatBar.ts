/*
 * Takes what the player types in a room chat, holds it to a length, a pace and the chat rules, and
 * sends it to the realm. A submit runs through #send, which may stop to ask about the rules, and
 * on to #tell, which empties the field and puts the words back after a refusal. While typing is
 * restricted, a focus on the field opens the emoji keyboard instead, which works on the same field
 * through an EmojiField.
 */
import { LONGEST_LINE } from '../../../../contract/roomChat.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../../framework/environment/BrowserSupport.ts';
import type { Page } from '../../../framework/pages/Page.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { StringUtil } from '../../../framework/util/StringUtil.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { showPictureNotAllowedPopup } from '../../../players/image/showPictureNotAllowedPopup.ts';
import { followTypingRestriction } from '../../creationflows/followTypingRestriction.ts';
import { isTypingRestricted } from '../../creationflows/isTypingRestricted.ts';
import { EmojiField } from '../../keyboard/EmojiField.ts';
import { SmileyKeyboardController } from '../../keyboard/SmileyKeyboardController.ts';
import { askForChatRules } from './askForChatRules.ts';
import { areRulesDue, rememberRules, renewRulesSoon } from './rulesSeen.ts';

export const getRoomChatBar$ = template('.room-chat-bar');

/** At most one line in so many ms. */
const PAUSE = 2500;
/** Whoever says no to the rules is asked again with the next lines, but not for ever. */
const MOST_QUESTIONS = 3;

const PROMPT_LUMT = 2789;
const EMOJI_ONLY_LUMT = 2923;

/** The field in which guests of a room chat write, and its buttons. */
export class ChatBar {
  readonly $element = getRoomChatBar$();
  readonly #page: Page;
  readonly #roomId: number;
  readonly #field = part(this.$element, '.room-chat-input').get() as HTMLInputElement;
  readonly #$send = part(this.$element, '.room-chat-send-btn');
  readonly #emojis = new EmojiField(this.#field, () => this.#cut());
  readonly #stopFollowing: () => void;
  #questions = 0;
  /** The player has read why their last line was stopped. */
  #knowsWhy = false;

  constructor(page: Page, roomId: number, openSettings: ($button: ElementSet) => void) {
    this.#page = page;
    this.#roomId = roomId;
    // Without the attribute the field's maxLength reads -1, and that is how #cut knows to leave a
    // partner's lines alone.
    if (ClientContext.get().getAccount().isPartner()) this.#field.removeAttribute('maxlength');
    this.#showPrompt();
    this.#stopFollowing = followTypingRestriction(() => this.#showPrompt());
    page.addOnCloseFunction(() => this.destroy());
    this.$element.on('submit', (event) => {
      event.preventDefault();
      this.#send();
    });
    this.#field.addEventListener('input', () => this.#cut());
    this.#field.addEventListener('focus', () => {
      if (!isTypingRestricted()) return;
      // Giving up the focus keeps the device's own keyboard away while the emoji keyboard takes
      // over.
      this.#field.blur();
      this.#openKeyboard();
    });
    part(this.$element, '.room-chat-emoji-btn').on('click', () => this.#openKeyboard());
    const $settings = part(this.$element, '.room-chat-settings-btn').on('click', () => openSettings($settings));
  }

  /** The chat is over, or its page. */
  destroy(): void {
    this.#stopFollowing();
    SmileyKeyboardController.closeFor(this.#emojis);
  }

  unFocus(): void {
    this.#field.blur();
    if (BrowserSupport.get().isAndroid()) window.deviceBridge?.keyboard?.hide?.();
  }

  #showPrompt(): void {
    this.#field.placeholder = this.#field.ariaLabel = Lumt.get(isTypingRestricted() ? EMOJI_ONLY_LUMT : PROMPT_LUMT);
  }

  #openKeyboard(): void {
    SmileyKeyboardController.get().open(this.#emojis);
  }

  /** Some phones don't care for the field's own limit. */
  #cut(): void {
    // The caret is read before the value changes, because setting a value moves it to the end. A
    // caret beyond the shortened text is brought back to its end by setSelectionRange.
    const { value, maxLength, selectionStart } = this.#field;
    if (maxLength < 0 || value.length <= LONGEST_LINE) return;
    this.#field.value = StringUtil.cutStringCodepointAware(value, LONGEST_LINE);
    this.#field.setSelectionRange(selectionStart, selectionStart);
  }

  // Sending

  #send(): void {
    // The class is the lock itself and not just a look: a submit can also come from the Enter key,
    // so it has to be checked here.
    if (this.#$send.hasClass('disabled')) return;
    this.#$send.addClass('disabled');
    // The pause begins before the words are looked at, so an empty submit starts it as well.
    startTimeout(() => this.#$send.removeClass('disabled'), PAUSE, this.#page);
    const words = this.#field.value.trim();
    if (!words) return;
    // The count goes up with each question, so lines one to three may ask; from the fourth on,
    // #questions is 3 and the line goes out unasked.
    if (this.#questions >= MOST_QUESTIONS || !areRulesDue()) {
      this.#tell(words);
      return;
    }
    this.#questions++;
    // The words are held here while the question is open. The field is emptied only in #tell, so
    // whoever declines still has their line in front of them.
    const accept = () => {
      rememberRules();
      this.#tell(words);
      this.#field.focus();
    };
    askForChatRules(accept, () => this.#field.focus());
  }

  #tell(words: string): void {
    // Emptied before the answer comes, so that the next line can be begun at once.
    this.#field.value = '';
    this.#page.pipeRequest(
      'room.chat.send',
      { rid: this.#roomId, msg: words, o: this.#knowsWhy },
      (_handle, { pong }) => {
        this.#knowsWhy = false;
        if (pong) renewRulesSoon();
      },
      (_handle, refusal) => {
        // Only an empty field takes the words back; a line begun while waiting is not overwritten.
        if (!this.#field.value) this.#field.value = words; // nothing that was written is lost
        // The comparison turns a missing flag into false, so `o` goes out as a boolean with the
        // next line.
        this.#knowsWhy = refusal.showNono === true;
        if (refusal.showNono) showPictureNotAllowedPopup(refusal.errorText ?? '', refusal.errorHeader);
        else tellRefusal(refusal);
      },
    );
  }
}
