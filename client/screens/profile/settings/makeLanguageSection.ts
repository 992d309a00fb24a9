/*
 * Builds the section in which the player picks the client's language. A choice is confirmed, saved
 * on the server, kept in local storage and then followed by a reload, in that order. Declining or
 * a refusal puts the list back to the language it started with. If the account prefers another
 * language on offer, a button suggests it and takes the same path.
 */
import { AppReloadReason, Language } from '../../../../contract/codes/startUp.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { showConfirm } from '../../../framework/dialogs/showConfirm.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { reloadAppWithReason } from '../../../framework/start/reload.ts';
import { handleError } from '../../../framework/util/ErrorUtils.ts';
import { keep } from '../../../framework/util/keep.ts';
import { band, paragraph } from './makeView.ts';

/** Read by the next start, before anybody has logged in. */
const KEPT = 'languagePref';
const OFFERED: [language: Language, name: string][] = [
  [Language.EN, 'English'],
  [Language.NL, 'Nederlands'],
];

/** The language of the client on this device. */
export function makeLanguageSection$(): ElementSet {
  // A missing or unreadable entry gives NaN, which falls back to English, as 0 would.
  const preferred = Number.parseInt(localStorage.getItem(KEPT) ?? '', 10) || Language.EN;
  const $select = $new('select', 'field').attr('aria-label', Lumt.get(3426));
  for (const [language, name] of OFFERED) $select.append($new('option', '', name).attr('value', language));
  $select.val(preferred);
  const reset = () => $select.val(preferred);
  const change = () => {
    const langId = Number($select.val()) as Language;
    const save = () => {
      pavrin.getGlobalPage().pipeRequest(
        'account.save.langpref',
        { langId },
        () => {
          // Must be kept before the reload, as the next start reads it.
          keep(localStorage, KEPT, String(langId));
          reloadAppWithReason(AppReloadReason.LOGGED_IN_ELSEWHERE);
        },
        (_handle, { isCustom, errorText }) => {
          // Goes back even when the refusal has no message to show.
          reset();
          if (isCustom && errorText) handleError(errorText);
        },
      );
    };
    showConfirm(Lumt.get(3427), Lumt.get(1523), Lumt.get(1056), Lumt.get(1035), save, reset);
  };
  $select.on('change', change);

  const $section = $new('section', 'accountSettings-section')
    .append(band(1476))
    .append(paragraph(3426))
    .append($select);
  const ofAccount = ClientContext.get().getAccount().getLanguagePreference();
  // A language that isn't in the list can't be suggested, since the select has no option for it.
  if (ofAccount !== preferred && OFFERED.some(([language]) => language === ofAccount)) {
    const $use = $new('button', 'button button-quiet button-small', Lumt.get(3429)).on('click', () => {
      // Setting the value by code fires no change event, so `change` is called by hand.
      $select.val(ofAccount);
      change();
    });
    $section.append(paragraph(3428)).append($use);
  }
  return $section;
}
