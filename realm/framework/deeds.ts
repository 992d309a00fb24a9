import { perRealm } from './perRealm.ts';
import type { Realm } from './Realm.ts';
import type { Turn } from './Turn.ts';

/**
 * What the realm's own players do of their own accord for a person who is there: they write, ask, give or drop in.
 * The deeds of all features take turns, so that company never becomes a crowd.
 */
export interface Deed {
  /** So many seconds after somebody has come it can be for the first time. */
  after: number;
  /** Then it is again every so many seconds on average. Without it, once a visit is enough. */
  every?: number;
  /** Does it. False where nobody can just now: then the next deed has its turn, and this one a little later. */
  act(turn: Turn, person: number): boolean;
}

/** Between two deeds for one person lie at least so many seconds. */
const PEACE = 60;
/** What couldn't be done is tried again after so many seconds. */
const LATER = 20;
/** Whoever was away for less than this, in seconds, is still on the same visit: a reload is no new one. */
const SAME_VISIT = 1800;

interface Visit {
  lastSeen: number;
  lastDeed: number;
  /** When each deed can be done next. */
  due: Map<Deed, number>;
}

const visits = perRealm(() => new Map<number, Visit>());

const about = (seconds: number): number => Math.round(seconds * (0.5 + Math.random()));

function visitOf(realm: Realm, person: number, deeds: readonly Deed[]): Visit {
  const now = realm.clock.seconds();
  const before = visits(realm).get(person);
  const isSame = before && Math.abs(now - before.lastSeen) < SAME_VISIT;
  const visit = isSame
    ? before
    : { lastSeen: now, lastDeed: 0, due: new Map(deeds.map((deed) => [deed, now + deed.after])) };
  visit.lastSeen = now;
  visits(realm).set(person, visit);
  return visit;
}

/** Lets the deed that has waited longest be done for each person who is there and was left in peace for a while. */
export function takeTurns(realm: Realm, deeds: readonly Deed[]): void {
  const now = realm.clock.seconds();
  for (const person of realm.sessions.present()) {
    const visit = visitOf(realm, person, deeds);
    if (Math.abs(now - visit.lastDeed) < PEACE) continue;
    const waiting = [...visit.due].filter(([, time]) => time <= now).sort(([, one], [, other]) => one - other);
    for (const [deed] of waiting) {
      visit.due.set(deed, now + LATER);
      if (!realm.act((turn) => deed.act(turn, person))) continue;
      visit.due.set(deed, now + (deed.every === undefined ? Number.POSITIVE_INFINITY : about(deed.every)));
      visit.lastDeed = now;
      break;
    }
  }
}
