/*
 * Keeps one written answer of a poll in a text field. Input has its emoticons replaced before the
 * change is reported. While typing is restricted, the field gives its focus away and the emoji
 * keyboard writes through the EmojiField instead. The prompt follows the restriction until destroy
 * ends that subscription.
 */
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { $, $new } from '../../framework/dom/ElementSet.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { EmojiField } from '../keyboard/EmojiField.ts';
import { SmileyKeyboardController } from '../keyboard/SmileyKeyboardController.ts';
import { followTypingRestriction } from './followTypingRestriction.ts';
import { isTypingRestricted } from './isTypingRestricted.ts';
import type { PollOption } from './PollOption.ts';
import { replaceEmoticons } from './replaceEmoticons.ts';

const LONGEST_ANSWER = 50;

/** An answer in words. */
export class WordOption implements PollOption {
  readonly #field = document.createElement('input');
  /** Writes emoji into it. */
  readonly emojis: EmojiField;
  readonly #onChange: () => void;
  /**
   * Stands below #field because initializers run from top to bottom and the prompt is written into
   * that field.
   */
  readonly #unfollow = followTypingRestriction(() => this.#showPrompt());
  readonly $element = $new('div', 'poll-option').append(this.#field);

  constructor(words: string | number | undefined, onChange: () => void) {
    this.#onChange = onChange;
    this.emojis = new EmojiField(this.#field, onChange);
    $(this.#field)
      .addClass('poll-option-text')
      .attr('maxlength', LONGEST_ANSWER)
      .attr('autocomplete', 'off')
      .on('input', () => this.#onText())
      .on('focus', () => this.#onFocus());
    this.#showPrompt();
    // Tesku Lite starts with an empty field whatever was saved, even on a realm where typing is
    // allowed.
    if (words && !ClientContext.get().getAccount().isTeskuLite()) this.#field.value = String(words);
  }

  getContent(): string {
    // Blanks alone count as no answer, but other text keeps its outer blanks: "  " gives "", while
    // " a " stays " a ".
    return this.#field.value.trim() && this.#field.value;
  }

  isBusy(): boolean {
    return false;
  }

  setNumber(): void {
    // Words speak for themselves.
  }

  destroy(): void {
    this.#unfollow();
    this.$element.remove();
  }

  isField(element: EventTarget | null): boolean {
    return element === this.#field;
  }

  #showPrompt(): void {
    const prompt = Lumt.get(isTypingRestricted() ? 2923 : 2531);
    $(this.#field).attr('placeholder', prompt).attr('aria-label', prompt);
  }

  #onText(): void {
    // Replaced first, so that whoever reads the answer in #onChange already finds the emoji.
    replaceEmoticons(this.#field);
    this.#onChange();
  }

  #onFocus(): void {
    if (!isTypingRestricted()) return;
    this.#field.blur();
    SmileyKeyboardController.get().open(this.emojis);
  }
}
