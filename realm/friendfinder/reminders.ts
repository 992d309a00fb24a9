/*
 * Decides who gets a reminder to enter their school, and remembers who has had the reward for
 * doing so. Both facts share one row per player. The two upserts each set only their own column on
 * conflict, so noting the reward leaves the time of the last reminder alone, and the other way
 * round.
 */
import { accountOf } from '../accounts/accounts.ts';
import type { Call } from '../framework/Call.ts';
import type { Store } from '../store.ts';
import { detailsOf } from './pupils.ts';

export const reminderTable = `
  create table school_reminders (
    player integer primary key references accounts on delete cascade,
    reminded integer not null default 0,
    has_reward integer not null default 0 -- for the first details
  ) strict`;

const DAY = 86_400;

const rowOf = (store: Store, player: number) =>
  store.row<{ reminded: number; has_reward: number }>('select * from school_reminders where player = ?', player);

export const hasReward = (store: Store, player: number): boolean => rowOf(store, player)?.has_reward === 1;

export function noteReward(store: Store, player: number): void {
  store.run(
    'insert into school_reminders (player, has_reward) values (?, 1) on conflict do update set has_reward = 1',
    player,
  );
}

/** Whether a player could still say where they go to school, and wants to be reminded. */
export function wantsReminder(store: Store, player: number): boolean {
  const { lite, wants_finder_reminder: wants } = accountOf(store, player);
  // A noted reward rules out reminders even after the details themselves have been deleted.
  return !lite && wants === 1 && !hasReward(store, player) && !detailsOf(store, player);
}

/** At the first log-in nobody is reminded, and later once a day at most. */
export function remindOfSchool(call: Call): void {
  const { realm, store, player, now } = call;
  if (realm.hasInterests || !wantsReminder(store, player)) return;
  const before = rowOf(store, player);
  if (before && now - before.reminded < DAY) return;
  // The first call only leaves a row with 0. The next one finds now - 0 far above 86,400, so it
  // reminds and stores the real time.
  const reminded = before ? now : 0;
  store.run(
    'insert into school_reminders (player, reminded) values (?, ?) on conflict do update set reminded = excluded.reminded',
    player,
    reminded,
  );
  if (before) call.tellAsker('show.ff.reminder', { s: 1 });
}
