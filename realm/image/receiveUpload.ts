import { type AccountRow, accountOf } from '../accounts/accounts.ts';
import type { Realm } from '../framework/Realm.ts';
import { clientOf, SESSION_COOKIE } from '../framework/web/clientOf.ts';
import { type Exchange, HttpError } from '../framework/web/Exchange.ts';

export interface Upload {
  form: FormData;
  player: AccountRow;
}

async function readForm(exchange: Exchange, limit: number): Promise<FormData> {
  const type = exchange.request.headers['content-type'] ?? '';
  const body = await exchange.body(limit);
  try {
    return await new Response(new Uint8Array(body), { headers: { 'content-type': type } }).formData();
  } catch {
    throw new HttpError(400, 'This is no form');
  }
}

/** Web views send no cookies to another host: they name their session in the form. */
function senderOf(realm: Realm, exchange: Exchange, form: FormData): number | undefined {
  const named = form.get(SESSION_COOKIE);
  const session = typeof named === 'string' ? realm.sessions.find(named) : undefined;
  return (session ?? clientOf(realm, exchange.request)).player;
}

async function receive(exchange: Exchange, realm: Realm, limit: number): Promise<Upload> {
  exchange.refuseStrangers();
  const form = await readForm(exchange, limit);
  const id = senderOf(realm, exchange, form);
  const client = { ...clientOf(realm, exchange.request), ...(id && { player: id }) };
  const refused = realm.meddler?.refuses(client, exchange.path) as { status?: number } | undefined;
  if (refused) throw new HttpError(refused.status ?? 500, 'Refused by the control door');
  await realm.meddler?.holds(client, exchange.path);
  if (id === undefined) throw new HttpError(401, 'Log in first');
  return { form, player: accountOf(realm.store, id) };
}

/**
 * Takes a file that a player sends, and answers with its id. A refusal carries its status in words, too: a client that
 * sends through a hidden frame sees nothing else of it.
 */
export async function receiveUpload(
  exchange: Exchange,
  realm: Realm,
  limit: number,
  keep: (upload: Upload) => Promise<number>,
): Promise<void> {
  try {
    const id = await keep(await receive(exchange, realm, limit));
    await exchange.sendJson({ id });
  } catch (error) {
    if (!(error instanceof HttpError)) throw error;
    throw new HttpError(error.status, `ResponseCode=${error.status}; ${error.message}`);
  }
}
