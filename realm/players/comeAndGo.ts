import type { Turn } from '../framework/Turn.ts';
import { TIMED_OUT } from '../moderation/timeOuts.ts';
import { anyOf, happens } from './chance.ts';

/** Share of the realm's own players that are awake at a time. */
const AWAKE = 0.4;
/** On average so many seconds pass between one coming or going and the next. */
const COMING_AND_GOING = 20;

/** The realm's own players, without those that a person plays just now, or that have a time-out. */
function ownPlayers({ realm, store, now }: Turn): number[] {
  const played = realm.sessions.present();
  const sql = `select id from accounts where is_own = 1 and id not in (${TIMED_OUT})`;
  return store.numbers(sql, now).filter((id) => !played.has(id));
}

/** Now and then one of the realm's own players comes, and another goes. */
export function comeAndGo(turn: Turn): void {
  const { awake } = turn.realm;
  const players = ownPlayers(turn);
  for (const player of awake) {
    if (!players.includes(player)) awake.delete(player); // a person has taken over
  }
  const wanted = Math.round(players.length * AWAKE);
  if (awake.size === 0) {
    while (awake.size < wanted) awake.add(anyOf(players) ?? 0);
    return;
  }
  if (!happens(COMING_AND_GOING)) return;
  const isComing = awake.size < wanted || (awake.size === wanted && happens(2));
  const player = anyOf(players.filter((id) => awake.has(id) !== isComing));
  if (player === undefined) return;
  if (isComing) awake.add(player);
  else awake.delete(player);
}
