import type { IncomingMessage } from 'node:http';
import type { Client } from '../Meddler.ts';
import type { Realm } from '../Realm.ts';
import { cookie } from './Exchange.ts';

export const SESSION_COOKIE = 'JSESSIONID';
/** Names a browser, so that a rule of the control door can be meant for it before anybody has logged in there. */
const LABEL_COOKIE = 'realm_label';

/** Who is asking, as far as the cookies tell. */
export function clientOf(realm: Realm, request: IncomingMessage): Client {
  const { id, player } = realm.sessions.find(cookie(request, SESSION_COOKIE)) ?? {};
  return { id, player, label: cookie(request, LABEL_COOKIE) };
}
