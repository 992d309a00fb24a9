/*
 * Keeps a single emoji keyboard in an overlay and passes what is pressed on it to the input that
 * has opened it. `open` takes the input, waits until the device's own keyboard is out of the way
 * and then opens the overlay; closing ends in `#slideOut`, which lets go of the input once the
 * keyboard has slid down. The input thus doubles as the sign that the keyboard is taken, from the
 * call of `open` to the end of that slide. Subscribers are told of either move before the slide
 * begins.
 */
import { EmojiTabs } from '../../../contract/codes/chat.ts';
import { CloseMode, DimmingMode, OpenMode } from '../../../contract/codes/interface.ts';
import { $, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { OverlayController, type OverlayHdl } from '../../framework/overlays/OverlayController.ts';
import { part, template } from '../../framework/pages/template.ts';
import { startTimeout } from '../../framework/pages/timers.ts';
import { whenTransitionEnds } from '../../framework/util/motionEnd.ts';
import { noteLetter } from '../../framework/util/writing.ts';
import { EmojiArea } from './EmojiArea.ts';
import type { EmojiInput } from './EmojiInput.ts';
import { whenSoftKeyboardIsGone } from './whenSoftKeyboardIsGone.ts';

export const getSmileyKeyboardTemplate$ = template('.smileyKeyboard');

/** The close button leaves so much time for a tap to end, in ms. */
const CLOSE_DELAY = 400;

/**
 * Makes a new array instead of changing the old one, so a listener that unsubscribes while a `for`
 * loop calls the listeners does not make that loop skip its neighbour. One occurrence goes per
 * call: [a, b, a] without a is [b, a].
 */
const without = (listeners: readonly (() => void)[], listener: () => void) => {
  const at = listeners.indexOf(listener);
  return at < 0 ? listeners : listeners.toSpliced(at, 1);
};

/**
 * The emoji keyboard. It slides up from below and writes into whatever has opened it, for a text field an `EmojiField`:
 *
 *     SmileyKeyboardController.get().open(new EmojiField(field, () => this.#onText()));
 */
export class SmileyKeyboardController {
  static #instance: SmileyKeyboardController | undefined;

  readonly #$keyboard = getSmileyKeyboardTemplate$();
  readonly #$tabs = part(this.#$keyboard, '.smileyKeyboard-menu-tabs').children();
  readonly #$backspace = part(this.#$keyboard, '.smileyKeyboard-menu-backspaceBtn');
  readonly #emojis = new EmojiArea(part(this.#$keyboard, '.smileyKeyboard-smileys'), (emoji) => this.#type(emoji));
  /** Null while the keyboard is closed. */
  #input: EmojiInput | null = null;
  #hdl: OverlayHdl | null = null;
  #stopWaiting: (() => void) | undefined;
  #openingListeners: readonly (() => void)[] = [];
  #closingListeners: readonly (() => void)[] = [];

  static get(): SmileyKeyboardController {
    SmileyKeyboardController.#instance ??= new SmileyKeyboardController();
    return SmileyKeyboardController.#instance;
  }

  /** Nobody can write there any more. */
  static closeFor(input: EmojiInput): void {
    // Reads the field instead of calling `get()`, so that no keyboard is built just to be closed.
    // Inputs are compared by identity: the caller has to pass the very object that it gave to
    // `open`.
    const keyboard = SmileyKeyboardController.#instance;
    if (keyboard && keyboard.#input === input) keyboard.close();
  }

  private constructor() {
    this.#$tabs.on('click', (_event, tab) => this.#selectTab($(tab)));
    part(this.#$keyboard, '.smileyKeyboard-menu-spaceBtn').on('click', () => this.#type(' '));
    part(this.#$keyboard, '.smileyKeyboard-menu-closeBtn').on('click', () => this.close());
    this.#$backspace.on('click', () => {
      this.#input?.backspace();
      this.#showBackspace();
    });
    // The instance outlives each closing, so this first choice is made once, and later the tab
    // that was used last is still selected.
    this.#selectTab(this.#$tabs.eq(0));
  }

  /** An open keyboard goes on writing where it was opened. */
  open(input: EmojiInput): void {
    // The input is set before the overlay exists, so a second call during the wait is turned away
    // as well.
    if (this.#input) return;
    this.#input = input;
    this.#showBackspace();
    // When the page is left during the wait, the second callback frees the input. Without it each
    // later `open` would return at once.
    whenSoftKeyboardIsGone(
      () => this.#openOverlay(),
      () => (this.#input = null),
    );
  }

  close(): void {
    // Looks at the handle when the time is up, not at the press.
    startTimeout(() => this.#hdl?.closeOnlyThis(), CLOSE_DELAY);
  }

  // Whoever lies below makes room. Overlays hear of it by themselves, as `onSmileyKeyboardOpen`.

  subscribeToOpenEvent(callback: () => void): void {
    this.#openingListeners = [...this.#openingListeners, callback];
  }

  unsubscribeToOpenEvent(callback: () => void): void {
    this.#openingListeners = without(this.#openingListeners, callback);
  }

  subscribeToCloseEvent(callback: () => void): void {
    this.#closingListeners = [...this.#closingListeners, callback];
  }

  unsubscribeToCloseEvent(callback: () => void): void {
    this.#closingListeners = without(this.#closingListeners, callback);
  }

  #openOverlay(): void {
    const overlays = OverlayController.get();
    overlays.smileyKeyboardMoved(true);
    for (const listener of this.#openingListeners) listener();
    this.#hdl = overlays.openOverlay(this.#$keyboard, DimmingMode.NO_DIM, {
      openMode: OpenMode.CUSTOM,
      closeMode: CloseMode.CUSTOM,
      movesOthers: true,
      closesOnBack: true,
      onPostDomPreTransition: () => {
        this.#$keyboard.addClass('open');
        // The opening mode is custom, so the overlay is told here that the slide is over.
        // `#slideOut` uses the returned function when the keyboard closes on its way up.
        this.#stopWaiting = whenTransitionEnds(this.#$keyboard, () => this.#hdl?.notifyCustomOpenCompleted());
      },
      onClose: (removeFromDom) => this.#slideOut(removeFromDom),
    });
  }

  #slideOut(removeFromDom: () => void): void {
    // Comes before the class goes, or the end of the slide down could be taken for the end of the
    // opening.
    this.#stopWaiting?.();
    OverlayController.get().smileyKeyboardMoved(false);
    for (const listener of this.#closingListeners) listener();
    this.#$keyboard.removeClass('open');
    whenTransitionEnds(this.#$keyboard, () => {
      this.#hdl = null;
      this.#input = null;
      removeFromDom();
    });
  }

  #selectTab($tab: ElementSet): void {
    this.#$tabs.removeClass('selected').attr('aria-selected', 'false');
    $tab.addClass('selected').attr('aria-selected', 'true');
    // The attribute has to hold the name of an `EmojiTabs` member, such as NATURE, which is looked
    // up to get its value.
    this.#emojis.show(EmojiTabs[$tab.attr('data-emojiType') as keyof typeof EmojiTabs]);
  }

  #type(text: string): void {
    this.#$keyboard.each(noteLetter);
    this.#input?.insertSmiley(text);
    this.#showBackspace();
  }

  #showBackspace(): void {
    // Without an input the optional call gives undefined, and the button is hidden.
    this.#$backspace.toggleClass('hidden', !this.#input?.canBackspaceChar());
  }
}
