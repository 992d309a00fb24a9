import { UploadQuiz } from '../../contract/image.ts';
import type { Store } from '../store.ts';

export const lastUploadTable = `
  create table last_uploads (
    player integer not null references accounts on delete cascade,
    is_film integer not null,
    at integer not null, -- Unix seconds
    primary key (player, is_film)
  ) strict, without rowid`;

/** After a month somebody may have forgotten the rules. */
const REMEMBERED = 30 * 86_400;

/** Which quiz a player answers before an upload. Pictures and films have rules of their own. */
export function quizFor(store: Store, now: number, player: number, isFilm: boolean): UploadQuiz {
  const sql = 'select at from last_uploads where player = ? and is_film = ?';
  const last = store.row<{ at: number }>(sql, player, Number(isFilm))?.at;
  if (last === undefined) return UploadQuiz.ONE_BY_ONE;
  return now - last >= REMEMBERED ? UploadQuiz.ALL_AT_ONCE : UploadQuiz.NONE;
}

export function keepLastUpload(store: Store, now: number, player: number, isFilm: boolean): void {
  store.run('insert or replace into last_uploads values (?, ?, ?)', player, Number(isFilm), now);
}
