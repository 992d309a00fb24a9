import type { AccountRecord } from '../../contract/accounts.ts';
import { AccountType } from '../../contract/codes/accounts.ts';
import { ChatMessageType } from '../../contract/codes/chat.ts';
import type { Friend } from '../../contract/friendbar.ts';
import { accountOf, accountRecord, type AccountRow } from '../accounts/accounts.ts';
import { GUIDES } from '../accounts/guides.ts';
import type { Call } from '../framework/Call.ts';
import { type Page, pageOf } from '../framework/page.ts';
import type { Session } from '../framework/pipe/Session.ts';
import { blockedEitherWay, hasBlocked } from '../friends/blocks.ts';
import { friendsOf } from '../friends/friends.ts';
import type { Store } from '../store.ts';

/** When the player has last heard from a friend. That both are friends now is news to either, whoever has said yes. */
function lastFrom(store: Store, player: number, friend: number): number {
  const received = 'select sent from messages where receiver = ? and sender = ? order by id desc limit 1';
  const accepted = 'select sent from messages where receiver = ? and sender = ? and type = ? order by id desc limit 1';
  const last = store.row<{ sent: number }>(received, player, friend)?.sent ?? 0;
  const begun = store.row<{ sent: number }>(accepted, friend, player, ChatMessageType.FRIEND_ACCEPTED)?.sent ?? 0;
  return Math.max(last, begun);
}

/** The friends of a player and Marel, who is in everybody's list without being anybody's friend. */
export function friendList({ realm, store, player }: Call): Friend[] {
  return [...friendsOf(store, player), GUIDES.marel]
    .map((friend) => ({
      account: accountRecord(realm, accountOf(store, friend)),
      lastMessageReceived: lastFrom(store, player, friend),
    }))
    .sort((one, other) => other.lastMessageReceived - one.lastMessageReceived);
}

/**
 * Who sits in the cafe: everybody but guides, friends, and who has blocked whom. Those whose words or requests wait for an
 * answer come first, the newest on top, then those who are online. Whom a player has blocked is found by name, or nobody
 * could ever be unblocked.
 */
function cafe({ realm, store, player }: Call, search: string): number[] {
  const wanted = search.trim().toLowerCase();
  const blocked = blockedEitherWay(store, player).filter((other) => !wanted || hasBlocked(store, other, player));
  const left = new Set([player, ...friendsOf(store, player), ...blocked]);
  const online = realm.online();
  const waiting = store.numbers(
    'select sender from messages where receiver = ? and status < 2 group by sender order by max(id)',
    player,
  );
  const rank = (id: number) => waiting.indexOf(id) + 1 || Number(online.has(id)) - 1;
  return store
    .rows<Pick<AccountRow, 'id' | 'name'>>(
      `select id, name from accounts where type not in (?, ?, ?) order by last_online desc, id`,
      AccountType.FRIEND_MAREL_CHARACTER,
      AccountType.FRIEND_TOBEN_CHARACTER,
      AccountType.POLICE_CHARACTER,
    )
    .filter(({ id, name }) => !left.has(id) && name.toLowerCase().includes(wanted))
    .map(({ id }) => id)
    .sort((one, other) => rank(other) - rank(one));
}

/** Who came on which page: others come and go meanwhile, but nobody may be missing or come twice. */
const orders = new WeakMap<Session, Map<string, number[]>>();

export function cafePage(call: Call, page: Page, search = ''): AccountRecord[] {
  const { realm, session, store } = call;
  const known = orders.get(session) ?? new Map<string, number[]>();
  orders.set(session, known);
  const order = (page.index > 0 && known.get(search)) || cafe(call, search);
  if (known.size > 1) known.clear(); // only the list that is shown goes on
  known.set(search, order);
  return pageOf(order, page).map((id) => accountRecord(realm, accountOf(store, id)));
}
