/*
 * Answers a request for a furniture picture by its file name. The name is cut into a fixed-length
 * prefix and an id, both are checked against the catalogue text of that id, and the picture is
 * then ordered with the record read from the rest of that text.
 */
import { furnitureFile } from '../../art/furniture/catalogue/load.ts';
import { FILE_PREFIX_LENGTH, readRoomItemRecord } from '../../contract/roomItemRecord.ts';
import { sendPicture } from '../framework/pictures/sendPicture.ts';
import type { Realm } from '../framework/Realm.ts';
import { type Exchange, HttpError } from '../framework/web/Exchange.ts';
import { furnitureText } from './catalogue.ts';

/** Sends the picture of something that can stand in a room. */
export async function sendFurniture(exchange: Exchange, realm: Realm): Promise<void> {
  const name = exchange.path.slice('/ri/'.length);
  const [prefix, digits] = [name.slice(0, FILE_PREFIX_LENGTH), name.slice(FILE_PREFIX_LENGTH)];
  const id = Number(digits);
  const text = furnitureText(id);
  // An id without a text ends in 404 too. Putting prefix and number together again refuses other
  // spellings of an id: digits of 0046 become 46, and the name no longer matches.
  if (!text?.startsWith(prefix) || name !== prefix + id) throw new HttpError(404, 'There is no such furniture');
  const order = { module: 'furniture', subject: { id, text }, file: furnitureFile(name) } as const;
  await sendPicture(exchange, realm, order, readRoomItemRecord(text.slice(FILE_PREFIX_LENGTH)));
}
