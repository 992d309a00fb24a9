/*
 * Draws the row of marks for watched films and keeps it up to date. The constructor makes the
 * marks from the present count, ties the button to a FilmVisit and calls show(), which can be
 * called again whenever the count in Extras has changed.
 */
import { FILMS_NEEDED } from '../../../../contract/billing.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { part } from '../../../framework/pages/template.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { Extras } from '../Extras.ts';
import type { ExtrasDialog } from './ExtrasDialog.ts';
import { FilmVisit } from './FilmVisit.ts';

/** Ten places for buttons: each film that was watched to its end sews one on. */
export class FilmMarks {
  readonly #extras: Extras;
  readonly #$marks: ElementSet;
  readonly #$button: ElementSet;

  constructor($films: ElementSet, extras: Extras, dialog: ExtrasDialog) {
    this.#extras = extras;
    this.#$marks = part($films, '.billing-marks');
    for (let mark = 1; mark <= FILMS_NEEDED; mark++) {
      // With a count of 3, marks 1 to 3 are watched; without a count none is.
      const isWatched = mark <= (extras.getFilms() ?? 0);
      this.#$marks.append($new('i', 'video-view').toggleClass('unwatched', !isWatched));
    }
    this.#$button = part($films, '.video');
    const visit = new FilmVisit(extras, dialog, this.#$button);
    this.#$button.on('click', () => visit._attemptVideoView(false));
    this.show();
  }

  /** Those that are new hop. */
  show(): void {
    const films = this.#extras.getFilms() ?? 0;
    for (const [place, mark] of [...this.#$marks.children()].entries()) {
      // Places start at 0, so when the count goes from 3 to 4 only place 3 changes. Marks made as
      // watched lack the class and don't hop.
      if (place < films && mark.classList.contains('unwatched')) mark.className = 'video-view sewnOn';
    }
    this.#$marks.attr('aria-label', `${Lumt.get(3280)}: ${films} / ${FILMS_NEEDED}`);
    if (this.#extras.isItemFree()) this.#$button.remove();
  }
}
