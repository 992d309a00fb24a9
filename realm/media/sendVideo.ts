import { createReadStream } from 'node:fs';
import { stat } from 'node:fs/promises';
import path from 'node:path';
import { accountOf, isStaff } from '../accounts/accounts.ts';
import type { Realm } from '../framework/Realm.ts';
import { type Exchange, HttpError } from '../framework/web/Exchange.ts';
import { sendFile } from '../framework/web/sendFile.ts';
import { playerOf } from '../image/playerOf.ts';
import { drawIfMissing } from './drawnFilms.ts';
import { type FilmRow, mayWatch } from './films.ts';
import { folderOf } from './folderOf.ts';

/** Sends a film, or one of its pictures, from the folder where they lie. */
export async function sendFromFolder(exchange: Exchange, realm: Realm, name: string, mayKeep: string): Promise<void> {
  const file = path.join(folderOf(realm), name);
  const found = await stat(file).catch(() => undefined);
  if (!found) throw new HttpError(404, 'There is no such video');
  await sendFile(exchange, {
    size: found.size,
    etag: `"${name}"`,
    headers: { 'content-type': name.endsWith('.jpg') ? 'image/jpeg' : 'video/mp4', 'cache-control': mayKeep },
    piece: (start, end) => createReadStream(file, { start, end: end - 1 }),
  });
}

/** Whoever was shown a film knows its address: each time it is asked whether it is still meant for them. */
function mayFetch(exchange: Exchange, realm: Realm, key: string): boolean {
  const { store } = realm;
  const player = playerOf(exchange, realm);
  const film = store.row<FilmRow>('select * from videos where key = ? and is_ready = 1', key);
  if (player === undefined || !film) return false;
  return mayWatch(store, player, film) || isStaff(accountOf(store, player));
}

/** Sends a player's video, or with a number behind its key one of its pictures. */
export async function sendVideo(exchange: Exchange, realm: Realm): Promise<void> {
  const [, key, picture, number] = /^\/m\/([A-Za-z0-9-]+)(_(\d{2,})\.jpg)?$/.exec(exchange.path) ?? [];
  if (!key || !mayFetch(exchange, realm, key)) throw new HttpError(404, 'There is no such video');
  await drawIfMissing(realm, key, number === undefined ? undefined : Number(number));
  const mayKeep = picture ? 'private, max-age=3600' : 'private, no-cache';
  await sendFromFolder(exchange, realm, `${key}${picture ?? '.mp4'}`, mayKeep);
}
