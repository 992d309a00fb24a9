import { accountOf } from '../../accounts/accounts.ts';
import { perRealm } from '../../framework/perRealm.ts';
import type { Realm } from '../../framework/Realm.ts';
import type { Turn } from '../../framework/Turn.ts';

const MOST = 30;
/** In seconds. */
const REMEMBERED = 3600;

interface Line {
  words: string;
  at: number;
}

/**
 * What was said last in each room, for the case that somebody reports it: nobody talks their way out by ending the chat.
 * It is kept nowhere else, and forgotten within the hour. The room that has been quiet for longest stands first.
 */
const lastLines = perRealm(() => new Map<number, Line[]>());

export function rememberLine({ realm, store, now }: Turn, roomId: number, player: number, words: string): void {
  const line = { words: `${accountOf(store, player).name}: ${words}`, at: now };
  const rooms = lastLines(realm);
  const lines = [...recent(realm, roomId), line].slice(-MOST);
  rooms.delete(roomId);
  rooms.set(roomId, lines);
  for (const quiet of rooms.keys()) {
    if (recent(realm, quiet).length > 0) return;
    rooms.delete(quiet);
  }
}

function recent(realm: Realm, roomId: number): Line[] {
  const now = realm.clock.seconds();
  return (lastLines(realm).get(roomId) ?? []).filter(({ at }) => Math.abs(now - at) < REMEMBERED);
}

/** A line for each, with the name of who has said it. */
export const saidIn = (realm: Realm, roomId: number): string =>
  recent(realm, roomId)
    .map(({ words }) => words)
    .join('\n');
