import { accountRecord, findAccount } from '../accounts/accounts.ts';
import { perRealm } from '../framework/perRealm.ts';
import type { Turn } from '../framework/Turn.ts';
import { friendsOf } from './friends.ts';

const lastSeen = perRealm(() => ({ online: new Set<number>() }));

/** Tells friends who has come and who has gone since it looked the last time. */
export function tellOnlineStatus(turn: Turn): void {
  const { realm, store, now } = turn;
  const seen = lastSeen(realm);
  const online = realm.online();
  for (const player of new Set([...online, ...seen.online])) {
    if (online.has(player) === seen.online.has(player)) continue;
    store.run('update accounts set last_online = ? where id = ?', now, player);
    const row = findAccount(store, player);
    if (!row) continue; // deleted while they were there
    const account = accountRecord(realm, row);
    turn.tell(friendsOf(store, player), 'friendbar.user.onlineStatus', { account, online: online.has(player) });
  }
  seen.online = online;
}
