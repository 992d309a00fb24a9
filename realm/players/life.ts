import { befriend } from '../friends/friends.ts';
import type { Realm } from '../framework/Realm.ts';
import type { Turn } from '../framework/Turn.ts';

/** Share of the realm's own players that are awake at a time. */
const AWAKE = 0.4;
/** On average so many seconds pass between one coming or going and the next, and before somebody answers a request. */
const COMING_AND_GOING = 20;
const THINKING = 25;

const happens = (seconds: number): boolean => Math.random() < 1 / seconds;

const anyOf = (players: number[]): number | undefined => players[Math.floor(Math.random() * players.length)];

/** The realm's own players, without those that a person plays just now. */
function ownPlayers({ realm, store }: Turn): number[] {
  const played = realm.sessions.present();
  const players = store.rows<{ id: number }>('select id from accounts where is_own = 1');
  return players.map(({ id }) => id).filter((id) => !played.has(id));
}

/** One comes, another goes. */
function comeAndGo({ awake }: Realm, players: number[]): void {
  for (const player of awake) {
    if (!players.includes(player)) awake.delete(player); // a person has taken over
  }
  const wanted = Math.round(players.length * AWAKE);
  if (awake.size === 0) {
    while (awake.size < wanted) awake.add(anyOf(players) ?? 0);
    return;
  }
  if (!happens(COMING_AND_GOING)) return;
  const isComing = awake.size < wanted || (awake.size === wanted && happens(2));
  const player = anyOf(players.filter((id) => awake.has(id) !== isComing));
  if (player === undefined) return;
  if (isComing) awake.add(player);
  else awake.delete(player);
}

/** Whoever is awake says yes to a friend request, after a while. */
function answerRequests({ realm, store, now }: Turn): void {
  const requests = store.rows<{ sender: number; receiver: number }>('select sender, receiver from friend_requests');
  for (const { sender, receiver } of requests) {
    if (realm.awake.has(receiver) && happens(THINKING)) befriend(store, sender, receiver, now);
  }
}

/** A second in the life of the realm's own players. */
export function live(turn: Turn): void {
  if (!turn.realm.isLively) return;
  comeAndGo(turn.realm, ownPlayers(turn));
  answerRequests(turn);
}
