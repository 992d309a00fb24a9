/*
 * Gives accounts and rooms that exist at the start their first badges. Both steps go through
 * keepCount, which tells nobody, and date the badges before now.
 */
import { Achievements } from '../../contract/codes/accounts.ts';
import type { AccountRow } from '../accounts/accounts.ts';
import { friendsOf } from '../friends/friends.ts';
import type { Store } from '../store.ts';
import { keepCount } from './badges.ts';

const DAY = 86_400;
const PILUS_A_LEVEL = 6;
const KNOWS_THE_RULES = 5;

/** Who lives here from the beginning has earned badges on the way to their level. */
export function handOutFirst(store: Store, now: number): void {
  const players = store.rows<AccountRow>('select * from accounts where is_own = 1');
  for (const { id, level } of players) {
    // One day back for each level: at level 5, the friend badge is five days old and the rules
    // badge four.
    const began = now - level * DAY;
    if (friendsOf(store, id).length > 0) keepCount(store, began, id, Achievements.ADDED_A_FRIEND, 1);
    if (level >= KNOWS_THE_RULES) keepCount(store, began + DAY, id, Achievements.READ_THE_RULES, 1);
    // Level 3 counts 18, dated yesterday. Dates run from oldest to latest, as GOT_BADGES takes the
    // date of its last new grade.
    if (level > 1) keepCount(store, now - DAY, id, Achievements.SENT_PILUS, level * PILUS_A_LEVEL);
  }
}

/** And for their rooms. */
export function countFurniture(store: Store, now: number): void {
  const furnished = store.rows<{ owner: number; things: number }>(
    `select owner, (select count(*) from room_things where owner = rooms.owner) as things from rooms
      where data is not null`,
  );
  for (const { owner, things } of furnished) {
    keepCount(store, now - DAY, owner, Achievements.SAVED_ROOM, 1);
    keepCount(store, now - DAY, owner, Achievements.ROOM_ITEMS, things);
  }
}
