import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../../framework/environment/BrowserSupport.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { EventUtil } from '../../../framework/util/EventUtil.ts';
import { SmileyKeyboardController } from '../../keyboard/SmileyKeyboardController.ts';

type Keyboard = 'phone' | 'emoji';

/** A keyboard needs so much time to come or go, in ms. */
const DELAY = 250;
/** The emoji keyboard takes so much of a phone and of other screens, in px. */
const EMOJI = { phone: 131, other: 268 };
/** More than any keyboard of a phone, and what stays in sight above the field, in px. */
const PHONE_KEYBOARD = 925;
const LEFT_ABOVE = 50;

/** Keeps the field for comments above the phone's own keyboard and above that of the emoji. */
export class KeyboardRoom {
  readonly #$post: ElementSet;
  readonly #$card: ElementSet;
  readonly #$field: ElementSet;
  /** One may come before the other has gone. */
  readonly #open = new Set<Keyboard>();
  readonly #onEmojiOpen = () => this.#emojiOpens();
  readonly #onEmojiClose = () => this.#emojiCloses();

  constructor($post: ElementSet) {
    this.#$post = $post;
    this.#$card = $post.find('.walls-post-body-wrapper');
    this.#$field = $post.find('.postview-createCommentArea');
    SmileyKeyboardController.get().subscribeToOpenEvent(this.#onEmojiOpen);
    SmileyKeyboardController.get().subscribeToCloseEvent(this.#onEmojiClose);
    if (!LayoutTarget.w320.isActive() || !BrowserSupport.get().isAndroid()) return;
    // There the keyboard covers the page in place of making room.
    this.#$field.on('focusin', 'textarea', () => this.#makeRoom('phone', true));
    this.#$field.on('focusout', 'textarea', () => this.#makeRoom('phone', false));
  }

  isUp(): boolean {
    return this.#$field.hasClass('isMovedUp');
  }

  close(): void {
    SmileyKeyboardController.get().unsubscribeToOpenEvent(this.#onEmojiOpen);
    SmileyKeyboardController.get().unsubscribeToCloseEvent(this.#onEmojiClose);
  }

  #emojiOpens(): void {
    if (LayoutTarget.w320.isActive()) this.#makeRoom('emoji', true);
    else later(() => this.#$post.css('--below', EMOJI.other)); // also for a short post, which may grow meanwhile
  }

  #emojiCloses(): void {
    EventUtil.clickSpam(); // the press that closes the keyboard does not close the post, too
    if (LayoutTarget.w320.isActive()) this.#makeRoom('emoji', false);
    else later(() => this.#$post.css('--below', ''));
  }

  #makeRoom(keyboard: Keyboard, isOpen: boolean): void {
    if (isOpen) this.#open.add(keyboard);
    else this.#open.delete(keyboard);
    later(() => this.#move());
  }

  #move(): void {
    const isUp = this.#open.size > 0;
    if (isUp === this.isUp()) return;
    this.#$field.toggleClass('isMovedUp', isUp);
    if (!isUp) {
      this.#$field.css({ top: '', bottom: '', 'padding-bottom': '' });
      this.#$card.css('--keyboard', '');
    } else if (BrowserSupport.get().isAndroid()) {
      // Held from above, so that it has room for more lines.
      this.#$field.css({ top: LEFT_ABOVE, bottom: 'auto', 'padding-bottom': PHONE_KEYBOARD });
    } else {
      this.#$field.css('padding-bottom', EMOJI.phone);
      this.#$card.css('--keyboard', EMOJI.phone); // a short post grows, or the field would cover it
    }
  }
}

const later = (action: () => void): void => void startTimeout(action, DELAY, pavrin.getGlobalPage());
