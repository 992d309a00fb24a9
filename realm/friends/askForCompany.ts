import type { Deed } from '../framework/deeds.ts';
import type { Turn } from '../framework/Turn.ts';
import { anyOf } from '../players/chance.ts';
import { ownAmong } from '../players/company.ts';
import { blockedEitherWay } from './blocks.ts';
import { friendsOf } from './friends.ts';
import { askForFriendship } from './friendship.ts';

/** Nobody has to answer more than so many requests at a time. */
const MOST_REQUESTS = 3;
/** Whoever has fewer friends than this is asked more often. */
const FEW = 5;

/** Somebody from the cafe asks to be friends, once: a no is as good as a yes. */
function strangerAsks(turn: Turn, person: number): boolean {
  const { realm, store } = turn;
  const requests = store.numbers('select sender from friend_requests where receiver = ?', person);
  if (requests.length >= MOST_REQUESTS) return false;
  const known = new Set([
    person,
    ...friendsOf(store, person),
    ...blockedEitherWay(store, person),
    ...store.numbers('select distinct sender from messages where receiver = ?', person),
    ...store.numbers('select receiver from friend_requests where sender = ?', person),
  ]);
  const stranger = anyOf(ownAmong(turn, realm.awake).filter((player) => !known.has(player)));
  if (stranger === undefined) return false;
  askForFriendship(turn, stranger, person);
  return true;
}

export const askingDeeds: Deed[] = [
  { after: 75, every: 2400, act: strangerAsks },
  {
    after: 400,
    every: 500,
    act: (turn, person) => friendsOf(turn.store, person).length < FEW && strangerAsks(turn, person),
  },
];
