import type { Realm } from './Realm.ts';

/** What a feature keeps in mind for each realm while it runs, where a restart may forget it. */
export function perRealm<Kept>(make: () => Kept): (realm: Realm) => Kept {
  const all = new WeakMap<Realm, Kept>();
  return (realm) => {
    const kept = all.get(realm) ?? make();
    all.set(realm, kept);
    return kept;
  };
}
