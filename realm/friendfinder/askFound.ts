import type { Call } from '../framework/Call.ts';
import { Refusal } from '../framework/Refusal.ts';
import { askForFriendship } from '../friends/friendship.ts';
import { ownAmong, whoIsThere } from '../players/company.ts';

/** Asks all whom a player has ticked. Whoever can't be asked is passed over. */
export function askFound(call: Call, players: Iterable<number>): void {
  const asked: number[] = [];
  for (const player of players) {
    try {
      askForFriendship(call, call.player, player);
      asked.push(player);
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
    }
  }
  // Nobody should wait for an answer until tomorrow: where none of them is there, one comes.
  if (call.realm.isLively) whoIsThere(call, ownAmong(call, asked));
}
