import { LONGEST_WORDS } from '../../../contract/walls.ts';
import { consent } from '../consent/slot.ts';
import { $, $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { startTimeout } from '../../framework/pages/timers.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { EventUtil } from '../../framework/util/EventUtil.ts';
import { expandTextArea } from '../../framework/util/expandTextArea.ts';
import { EmojiField } from '../keyboard/EmojiField.ts';
import { SmileyKeyboardController } from '../keyboard/SmileyKeyboardController.ts';
import { AccountTagLineController } from '../seewho/AccountTagLineController.ts';
import type { ComposerHost } from './ComposerHost.ts';
import { followTypingRestriction } from './followTypingRestriction.ts';
import { isTypingRestricted } from './isTypingRestricted.ts';
import { replaceEmoticons } from './replaceEmoticons.ts';

export interface InputFieldOptions {
  maxRows: number;
  /** The post that is commented on; 0 for a new post. */
  postId: number;
  /** On whose wall the post will stand; 0: on the player's own, or everybody's. */
  profileId: number;
  /** What the empty field says now. */
  prompt: () => string;
  /** Where the tag line goes. */
  $tagSlot: ElementSet;
}

interface SavedWords {
  text: string;
  taggedAccounts: readonly number[];
  tagLine: string;
}

/** What is published may have the hashtag of polls behind it. */
const MOST_LETTERS = LONGEST_WORDS - 100;

/** The player's scripts and thumbs need a moment before a field can take the focus, in ms. */
const FOCUS_DELAY = 300;

/** The words of a post or comment: a field that grows, turns emoticons into emoji, and names who is tagged. */
export class InputFieldController {
  readonly #host: ComposerHost;
  readonly #options: InputFieldOptions;
  readonly #area = document.createElement('textarea');
  readonly #emojis = new EmojiField(this.#area, () => this.#onText());
  readonly #tags: AccountTagLineController;
  readonly #$consent = this.#consentButton();
  readonly #unfollow = followTypingRestriction(() => this.showPrompt());

  constructor(host: ComposerHost, options: InputFieldOptions) {
    this.#host = host;
    this.#options = options;
    const area = $(this.#area).addClass('create-content-text').attr('rows', 1).attr('maxlength', MOST_LETTERS);
    for (const help of ['autocomplete', 'autocorrect', 'autocapitalize']) area.attr(help, 'off');
    area.on('input', () => this.#onText());
    area.on('focus', () => this.#onFocus());
    const { $tagSlot, postId, profileId } = options;
    this.#tags = new AccountTagLineController($tagSlot, true, true, postId, -1, () => host.dataChanged(), profileId);
    this.showPrompt();
  }

  getHtml$(): ElementSet {
    return $(this.#area);
  }

  getText(): string {
    return this.#area.value;
  }

  getTagController(): AccountTagLineController {
    return this.#tags;
  }

  /** Says what can be written here, and where that is emoji alone, offers the way out. */
  showPrompt(): void {
    const prompt = this.#options.prompt();
    this.#area.placeholder = prompt;
    this.#area.ariaLabel = prompt;
    if (isTypingRestricted()) this.#options.$tagSlot.append(this.#$consent);
    else this.#$consent.remove();
    this.fit();
  }

  autoLoad({ text, taggedAccounts, tagLine }: SavedWords): void {
    this.#area.value = text;
    this.#tags.setTaggedAccountIds(taggedAccounts, tagLine);
    this.fit();
  }

  /** Gives the field the height of its text. While it is hidden there is nothing to measure. */
  fit(): void {
    expandTextArea(this.#area, this.#options.maxRows);
  }

  openSmileyKeyboard(): void {
    SmileyKeyboardController.get().open(this.#emojis);
  }

  focusOnText(): void {
    if (isTypingRestricted()) {
      this.openSmileyKeyboard();
      return;
    }
    if (document.activeElement === this.#area) return;
    startTimeout(() => {
      this.#area.focus();
      window.deviceBridge?.keyboard?.show?.();
    }, FOCUS_DELAY);
  }

  destroy(): void {
    this.#unfollow();
    this.#area.remove();
  }

  #onText(): void {
    replaceEmoticons(this.#area);
    this.fit();
    this.#host.dataChanged();
  }

  #onFocus(): void {
    if (!isTypingRestricted()) return;
    this.#area.blur();
    if (!EventUtil.clickSpam()) this.openSmileyKeyboard();
  }

  #consentButton(): ElementSet {
    return $new('button', 'button button-quiet button-small create-content-consent', Lumt.get(3312)).on(
      'click',
      (press) => {
        press.stopPropagation();
        consent.current?.openTeskuLiteOverlay(2926, true);
      },
    );
  }
}
