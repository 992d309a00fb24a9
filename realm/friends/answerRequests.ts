import type { Turn } from '../framework/Turn.ts';
import { happens } from '../players/chance.ts';
import { beginFriendship } from './friendship.ts';

/** On average so many seconds pass before somebody answers. */
const THINKING = 25;

/** Those of the realm's own players that are awake say yes to a friend request, after a while. */
export function answerRequests(turn: Turn): void {
  const { realm, store } = turn;
  const requests = store.rows<{ sender: number; receiver: number }>('select sender, receiver from friend_requests');
  for (const { sender, receiver } of requests) {
    if (realm.awake.has(receiver) && happens(THINKING)) beginFriendship(turn, receiver, sender);
  }
}
