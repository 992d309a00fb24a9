/*
 * Builds and opens a keypad that collects four digits and gives them to a callback. `choose` and
 * `ask` differ only in the header and the look of the lock; neither checks the code. Keys on the
 * pad and on a keyboard both end in #write, which limits the value and has #draw bring the display
 * in line with it. Closing the dialog in another way than with the proceed key calls nothing.
 */
import { DimmingMode } from '../../../../contract/codes/interface.ts';
import { insertInertMarkup } from '../../../framework/dom/insertInertMarkup.ts';
import { $, $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { CenteredOverlay } from '../../../framework/overlays/CenteredOverlay.ts';
import { OverlayController } from '../../../framework/overlays/OverlayController.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { formatHeaderText } from '../../../framework/texts/headerText.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { TextId } from '../../../framework/texts/TextId.ts';

export const getPincodeOverlayTemplate$ = template('.room-chat-pin-lock-overlay');

const DIGITS = 4;
const CHOOSE_LUMT = 2796;
const ASK_LUMT = 2797;
const DELETE_LUMT = 1015;
const DONE_LUMT = 1056;

/** The dialog is a padlock with a keypad. It hands on the code as a number: 0042 is 42, whoever types it. */
export class PinLockOverlay {
  readonly #onCode: (code: number) => void;
  readonly #$lock = getPincodeOverlayTemplate$();
  readonly #$delete: ElementSet;
  readonly #$proceed: ElementSet;
  /**
   * Kept as text so that leading zeros count as digits: "0042" is complete, while the number 42
   * would not show it.
   */
  #value = '';

  /** An open one, for whoever thinks of a code. */
  static choose(onCode: (code: number) => void): void {
    new PinLockOverlay(onCode, false, CHOOSE_LUMT);
  }

  /** A closed one, for whoever has to know it. */
  static ask(onCode: (code: number) => void): void {
    new PinLockOverlay(onCode, true, ASK_LUMT);
  }

  private constructor(onCode: (code: number) => void, isLocked: boolean, header: TextId) {
    this.#onCode = onCode;
    part(this.#$lock, '.lock-image').toggleClass('locked', isLocked);
    insertInertMarkup(part(this.#$lock, '.header'), formatHeaderText(Lumt.get(header)) ?? '');

    const $keypad = part(this.#$lock, '.keypad');
    // Each key is appended as it is made, so the order of the calls is the order on the pad: 1 to
    // 9, delete, 0, proceed.
    const addKey = (classes: string, content: ElementSet | string, press: () => void) => {
      const $key = $new('button', `key button button-round ${classes}`).attr('type', 'button').on('click', press);
      if (typeof content === 'string') $key.text(content);
      else $key.append(content);
      return $key.appendTo($keypad);
    };
    // The value is read when the key is pressed, not when it is made.
    const addDigit = (digit: string) => addKey('button-quiet', digit, () => this.#write(this.#value + digit));
    for (const digit of '123456789') addDigit(digit);
    this.#$delete = addKey('delete button-creature', $new('i', 'glyph glyph-erase'), () =>
      this.#write(this.#value.slice(0, -1)),
    ).attr('aria-label', Lumt.get(DELETE_LUMT));
    addDigit('0');
    this.#$proceed = addKey('proceed button-main', $new('i', 'glyph glyph-check'), () => this.#proceed()).attr(
      'aria-label',
      Lumt.get(DONE_LUMT),
    );
    // The first drawing also hides delete and proceed, as the value is still empty.
    this.#draw();

    const overlay = new CenteredOverlay(this.#$lock, DimmingMode.DIM_ALL_COVER_OTHER_OVERLAYS, { closesOnBack: true });
    part(this.#$lock, '.closeBtn').on('click', () => overlay.closeAllAboveIncludingThis());
    this.#$lock.on('keydown', (event) => this.#type(event as KeyboardEvent));
    overlay.open();
  }

  /** With a keyboard it goes quicker. */
  #type(event: KeyboardEvent): void {
    // The pattern spans the whole key name, so "7" passes and "F7" does not.
    if (/^\d$/.test(event.key)) this.#write(this.#value + event.key);
    else if (event.key === 'Backspace') this.#write(this.#value.slice(0, -1));
  }

  #write(value: string): void {
    // A value that is too long is dropped as a whole: after 1234 a further 5 changes nothing.
    if (value.length > DIGITS) return;
    this.#value = value;
    this.#draw();
  }

  #draw(): void {
    // With "42" the first two places show 4 and 2, the third shows _ as both empty and next, and
    // the last is just empty. With four digits no place is next.
    part(this.#$lock, '.input > .digit').each((digit, place) => {
      $(digit)
        .text(this.#value[place] ?? '_')
        .toggleClass('empty', place >= this.#value.length)
        .toggleClass('next', place === this.#value.length);
    });
    this.#$delete.toggleClass('hidden', this.#value === '');
    this.#$proceed.toggleClass('hidden', this.#value.length < DIGITS);
  }

  #proceed(): void {
    // Also stops a second press, which finds the value emptied below.
    if (this.#value.length < DIGITS) return;
    const code = Number.parseInt(this.#value, 10);
    this.#value = ''; // a second press means nothing
    // The callback runs before closeAll, so it should not open an overlay of its own straight
    // away.
    this.#onCode(code);
    OverlayController.get().closeAll();
  }
}
