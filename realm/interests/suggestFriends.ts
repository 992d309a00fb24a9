import { AccountType } from '../../contract/codes/accounts.ts';
import type { Answer, Request } from '../../contract/messages.ts';
import { accountOf, accountRecord } from '../accounts/accounts.ts';
import { WITHDRAWN } from '../consent/withdrawn.ts';
import type { Call } from '../framework/Call.ts';
import { pageOf } from '../framework/page.ts';
import type { Session } from '../framework/pipe/Session.ts';
import { blockedEitherWay } from '../friends/blocks.ts';
import { friendsOf } from '../friends/friends.ts';

interface Suggestion {
  player: number;
  /** What both like. The rest is nobody's business. */
  shared: string[];
}

/** What each client was shown last: players come and go, and the next page has to follow on the one before. */
const lists = new WeakMap<Session, Suggestion[]>();

/** Those who like the same things: who shares most comes first, and among equals whoever is there. */
function findSuggestions({ realm, store, player }: Call): Suggestion[] {
  const known = new Set([
    player,
    ...friendsOf(store, player),
    ...store.numbers('select receiver from friend_requests where sender = ?', player),
    ...blockedEitherWay(store, player),
  ]);
  const rows = store.rows<{ player: number; shared: string }>(
    `select player, json_group_array(interest) as shared from account_interests
      where interest in (select interest from account_interests where player = ?)
      and player in (select id from accounts where type = ?) and player not in (${WITHDRAWN})
      group by player order by count(*) desc, player`,
    player,
    AccountType.NORMAL,
  );
  const online = realm.online();
  return rows
    .filter((row) => !known.has(row.player))
    .map((row) => ({ player: row.player, shared: JSON.parse(row.shared) as string[] }))
    .sort(
      (one, other) =>
        other.shared.length - one.shared.length || Number(online.has(other.player)) - Number(online.has(one.player)),
    );
}

/** A page of players who could become friends. */
export function suggestFriends(
  call: Call,
  asked: Request<'interests.friend.suggestions'>,
): Answer<'interests.friend.suggestions'> {
  const { realm, store, session } = call;
  const all = (asked.index > 0 && lists.get(session)) || findSuggestions(call);
  lists.set(session, all);
  const page = pageOf(all, asked);
  return {
    friendsuggestions: page.map(({ player }) => accountRecord(realm, accountOf(store, player))),
    accountinterestmap: Object.fromEntries(page.map(({ player, shared }) => [player, shared])),
  };
}
