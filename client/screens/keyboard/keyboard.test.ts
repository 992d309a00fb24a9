/*
 * Tests how typed smileys are replaced, which emoji the tabs offer, and the keyboard as a whole,
 * driven by clicks on its template and writing into an input element. The keyboard is a singleton
 * that keeps its state from one test to the next, so the first test closes it before the second
 * opens it. Delays and slides pass by moving the fake clock on.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { DimmingMode } from '../../../contract/codes/interface.ts';
import { $, $new } from '../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { useTemplates } from '../../framework/testing/useTemplates.ts';
import { logIn } from '../../testing/logIn.ts';
import { EmojiField } from './EmojiField.ts';
import { Emojis } from './Emojis.ts';
import { SmileyKeyboardController } from './SmileyKeyboardController.ts';
import templates from './SmileyKeyboard.overlayTemplate.fjor?raw';

describe('smileys', () => {
  // Matches are sought from left to right, without regard to word borders. In `:(L)` the `:(`
  // begins first and wins, which leaves `L)`; `18-Oct` contains `8-O`, and `<30` contains `<3`. A
  // curly apostrophe, a small d and `:\` without its dash stay as typed.
  it.each([
    ['', ''],
    [':-) :D <3', '😃 😃 \u2764'],
    [':(L)', '😠L)'],
    ['=8-o 8-O', '😨 😨'],
    [':d (l)(L) :P:O:S+O(', ':d \u2764\u2764 😋😨😳😷'],
    ['18-Oct <30 x:p', '1😨ct \u27640 x😋'],
    [':\u2019( :\\ :-\\', ':\u2019( :\\ 😒'],
    ['😃 https://tesku.example/', '😃 https://tesku.example/'],
  ])('%j becomes %j', (typed, shown) => {
    expect(Emojis.get().replaceSmileysWithEmoticons(typed)).toBe(shown);
  });

  it('can all be picked on the keyboard too, among 636 different emoji', () => {
    const all = ([1, 2, 3, 4, 5] as const).flatMap((tab) => {
      const icons = Emojis.get().getTab(tab).find('.emojiIcon').elements;
      return icons.map((icon) => icon.textContent);
    });
    // The set drops duplicates, also those between two tabs, so equal numbers mean that no emoji
    // stands there twice.
    expect([all.length, new Set(all).size]).toEqual([636, 636]);
    // One form for each line of the table but `:D`, which gives the same emoji as `:)`.
    const typed = [':)', ':(', ';)', ':p', ':-\\', ":'(", ':o', ':@', ':s', ':$', ':|', '+o(', '<3'];
    expect(all).toEqual(expect.arrayContaining(typed.map((one) => Emojis.get().replaceSmileysWithEmoticons(one))));
  });
});

describe('the emoji keyboard', () => {
  let field: HTMLInputElement;
  let keyboard: SmileyKeyboardController;

  beforeEach(async () => {
    await logIn();
    useTemplates(templates);
    $('#frame').append($new('input').attr('type', 'text'));
    field = $('#frame input').get() as HTMLInputElement;
    keyboard = SmileyKeyboardController.get();
  });

  // Finds the keyboard through the document, so it works only while the overlay is there.
  const press = (part: string, at = 0) => $('.smileyKeyboard').find(part).eq(at).trigger('click');
  // Presses twice to show that a double press does no harm. The 2000 ms cover the delay of 400 ms
  // and the slide.
  const close = () => {
    press('.smileyKeyboard-menu-closeBtn');
    press('.smileyKeyboard-menu-closeBtn');
    vi.advanceTimersByTime(2000);
  };
  const backspace = () => press('.smileyKeyboard-menu-backspaceBtn');

  it('writes at the caret, and takes one whole emoji back at a time', () => {
    const onChange = vi.fn();
    field.value = 'ab';
    field.setSelectionRange(1, 1);
    keyboard.open(new EmojiField(field, onChange));
    press('.emojiIcon', 3);
    press('.smileyKeyboard-menu-spaceBtn');
    // The emoji takes two UTF-16 units, so the caret goes from 1 to 3, and with the space to 4.
    // `onChange` has run once for each press.
    expect([field.value, field.selectionStart, onChange.mock.calls.length]).toEqual(['a😂 b', 4, 2]);
    backspace();
    backspace();
    expect(field.value).toBe('ab');
    expect($('.smileyKeyboard-menu-backspaceBtn').hasClass('hidden')).toBe(false);
    backspace();
    // The caret is at 0 now: the `b` behind it cannot be taken, so the button hides.
    expect([field.value, $('.smileyKeyboard-menu-backspaceBtn').hasClass('hidden')]).toEqual(['b', true]);

    field.value = 'abcdef';
    field.setSelectionRange(3, 5);
    backspace();
    // The selected `de` goes together with the `c` before it: positions 2 to 5 are cut out, and
    // the caret stays at 2.
    expect([field.value, field.selectionStart]).toEqual(['abf', 2]);
    close();
  });

  it('stays with the field that has opened it, and tells whoever lies below when it comes and goes', () => {
    const [onSmileyKeyboardOpen, onSmileyKeyboardClose, onClose, onMoved] = [vi.fn(), vi.fn(), vi.fn(), vi.fn()];
    const below = { onSmileyKeyboardOpen, onSmileyKeyboardClose, onClose };
    OverlayController.get().openOverlay($new('div'), DimmingMode.ALL, below);
    keyboard.subscribeToOpenEvent(onMoved);
    keyboard.subscribeToCloseEvent(onMoved);
    const other = { insertSmiley: vi.fn(), backspace: vi.fn(), canBackspaceChar: () => true };

    keyboard.open(new EmojiField(field, vi.fn()));
    // Has no effect, as the keyboard is taken: the emoji below lands in the field, and `other`
    // gets none.
    keyboard.open(other);
    press('.smileyKeyboard-menu-tabs-nature');
    press('.emojiIcon');
    expect([field.value, other.insertSmiley.mock.calls.length]).toEqual(['🐶', 0]);
    expect([onSmileyKeyboardOpen.mock.calls.length, onSmileyKeyboardClose.mock.calls.length]).toEqual([1, 0]);

    close();
    expect($('.smileyKeyboard')).toHaveLength(0);
    // The double press has closed the keyboard alone; the overlay below it is still open.
    expect([onSmileyKeyboardClose.mock.calls.length, onClose.mock.calls.length]).toEqual([1, 0]);
    expect(onMoved).toHaveBeenCalledTimes(2);

    keyboard.open(other);
    press('.emojiIcon', 1);
    expect(other.insertSmiley).toHaveBeenCalledExactlyOnceWith('🐽'); // the tab is still the same
  });
});
