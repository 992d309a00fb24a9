import { ROOM_PICTURE } from '../../contract/roomString.ts';
import { Allowance } from '../framework/Allowance.ts';
import type { Realm } from '../framework/Realm.ts';
import { type Exchange, HttpError } from '../framework/web/Exchange.ts';
import { addPicture, LARGEST_FILE, makeSizes } from './pictures.ts';
import { keepLastUpload } from './quiz.ts';
import { receiveUpload, type Upload } from './receiveUpload.ts';

/** A picture may come as text, which is a third longer, with the fields of the form around it. */
const LARGEST_FORM = 2 * LARGEST_FILE;
const DATA_URL = /^data:image\/jpeg;base64,([\d+/=A-Za-z]+)$/;

/** Far more than anybody shows. What nobody has shown yet is kept, and must not fill the disk. */
const pictures = new Allowance('pictures', 200, 3600);

interface Sent {
  file: Buffer;
  /** Painted by the client, as pictures of rooms are. */
  isPainted: boolean;
}

/** A picture that a client has painted, and sends as text. */
export function readPainted(dataUrl: string): Buffer {
  const [, content] = DATA_URL.exec(dataUrl) ?? [];
  if (content === undefined) throw new HttpError(415, 'This is no picture');
  return Buffer.from(content, 'base64');
}

function fileOf({ form, player }: Upload): Sent {
  const painted = form.text('imageDataUrl');
  if (painted) return { file: readPainted(painted), isPainted: true };
  const file = form.file('data');
  if (!file) throw new HttpError(415, 'There is no picture');
  if (player.lite) throw new HttpError(403, 'Not in Tesku Lite');
  return { file, isPainted: false };
}

/** Keeps a picture that a player sends. */
export function takePicture(exchange: Exchange, realm: Realm): Promise<void> {
  return receiveUpload(exchange, realm, LARGEST_FORM, async (upload) => {
    const { file, isPainted } = fileOf(upload);
    const player = upload.player.id;
    if (pictures.isUsedUp({ store: realm.store, now: realm.clock.seconds() }, player))
      throw new HttpError(429, 'Too many pictures');
    const sizes = await makeSizes(file, upload.player.lite ? ROOM_PICTURE : undefined);
    return realm.act((turn) => {
      const { store, now } = turn;
      pictures.use(turn, player);
      if (!isPainted) keepLastUpload(store, now, player, false);
      return addPicture(store, { player, made: now }, sizes);
    });
  });
}
