import { features } from '../features.ts';
import { heartbeat } from '../framework/heartbeat.ts';
import type { Realm } from '../framework/Realm.ts';

/** Lets the world live for so many seconds, and its own players with it. What goes wrong meanwhile fails the test. */
export function live(realm: Realm, seconds: number): void {
  const faults: unknown[] = [];
  realm.journal.onFault = (_about, error) => faults.push(error);
  realm.isLively = true;
  for (let second = 0; second < seconds; second++) {
    realm.clock.ahead += 1000;
    heartbeat(realm, features);
  }
  realm.isLively = false;
  realm.journal.onFault = undefined;
  if (faults.length > 0) throw faults[0];
}
