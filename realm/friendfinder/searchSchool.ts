import type { PupilRecord } from '../../contract/friendfinder.ts';
import type { Answer, Request } from '../../contract/messages.ts';
import { accountOf, accountRecord } from '../accounts/accounts.ts';
import { WITHDRAWN } from '../consent/withdrawn.ts';
import type { Call } from '../framework/Call.ts';
import { pageOf } from '../framework/page.ts';
import { blockedEitherWay } from '../friends/blocks.ts';
import { friendsOf } from '../friends/friends.ts';
import { SETTINGS } from '../realmData/feature.ts';

interface Pupil {
  player: number;
  grade: number;
  class: number;
  first_name: string;
}

/** Pupils of a school who have saved their details: those of the class first, then the rest by how near their grade is. */
export function searchSchool(
  call: Call,
  { schoolId, schoolGrade, schoolClass, ...page }: Request<'friendfinder.search2'>,
): Answer<'friendfinder.search2'> {
  const { realm, store, player } = call;
  const left = new Set([player, ...blockedEitherWay(store, player)]);
  const pupils = store
    .rows<Pupil>(
      `select player, grade, class, first_name from pupils where school = ? and player not in (${WITHDRAWN})
        order by grade = ? and class = ? desc, abs(grade - ?), grade, class, first_name, player`,
      schoolId,
      schoolGrade,
      schoolClass,
      schoolGrade,
    )
    .filter((pupil) => !left.has(pupil.player));
  const friends = new Set(friendsOf(store, player));
  const record = (pupil: Pupil): PupilRecord => ({
    account: accountRecord(realm, accountOf(store, pupil.player)),
    firstName: pupil.first_name,
    details: `${SETTINGS.schoolGrades[pupil.grade]} ${SETTINGS.schoolClasses[pupil.class]}`,
    classHit: pupil.grade === schoolGrade && pupil.class === schoolClass,
    isFriend: friends.has(pupil.player),
  });
  return {
    results: pageOf(pupils, page).map(record),
    total: pupils.length,
  };
}
