import { accountOf } from '../accounts/accounts.ts';
import type { Turn } from '../framework/Turn.ts';
import { friendsOf } from '../friends/friends.ts';
import { endFriendship } from '../friends/friendship.ts';
import { unwrapAll } from '../gift/gifts.ts';
import { endOffersOf } from '../market/offers.ts';
import { clearAwaySoon } from '../media/clearAway.ts';
import { leaveGroup } from '../one2one/groupChanges.ts';
import { readAllFrom } from '../one2one/reading.ts';
import { leaveForGood } from '../rooms/chat/happenings.ts';
import type { Store } from '../store.ts';

/** Id and name are all that stays of a deleted account, so that nobody else gets them. */
export const deletedTable = `
  create table deleted_accounts (
    id integer primary key,
    name text not null unique collate nocase
  ) strict`;

export const wasDeleted = (store: Store, name: string): boolean =>
  store.row('select 1 from deleted_accounts where name = ?', name.trim()) !== undefined;

/** The id of the next account: one that nobody has, nor ever had. */
export function freshId(store: Store): number {
  const [highest = 0] = store.numbers(
    'select max(id) from (select id from accounts union all select id from deleted_accounts)',
  );
  return highest + 1;
}

/** An account and all that belongs to it are gone. Friends and groups hear of it at once; the rest goes with the row. */
export function deleteAccount(turn: Turn, player: number): void {
  const { realm, store } = turn;
  const { name } = accountOf(store, player);
  for (const friend of friendsOf(store, player)) endFriendship(turn, player, friend);
  for (const group of store.numbers('select chat_group from group_members where player = ?', player)) {
    leaveGroup(turn, player, group);
  }
  // Their messages go, too: nobody loses what they have sent.
  const unread = 'select distinct receiver from messages where sender = ? and receiver is not null and status < 2';
  for (const reader of store.numbers(unread, player)) readAllFrom(turn, reader, player);
  unwrapAll(turn, player);
  endOffersOf(turn, player);
  leaveForGood(turn, player);
  store.insert('deleted_accounts', { id: player, name });
  store.run('delete from accounts where id = ?', player);
  turn.afterwards(() => {
    clearAwaySoon(realm);
    realm.awake.delete(player);
    for (const session of realm.sessions.ofPlayer(player)) session.player = undefined;
  });
}
