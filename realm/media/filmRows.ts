import type { UserVideo, VideoRow } from '../../contract/media.ts';
import type { Call } from '../framework/Call.ts';
import { type Page, pageOf } from '../framework/page.ts';
import type { Session } from '../framework/pipe/Session.ts';
import { filmRecord, findFilm } from './films.ts';

interface Found {
  wanted: string;
  films: number[];
}

/** What each client has found last: views and likes change the order while somebody reads on. */
const found = new WeakMap<Session, Found>();

interface Asked extends Page {
  rowSize: number;
}

/** Puts films into rows. The first page looks anew; those behind it go on where it has ended. */
export function filmRows(
  { store, session }: Call,
  { rowSize, index, amount, ...filter }: Asked,
  find: () => number[],
): { videos: VideoRow[] } {
  const wanted = JSON.stringify(filter);
  const last = found.get(session);
  const films = index > 0 && last?.wanted === wanted ? last.films : find();
  found.set(session, { wanted, films });
  const rows = [...Array(Math.ceil(films.length / rowSize)).keys()];
  const videos = pageOf(rows, { index, amount }).map((row): VideoRow => {
    const records = films.slice(row * rowSize, (row + 1) * rowSize).flatMap((id): UserVideo[] => {
      const film = findFilm(store, id);
      return film ? [filmRecord(store, film)] : []; // one may have been deleted meanwhile
    });
    const [v1, v2, v3] = records;
    return { id: row + 1, ...(v1 && { v1 }), ...(v2 && { v2 }), ...(v3 && { v3 }) };
  });
  return { videos };
}
