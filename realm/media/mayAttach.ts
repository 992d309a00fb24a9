import type { Store } from '../store.ts';
import { Audience, findFilm, isAccepted, mayWatch } from './films.ts';

interface Attached {
  picture?: number | null | undefined;
  film?: number | null | undefined;
  filmKey?: string | null | undefined;
}

/**
 * Whether a player may put this into a post, a comment, a message or the profile: pictures that they have uploaded
 * themselves, and films that the film picker hands over. What isn't there is allowed.
 */
export function mayAttach(store: Store, player: number, { picture, film, filmKey }: Attached): boolean {
  if (picture && !store.row('select 1 from pictures where id = ? and player = ?', picture, player)) return false;
  if (!film) return !filmKey;
  const found = findFilm(store, film);
  if (!found || !isAccepted(found) || found.audience === Audience.NOBODY) return false;
  return mayWatch(store, player, found) && (!filmKey || filmKey === found.key);
}
