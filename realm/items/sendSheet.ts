import { readFile } from 'node:fs/promises';
import { sheetFile, sheetName } from '../../art/catalogue/items.ts';
import { keptFile } from '../../art/kept.ts';
import { readItemRecord } from '../../contract/itemRecord.ts';
import { perRealm } from '../framework/perRealm.ts';
import type { Realm } from '../framework/Realm.ts';
import { type Exchange, HttpError } from '../framework/web/Exchange.ts';
import { sendFile } from '../framework/web/sendFile.ts';
import { recordOf } from './catalogue.ts';
import { SheetPainter } from './SheetPainter.ts';

const painterOf = perRealm(() => new SheetPainter());

/** Sends the sheet of an item. There are too many to draw ahead: each is drawn when it is first asked for, and kept. */
export async function sendSheet(exchange: Exchange, realm: Realm): Promise<void> {
  const [, name = '', id] = /^\/ai\/(\w{14}(\d+))$/.exec(exchange.path) ?? [];
  const record = id && recordOf(Number(id));
  if (!record || sheetName(Number(id), record) !== name) throw new HttpError(404, 'There is no such sheet');

  const file = keptFile(sheetFile(name));
  const bytes = await readFile(file).catch(async () => {
    await painterOf(realm).draw({ id: Number(id), record });
    return readFile(file);
  });
  const { width, height } = readItemRecord(record);
  await sendFile(exchange, {
    size: bytes.length,
    etag: `"${name}"`,
    headers: {
      'content-type': 'image/png',
      'cache-control': 'public, max-age=31536000, immutable',
      w: width,
      h: height,
    },
    piece: (start, end) => bytes.subarray(start, end),
  });
}
