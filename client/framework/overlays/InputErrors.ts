import { $, $new, type Elements, type ElementSet } from '../dom/ElementSet.ts';
import { plainText } from '../dom/plainText.ts';
import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { LayoutTarget } from '../environment/LayoutTarget.ts';
import { startTimeout } from '../pages/timers.ts';

const TEXT_FIELDS = 'input:not([type]), input[type="text"], input[type="password"], input[type="email"]';
const CHECKBOXES = 'input.checkboxOld';
/** By then the soft keyboard is there. */
const KEYBOARD_OPENS = 100;

/** Texts may hold markup for line breaks and bold words. The breaks stay. */
const wordsOf = (message: string): string => plainText(message.replace(/<br\s*\/?>/gi, '\n'));

/** Red bubbles at the fields of a dialog, one at a time. They hold for whatever fields come into it later. */
export class InputErrors {
  readonly #$page: ElementSet;

  constructor($page: ElementSet) {
    this.#$page = $page;
    $page.on('input', TEXT_FIELDS, (_event, field) => clear($(field)));
    $page.on('focusin', TEXT_FIELDS, (_event, field) => showAboveKeyboard(field));
  }

  /** Says at a field what is wrong with it, and puts the focus there. */
  show(field: Elements, message: string): void {
    const $fields = this.#$page.find(`${TEXT_FIELDS}, ${CHECKBOXES}`);
    const $field = $(field).eq(0);
    const input = $field.get();
    if (!input || !$fields.elements.includes(input)) return;
    clear($fields);
    if (!$field.parent().hasClass('inputwrapper')) {
      const $wrapper = $new('div', 'inputwrapper');
      $field.before($wrapper);
      $wrapper.append($field);
    }
    const $bubble = $new('p', 'errorwrapper field-error', wordsOf(message)).attr('role', 'alert');
    $field.before($bubble.toggleClass('checkboxerror', $field.is(CHECKBOXES))).attr('aria-invalid', 'true');
    input.focus();
  }
}

/** A mark without a bubble was set by somebody else, who also takes it away. */
function clear($fields: ElementSet): void {
  $fields.each((field) => {
    const $bubble = $(field).parent().children('.errorwrapper');
    if ($bubble.length === 0) return;
    $bubble.remove();
    field.removeAttribute('aria-invalid');
  });
}

/** iOS does this by itself. */
function showAboveKeyboard(field: HTMLElement): void {
  if (!LayoutTarget.w320.isActive() || BrowserSupport.get().isIos()) return;
  startTimeout(() => field.scrollIntoView({ block: 'nearest', behavior: 'smooth' }), KEYBOARD_OPENS);
}
