import type { ProfileRecord } from '../../contract/profile.ts';
import type { Store } from '../store.ts';

export const profileTable = `
  create table profiles (
    player integer primary key references accounts on delete cascade,
    record text not null -- JSON text of what the player shows, as clients read it
  ) strict`;

export const PLACES = [0, 1, 2, 3] as const;
export type Place = (typeof PLACES)[number];

/** What somebody shows; whoever has shown nothing yet has an empty profile. */
export function profileOf(store: Store, player: number): ProfileRecord {
  const row = store.row<{ record: string }>('select record from profiles where player = ?', player);
  return row ? (JSON.parse(row.record) as ProfileRecord) : emptyProfile(player);
}

export const emptyProfile = (accountId: number): ProfileRecord => ({ accountId, img0: 0, img1: 0, img2: 0, img3: 0 });

export function keepProfile(store: Store, profile: ProfileRecord): void {
  store.run('insert or replace into profiles values (?, ?)', profile.accountId, JSON.stringify(profile));
}

/** Whether a place holds a picture or a look. */
export const isFilled = (profile: ProfileRecord, place: Place): boolean =>
  Boolean(profile[`img${place}`] || profile[`content${place}`]);

/** Four pictures and some words: that is worth a badge. */
export const isComplete = (profile: ProfileRecord): boolean =>
  PLACES.every((place) => isFilled(profile, place)) && Boolean(profile.text?.trim());

export function withoutFilm(profile: ProfileRecord): ProfileRecord {
  const rest = { ...profile };
  delete rest.videoKey;
  delete rest.videoId;
  delete rest.videoThumb;
  return rest;
}
