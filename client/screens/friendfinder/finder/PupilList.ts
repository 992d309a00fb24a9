/*
 * Loads the pupils of a school in portions and turns them into rows with headings. The streaming
 * list asks for a portion, the answer becomes items, and each row is drawn when the list wants it.
 * The page enters the dialog only with the first answer. Headings are set by comparing each pupil
 * with the one before, also across portions, so the order of the answers matters. Ticks go to the
 * shared friend requests.
 */
import type { SchoolClass } from '../../../../contract/friendfinder.ts';
import { showAlert } from '../../../framework/dialogs/showAlert.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { filterHTML } from '../../../framework/dom/safeText.ts';
import { StreamingList } from '../../../framework/lists/StreamingList.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import type { FinderDialog } from './FinderDialog.ts';
import { FriendFinderDataItem } from './FriendFinderDataItem.ts';
import { FriendRequests } from './FriendRequests.ts';
import { makeFoundRow$ } from './makeFoundRow.ts';

export const getResultTemplate$ = template('.finder-result');

/** A pupil, or the heading above those who follow. */
type Row = FriendFinderDataItem | string;

/** Shows who goes to a school: those of the class, then the others, each under a heading. */
export class PupilList {
  readonly #dialog: FinderDialog;
  readonly #searched: SchoolClass;
  readonly #schoolName: string;
  readonly #$page = getResultTemplate$();
  readonly #requests: FriendRequests;
  readonly #list: StreamingList<Row>;
  /**
   * Counts records, not rows. If 20 pupils came with 2 headings, the list holds 22 items, yet the
   * next request must start at index 20.
   */
  #received = 0;
  /** Whether the last one belongs to the class. */
  #isInClass: boolean | undefined;
  #hasClassHeading = false;
  #headings = 0;

  constructor(dialog: FinderDialog, searched: SchoolClass, schoolName: string) {
    this.#dialog = dialog;
    this.#searched = searched;
    this.#schoolName = schoolName;
    this.#requests = new FriendRequests(dialog);
    this.#list = new StreamingList<Row>(part(this.#$page, '.finder-list'), {
      produce: (_from, amount, onSuccess) => {
        pavrin.getGlobalPage().pipeRequest(
          'friendfinder.search2',
          { index: this.#received, amount, ...searched },
          (_handle, { results, total }) => {
            // Still 0 only for the first answer, so later portions do not show the page anew.
            // Where `total` is 0 or absent, the number of results stands in.
            if (this.#received === 0) this.#showPage(total || results.length);
            this.#received += results.length;
            const items = results.flatMap((record) => this.#place(new FriendFinderDataItem(record)));
            // A portion smaller than what was asked for is the last: 13 of 20 ends the list, while
            // a full 20 leads to one more request.
            onSuccess(items, results.length < amount);
          },
          (_handle, refusal) => {
            // Ends the list, so that it does not wait for more after a refusal.
            onSuccess([], true);
            tellRefusal(refusal);
          },
        );
      },
      decorate: (row) => (typeof row === 'string' ? $new('h3', 'finder-band', row) : this.#decorate(row)),
    });
    dialog.onClose(() => this.#list.destroy());
  }

  /** Without anybody the school stands there alone. */
  #showPage(total: number): void {
    const found = Lumt.get(3051).replace('$COUNT$', String(total));
    const summary = total > 0 ? `${filterHTML(this.#schoolName)}<br>${found}` : Lumt.get(3058);
    part(this.#$page, '.finder-summary').html(summary);
    this.#$page.toggleClass('isEmpty', total === 0);
    this.#dialog.show(this.#$page);
  }

  /** A pupil, under a new heading where the class ends or begins. */
  #place(pupil: FriendFinderDataItem) {
    // Pupils are keyed by account id, headings by "heading0", "heading1" and so on, so the two
    // cannot clash.
    const item = StreamingList.makeListItem<Row, unknown>(pupil.getSlistId(), pupil);
    // At first this is undefined, which equals neither true nor false, so the first pupil gets a
    // heading in any case.
    if (pupil.isClassHit() === this.#isInClass) return [item];
    // Must be set before the heading is written, as `#writeHeading` reads it.
    this.#isInClass = pupil.isClassHit();
    return [StreamingList.makeListItem<Row, unknown>(`heading${this.#headings++}`, this.#writeHeading()), item];
  }

  #writeHeading(): string {
    if (this.#isInClass) {
      this.#hasClassHeading = true;
      const { schoolGrade, schoolClass } = this.#searched;
      // The school is left out here, and with it the first comma of the text.
      return Lumt.get(1449)
        .replace('$GRADE$', String(schoolGrade))
        .replace('$CLASS$', () => RealmUtil.get().getSchoolClasses()[schoolClass] ?? '')
        .replace('$SCHOOL$', '')
        .replace(',', '');
    }
    // The wording for the others makes sense only below a class heading. Without one, the school's
    // name is enough.
    return this.#hasClassHeading ? Lumt.get(1446).replace('$SCHOOL$', () => this.#schoolName) : this.#schoolName;
  }

  #decorate(pupil: FriendFinderDataItem): ElementSet {
    const about = [pupil.getFirstName(), pupil.getClassName()].filter(Boolean); // nothing at a school of others
    const $about = $new('span', 'finder-about', about.join(', '));
    const id = pupil.getSlistId();
    if (!pupil.isFriend()) {
      // The sign tells the two kinds apart in the request: account 57 is sent as 57 from the class
      // searched for, as -57 from the rest of the school.
      return makeFoundRow$(this.#dialog, pupil.getAccount(), $about, () =>
        this.#requests.toggle(pupil.isClassHit() ? id : -id),
      );
    }
    // A friend cannot be asked again: the press explains that, and false keeps the row unticked.
    const $row = makeFoundRow$(this.#dialog, pupil.getAccount(), $about, () => {
      showAlert(Lumt.get(1456), Lumt.get(1436), Lumt.get(1056));
      return false;
    });
    const $mark = $new('i', 'icon icon-pals').attr('role', 'img').attr('aria-label', Lumt.get(1436));
    // The mark goes in before the box is removed, because afterwards there would be no place to
    // put it after.
    part($row, '.choice').after($mark).remove();
    return $row;
  }
}
