import { randomInt } from 'node:crypto';
import { ChatMessageType } from '../../contract/codes/chat.ts';
import type { Store } from '../store.ts';

const LOWEST = 2 ** 47;

/** The number of a new picture. It can't be guessed: whoever knows it was shown the picture. */
export const pictureNumber = (): number => randomInt(LOWEST, 2 * LOWEST - 1);

/** Where pictures stood when they were still counted: columns, and fields of JSON text. */
const COLUMNS = [
  'posts.picture',
  'poll_options.picture',
  'comments.picture',
  'deletions.picture',
  'banners.small',
  'banners.large',
];
const FIELDS: [place: string, field: string, only?: string][] = [
  ['messages.content', 'contentId', `type = ${ChatMessageType.IMAGE}`],
  ['notifications.refers', 'imageId'],
  ...[0, 1, 2, 3].map((place): [string, string] => ['profiles.record', `img${place}`]),
];

/** Once pictures were counted, and whoever had one number had them all: these get new ones. */
export function renumberPictures(store: Store): void {
  const pictures = store.numbers('select id from pictures');
  if (pictures.length === 0) return; // a new world, in which most of these places are still to come
  store.exec('create table new_numbers (old integer primary key, new integer not null) strict');
  for (const old of pictures) store.insert('new_numbers', { old, new: pictureNumber() });
  const renumber = (place: string, value: string, change: (number: string) => string, only = 'true') => {
    const [table, column] = place.split('.');
    const number = `(select new from new_numbers where old = ${value})`;
    store.run(`update ${table} set ${column} = ${change(number)} where ${only} and ${value} in
      (select old from new_numbers)`);
  };
  for (const place of ['pictures.id', ...COLUMNS]) renumber(place, place.replace(/.*\./, ''), (number) => number);
  for (const [place, field, only] of FIELDS) {
    const column = place.replace(/.*\./, '');
    const path = `'$.${field}'`;
    renumber(place, `json_extract(${column}, ${path})`, (number) => `json_set(${column}, ${path}, ${number})`, only);
  }
  store.exec('drop table new_numbers');
}
