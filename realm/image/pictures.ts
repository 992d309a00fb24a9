import sharp from 'sharp';
import { ALL_PHOTOS, type PhotoName, photoSize } from '../../art/photos/photos.ts';
import { raster } from '../../art/raster.ts';
import { ROOM_PICTURE } from '../../contract/roomString.ts';
import type { Realm } from '../framework/Realm.ts';
import { HttpError } from '../framework/web/Exchange.ts';
import { isRoomPhoto, roomPhoto, type RoomPhotoName } from '../rooms/furnished/roomPhoto.ts';
import type { Store } from '../store.ts';
import { pictureNumber } from './numbers.ts';
import { noteShown } from './shownPictures.ts';

export const pictureTable = `
  create table pictures (
    id integer primary key autoincrement,
    player integer not null references accounts on delete cascade,
    made integer not null,
    is_of_staff integer not null default 0, -- anybody may see it
    photo text, -- name of a drawing in art/photos/; its sizes are made when somebody first looks at it
    large blob,
    middle blob,
    small blob
  ) strict`;

/** Pixels on the longer side: for the viewer, for tablets and desktops, and for phones. */
const SIZES = { large: 2048, middle: 800, small: 640 } as const;
export type Size = keyof typeof SIZES;
export type Sizes = Record<Size, Buffer>;

export const LARGEST_FILE = 4_194_304;
/** A small file can unpack to a giant: no camera of a phone takes more pixels. */
const MOST_PIXELS = 120_000_000;
/** What a file holds counts, not what it is called. */
const FORMATS = ['jpeg', 'png', 'gif', 'webp', 'heif'];

const readHead = (file: Buffer) =>
  sharp(file, { limitInputPixels: false })
    .metadata()
    .catch(() => undefined);

interface Shape {
  width: number;
  height: number;
}

/**
 * Makes the sizes of an uploaded picture, upright and without the camera's notes on place, time and device. Throws
 * with status 413 where it is too big, with 415 where it is none, and with 403 where it hasn't the only shape that is
 * allowed: in Tesku Lite that of a room as clients paint it, so that nobody sends a photo in its place.
 */
export async function makeSizes(file: Buffer, only?: Shape): Promise<Sizes> {
  if (file.length > LARGEST_FILE) throw new HttpError(413, 'This picture is too big');
  const found = file.length > 0 && (await readHead(file));
  if (!found || !FORMATS.includes(found.format)) throw new HttpError(415, 'This is no picture');
  if (only && (found.width !== only.width || found.height !== only.height))
    throw new HttpError(403, 'Not in Tesku Lite');
  if (found.width * found.height > MOST_PIXELS) throw new HttpError(413, 'This picture is too big');
  const sizeOf = (side: number) =>
    sharp(file, { limitInputPixels: MOST_PIXELS })
      .rotate()
      .resize(side, side, { fit: 'inside', withoutEnlargement: true })
      .webp({ quality: 82 })
      .toBuffer();
  try {
    const [large, middle, small] = await Promise.all([sizeOf(SIZES.large), sizeOf(SIZES.middle), sizeOf(SIZES.small)]);
    return { large, middle, small };
  } catch {
    throw new HttpError(415, 'This picture is damaged');
  }
}

/** What the realm's own players have taken a picture of: it is drawn when somebody first looks at it. */
type Photo = PhotoName | RoomPhotoName;

function draw(photo: Photo): Promise<Buffer> {
  if (isRoomPhoto(photo)) return raster(roomPhoto(photo), ROOM_PICTURE.width, ROOM_PICTURE.height);
  const { width, height } = photoSize(photo);
  return raster(ALL_PHOTOS[photo](), width, height);
}

interface Origin {
  player: number;
  /** Unix seconds. */
  made: number;
  isOfStaff?: boolean;
}

/** Keeps a picture for a player; returns its id. A photo of the realm's own players is named, and drawn later. */
export function addPicture(store: Store, { player, made, isOfStaff = false }: Origin, content: Sizes | Photo): number {
  const is_of_staff = Number(isOfStaff);
  return store.insert('pictures', {
    id: pictureNumber(),
    player,
    made,
    is_of_staff,
    ...(typeof content === 'string' ? { photo: content } : content),
  });
}

/** A picture that everybody may see; it is hung up when it is first needed. */
export function staffPicture(store: Store, player: number, now: number, name: PhotoName): number {
  const hung = store.row<{ id: number }>('select id from pictures where is_of_staff = 1 and photo = ?', name);
  return hung?.id ?? addPicture(store, { player, made: now, isOfStaff: true }, name);
}

interface PictureRow {
  photo: Photo | null;
  bytes: Uint8Array | null;
}

/** Whether a player may see a picture: their own, and what is shown somewhere, as only those know its number to whom it is. */
export function maySee(store: Store, player: number, id: number): boolean {
  const find = () => store.row('select 1 from pictures where id = ? and (player = ? or is_shown = 1)', id, player);
  if (find()) return true;
  if (!hasPicture(store, id)) return false;
  noteShown(store);
  return find() !== undefined;
}

export const hasPicture = (store: Store, id: number): boolean =>
  store.row('select 1 from pictures where id = ?', id) !== undefined;

/** One size of a picture, or nothing where there is no such picture. */
export async function findPicture(
  { store }: Realm,
  id: number,
  size: Size,
  isOfStaff: boolean,
): Promise<Uint8Array | undefined> {
  const sql = `select photo, ${size} as bytes from pictures where id = ? and is_of_staff = ?`;
  const picture = store.row<PictureRow>(sql, id, Number(isOfStaff));
  if (!picture?.photo || picture.bytes) return picture?.bytes ?? undefined;
  const sizes = await makeSizes(await draw(picture.photo));
  const { large, middle, small } = sizes;
  store.run('update pictures set large = ?, middle = ?, small = ? where id = ?', large, middle, small, id);
  return sizes[size];
}
