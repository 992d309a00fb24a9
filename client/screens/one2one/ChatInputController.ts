import { LONGEST_MESSAGE } from '../../../contract/one2one.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { consent } from '../consent/slot.ts';
import { replaceEmoticons } from '../creationflows/replaceEmoticons.ts';
import { $, $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { expandTextArea } from '../../framework/util/expandTextArea.ts';
import { EmojiField } from '../keyboard/EmojiField.ts';
import type { EmojiInput } from '../keyboard/EmojiInput.ts';
import { SmileyKeyboardController } from '../keyboard/SmileyKeyboardController.ts';
import type { BegunWords } from './BegunWords.ts';
import { ChatMsg } from './ChatMsg.ts';
import type { ChatOverlayConfig } from './ChatOverlayConfig.ts';

/** What the field asks of its chat. */
export interface InputChat {
  readonly config: ChatOverlayConfig;
  chatDisabledByTeskuLite(): boolean;
  recepientIsCommercial(): boolean;
  getRecepientId(): number;
  getRecepientName(): string;
  sendChatMsg(message: ChatMsg): void;
  /** Shows the send button, or hides it. */
  toggleSendBtn(isShown: boolean): void;
}

const WHY_LITE_LUMT = 2926;

/** The field of a chat, where one writes words and emoji. In Tesku Lite the emoji keyboard alone writes in it. */
export class ChatInputController implements EmojiInput {
  readonly #chat: InputChat;
  readonly #words: BegunWords;
  readonly #field = document.createElement('textarea');
  /** Leads out of Tesku Lite. */
  #$wayOut: ElementSet | undefined;
  readonly #emojis = new EmojiField(this.#field, () => this.#changed());

  /** Fills an empty frame. Whoever still waits for the chat to open can't write yet. */
  constructor($frame: ElementSet, chat: InputChat, words: BegunWords, isReady: boolean) {
    this.#chat = chat;
    this.#words = words;
    const $field = $(this.#field)
      .addClass('chatTextArea')
      .attr('rows', 1)
      .attr('maxlength', LONGEST_MESSAGE)
      .attr('autocomplete', 'off')
      .attr('autocorrect', 'off')
      .attr('autocapitalize', 'off')
      .on('input', (event) => {
        if (!(event as InputEvent).isComposing) this.#typed();
      })
      .on('compositionend', () => this.#typed())
      .on('keydown', (event) => this.#onKey(event as KeyboardEvent));
    const $smiley = $new('button', 'smileyBtn field-tool')
      .attr('type', 'button')
      .attr('aria-label', Lumt.get(6080))
      .append($new('i', 'icon icon-smiley'))
      .on('click', () => this.#openKeyboard());
    $frame.empty().append($field).append($smiley);
    this.#field.disabled = true;
    this.showRecepient();
    if (this.#isLimited) this.#explain($frame);
    if (words.text) this.setText(words.text);
    if (isReady) this.ready();
    words.onReturned = () => {
      this.setText(words.text);
      this.#changed();
    };
  }

  /** Names whom one writes to. */
  showRecepient(): void {
    this.#field.placeholder = this.#field.ariaLabel = this.#getPlaceholder();
  }

  /** The chat is open: one can write. */
  ready(): void {
    this.#field.disabled = this.#isLimited;
    this.#changed();
  }

  /** What is written stays, and can't be sent. */
  setReadOnly(isReadOnly: boolean): void {
    this.#field.readOnly = isReadOnly;
    if (isReadOnly) {
      this.#field.blur();
      SmileyKeyboardController.closeFor(this);
    }
    this.#changed();
  }

  getElement$(): ElementSet {
    return $(this.#field);
  }

  getText(): string {
    return this.#field.value;
  }

  /** The caret goes to the end. */
  setText(text: string): void {
    this.#field.value = text;
    this.#field.setSelectionRange(text.length, text.length);
    this.#fit();
  }

  /** Sends what is written, unless it is blank. */
  sendMessage(): void {
    const text = this.getText();
    if (!text.trim() || this.#field.readOnly) return;
    this.#chat.sendChatMsg(ChatMsg.createFromRawText(this.#chat.getRecepientId(), text));
    this.setText('');
    this.#words.text = '';
    this.#field.rows = 1;
    this.#field.removeAttribute('style');
    this.#chat.toggleSendBtn(false);
    if (BrowserSupport.get().hasTouch()) this.#field.blur(); // the soft keyboard goes with the focus
    $(this.#field).trigger('textAreaChange');
  }

  insertSmiley(text: string): void {
    if (this.#field.readOnly) return;
    this.#emojis.insertSmiley(text);
  }

  backspace(): void {
    if (!this.#field.readOnly) this.#emojis.backspace();
  }

  canBackspaceChar(): boolean {
    return this.#emojis.canBackspaceChar();
  }

  get #isLimited(): boolean {
    return this.#chat.chatDisabledByTeskuLite();
  }

  #getPlaceholder(): string {
    const { config } = this.#chat;
    if (this.#isLimited) return Lumt.get(ClientContext.get().getAccount().isTeskuLite() ? 2923 : 2924);
    const isCommercial = this.#chat.recepientIsCommercial();
    const words = Lumt.get(isCommercial ? config.placeholderLumtCommercial : config.placeholderLumt);
    return words.replace('$AVATAR$', () => this.#chat.getRecepientName());
  }

  /** The field gives its place to something else. */
  destroy(): void {
    this.#$wayOut?.remove();
    SmileyKeyboardController.closeFor(this);
  }

  /** A press anywhere on the field leads to the emoji; a button leads out of Tesku Lite. */
  #explain($frame: ElementSet): void {
    const support = BrowserSupport.get();
    if (!support.isIos() && !support.isAndroid()) {
      $frame.on('click', (event) => {
        if (event.target === $frame.get()) this.#openKeyboard(); // the field itself lets presses through
      });
    }
    const hasRoom = !LayoutTarget.w320.isActive();
    if (!hasRoom || !ClientContext.get().getAccount().isTeskuLite() || !consent.current) return;
    this.#$wayOut = $new(
      'button',
      'one2one-chatFrame-teskulite-button button button-reward button-small',
      Lumt.get(2939),
    )
      .attr('type', 'button')
      .on('click', () => consent.current?.openTeskuLiteOverlay(WHY_LITE_LUMT, true))
      .appendTo($frame.parent());
  }

  #openKeyboard(): void {
    SmileyKeyboardController.get().open(this);
  }

  #onKey(event: KeyboardEvent): void {
    if (event.key !== 'Enter' || event.isComposing) return;
    event.preventDefault(); // a message has no line breaks
    if (!event.repeat) this.sendMessage();
  }

  #typed(): void {
    replaceEmoticons(this.#field);
    this.#changed();
  }

  #changed(): void {
    this.#words.text = this.getText();
    this.#chat.toggleSendBtn(this.getText().trim() !== '' && !this.#field.readOnly);
    this.#fit(); // the button makes the field narrower, and its text longer
  }

  #fit(): void {
    expandTextArea(this.#field, this.#chat.config.maxTextRows);
  }
}
