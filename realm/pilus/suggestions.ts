import { AccountType } from '../../contract/codes/accounts.ts';
import type { Call } from '../framework/Call.ts';
import { blockedEitherWay } from '../friends/blocks.ts';
import { friendsOf } from '../friends/friends.ts';

const MOST = 25;

/** Whom one could send a creature: friends first, then others, each with those who are online in front. */
export function suggestions({ realm, store, player }: Call): number[] {
  const friends = new Set(friendsOf(store, player));
  const online = realm.online();
  const left = new Set([player, ...blockedEitherWay(store, player)]);
  const worth = (id: number) => 2 * Number(friends.has(id)) + Number(online.has(id));
  return store
    .numbers('select id from accounts where type = ? order by last_online desc, id', AccountType.NORMAL)
    .filter((id) => !left.has(id))
    .sort((one, other) => worth(other) - worth(one))
    .slice(0, MOST);
}
