import { findAccount } from '../accounts/accounts.ts';
import type { Turn } from '../framework/Turn.ts';
import { askForFriendship } from '../friends/friendship.ts';
import { anyOf, happens } from '../players/chance.ts';

/** Who is new, until somebody has asked them to be friends. */
export const newcomerTable = `
  create table newcomers (
    player integer primary key references accounts on delete cascade,
    since integer not null
  ) strict`;

/** Seconds in which somebody new looks around first, and after which they must not be alone. */
const FIRST_LOOK = 20;
const LONGEST_ALONE = 90;

/** One of the realm's own players asks each newcomer to be friends, while they are there. */
export function greetNewcomers(turn: Turn): void {
  const { realm, store, now } = turn;
  const newcomers = store.rows<{ player: number; since: number }>('select player, since from newcomers');
  for (const { player, since } of newcomers) {
    const alone = now - since;
    const isTime = alone > LONGEST_ALONE || (alone > FIRST_LOOK && happens(LONGEST_ALONE / 3));
    if (!isTime || !realm.isOnline(player)) continue;
    const greeter = anyOf([...realm.awake].filter((id) => findAccount(store, id)?.lite === 0));
    if (greeter === undefined) continue;
    askForFriendship(turn, greeter, player);
    store.run('delete from newcomers where player = ?', player);
  }
}
