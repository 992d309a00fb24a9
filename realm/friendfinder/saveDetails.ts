/*
 * Checks the school details a player sends, stores them, and on the first save pays a reward and
 * notifies the classmates. The checks come before the details are written, and a failed one
 * throws, so refused details never replace the old ones. The reward flag kept with the reminders
 * parts the first save from later ones, which end once the details are stored and counted.
 */
import { Achievements } from '../../contract/codes/accounts.ts';
import { NotificationType } from '../../contract/codes/chat.ts';
import type { Request } from '../../contract/messages.ts';
import { accountOf } from '../accounts/accounts.ts';
import { giveOpenly } from '../accounts/purse.ts';
import { countOnce } from '../badges/badges.ts';
import { Allowance } from '../framework/Allowance.ts';
import type { Call } from '../framework/Call.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import { hasBlocked } from '../friends/blocks.ts';
import { notify } from '../notifications/notify.ts';
import { SETTINGS } from '../realmData/feature.ts';
import { judgeWords } from '../words/words.ts';
import { detailsOf, keepDetails } from './pupils.ts';
import { hasReward, noteReward } from './reminders.ts';

const SAPPHIRES = 2;

/** Whoever goes to a school reads who else does: nobody goes from one to the next to read them all. */
const schools = new Allowance('schools', 3, 30 * 86_400);

/** Keeps by what others find a player. The first time it is worth something, and those of the same class hear of it. */
export function saveDetails(call: Call, details: Request<'friendfinder.save'>): void {
  const { realm, store, player, now } = call;
  const { schoolId, schoolGrade, schoolClass } = details;
  const firstName = details.firstName.trim();
  const account = accountOf(store, player);
  if (account.lite) throw refusal({ errorText: text(2926) });
  const isThere =
    store.row('select 1 from schools where id = ?', schoolId) &&
    schoolGrade in SETTINGS.schoolGrades &&
    schoolClass in SETTINGS.schoolClasses;
  if (realm.hasInterests || !isThere || !firstName) throw refusal();
  const stopped = judgeWords(firstName, account);
  if (stopped) throw refusal({ errorText: stopped.errorText });
  // Must run before keepDetails, which overwrites the row compared here. A new grade, class or
  // name at the same school uses up nothing, while a player without a row yields undefined and so
  // spends one use on the first school.
  if (detailsOf(store, player)?.schoolId !== schoolId) {
    if (schools.isUsedUp(call, player)) throw refusal({ errorText: text(6908) });
    schools.use(call, player);
  }
  keepDetails(store, now, player, { ...details, firstName });
  countOnce(call, player, Achievements.COMPLETED_FRIENDFINDER);
  // The flag lies outside the pupils table, so deleting the details and saving them again brings
  // neither sapphires nor another round of notices.
  if (hasReward(store, player)) return;
  noteReward(store, player);
  giveOpenly(call, player, { sapphires: SAPPHIRES });
  // Only an exact match of school, grade and class counts. The player's own row is already stored
  // by now and has to be left out.
  const classmates = store.numbers(
    `select player from pupils join accounts on id = player
      where school = ? and grade = ? and class = ? and player <> ? and not lite`,
    schoolId,
    schoolGrade,
    schoolClass,
    player,
  );
  for (const classmate of classmates) {
    if (!hasBlocked(store, player, classmate))
      notify(call, { player: classmate, other: player, type: NotificationType.FRIENDFINDER_NEW_MATCH });
  }
}
