/*
 * Sends an item's sheet if the address carries exactly the name that follows from its record.
 */
import { sheetFile, sheetName } from '../../art/catalogue/items.ts';
import { readItemRecord } from '../../contract/itemRecord.ts';
import { sendPicture } from '../framework/pictures/sendPicture.ts';
import type { Realm } from '../framework/Realm.ts';
import { type Exchange, HttpError } from '../framework/web/Exchange.ts';
import { recordOf } from './catalogue.ts';

/** Sends the sheet of an item. */
export async function sendSheet(exchange: Exchange, realm: Realm): Promise<void> {
  // The id is whatever digits follow the first 14 characters. Without a match digits is undefined,
  // and no record is looked up.
  const [, name = '', digits] = /^\/ai\/(\w{14}(\d+))$/.exec(exchange.path) ?? [];
  const id = Number(digits);
  const record = digits && recordOf(id);
  if (!record || sheetName(id, record) !== name) throw new HttpError(404, 'There is no such sheet');
  const order = { module: 'sheet', subject: { id, record }, file: sheetFile(name) } as const;
  await sendPicture(exchange, realm, order, readItemRecord(record));
}
