import type { Realm } from '../framework/Realm.ts';
import { clientOf, SESSION_COOKIE } from '../framework/web/clientOf.ts';
import type { Exchange } from '../framework/web/Exchange.ts';

/** Who asks over HTTP: by cookie, or by the session id in the address, as cookies don't reach every host. */
export function playerOf({ request, query }: Exchange, realm: Realm): number | undefined {
  const named = realm.sessions.find(query.get(SESSION_COOKIE) ?? undefined);
  return (named ?? clientOf(realm, request)).player;
}
