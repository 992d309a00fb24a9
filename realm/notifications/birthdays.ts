import { NotificationType } from '../../contract/codes/chat.ts';
import { fact, keepFact } from '../framework/facts.ts';
import type { Turn } from '../framework/Turn.ts';
import { friendsOf } from '../friends/friends.ts';
import type { Store } from '../store.ts';
import { keepNotification, notify } from './notify.ts';

const DAY = 86_400;
/** The day up to which friends have heard of birthdays. */
const TOLD = 'birthdays told';
/** The clock can be set back: nobody has two birthdays within so many days. */
const APART = 300;

const { HAS_BIRTHDAY } = NotificationType;

/** Once a day, friends hear whose birthday it is. */
export function tellBirthdays(turn: Turn): void {
  const { store, now } = turn;
  const today = new Date(now * 1000).toISOString().slice(0, 10);
  if (fact(store, TOLD) === today) return;
  keepFact(store, TOLD, today);
  const born = store.numbers(
    "select id from accounts where born > 0 and strftime('%m-%d', born, 'unixepoch') = ?",
    today.slice(5),
  );
  for (const other of born) {
    for (const player of friendsOf(store, other)) {
      const isTold = store.row(
        'select 1 from notifications where player = ? and other = ? and type = ? and abs(made - ?) < ?',
        player,
        other,
        HAS_BIRTHDAY,
        now,
        APART * DAY,
      );
      if (!isTold) notify(turn, { player, other, type: HAS_BIRTHDAY });
    }
  }
}

/** In a new world one player has a birthday today, and another had one some days ago. */
export function celebrate(store: Store, now: number): void {
  for (const [name, age, days] of [
    ['Violet Ant', 12, 0],
    ['Paper Fish', 10, 9],
  ] as const) {
    const player = store.row<{ id: number }>('select id from accounts where name = ?', name)?.id;
    if (player === undefined) continue;
    const birthday = new Date((now - days * DAY) * 1000);
    const noon = Date.UTC(birthday.getUTCFullYear() - age, birthday.getUTCMonth(), birthday.getUTCDate(), 12) / 1000;
    store.run('update accounts set born = ? where id = ?', noon, player);
    if (days === 0) continue; // today's is told by itself
    for (const friend of friendsOf(store, player)) {
      keepNotification(store, now - days * DAY, { player: friend, other: player, type: HAS_BIRTHDAY });
    }
  }
}
