import { type AccountRow, accountOf } from '../accounts/accounts.ts';
import type { Realm } from '../framework/Realm.ts';
import { clientOf, SESSION_COOKIE } from '../framework/web/clientOf.ts';
import { type Exchange, HttpError } from '../framework/web/Exchange.ts';
import { playerOf } from './playerOf.ts';
import { UploadForm } from './UploadForm.ts';

export interface Upload {
  form: UploadForm;
  player: AccountRow;
}

async function receive(exchange: Exchange, realm: Realm, limit: number): Promise<Upload> {
  exchange.refuseStrangers();
  const form = new UploadForm(await exchange.body(limit), exchange.request.headers['content-type'] ?? '');
  const id = playerOf(exchange, realm, form.text(SESSION_COOKIE));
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
