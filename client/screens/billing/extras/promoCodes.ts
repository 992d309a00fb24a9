/*
 * Builds the section in which a player types a code, sends it, and hands the answer to
 * `receivePrizes`. Enter in the field and a press on the button take the same path.
 */
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { receivePrizes } from '../receivePrizes.ts';
import type { ExtrasDialog } from './ExtrasDialog.ts';

const getPromoCodesTemplate$ = template('.section.promocodes');

/** A field for a code. It can be sent once, and then again when Extras is opened anew. */
export function makePromoCodes$(dialog: ExtrasDialog): ElementSet {
  const $section = getPromoCodesTemplate$();
  // `$send` is declared only further down, which works because this handler runs after both exist.
  const $field = part($section, '#promocode-input').on('keydown', (event) => {
    if ((event as KeyboardEvent).key === 'Enter') $send.trigger('click');
  });
  const $send = part($section, '#claimpromo').on('click', () => {
    const code = $field.val();
    $field.val('');
    for (const $part of [$field, $send]) $part.attr('disabled', '');
    pavrin.getGlobalPage().pipeRequest(
      'promocodes.findByValue',
      { code },
      (_handle, prizes) => {
        // Where the code brought nothing the dialog stays open, with field and button still
        // disabled.
        if (receivePrizes(prizes)) dialog.close();
      },
      (_handle, refusal) => tellRefusal(refusal),
    );
  });
  return $section;
}
