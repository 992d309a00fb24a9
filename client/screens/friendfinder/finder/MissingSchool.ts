/*
 * Asks for the name of a school and a hint, sends them, and changes to a page of thanks in the
 * same dialog. The thanks do not wait for the answer: success adds nothing, and only a refusal
 * speaks up afterwards.
 */
import { showAlertUsingSimpleTextOverlay } from '../../../framework/dialogs/showConfirm.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { filterHTML } from '../../../framework/dom/safeText.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import type { FinderDialog } from './FinderDialog.ts';

const getReportTemplate$ = template('.finder-report');
const getThanksTemplate$ = template('.finder-thanks');

/** Lets a player report a school that the search doesn't know. `onBack` shows the page from which they came. */
export function reportMissingSchool(dialog: FinderDialog, onBack: () => void): void {
  const $page = getReportTemplate$();
  const $name = part($page, '.finder-missingName');
  part($page, '.back-disc').on('click', onBack);
  part($page, '.finder-send').on('click', () => {
    // A name of blanks alone counts as none: the error shows at the field, nothing is sent and the
    // page stays.
    const schoolname = $name.val().trim();
    if (!schoolname) {
      dialog.showInputError($name, Lumt.get(3109));
      return;
    }
    pavrin.getGlobalPage().pipeRequest(
      'friendfinder.feedback',
      { schoolname, otherinfo: part($page, '.finder-hint').val() },
      () => undefined,
      (_handle, refusal) => {
        // A school that exists already gets its own message, which is handed `onBack` as the way
        // back to the earlier page; other refusals are told in the usual way.
        if (refusal.exists) showAlertUsingSimpleTextOverlay(3133, 3134, 1056, onBack);
        else tellRefusal(refusal);
      },
    );
    dialog.show(
      makeThanks$(() => dialog.close()),
      true,
    );
  });
  dialog.show($page, true);
}

function makeThanks$(onDone: () => void): ElementSet {
  const $page = getThanksTemplate$();
  const address = `<b>${filterHTML(RealmUtil.get().getSupportEmail())}</b>`;
  // The address is escaped above since this is set as HTML, and the function keeps `replace` from
  // reading "$" signs in it.
  part($page, '.finder-words').html(Lumt.get(3111).replace('$SUPPORT_EMAIL$', () => address));
  part($page, '.finder-done').on('click', onDone);
  return $page;
}
