import { Achievements } from '../../contract/codes/accounts.ts';
import { NotificationType } from '../../contract/codes/chat.ts';
import type { Request } from '../../contract/messages.ts';
import { accountOf } from '../accounts/accounts.ts';
import { giveOpenly } from '../accounts/purse.ts';
import { countOnce } from '../badges/badges.ts';
import { isHidden } from '../consent/withdrawn.ts';
import type { Call } from '../framework/Call.ts';
import { refusal } from '../framework/Refusal.ts';
import { hasBlocked } from '../friends/blocks.ts';
import { notify } from '../notifications/notify.ts';
import { SETTINGS } from '../realmData/feature.ts';
import { judgeWords } from '../words/words.ts';
import { keepDetails } from './pupils.ts';
import { hasReward, noteReward } from './reminders.ts';

const SAPPHIRES = 2;

/** Keeps by what others find a player. The first time it is worth something, and those of the same class hear of it. */
export function saveDetails(call: Call, details: Request<'friendfinder.save'>): void {
  const { store, player, now } = call;
  const { schoolId, schoolGrade, schoolClass } = details;
  const firstName = details.firstName.trim();
  const account = accountOf(store, player);
  const isThere =
    store.row('select 1 from schools where id = ?', schoolId) &&
    schoolGrade in SETTINGS.schoolGrades &&
    schoolClass in SETTINGS.schoolClasses;
  if (!isThere || !firstName) throw refusal();
  const stopped = judgeWords(firstName, account); // in Tesku Lite nobody saves anything
  if (stopped) throw refusal({ errorText: stopped.errorText });
  keepDetails(store, now, player, { ...details, firstName });
  countOnce(call, player, Achievements.COMPLETED_FRIENDFINDER);
  if (hasReward(store, player)) return;
  noteReward(store, player);
  giveOpenly(call, player, { sapphires: SAPPHIRES });
  const classmates = store.numbers(
    'select player from pupils where school = ? and grade = ? and class = ? and player <> ?',
    schoolId,
    schoolGrade,
    schoolClass,
    player,
  );
  for (const classmate of classmates) {
    if (hasBlocked(store, player, classmate) || isHidden(store, classmate, player)) continue;
    notify(call, { player: classmate, other: player, type: NotificationType.FRIENDFINDER_NEW_MATCH });
  }
}
