import { AccountType } from '../../../contract/codes/accounts.ts';
import { perRealm } from '../../framework/perRealm.ts';
import type { Turn } from '../../framework/Turn.ts';
import { blockedEitherWay } from '../../friends/blocks.ts';
import { friendsOf } from '../../friends/friends.ts';
import { askForFriendship } from '../../friends/friendship.ts';
import { anyOf, happens } from '../../players/chance.ts';
import { museumAd } from '../museumAd.ts';
import { sendMessage } from '../sendMessage.ts';
import { say } from './answer.ts';
import { FIRST_WORDS } from './phrases.ts';

/** Whoever was away for less than this, in seconds, is still on the same visit: a reload is no new one. */
const SAME_VISIT = 1800;
/** On average so many seconds pass between one friend who writes first and the next, and between two requests. */
const FRIENDS_WRITE = 900;
const STRANGERS_ASK = 2400;
/** Nobody has to answer more than so many requests at a time. */
const MOST_REQUESTS = 3;

interface Visit {
  since: number;
  lastSeen: number;
  /** How many of the deeds below are done. */
  done: number;
}

const visits = perRealm(() => new Map<number, Visit>());

/** The realm's own players among these that nobody plays just now. */
function own({ realm, store }: Turn, players: number[]): number[] {
  const played = realm.sessions.present();
  const all = new Set(store.numbers('select id from accounts where is_own = 1 and type = ?', AccountType.NORMAL));
  return players.filter((player) => all.has(player) && !played.has(player));
}

function friendComes(turn: Turn, visitor: number): void {
  const { realm, store } = turn;
  const friend = anyOf(own(turn, friendsOf(store, visitor)).filter((player) => !realm.awake.has(player)));
  if (friend !== undefined) realm.awake.add(friend);
}

/** A friend writes who is not waiting to be read: a silence needs no second message. */
function friendWrites(turn: Turn, visitor: number): void {
  const { realm, store } = turn;
  const waiting = new Set(
    store.numbers('select distinct sender from messages where receiver = ? and status < 2', visitor),
  );
  const friends = own(turn, friendsOf(store, visitor)).filter((friend) => !waiting.has(friend));
  const friend = anyOf(friends.filter((player) => realm.awake.has(player))) ?? anyOf(friends);
  if (friend === undefined) return;
  realm.awake.add(friend);
  say(turn, friend, visitor, FIRST_WORDS);
}

/** Somebody from the cafe asks to be friends, once: a no is as good as a yes. */
function strangerAsks(turn: Turn, visitor: number): void {
  const { realm, store } = turn;
  const requests = store.numbers('select sender from friend_requests where receiver = ?', visitor);
  if (requests.length >= MOST_REQUESTS) return;
  const known = new Set([
    visitor,
    ...friendsOf(store, visitor),
    ...blockedEitherWay(store, visitor),
    ...store.numbers('select distinct sender from messages where receiver = ?', visitor),
    ...store.numbers('select receiver from friend_requests where sender = ?', visitor),
  ]);
  const stranger = anyOf(own(turn, [...realm.awake]).filter((player) => !known.has(player)));
  if (stranger !== undefined) askForFriendship(turn, stranger, visitor);
}

/** The Button Museum has one ad for everybody. */
function museumWrites(turn: Turn, visitor: number): void {
  const { store } = turn;
  const [museum] = store.numbers('select id from accounts where is_own = 1 and type = ?', AccountType.COMMERCIAL);
  if (museum === undefined || museum === visitor || blockedEitherWay(store, visitor).includes(museum)) return;
  const isTold = store.row('select 1 from messages where sender = ? and receiver = ?', museum, visitor);
  if (!isTold) sendMessage(turn, { from: museum, to: visitor, ...museumAd(museum) });
}

/** What happens to whoever comes, and after how many seconds. */
const WELCOME: [after: number, deed: (turn: Turn, visitor: number) => void][] = [
  [15, friendComes],
  [40, friendWrites],
  [75, strangerAsks],
  [900, museumWrites],
];

/** Whoever comes here finds company: first soon, then now and then. */
export function keepCompany(turn: Turn): void {
  const { realm, now } = turn;
  const known = visits(realm);
  for (const visitor of realm.sessions.present()) {
    const before = known.get(visitor);
    const isSame = before && Math.abs(now - before.lastSeen) < SAME_VISIT;
    const visit = isSame ? before : { since: now, lastSeen: now, done: 0 };
    visit.lastSeen = now;
    known.set(visitor, visit);
    const [after, deed] = WELCOME[visit.done] ?? [];
    if (deed && after !== undefined) {
      if (now - visit.since < after) continue;
      visit.done += 1;
      deed(turn, visitor);
    } else {
      if (happens(FRIENDS_WRITE)) friendWrites(turn, visitor);
      if (happens(STRANGERS_ASK)) strangerAsks(turn, visitor);
    }
  }
}
