import type { Turn } from '../framework/Turn.ts';
import { happens } from '../players/chance.ts';
import type { Store } from '../store.ts';

export const shownColumn = 'alter table pictures add column is_shown integer not null default 0'; // or was, somewhere

/** On average so many seconds pass before what nobody shows any more is cleared away. */
const PATIENCE = 60;

const places: string[] = [];

/**
 * Every feature whose things show pictures of players says how to find them all, once, where it is defined. A picture
 * that stands in none of these places is seen by nobody but its owner, and one that has stood there is then deleted.
 */
export function addPicturePlaces(...queries: string[]): void {
  places.push(...queries);
}

/** The number of the picture behind a look, in SQL; `look` is a column with JSON text, or an expression. */
export const behindLook = (look: string): string => `iif(json_valid(${look}), json_extract(${look}, '$.bgId'), null)`;

const inPlaces = (): string =>
  `in (select cast(picture as integer) from (${places.map((sql) => `select * from (${sql})`).join(' union all ')})
    where picture is not null)`;

/** Finds out which pictures somebody has shown by now. */
export function noteShown(store: Store): void {
  store.run(`update pictures set is_shown = 1 where is_shown = 0 and id ${inPlaces()}`);
}

/** A picture goes with the last thing that has shown it. */
export function clearPictures(store: Store): void {
  noteShown(store);
  store.run(`delete from pictures where is_shown = 1 and is_of_staff = 0 and not id ${inPlaces()}`);
}

export function clearPicturesSometimes({ store }: Turn): void {
  if (happens(PATIENCE)) clearPictures(store);
}
