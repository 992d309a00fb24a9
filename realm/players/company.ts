import { AccountType } from '../../contract/codes/accounts.ts';
import type { Turn } from '../framework/Turn.ts';
import { friendsOf } from '../friends/friends.ts';
import { TIMED_OUT } from '../moderation/timeOuts.ts';
import { anyOf } from './chance.ts';

/** The realm's own players among these that nobody plays just now. */
export function ownAmong({ realm, store, now }: Turn, players: Iterable<number>): number[] {
  const played = realm.sessions.present();
  const sql = `select id from accounts where is_own = 1 and type = ? and id not in (${TIMED_OUT})`;
  const all = new Set(store.numbers(sql, AccountType.NORMAL, now));
  return [...players].filter((player) => all.has(player) && !played.has(player));
}

/** One of these who is there. Where nobody is, one of them comes: what they wanted is done a little later. */
export function whoIsThere({ realm }: Turn, players: number[]): number | undefined {
  const awake = anyOf(players.filter((player) => realm.awake.has(player)));
  const comes = awake === undefined ? anyOf(players) : undefined;
  if (comes !== undefined) realm.awake.add(comes);
  return awake;
}

/** A friend who does something for this person: none whose last message still waits to be read, and only who can. */
export function friendFor(turn: Turn, person: number, can?: (friend: number) => boolean): number | undefined {
  const { store } = turn;
  const waiting = new Set(
    store.numbers('select distinct sender from messages where receiver = ? and status < 2', person),
  );
  const friends = ownAmong(turn, friendsOf(store, person)).filter((friend) => !waiting.has(friend));
  return whoIsThere(turn, can ? friends.filter(can) : friends);
}
