/*
 * Answers a request for one size of a picture. The folder in the path picks the size and the name
 * gives the number, while the player comes from the session or cookie. A path that doesn't fit, a
 * picture that the player may not see and one that isn't there end in the same 404.
 */
import type { Realm } from '../framework/Realm.ts';
import { type Exchange, HttpError } from '../framework/web/Exchange.ts';
import { sendFile } from '../framework/web/sendFile.ts';
import { playerOf } from './playerOf.ts';
import { findPicture, maySee, type Size } from './pictures.ts';

/**
 * The size becomes a column name in the SQL of findPicture, so it has to come from this table.
 */
const FOLDERS: Record<string, Size> = { i0: 'large', i1: 'middle', i2: 'small', aa: 'large' };

/** Sends an uploaded picture, "/i1/2n9c", to players who may see it, and one of the staff, "/aa/7", to everybody. */
export async function sendPicture(exchange: Exchange, realm: Realm): Promise<void> {
  const [, folder = '', name = ''] = /^\/(\w\w)\/([0-9a-z]{1,10})$/.exec(exchange.path) ?? [];
  const size = FOLDERS[folder];
  const isOfStaff = folder === 'aa';
  // Numbers are in base 36: 2n9c is picture 123456.
  const id = Number.parseInt(name, 36);
  const player = playerOf(exchange, realm);
  const isMeant = isOfStaff || (player !== undefined && realm.act(({ store }) => maySee(store, player, id)));
  // is_of_staff has to match the folder, so a player's picture is not found under /aa/.
  const bytes = size && isMeant && (await findPicture(realm, id, size, isOfStaff));
  if (!bytes) throw new HttpError(404, 'There is no such picture');
  const file = Buffer.from(bytes.buffer, bytes.byteOffset, bytes.length);
  await sendFile(exchange, {
    size: file.length,
    etag: `"${folder}-${name}"`,
    headers: { 'content-type': 'image/webp', 'cache-control': 'private, max-age=31536000, immutable' },
    piece: (start, end) => file.subarray(start, end),
  });
}
