import { type Badge, GRADES } from '../../contract/badges.ts';
import { Achievements } from '../../contract/codes/accounts.ts';
import { tellAll } from '../framework/tellAll.ts';
import type { Turn } from '../framework/Turn.ts';
import type { Store } from '../store.ts';

export const badgeTables = `
  create table badge_counts (
    player integer not null references accounts on delete cascade,
    badge integer not null,
    count integer not null,
    primary key (player, badge)
  ) strict, without rowid;
  create table badges (
    player integer not null references accounts on delete cascade,
    badge integer not null,
    grade integer not null,
    since integer not null,
    primary key (player, badge)
  ) strict, without rowid`;

/** The badges of a player, newest first. */
export function badgesOf(store: Store, player: number): Badge[] {
  return store
    .rows<{ badge: number; grade: number; since: number }>(
      'select badge, grade, since from badges where player = ? order by since desc, badge',
      player,
    )
    .map(({ badge, grade, since }) => [badge, grade, since]);
}

/** What a player has done for each badge, under the names of the profile: `a61` is how many creatures were sent. */
export function badgeCounts(store: Store, player: number): Record<string, number> {
  const rows = store.rows<{ badge: number; count: number }>(
    'select badge, count from badge_counts where player = ?',
    player,
  );
  return Object.fromEntries(rows.map(({ badge, count }) => [`a${badge}`, count]));
}

/** Counts without telling anybody: for what a new world begins with. Returns what was earned. */
export function keepCount(store: Store, now: number, player: number, badge: Achievements, amount: number): Badge[] {
  store.run(
    `insert into badge_counts values (?, ?, ?)
      on conflict (player, badge) do update set count = count + excluded.count`,
    player,
    badge,
    amount,
  );
  const total =
    store.row<{ count: number }>('select count from badge_counts where player = ? and badge = ?', player, badge)
      ?.count ?? 0;
  const grade = (GRADES[badge] ?? [1]).filter((needed) => total >= needed).length;
  const before =
    store.row<{ grade: number }>('select grade from badges where player = ? and badge = ?', player, badge)?.grade ?? 0;
  if (grade <= before) return [];
  store.run('insert or replace into badges values (?, ?, ?, ?)', player, badge, grade, now);
  // Each grade counts as a badge of its own: there are fewer than fifty badges.
  const more =
    badge === Achievements.GOT_BADGES ? [] : keepCount(store, now, player, Achievements.GOT_BADGES, grade - before);
  return [[badge, grade, now], ...more];
}

/** Counts what a player has done for a badge, and hands out what it is worth: the only way to a badge. */
export function countForBadge(turn: Turn, player: number, badge: Achievements, amount = 1): void {
  const earned = keepCount(turn.store, turn.now, player, badge, amount);
  if (earned.length > 0) tellAll(turn, player, 'badges.unlocked', { badges: earned });
}

/** For what counts the first time only, however often it is done. */
export function countOnce(turn: Turn, player: number, badge: Achievements): void {
  if (!turn.store.row('select 1 from badge_counts where player = ? and badge = ?', player, badge)) {
    countForBadge(turn, player, badge);
  }
}
