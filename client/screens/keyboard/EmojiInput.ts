/** Where the emoji keyboard writes. */
export interface EmojiInput {
  /** An emoji, or a space. */
  insertSmiley(text: string): void;
  /** Takes the character before the caret, be it an emoji. */
  backspace(): void;
  canBackspaceChar(): boolean;
}
