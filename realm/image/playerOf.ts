import type { Realm } from '../framework/Realm.ts';
import { SESSION_COOKIE } from '../framework/web/clientOf.ts';
import { cookie, type Exchange } from '../framework/web/Exchange.ts';

/**
 * Who asks over HTTP: by the session that the client names, in the address or in a form, as cookies don't reach every host,
 * else by cookie. A session that is over is served no more.
 */
export function playerOf(
  { request, query }: Exchange,
  { sessions }: Realm,
  named = query.get(SESSION_COOKIE) ?? undefined,
): number | undefined {
  const session = sessions.find(named) ?? sessions.find(cookie(request, SESSION_COOKIE));
  return session?.isOver ? undefined : session?.player;
}
