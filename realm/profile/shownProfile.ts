import { ConsentType } from '../../contract/codes/accounts.ts';
import type { ProfileRecord } from '../../contract/profile.ts';
import { consentOf } from '../consent/consents.ts';
import { findFilm, mayWatch } from '../media/films.ts';
import type { Store } from '../store.ts';
import { emptyProfile, profileOf, withoutFilm } from './profiles.ts';

/** A profile as this viewer may see it. */
export function shownProfile(store: Store, viewer: number, owner: number): ProfileRecord {
  if (viewer === owner) return profileOf(store, owner);
  if (consentOf(store, owner).type === ConsentType.CONSENT_WITHDRAWN) return emptyProfile(owner);
  const profile = profileOf(store, owner);
  const film = profile.videoId ? findFilm(store, profile.videoId) : undefined;
  return film && mayWatch(store, viewer, film) ? profile : withoutFilm(profile);
}
