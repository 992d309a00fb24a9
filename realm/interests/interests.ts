import type { Store } from '../store.ts';
import { INTERESTS } from './names.ts';

const MOST = 10;

export const interestTable = `
  create table account_interests (
    player integer not null references accounts on delete cascade,
    interest text not null,
    primary key (player, interest)
  ) strict, without rowid`;

/** Whoever has chosen once is not asked again, also with nothing left of the choice. */
export const choiceTable = `
  create table interest_choices (
    player integer primary key references accounts on delete cascade
  ) strict;
  insert into interest_choices select distinct player from account_interests`;

export const hasChosen = (store: Store, player: number): boolean =>
  store.row('select 1 from interest_choices where player = ?', player) !== undefined;

export const interestsOf = (store: Store, player: number): string[] =>
  store
    .rows<{ interest: string }>('select interest from account_interests where player = ?', player)
    .map(({ interest }) => interest);

/** Adds what a player likes; what is not on the list, or one too many, is left out. */
export function keepInterests(store: Store, player: number, interests: readonly string[]): void {
  for (const interest of interests) {
    if (!INTERESTS.includes(interest) || interestsOf(store, player).length >= MOST) continue;
    store.run('insert or ignore into account_interests values (?, ?)', player, interest);
    store.run('insert or ignore into interest_choices values (?)', player);
  }
}
