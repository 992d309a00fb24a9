import type { PupilRecord } from '../../contract/friendfinder.ts';
import type { Answer, Request } from '../../contract/messages.ts';
import { accountOf, accountRecord } from '../accounts/accounts.ts';
import type { Call } from '../framework/Call.ts';
import { pageOf } from '../framework/page.ts';
import { refusal } from '../framework/Refusal.ts';
import { blockedEitherWay } from '../friends/blocks.ts';
import { friendsOf } from '../friends/friends.ts';
import { SETTINGS } from '../realmData/feature.ts';
import { detailsOf } from './pupils.ts';

interface Pupil {
  player: number;
  name: string;
  grade: number;
  class: number;
  first_name: string;
}

/**
 * Who has said that they go to this school, and isn't in Tesku Lite. Those who go there, too, read first names and classes:
 * first comes the class that was asked for, then the rest by how near their grade is. For everybody else nothing but name
 * and figure tells one pupil from the next.
 */
export function searchSchool(
  call: Call,
  { schoolId, schoolGrade, schoolClass, ...page }: Request<'friendfinder.search2'>,
): Answer<'friendfinder.search2'> {
  const { realm, store, player } = call;
  if (realm.hasInterests) throw refusal();
  const left = new Set([player, ...blockedEitherWay(store, player)]);
  const pupils = store
    .rows<Pupil>(
      `select player, name, grade, class, first_name from pupils join accounts on id = player
        where school = ? and not lite
        order by grade = ? and class = ? desc, abs(grade - ?), grade, class, first_name, player`,
      schoolId,
      schoolGrade,
      schoolClass,
      schoolGrade,
    )
    .filter((pupil) => !left.has(pupil.player));
  const isFromThere = !accountOf(store, player).lite && detailsOf(store, player)?.schoolId === schoolId;
  if (!isFromThere) pupils.sort((one, other) => one.name.localeCompare(other.name));
  const friends = new Set(friendsOf(store, player));
  const record = (pupil: Pupil): PupilRecord => ({
    account: accountRecord(realm, accountOf(store, pupil.player)),
    firstName: isFromThere ? pupil.first_name : '',
    details: isFromThere ? `${SETTINGS.schoolGrades[pupil.grade]} ${SETTINGS.schoolClasses[pupil.class]}` : '',
    classHit: isFromThere && pupil.grade === schoolGrade && pupil.class === schoolClass,
    isFriend: friends.has(pupil.player),
  });
  return {
    results: pageOf(pupils, page).map(record),
    total: pupils.length,
  };
}
