/*
 * Stores friendships and open requests, without telling anybody or checking whether a change is
 * allowed. A friendship is two mirrored rows, written and deleted together, so either player's
 * friends can be read by the first key column alone. A request is a single row with a direction.
 */
import type { Store } from '../store.ts';

export const friendTables = `
  create table friendships ( -- each twice, once from either side
    player integer not null references accounts on delete cascade,
    friend integer not null references accounts on delete cascade,
    since integer not null,
    primary key (player, friend)
  ) strict, without rowid;
  create table friend_requests (
    sender integer not null references accounts on delete cascade,
    receiver integer not null references accounts on delete cascade,
    sent integer not null,
    primary key (sender, receiver)
  ) strict, without rowid`;

export function friendsOf(store: Store, player: number): number[] {
  return store.numbers('select friend from friendships where player = ?', player);
}

/**
 * One lookup is enough, and the order of the two doesn't matter, as long as both rows exist.
 */
export function areFriends(store: Store, one: number, other: number): boolean {
  return store.row('select 1 from friendships where player = ? and friend = ?', one, other) !== undefined;
}

/**
 * Here the order does matter: a request from 3 to 5 isn't found when asking for 5 to 3.
 */
export function hasAsked(store: Store, sender: number, receiver: number): boolean {
  return store.row('select 1 from friend_requests where sender = ? and receiver = ?', sender, receiver) !== undefined;
}

/** Makes two players friends; whatever they had asked each other is settled. */
export function befriend(store: Store, one: number, other: number, since: number): void {
  for (const [player, friend] of [
    [one, other],
    [other, one],
  ] as const) {
    // For two who are friends already, the old rows stay and keep their earlier date.
    store.run('insert or ignore into friendships values (?, ?, ?)', player, friend, since);
    // The second pass swaps the two, so requests in both directions are gone afterwards.
    store.run('delete from friend_requests where sender = ? and receiver = ?', player, friend);
  }
}

/** Ends a friendship; returns whether there was one. */
export function unfriend(store: Store, one: number, other: number): boolean {
  const sql = 'delete from friendships where (player = ? and friend = ?) or (player = ? and friend = ?)';
  // Normally two rows go. Without a friendship it is 0, which lets the caller skip telling the
  // players.
  return store.run(sql, one, other, other, one).changes > 0;
}
