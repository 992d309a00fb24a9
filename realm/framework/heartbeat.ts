import { takeTurns } from './deeds.ts';
import type { Feature } from './Feature.ts';
import type { Realm } from './Realm.ts';

/** One second of the world. What goes wrong in one feature keeps none of the others from living on. */
export function heartbeat(realm: Realm, features: readonly Feature[]): void {
  const attempt = (name: string, action: () => void) => {
    try {
      action();
    } catch (error) {
      realm.journal.fault(`By itself in ${name}`, error);
    }
  };
  for (const { name, beat, life } of features) {
    if (life && realm.isLively) attempt(name, () => realm.act(life));
    if (beat) attempt(name, () => realm.act(beat));
  }
  if (realm.isLively) {
    attempt('the company of players', () =>
      takeTurns(
        realm,
        features.flatMap(({ deeds = [] }) => deeds),
      ),
    );
  }
}
