/*
 * Cuts a stored profile down to what one viewer may see: an empty one if its owner is hidden from
 * them, and one without the film if that may not be shown to them.
 */
import type { ProfileRecord } from '../../contract/profile.ts';
import { isHidden } from '../consent/withdrawn.ts';
import { findFilm, mayWatch } from '../media/films.ts';
import type { Store } from '../store.ts';
import { clipFilm } from '../videoplayer/clips.ts';
import { emptyProfile, profileOf, withoutFilm } from './profiles.ts';

/** A profile as this viewer may see it. */
export function shownProfile(store: Store, viewer: number, owner: number): ProfileRecord {
  // Owners are let through before the question of hiding, so they can still see what they have
  // made.
  if (viewer !== owner && isHidden(store, viewer, owner)) return emptyProfile(owner);
  const profile = profileOf(store, owner);
  const film = profile.videoId ? findFilm(store, profile.videoId) : undefined;
  // A film not found by its id may still be a clip known by its key.
  const isShown = film ? mayWatch(store, viewer, film) : clipFilm(profile.videoKey ?? '') !== undefined;
  return isShown ? profile : withoutFilm(profile);
}
