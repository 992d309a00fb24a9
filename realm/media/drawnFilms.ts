import { existsSync } from 'node:fs';
import { copyFile, mkdir, rename, stat, writeFile } from 'node:fs/promises';
import path from 'node:path';
import type { FilmName } from '../../art/films/films.ts';
import { keptFile } from '../../art/kept.ts';
import { painterOf } from '../framework/pictures/sendPicture.ts';
import type { Realm } from '../framework/Realm.ts';
import type { FilmRow } from './films.ts';
import { folderOf } from './folderOf.ts';
import { cover } from './workshop/convertFilm.ts';
import { frameOf, nameOfFilm } from './workshop/shootFilm.ts';
import { workshopOf } from './workshop/Workshop.ts';

const exists = (file: string): Promise<boolean> =>
  stat(file).then(
    () => true,
    () => false,
  );

/** What is being drawn at this moment: nobody draws it twice. */
const underWay = new Map<string, Promise<void>>();

/** A film that the realm draws itself. */
export interface DrawnFilm {
  /** Names its files. */
  key: string;
  /** In art/films/. */
  drawn: FilmName;
  seconds: number;
  covers: number;
}

async function drawCover(file: string, { drawn, covers }: DrawnFilm, number: number): Promise<void> {
  await writeFile(`${file}.new`, await cover(await frameOf(drawn, (number - 1) / covers)));
  await rename(`${file}.new`, file);
}

async function shoot(realm: Realm, target: string, { drawn, seconds }: DrawnFilm): Promise<void> {
  const kept = keptFile(nameOfFilm(drawn, seconds));
  if (!(await exists(kept))) {
    await workshopOf(realm).make({ drawn, seconds, target });
    return;
  }
  // An earlier world has shot it: no need to open the workshop.
  await copyFile(kept, `${target}.new`);
  await rename(`${target}.new`, `${target}.mp4`);
}

export const isShot = (realm: Realm, key: string): boolean => existsSync(path.join(folderOf(realm), `${key}.mp4`));

/** Draws a film, or with a number one of its pictures, where nobody has wanted it before. */
export async function drawFile(realm: Realm, film: DrawnFilm, number?: number): Promise<void> {
  const target = path.join(folderOf(realm), film.key);
  const file = number === undefined ? `${target}.mp4` : `${target}_${String(number).padStart(2, '0')}.jpg`;
  if ((number ?? 1) > film.covers || (await exists(file))) return;
  await mkdir(folderOf(realm), { recursive: true });
  const drawing =
    underWay.get(file) ?? (number === undefined ? shoot(realm, target, film) : drawCover(file, film, number));
  underWay.set(file, drawing);
  await drawing.finally(() => underWay.delete(file));
}

/** Draws what somebody wants to see of a film of the realm's own players. */
export async function drawIfMissing(realm: Realm, key: string, number: number | undefined): Promise<void> {
  const film = realm.store.row<FilmRow>('select * from videos where key = ? and drawn is not null', key);
  if (film?.drawn) await drawFile(realm, { ...film, drawn: film.drawn as FilmName }, number);
}

/** Whether there is time for films that nobody has asked for yet. */
export const mayDrawAhead = (realm: Realm): boolean => workshopOf(realm).isIdle() && !painterOf(realm).isWanted();

/** Draws one of the films that nobody has watched yet, the newest first, so that later nobody has to wait. */
export function drawNextFilm(realm: Realm): void {
  if (!mayDrawAhead(realm)) return;
  const films = realm.store.rows<FilmRow>('select * from videos where drawn is not null order by made desc');
  const next = films.find(({ key }) => !isShot(realm, key));
  if (!next) return;
  drawIfMissing(realm, next.key, undefined).catch((error: unknown) =>
    realm.journal.fault('A film could not be drawn', error),
  );
}
