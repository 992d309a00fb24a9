import type { Call } from '../framework/Call.ts';
import type { Turn } from '../framework/Turn.ts';
import type { Store } from '../store.ts';
import { COUNTER } from './popups.ts';

/** Pop-ups that their players have not closed yet. */
export const unreadTable = `
  create table unread_popups (
    id integer primary key autoincrement,
    player integer not null references accounts on delete cascade,
    markup text not null
  ) strict`;

/** Clients name what was closed by its trigger. Lower ones mean other things. */
const FIRST_TRIGGER = 1000;

interface Unread {
  id: number;
  markup: string;
}

const popup = ({ id, markup }: Unread) =>
  ({ p: 'fixedsize', h: `${COUNTER}${markup}`, t: FIRST_TRIGGER + id }) as const;

/** Shows a player something that has to be read: now, and after each log-in until it was closed. */
export function showUntilRead(turn: Turn, player: number, markup: string): void {
  const id = turn.store.insert('unread_popups', { player, markup });
  turn.tell(player, 'show.popup', popup({ id, markup }));
}

/** What came while the player was away, or was not closed. */
export function showUnread(call: Call): void {
  const unread = call.store.rows<Unread>(
    'select id, markup from unread_popups where player = ? order by id',
    call.player,
  );
  for (const one of unread) call.tellAsker('show.popup', popup(one));
}

export function forgetRead(store: Store, player: number, trigger: number): void {
  store.run('delete from unread_popups where player = ? and id = ?', player, trigger - FIRST_TRIGGER);
}
