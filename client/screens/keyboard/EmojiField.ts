import { StringUtil } from '../../framework/util/StringUtil.ts';
import type { EmojiInput } from './EmojiInput.ts';

/**
 * Lets the emoji keyboard write into a text field, in place of what is selected there. Fields keep their caret when they
 * lose the focus.
 *
 *     const input = new EmojiField(field, () => this.#onText());
 *     $emojiButton.on('click', () => SmileyKeyboardController.get().open(input));
 */
export class EmojiField implements EmojiInput {
  readonly #field: HTMLInputElement | HTMLTextAreaElement;
  readonly #onChange: () => void;

  /** `onChange` runs after each change that the keyboard has made. */
  constructor(field: HTMLInputElement | HTMLTextAreaElement, onChange: () => void) {
    this.#field = field;
    this.#onChange = onChange;
  }

  insertSmiley(text: string): void {
    const { value, selectionStart, selectionEnd, maxLength } = this.#field;
    const length = value.length - ((selectionEnd ?? 0) - (selectionStart ?? 0)) + text.length;
    if (maxLength < 0 || length <= maxLength) this.#replaceFrom(this.#caret, text);
  }

  /** What is selected goes too. */
  backspace(): void {
    if (!this.canBackspaceChar()) return;
    const isPair = StringUtil.isLowSurrogate(this.#field.value.charCodeAt(this.#caret - 1));
    this.#replaceFrom(Math.max(0, this.#caret - (isPair ? 2 : 1)), '');
  }

  canBackspaceChar(): boolean {
    return this.#caret > 0;
  }

  get #caret(): number {
    return this.#field.selectionStart ?? 0;
  }

  #replaceFrom(start: number, text: string): void {
    this.#field.setRangeText(text, start, this.#field.selectionEnd ?? start, 'end');
    this.#onChange();
  }
}
