import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { keptFile } from '../../../art/kept.ts';
import type { PictureOrder } from '../../../art/painter.ts';
import { perRealm } from '../perRealm.ts';
import type { Realm } from '../Realm.ts';
import type { Exchange } from '../web/Exchange.ts';
import { sendFile } from '../web/sendFile.ts';
import { Painter } from './Painter.ts';

export const painterOf = perRealm(() => new Painter());

/**
 * Sends a picture of which there are too many to paint ahead: each is painted when it is first asked for, and kept.
 * Browsers keep it for good, so one that is drawn anew needs another address.
 */
export async function sendPicture(
  exchange: Exchange,
  realm: Realm,
  order: PictureOrder,
  size: { width: number; height: number },
): Promise<void> {
  const file = keptFile(order.file);
  const bytes = await readFile(file).catch(async () => {
    await painterOf(realm).paint(order);
    return readFile(file);
  });
  await sendFile(exchange, {
    size: bytes.length,
    etag: `"${path.parse(file).name}"`,
    headers: {
      'content-type': 'image/png',
      'cache-control': 'public, max-age=31536000, immutable',
      // A canvas on which it was drawn is to be read again, wherever the page comes from that first fetched it.
      'access-control-allow-origin': '*',
      w: size.width,
      h: size.height,
    },
    piece: (start, end) => bytes.subarray(start, end),
  });
}
