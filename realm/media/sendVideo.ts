import { createReadStream } from 'node:fs';
import { stat } from 'node:fs/promises';
import path from 'node:path';
import type { Realm } from '../framework/Realm.ts';
import { type Exchange, HttpError } from '../framework/web/Exchange.ts';
import { sendFile } from '../framework/web/sendFile.ts';
import { drawIfMissing } from './drawnFilms.ts';
import { folderOf } from './folderOf.ts';

/** Sends a film, or one of its pictures, from the folder where they lie. */
export async function sendFromFolder(exchange: Exchange, realm: Realm, name: string): Promise<void> {
  const file = path.join(folderOf(realm), name);
  const found = await stat(file).catch(() => undefined);
  if (!found) throw new HttpError(404, 'There is no such video');
  await sendFile(exchange, {
    size: found.size,
    etag: `"${name}"`,
    headers: {
      'content-type': name.endsWith('.jpg') ? 'image/jpeg' : 'video/mp4',
      'cache-control': 'public, max-age=31536000, immutable',
    },
    piece: (start, end) => createReadStream(file, { start, end: end - 1 }),
  });
}

/** Sends a player's video, or with a number behind its key one of its pictures. */
export async function sendVideo(exchange: Exchange, realm: Realm): Promise<void> {
  const [, key, picture, number] = /^\/m\/([A-Za-z0-9-]+)(_(\d{2,})\.jpg)?$/.exec(exchange.path) ?? [];
  if (!key) throw new HttpError(404, 'There is no such video');
  await drawIfMissing(realm, key, number === undefined ? undefined : Number(number));
  await sendFromFolder(exchange, realm, `${key}${picture ?? '.mp4'}`);
}
