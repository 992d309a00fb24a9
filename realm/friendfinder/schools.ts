/*
 * Holds the list of schools and answers two questions about it: which names contain some letters,
 * and whether a name is already there. The search reads the whole table and matches in memory,
 * while the check for a known name leaves the comparison to the database.
 */
import type { School } from '../../contract/friendfinder.ts';
import type { Store } from '../store.ts';

export const schoolTables = `
  create table schools (
    id integer primary key,
    name text not null unique collate nocase
  ) strict;
  create table missing_schools ( -- as players have reported them
    id integer primary key,
    player integer not null references accounts on delete cascade,
    name text not null,
    hint text not null,
    reported integer not null
  ) strict`;

/** The realm's own players go to the first few. */
const SCHOOLS = [
  'Spool Hill School',
  'Spool Street School',
  'Spoolbridge School',
  'Needleby School',
  'Button Bay School',
  'Quilt Park School',
  'Scarf Lane School',
  'The Little Loom',
  'Velvet Valley School',
  'Woolwick School',
];

/** No list on a screen is longer. */
const MOST = 20;

export function buildSchools(store: Store): void {
  for (const name of SCHOOLS) store.insert('schools', { name });
}

const byName = (one: School, other: School): number => one.name.localeCompare(other.name);

/** Schools with these letters in their names; those that begin with them come first. */
export function findSchools(store: Store, letters: string): School[] {
  const wanted = letters.trim().toLowerCase();
  // Without this, blank input would match the whole list, because indexOf of an empty string is 0.
  if (!wanted) return [];
  const found = store
    .rows<School>('select id, name from schools')
    .map((school) => ({ school, place: school.name.toLowerCase().indexOf(wanted) }))
    .filter(({ place }) => place >= 0);
  // Only zero or not matters about the place: for "s", "Spool Hill School" (0) comes before
  // "Button Bay School", and matches further in go by name alone. Sorting has to precede the cut
  // to 20.
  return found
    .sort((one, other) => Number(one.place > 0) - Number(other.place > 0) || byName(one.school, other.school))
    .slice(0, MOST)
    .map(({ school }) => school);
}

/**
 * The column's nocase collation applies here, so " quilt park school " counts as known.
 */
export const isKnownSchool = (store: Store, name: string): boolean =>
  store.row('select 1 from schools where name = ?', name.trim()) !== undefined;
