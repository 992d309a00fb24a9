import type { SchoolClass, SchoolDetails } from '../../contract/friendfinder.ts';
import type { Store } from '../store.ts';

/** Only who has a row here is found. */
export const pupilTable = `
  create table pupils (
    player integer primary key references accounts on delete cascade,
    school integer not null references schools on delete cascade,
    grade integer not null,
    class integer not null,
    first_name text not null,
    confirmed integer not null -- when the player last said that all this is right
  ) strict;
  create index pupils_of_schools on pupils (school)`;

/** What a player has saved. */
export const detailsOf = (store: Store, player: number): SchoolDetails | undefined =>
  store.row<SchoolDetails>(
    `select name as schoolName, school as schoolId, class as schoolClass, grade as schoolGrade, first_name as firstName
      from pupils join schools on schools.id = school where player = ?`,
    player,
  );

export function keepDetails(
  store: Store,
  now: number,
  player: number,
  { schoolId, schoolGrade, schoolClass, firstName }: SchoolClass & { firstName: string },
): void {
  store.run(
    'insert or replace into pupils values (?, ?, ?, ?, ?, ?)',
    player,
    schoolId,
    schoolGrade,
    schoolClass,
    firstName,
    now,
  );
}

export function forgetDetails(store: Store, player: number): void {
  store.run('delete from pupils where player = ?', player);
}

/** A school year begins in the middle of August. */
function schoolYearOf(time: number): number {
  const date = new Date(time * 1000);
  const hasBegun = date.getMonth() > 7 || (date.getMonth() === 7 && date.getDate() >= 15);
  return date.getFullYear() - (hasBegun ? 0 : 1);
}

/** Whether a school year has begun since the player last said that the details are right. */
export function isOutdated(store: Store, player: number, now: number): boolean {
  const row = store.row<{ confirmed: number }>('select confirmed from pupils where player = ?', player);
  return row !== undefined && schoolYearOf(row.confirmed) < schoolYearOf(now);
}
