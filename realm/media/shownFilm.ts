import type { Store } from '../store.ts';
import { findFilm, mayWatch } from './films.ts';

/** What records tell of a player's film. */
interface ShownFilm {
  videoId?: number;
  videoKey?: string;
  videoThumb?: string;
}

/**
 * What a record tells a reader of a player's film: only that there is one, where it was deleted or isn't meant for them
 * any more. Whatever hands out a film asks here.
 */
export function shownFilm(store: Store, reader: number, video: number | null): ShownFilm {
  if (video === null) return {};
  const film = findFilm(store, video);
  if (!film || !mayWatch(store, reader, film)) return { videoId: video };
  return { videoId: video, videoKey: film.key, videoThumb: String(film.cover) };
}
