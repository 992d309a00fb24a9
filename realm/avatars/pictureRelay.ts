import { randomBytes } from 'node:crypto';
import { keepNewest } from '../framework/keepNewest.ts';
import { perRealm } from '../framework/perRealm.ts';
import type { Realm } from '../framework/Realm.ts';
import { type Exchange, HttpError } from '../framework/web/Exchange.ts';

/** A form packs the picture's text into up to half as much again. */
const LARGEST_FORM = 3 * 1024 * 1024;
const PNG = /^data:image\/png;base64,/;
const PNG_BEGINS = Buffer.from('89504e470d0a1a0a', 'hex');
/** They are fetched within a minute, as a rule. */
const MOST_KEPT = 20;

const random = () => randomBytes(9).toString('base64url');

/** Pictures by id and by the word that only their owner knows. */
const picturesOf = perRealm(() => new Map<string, Buffer>());

/** Takes a picture from a browser that can save nothing from a page. */
export async function takePicture(exchange: Exchange, realm: Realm): Promise<void> {
  exchange.refuseStrangers();
  const form = new URLSearchParams((await exchange.body(LARGEST_FORM)).toString());
  const picture = Buffer.from((form.get('s') ?? '').replace(PNG, ''), 'base64');
  if (!picture.subarray(0, PNG_BEGINS.length).equals(PNG_BEGINS)) throw new HttpError(400, 'This is no picture');

  const pictures = picturesOf(realm);
  const [id, l] = [random(), random()];
  pictures.set(`${id} ${l}`, picture);
  keepNewest(pictures, MOST_KEPT);
  await exchange.sendJson({ id, l });
}

/** Gives it back as a file to save. */
export function returnPicture(exchange: Exchange, realm: Realm): void {
  const { query } = exchange;
  const picture = picturesOf(realm).get(`${query.get('id')} ${query.get('l')}`);
  if (!picture) throw new HttpError(404, 'This picture has gone');
  const name = (query.get('filename') ?? '').replaceAll(/[^\w.:-]/g, '') || 'avatar.png';
  exchange.send(200, picture, {
    'content-type': 'image/png',
    'content-disposition': `attachment; filename="${name}"`,
    'cache-control': 'no-store',
  });
}
