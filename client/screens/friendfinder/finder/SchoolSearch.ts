import type { School } from '../../../../contract/friendfinder.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { startTimeout, stopTimer, type Timer } from '../../../framework/pages/timers.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';

/** The search begins when nobody has typed for so long, in ms. */
const PAUSE = 300;

/** Finds schools while somebody types, and shows them below the field. */
export class SchoolSearch {
  readonly #$field: ElementSet;
  readonly #$found: ElementSet;
  readonly #onPick: (school: School) => void;
  /** Hears whether schools hang over what stands below the field. */
  readonly #onShown: (isShown: boolean) => void;
  #searched = '';
  #timer: Timer | undefined;

  constructor(
    $field: ElementSet,
    $found: ElementSet,
    onPick: (school: School) => void,
    onShown: (isShown: boolean) => void,
  ) {
    this.#$field = $field;
    this.#$found = $found;
    this.#onPick = onPick;
    this.#onShown = onShown;
  }

  /** Somebody has typed, perhaps. */
  note(): void {
    if (this.#$field.val() === this.#searched) return;
    stopTimer(this.#timer);
    this.#timer = startTimeout(
      () => {
        if (this.#$field.val() !== this.#searched) this.#search(this.#$field.val());
      },
      PAUSE,
      pavrin.getGlobalPage(),
    );
  }

  /** The field was filled without a search. */
  end(): void {
    this.stop();
    this.#clear();
  }

  stop(): void {
    stopTimer(this.#timer);
  }

  #search(text: string): void {
    this.#searched = text;
    this.#clear();
    if (!text) return;
    pavrin.getGlobalPage().pipeRequest('friendfinder.find.schools', { searchString: text }, (_handle, answer) => {
      if (answer.searchString === this.#searched && this.#$field.isInDom()) this.#show(answer.schools);
    });
  }

  #clear(): void {
    this.#$found.empty().attr('hidden', '');
    this.#onShown(false);
  }

  #show(schools: readonly School[]): void {
    this.#$found.empty();
    for (const school of schools) this.#$found.append(this.#makeRow(school));
    if (schools.length === 0) this.#$found.append($new('p', 'finder-match', Lumt.get(1414)));
    this.#$found.attr('hidden', null).get()?.scrollTo(0, 0);
    this.#onShown(true);
  }

  #makeRow(school: School): ElementSet {
    const canPick = school.id > 0;
    const $row = $new(canPick ? 'button' : 'p', 'finder-match');
    if (canPick) $row.on('click', () => this.#onPick(school));
    return highlight($row, school.name, this.#searched);
  }
}

/** Writes a name with the letters in bold that were searched for. */
export function highlight($row: ElementSet, name: string, searched: string): ElementSet {
  const start = name.toLowerCase().indexOf(searched.toLowerCase());
  if (start < 0) return $row.text(name);
  const end = start + searched.length;
  $row.get()?.append(name.slice(0, start), $new('b', '', name.slice(start, end)).get() ?? '', name.slice(end));
  return $row;
}
