/*
 * Opens a session for a client and notes how its last run ended. The ending is noted first, so it
 * is kept even where the session is then refused. The meddler may alter the reply, and only a
 * successful one creates a session, whose id goes out both in the JSON and as a cookie.
 */
import type { SessionReply, SessionRequest } from '../../contract/landingpage.ts';
import { fields, oneOf, optional, string } from '../framework/checks.ts';
import type { Realm } from '../framework/Realm.ts';
import { clientOf, SESSION_COOKIE } from '../framework/web/clientOf.ts';
import type { Exchange } from '../framework/web/Exchange.ts';

const LARGEST_REQUEST = 64 * 1024;

/**
 * The fields of the request that are read here. `Pick` accepts only names that the contract has.
 */
type Known =
  | 'client_crash'
  | 'reload_app_reason'
  | 'reload_app_info'
  | 'reload_app_time'
  | 'client_error_count'
  | 'pg_platform';

const isRequest = fields<Partial<Pick<SessionRequest, Known>>>({
  client_crash: optional(oneOf(['true', 'false'])),
  reload_app_reason: optional(string),
  reload_app_info: optional(string),
  reload_app_time: optional(string),
  client_error_count: optional(string),
  pg_platform: optional(string),
});

/** Keeps in the journal how the last run of a client ended, where it ended badly. */
function noteEnding(realm: Realm, request: unknown): void {
  // A body of another shape is passed over, not refused: the session still opens, but without a
  // platform.
  if (!isRequest(request)) return;
  const { client_crash: crash, reload_app_reason: reason, client_error_count: errors } = request;
  // A `client_crash` of 'false' with neither reason nor error count is an ordinary ending and
  // leaves no note.
  if (crash !== 'true' && !reason && !errors) return;
  const { reload_app_info: info, reload_app_time: after } = request;
  realm.journal.note('A client comes back', { crash, reason, info, after, errors });
}

/** Opens a session, the first thing a client asks for. */
export async function openSession(exchange: Exchange, realm: Realm): Promise<void> {
  exchange.refuseStrangers();
  const request = await exchange.json(LARGEST_REQUEST);
  noteEnding(realm, request);
  const client = clientOf(realm, exchange.request);
  const reply: SessionReply = { success: true };
  const altered = realm.meddler?.alters(client, exchange.path, reply) ?? reply;
  // A refused client gets neither a session nor a cookie.
  if (!altered.success) {
    await exchange.sendJson(altered);
    return;
  }
  const session = realm.sessions.open(client.label);
  if (isRequest(request)) session.platform = request.pg_platform;
  const { id } = session;
  await exchange.sendJson({ ...altered, sid: id }, { 'set-cookie': `${SESSION_COOKIE}=${id}; Path=/; SameSite=Lax` });
}
