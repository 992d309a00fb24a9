/*
 * Holds what a player enters about their school and tells its owner about changes through
 * `onChange`. The text of the school field and the school's id are kept apart: picking a found
 * school sets both, typing resets the id to 0, and only an id above 0 makes the form complete.
 * While found schools are shown, the two lists below are covered. The owner fills the form, reads
 * it through the getters and calls `stop` when done, so that no search or timer lingers.
 */
import type { School, SchoolClass, SchoolDetails } from '../../../../contract/friendfinder.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { part } from '../../../framework/pages/template.ts';
import { startTimeout, stopTimer, type Timer } from '../../../framework/pages/timers.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import { SchoolSearch } from './SchoolSearch.ts';

/** Value of a list in which nothing is chosen. */
const NONE = '-2';
/** Then the lists below the schools take taps again, in ms: the one that picks a school must not open them. */
const LISTS_WAIT = 500;

/** A figure alone says little: "5" becomes "Grade 5". */
function gradeText(grade: string): string {
  const words = Lumt.get(1426);
  // Only texts that begin with a digit are wrapped; others stay as they are, as do all where the
  // realm has no such wording.
  return /^\d/.test(grade) && words ? words.replaceAll('$GRADE$', () => grade) : grade;
}

/** Fields for a school, a class and a first name. A school counts once it was picked from those that were found. */
export class SchoolForm {
  readonly #$school: ElementSet;
  readonly #$grade: ElementSet;
  readonly #$class: ElementSet;
  readonly #$name: ElementSet;
  readonly #search: SchoolSearch;
  readonly #onChange: () => void;
  /**
   * 0 means that no school has been picked, whatever the text field says.
   */
  #schoolId = 0;
  #asksName = true;
  #waiting: Timer | undefined;

  constructor($form: ElementSet, onChange: () => void) {
    this.#onChange = onChange;
    this.#$school = part($form, '.finder-school');
    this.#$grade = part($form, '.finder-grade');
    this.#$class = part($form, '.finder-letter');
    this.#$name = part($form, '.finder-name');
    const realm = RealmUtil.get();
    fillList(this.#$grade, Lumt.get(1400), realm.getSchoolGrades(), gradeText);
    fillList(this.#$class, Lumt.get(1402), realm.getSchoolClasses());
    const isLocked = (isShown: boolean) => this.#lockLists(isShown);
    this.#search = new SchoolSearch(
      this.#$school,
      part($form, '.finder-schools'),
      (school) => this.#pick(school),
      isLocked,
    );
    this.#$school.on('input keyup', () => {
      // Typed text no longer stands for the school picked before, so its id must not be sent along
      // with it.
      this.#schoolId = 0;
      this.#search.note();
      onChange();
    });
    this.#$name.on('input', onChange);
    for (const $list of [this.#$grade, this.#$class]) {
      $list.on('change', (_event, list) => {
        list.blur();
        onChange();
      });
    }
  }

  /** Without details the form is empty. */
  fill(details?: SchoolDetails): void {
    // Values set by code raise no input events, and `onChange` is not called here, so whoever
    // fills the form must bring its own buttons up to date.
    this.#schoolId = details?.schoolId ?? 0;
    this.#$school.val(details?.schoolName ?? '');
    this.#$grade.val(details?.schoolGrade ?? NONE);
    this.#$class.val(details?.schoolClass ?? NONE);
    this.#$name.val(details?.firstName ?? '');
    this.#search.end();
  }

  /** Whoever only searches needs no name, and is asked in other words. */
  askForName(asksName: boolean): void {
    this.#asksName = asksName;
    this.#$name.attr('hidden', asksName ? null : '');
    // Otherwise a hidden name would still count in `isEmpty`.
    if (!asksName) this.#$name.val('');
    const words = Lumt.get(asksName ? 1398 : 1455);
    this.#$school.attr('placeholder', words).attr('aria-label', words);
  }

  isEmpty(): boolean {
    // Field values are strings, hence the comparison with "-2" here and with the number -2 in
    // `isComplete`.
    const chosen = [this.#$grade.val(), this.#$class.val()].some((value) => value !== NONE);
    return !chosen && !this.#$school.val() && !this.#$name.val();
  }

  isComplete(): boolean {
    const { schoolId, schoolGrade, schoolClass } = this.getClass();
    const isNamed = !this.#asksName || this.#$name.val().trim() !== '';
    // Grade and class may be 0, but not -2. A picked school with id 812, grade 5 and class -2 is
    // incomplete, as is any typed name with id 0.
    return isNamed && this.#$school.val() !== '' && schoolId > 0 && schoolGrade !== -2 && schoolClass !== -2;
  }

  getClass(): SchoolClass {
    return {
      schoolId: this.#schoolId,
      schoolGrade: Number(this.#$grade.val()),
      schoolClass: Number(this.#$class.val()),
    };
  }

  getSchoolName(): string {
    return this.#$school.val();
  }

  getFirstName(): string {
    return this.#$name.val().trim();
  }

  /** Whether this is what was saved. */
  isStill(details: SchoolDetails | undefined): boolean {
    // Without saved details the first comparison is undefined against a number, so the result is
    // false. The school's name is not compared, since the id stands for it.
    const now = this.getClass();
    return (
      details?.schoolId === now.schoolId &&
      details.schoolGrade === now.schoolGrade &&
      details.schoolClass === now.schoolClass &&
      details.firstName === this.getFirstName()
    );
  }

  stop(): void {
    this.#search.stop();
    stopTimer(this.#waiting);
  }

  #pick({ id, name }: School): void {
    this.#$school.val(name);
    this.#schoolId = id;
    this.#search.end();
    // Setting the field by code fires no input event, so the change is reported by hand.
    this.#onChange();
  }

  #lockLists(isLocked: boolean): void {
    // An unlocking still under way is called off first. If the schools vanish at 0 ms and return
    // at 300, the old timer would otherwise uncover the lists at 500, beneath the schools on show.
    stopTimer(this.#waiting);
    const lock = (on: boolean) => {
      for (const $list of [this.#$grade, this.#$class]) $list.toggleClass('isCovered', on);
    };
    // Covering works at once, uncovering only after the wait.
    if (isLocked) lock(true);
    else this.#waiting = startTimeout(() => lock(false), LISTS_WAIT, pavrin.getGlobalPage());
  }
}

function fillList(
  $list: ElementSet,
  none: string,
  values: Record<string, string>,
  say = (value: string) => value,
): void {
  // Comes first, so that a new list starts with nothing chosen.
  $list.append($new('option', '', none).attr('value', NONE));
  // Sorted as numbers, since as text "10" would come before "9".
  const ids = Object.keys(values).sort((one, other) => Number(one) - Number(other));
  for (const id of ids) $list.append($new('option', '', say(values[id] ?? '')).attr('value', id));
}
