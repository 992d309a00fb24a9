/*
 * Shows the player's age or birthday in the settings and lets them enter a date. One number
 * carries both: 0 is unknown, 1 to 99 an age in years, anything else a birthday in seconds since
 * 1970. A new date goes into the dialog's shared data before the server has agreed, and the old
 * data is put back if it refuses.
 */
import { ConsentType } from '../../../../contract/codes/accounts.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { showAlert } from '../../../framework/dialogs/showAlert.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { part } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { handleError } from '../../../framework/util/ErrorUtils.ts';
import { band, makeView$, paragraph } from './makeView.ts';
import type { SettingsDialog } from './SettingsDialog.ts';

/** Up to here the number is an age in years. */
const HIGHEST_AGE = 99;
const EARLIEST = '1920-01-01';
/**
 * In ms and without leap days, so the 99 years that are allowed come to 36135 days.
 */
const YEAR = 365 * 86_400_000;
/** Fingers bounce: a second press within so many ms doesn't count. */
const SAVE_PAUSE = 2000;

/**
 * 14 is an age; 946684800 is the first day of 2000. Birthdays before 1970 are negative, hence the
 * second test.
 */
const isDate = (birth: number): boolean => birth > HIGHEST_AGE || birth < 0;
const toIsoDay = (time: number): string => new Date(time).toISOString().slice(0, 10);

/** How old the player is, or when they were born. */
export class AgeSettings {
  readonly #dialog: SettingsDialog;
  /**
   * Lets the first press through, whatever the clock says.
   */
  #lastSaved = -Infinity;

  constructor(dialog: SettingsDialog) {
    this.#dialog = dialog;
  }

  fill($section: ElementSet): void {
    const { b: birth } = this.#dialog.data;
    part($section, '.accountSettings-edit').on('click', () => this.#show());
    if (!birth) {
      $section.append(paragraph(2868));
    } else if (!isDate(birth)) {
      // An age of 12 is shown as 12-13.
      $section.append(paragraph(`${birth}-${birth + 1}`));
    } else {
      part($section, 'h3').text(Lumt.get(2852));
      const day = new Date(birth * 1000);
      // The text lists the months with commas between them, January first, which fits the month's
      // index from 0. Reading in UTC keeps the day from shifting with the player's time zone.
      const month = Lumt.get(2847).split(',')[day.getUTCMonth()] ?? '';
      const $date = $new('p', 'accountSettings-date').appendTo($section);
      for (const cell of [day.getUTCDate(), month, day.getUTCFullYear()]) $date.append($new('span', '', String(cell)));
    }
  }

  #show(): void {
    const { b: birth } = this.#dialog.data;
    const $view = makeView$('age', 2852, () => this.#dialog.showMain());
    const $date = $new('input', 'field').attr('type', 'date').attr('min', EARLIEST).attr('max', toIsoDay(Date.now()));
    $date.attr('placeholder', Lumt.get(2950)).attr('aria-label', Lumt.get(2852));
    // A bare age gives no day to start from, so the field stays empty then.
    if (isDate(birth)) $date.val(toIsoDay(birth * 1000));
    const $save = $new('button', 'button button-main', Lumt.get(1104)).on('click', () => this.#save($date.val()));
    $view.append($new('i', 'hoop hoop-cake')).append(paragraph(2868)).append(band(2852)).append($date).append($save);
    this.#dialog.showView($view);
  }

  #save(day: string): void {
    const now = Date.now();
    // The time is noted before the date is checked, so a press with a bad date starts the pause as
    // well.
    if (now - this.#lastSaved < SAVE_PAUSE) return;
    this.#lastSaved = now;
    // A date without a time is read as midnight UTC, in step with `toIsoDay`. For 2010-05-01 the
    // number stored below is 1272672000.
    const time = Date.parse(day);
    if (!day || Number.isNaN(time) || time > now || time < now - HIGHEST_AGE * YEAR) {
      showAlert(Lumt.get(2869));
      return;
    }
    // Kept for the refusal. The new data is a fresh object, so this one stays unchanged.
    const before = this.#dialog.data;
    this.#dialog.data = { ...before, b: time / 1000 };
    pavrin.getGlobalPage().pipeRequest(
      'account.save.birthdate',
      { b: day },
      (_handle, { lite }) => {
        ClientContext.get()
          .getClientData()
          ?.setBirth(time / 1000);
        // The new age can make the account a lite one. Both values are set before `showMain`,
        // which then leaves out the sections that such accounts don't get.
        if (lite) {
          this.#dialog.isTeskuLite = true;
          this.#dialog.data = { ...this.#dialog.data, c: ConsentType.CONSENT_WITHDRAWN };
        }
        this.#dialog.showMain();
      },
      (_handle, { errorText }) => {
        this.#dialog.data = before;
        if (errorText) handleError(errorText);
      },
    );
  }
}
