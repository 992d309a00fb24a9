import { type Refusal, refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import type { Store } from '../store.ts';

export const timeOutTable = `
  create table time_outs (
    player integer primary key references accounts on delete cascade,
    until integer not null
  ) strict`;

/** Query for those who may not come in at a time. */
export const TIMED_OUT = 'select player from time_outs where until > ?';

/** A second time-out never makes the first one shorter. */
export function giveTimeOut(store: Store, player: number, until: number): void {
  store.run(
    'insert into time_outs values (?, ?) on conflict do update set until = max(until, excluded.until)',
    player,
    until,
  );
}

/** "15.11.2026 - 17:05", by the clock of this machine. */
function inWords(time: number): string {
  const date = new Date(time * 1000);
  const minutes = String(date.getMinutes()).padStart(2, '0');
  return `${date.getDate()}.${date.getMonth() + 1}.${date.getFullYear()} - ${date.getHours()}:${minutes}`;
}

/** Nobody comes in during a time-out: this tells how long it takes. Without one there is nothing to refuse. */
export function timeOutRefusal(store: Store, player: number, now: number): Refusal | undefined {
  const timeOut = store.row<{ until: number }>(
    'select until from time_outs where player = ? and until > ?',
    player,
    now,
  );
  return timeOut && refusal({ errorText: text(5942).replace('$TIME$', inWords(timeOut.until)) });
}
