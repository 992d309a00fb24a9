import type { Turn } from '../framework/Turn.ts';
import { anyOf, happens } from '../players/chance.ts';
import { drawNextFilm } from './drawnFilms.ts';
import { findFilms } from './films.ts';
import { showFirstFilms } from './firstFilms.ts';

/** On average so many seconds pass before one of the realm's own players watches a film that somebody has sent. */
const BOREDOM = 45;

/** So many seconds lie between two films that are drawn ahead: nobody is in a hurry. */
const PAUSE = 5;

/** The realm's own players watch the films of others, and like some of them. */
export function watchFilms(turn: Turn): void {
  showFirstFilms(turn);
  const { realm, store } = turn;
  if (happens(PAUSE)) drawNextFilm(realm);
  const watcher = anyOf([...realm.awake]);
  if (watcher === undefined || !happens(BOREDOM)) return;
  const film = anyOf(
    findFilms(store, watcher, { newest: true }).filter((id) =>
      store.row('select 1 from videos where id = ? and player <> ? and drawn is null', id, watcher),
    ),
  );
  if (film === undefined) return;
  store.run('update videos set views = views + 1 where id = ?', film);
  if (happens(3)) store.run('insert or ignore into video_likes values (?, ?)', watcher, film);
}
