/*
 * Answers a client's first request by opening a session and handing out its id twice, as sid in
 * the reply and as a cookie. The report must pass isReport first, and parts of it may go into the
 * journal.
 */
import type { SessionReply } from '../../contract/entry.ts';
import { recordOf } from '../framework/checks.ts';
import { SESSION_COOKIE } from '../framework/pipe/SocketDoor.ts';
import type { Realm } from '../framework/Realm.ts';
import { type Exchange, HttpError } from '../framework/web/Exchange.ts';
import { labelOf } from '../framework/web/WebServer.ts';

const LARGEST_REPORT = 64 * 1024;

const isReport = recordOf((value: unknown): value is unknown => value !== undefined);

/** Opens a session, the first thing a client asks for. It says how its last run ended; that goes into the journal. */
export async function openSession(exchange: Exchange, realm: Realm): Promise<void> {
  exchange.refuseStrangers();
  const report = await exchange.json(LARGEST_REPORT);
  if (!isReport(report)) throw new HttpError(400, 'Not a session request');
  if (report['client_crash'] === 'true' || report['reload_app_reason'] || report['client_error_count']) {
    realm.journal.note('A client comes back', report);
  }

  const label = labelOf(exchange.request);
  const reply: SessionReply = { success: true };
  const altered = realm.meddler?.alters({ label }, exchange.path, reply) ?? reply;
  // The meddler may have turned the reply into a failure. Returning here, before sessions.open,
  // means that such a client gets neither a session nor a cookie.
  if (!altered.success) {
    await exchange.sendJson(altered);
    return;
  }
  const { id } = realm.sessions.open(label);
  await exchange.sendJson({ ...altered, sid: id }, { 'set-cookie': `${SESSION_COOKIE}=${id}; Path=/; SameSite=Lax` });
}
